namespace Game;

/// <summary>A fight in the arena: the player's hero against that of another player.</summary>
public partial class ManagerPVPMode : ManagerModeBase
{
    const float UntilReady = 0.5f;

    public ControlUIReadyFight? controlUIReadyFight;

    /// <summary>The opponent, and the snapshot that he is made from.</summary>
    public PlayerController? eController;
    public DataPlayerInGamePlay dataEnemy = new();
    public string namePlayer = "", nameEnemy = "";

    /// <summary>The bets: the winner gets as much on top, the loser pays it.</summary>
    public int goldBet, soulBet;

    protected static DataSceneManager Setup => DataSceneManager.Instance;

    protected ControlUIPVP controlUIPVP => (ControlUIPVP)controlUI!;

    public override PlayerController? GetEnemy() => eController;

    public override int GetDifficultId() => 0;

    /// <summary>In some modes the hero isn't the player's, so nothing here goes into his own record.</summary>
    protected override bool IsOwnHero => false;

    protected override void LoadSceneData()
    {
        Setup.SetDataPlayer();
        (dataHero, dataEnemy) = (Known(Setup.dataPlayer), Known(Setup.dataEnemy));
        (namePlayer, nameEnemy) = (Setup.namePlayer, Setup.nameEnemy);
        (goldBet, soulBet) = (Setup.goldBet, Setup.soulBet);
        if (ModeManager.Instance.CurrentModePlay == TypeMode.PVPMode && !Hub.isTryingHero) Promise();
    }

    /// <summary>Saved before the fight begins: if the game is closed during the fight, it counts as lost, and is paid in the menu.</summary>
    void Promise()
    {
        if (Hub.currentDataPlayer is not { } hero) return;
        hero.isPlayingBattlePVP = true;
        (hero.goldBet, hero.soulBet) = (goldBet, soulBet);
    }

    /// <summary>A snapshot from a newer version may have a hero or levels that this version doesn't know.</summary>
    protected static DataPlayerInGamePlay Known(DataPlayerInGamePlay data)
    {
        data.h = Math.Clamp(data.h, 0, UtilityGame.MAX_HERO_ID);
        return data;
    }

    protected override void InitMap()
    {
        typeGround = ManagerMapPVP.GetTypeGround(Setup.mapId);
        HideHurt();
    }

    protected override void InitPlayer()
    {
        InitOwnHero();
        InitEnemy();
    }

    protected virtual void InitOwnHero()
    {
        base.InitPlayer();
        EnterMap();
        mController?.autoController.CheckAutoPlayer();
    }

    /// <summary>In test mode the opponent only stands there.</summary>
    protected virtual bool EnemyPlays => !Hub.isTest;

    protected void InitEnemy()
    {
        eController = InitHero(dataEnemy);
        if (eController is not { } enemy) return;
        enemy.isEnemy = true;
        enemy.LoadDataHero(dataEnemy, enemy: true);
        enemy.UpdateInfo();
        enemy.RecoveryFullHP();
        enemy.SetPosition(Arena.posStartEnemy.ScenePlace);
        enemy.autoController.SetAutoPlayer(EnemyPlays);
        SetEXPPlayer(enemy.GetPercentEXP(), isEnemy: true);
        enemy.GamePlayStart();
        this.PostEvent(EventID.SpawnEnemy, enemy);
    }

    protected static ManagerMapPVP Arena => (ManagerMapPVP)ManagerMapBase.Instance;

    protected override void UpdateUI()
    {
        if (!Hub.IsActiveAutoMode) Hub.isActivedAutoPVP = false;
        controlUI?.UpdateUI();
    }

    // Replaces the steps of the base class, which are for fights against monsters.
    protected override void OnStarted()
    {
        ManagerStateCamera.Instance.SetPlayerTarget();
        inputControlUI?.LoadSkills();
        Arena.UpdateMap(Setup.mapId);
        ShowTime();
        After(UntilReady, PlayReadyFight);
        EveryFrame(UpdateMode);
        EveryStep(FixedUpdateCharacter);
    }

    public void PlayReadyFight()
    {
        controlUIReadyFight!.onFinishAnim = StartBattle;
        controlUIReadyFight.PlayReadyFight();
    }

    protected override void FixedUpdateCharacter(float deltaTime)
    {
        base.FixedUpdateCharacter(deltaTime);
        for (var i = 0; i < listEnemies.Count; i++) ((PlayerController)listEnemies[i]).FixedUpdateCharacter(deltaTime);
    }

    protected override void CheckEscape()
    {
        if (isFinishGame) base.CheckEscape();
        else if (Hub.isTest) PopupManager.Instance.OpenNotification(UtilityGame.QuitPVP, Surrender);
        else controlUIPVP.ShowCantExit();
    }

    void Surrender() => GameOver(isEnemy: false);

    /// <summary>The window of the menu from which the fight began.</summary>
    protected virtual TypeEventScene Window => TypeEventScene.OpenPVP;

    public override void ReplayGame() => LeaveToWindow();

    /// <summary>Leads back to that window, or to the menu while the server is being worked on.</summary>
    public void LeaveToWindow()
    {
        if (FightServer.Instance.isMaintain) BackMenu();
        else LeaveFor(Window);
    }

    /// <summary>Begins the next fight without a way through the menu.</summary>
    protected void Reload(NameScene scene)
    {
        if (isLockChange) return;
        isLockChange = true;
        SceneController.Instance.LoadScence(scene, true);
        controlUI?.TurnOnLoading();
    }
}
