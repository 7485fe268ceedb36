namespace Game;

/// <summary>How a battle comes to be: setup, map, hero, screen. Each mode fills in its own steps.</summary>
public partial class ManagerModeBase
{
    const float UntilCounted = 0.1f, UntilPools = 0.1f, UntilTexts = 0.3f;

    protected override void OnCreated()
    {
        Instance = this;
        isWinGame = isClaimGift = isClaimSpin = false;
        InitListPlayers();
        LoadSceneData();
        // Experience may have come while the battle was loading.
        if (IsOwnHero) (dataHero.l, dataHero.e) = (Hub.HeroLv.Lv, Ledger.GetResourceEXP);
        InitBattleTime();
        InitBattleData();
        InitMap();
        InitPlayer();
        After(UntilCounted, static () => Hub.managerFeatureMain.PlayGame(ModeManager.Instance.CurrentModePlay));
        this.StartDelayMethod(UntilPools, InitPoolEnemy);
        this.StartDelayMethod(UntilTexts, InitItems);
        UpdateUI();
        GameCounter.Instance.RegisterListener();
        CoinInGame.count = 0;
        Application.Current.Paused.Add(OnApplicationPause);
        Application.Current.FocusLost.Add(OnApplicationPause);
    }

    /// <summary>Takes over what the menu has prepared.</summary>
    protected abstract void LoadSceneData();

    protected virtual void InitBattleTime() { }
    protected virtual void InitBattleData() { }
    protected virtual void InitMap() { }
    protected virtual void InitPoolEnemy() { }

    protected override void OnStarted()
    {
        if (!ManagerStateCamera.IsNull) ManagerStateCamera.Instance.SetPlayerTarget();
        inputControlUI?.LoadSkills();
        this.When<EnemyController>(EventID.KillEnemy, OnEnemyDie);
        // Nothing is kept of a fight whose price may still come back.
        Every(Math.Max(SavePeriod, UntilEarned), SavePeriod, SaveDataPlayerInGamePlay);
        EarnPriceLater();
        EveryFrame(UpdateMode);
        EveryStep(FixedUpdateCharacter);
    }

    protected override void OnDestroyed()
    {
        mapInstance?.Destroy();
        UtilityGame.UnPauseGame();
    }
}
