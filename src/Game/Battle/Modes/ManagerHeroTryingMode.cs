/*
 * Runs a battle in which a hero is only tried, so a fall leads to a revive and never to a result.
 * The base class drives the creation and calls back into LoadSceneData and InitPlayer here, which
 * is why the hero's id must lie in DataSceneManager before the scene starts. BackMenu writes the
 * outcome back into that same object.
 */
namespace Game;

/// Where a trial was begun. From the creation of heroes it leads back there.
public enum SourceTryHero { Unlock, CreateChar, LimitedOffer }

/// A hero to try: the practice ground, where the fallen stand up again and nothing counts.
public class ManagerHeroTryingMode : ManagerModeBase
{
    const float UntilRevived = 2.5f;

    sealed class Start
    {
        public SourceTryHero Source = SourceTryHero.CreateChar;
    }

    public static SourceTryHero sourceTryHero
    {
        get => Application.State<Start>().Source;
        set => Application.State<Start>().Source = value;
    }

    protected override void OnCreated()
    {
        // Set before the base runs, because its steps build the hero and schedule the count of
        // this mode.
        ModeManager.Instance.CurrentModePlay = TypeMode.TryingHero;
        GameManager.Instance.isTryingHero = true;
        base.OnCreated();
    }

    protected override void LoadSceneData() => dataHero.h = Math.Max(DataSceneManager.Instance.heroId, 0);

    protected override void UpdateUI() => controlUI?.UpdateUI();

    public override int GetDifficultId() => UtilityGame.GetTypeMapId(LevelMap);

    public override void ReplayGame() => RevivePlayer();

    protected override void InitPlayer()
    {
        base.InitPlayer();
        if (mController == null) return;
        mController.SetPosition(ManagerMapBase.Instance.posStartPlayer.ScenePlace);
        mController.GamePlayStart();
    }

    public override void GameOver(bool isEnemy)
    {
        // The base isn't called, so routines go on and no end is told.
        mController?.FinishGamePlay();
        After(UntilRevived, RevivePlayer);
    }

    public override void RevivePlayer() => mController?.ReviveGameOver();

    public override void BackMenu()
    {
        // A refused scene change leaves the flags below as they were.
        if (!SceneController.Instance.LoadScence(NameScene.SelectCharacter, true)) return;
        GameManager.Instance.isTryingHero = false;
        var battle = DataSceneManager.Instance;
        // Has to read the tutorial flag before the next line clears it.
        battle.finishTutorialTryHero |= battle.isTutorialTryHero;
        battle.isTutorialTryHero = false;
        battle.finishTryHero = sourceTryHero == SourceTryHero.CreateChar;
    }
}
