namespace Game;

/// <summary>A run: no stage to win, the hero takes home what he gathers until it ends, and a later run may go on from there.</summary>
public abstract class ManagerRunMode : ManagerModeBase
{
    protected static ObjectDataManager Tables => ObjectDataManager.Instance;

    protected override void LoadSceneData()
    {
        var battle = DataSceneManager.Instance;
        battle.SetDataPlayer();
        ratioExp = battle.ratioExp;
        ratioGold = battle.ratioGold;
        rateDropEventCoin = battle.rateDropEventCoin;
        dataHero = battle.dataPlayer;
        dataPowerUp = battle.dataPowerUp;
    }

    protected override void InitMap()
    {
        typeGround = ManagerMapBase.Instance.typeGround;
        typeGameOver = TypeGameOver.HealthOver;
        HideHurt();
    }

    protected override void InitPlayer()
    {
        base.InitPlayer();
        EnterMap();
        mController?.autoController.CheckAutoPlayer();
    }

    protected override void UpdateUI()
    {
        SetAutoStateMode();
        controlUI?.UpdateUI();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        UtilityGame.UnPauseGame();
        ManagerMapBase.Instance.SetPosCamera();
    }

    public override void BackMenu()
    {
        DataSceneManager.Instance.hasLeftRun = !isFinishGame;
        base.BackMenu();
    }

    /// <summary>If the game is closed during the run, the menu pays what the player has by now.</summary>
    /// <param name="reached">Seconds, or rounds below 0.</param>
    protected void KeepRecord(int reached)
    {
        if (Hub.currentDataPlayer is not { } hero) return;
        SaveDataPlayerInGamePlay();
        hero.exitSurTrickTimeOrRound = reached;
        hero.exitSurTrickGold = spoils.OwnGold;
        hero.exitSurTrickSoul = (int)gemEndGame;
        hero.exitSurTrickExp = spoils.OwnExp;
        hero.exitSurTrickItems = Tables.MyPremium.Loot(spoils.Things).allItem;
        if (spoils.Sum(TypeResourcesValue.EventCoin) is > 0 and var coins) hero.exitSurTrickItems.Insert(0, new(TypeResourcesValue.EventCoin, (int)coins));
    }
}
