/*
 * Brings the account into memory and prepares what depends on it. Init needs LoadPlayerCreated
 * first, because SetDataStartGame works on the dataAccount that it fills.
 */
namespace Game;

public partial class GameManager
{
    protected override void OnCreated() => Scenes.Loaded.Add(OnLevelFinishedLoading);

    protected override void OnStarted() => ResetGiftsOnNewDay();

    /// Also runs again after a restore.
    public void Init()
    {
        questManager = new();
        LoadPlayerCreated();
        SetDataStartGame();
        SetRemoveAds();
    }

    public void LoadPlayerCreated()
    {
        dataAccount = UtilityGame.LoadDataAccount();
        dataCreatePlayer = UtilityGame.LoadDataCreatePlayer();
        ResourcesUtil.Instance.InitPlayer();
        // Each slot's record is loaded before the second loop reads LvPlayer from the slots.
        foreach (var slot in dataCreatePlayer.listPlayerCreated) LoadRecord(slot);
        CheckDayPlay();
        RaiseFreePlaces(0);
        foreach (var slot in dataCreatePlayer.listPlayerCreated) RaiseFreePlaces(slot.LvPlayer);
        SaveDataPlayerCreated();
        InitUnlockHero();
    }

    void SetDataStartGame()
    {
        var tracking = dataAccount!.userTrackingData;
        // The tracked level never falls here: with 30 stored and 25 from GetLevelMaxSlot it stays
        // 30. Below, a negative StageMax becomes 0.
        tracking.LevelMax = Math.Max(tracking.LevelMax, GetLevelMaxSlot());
        tracking.StageMax = Math.Max(tracking.StageMax, 0);
    }

    /// The event bus is a new one in each scene.
    void OnLevelFinishedLoading(string scene) => this.RegisterListener(EventID.ChangeEXP, (_, _) => ExpChange());
}
