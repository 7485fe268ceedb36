/// <summary>The battle on the practice ground: the fallen stand up again, and nothing counts.</summary>
public sealed class PracticeBattle : ManagerModeBase
{
    const float UntilRevived = 2.5f;

    public TypeLevelMap difficulty = TypeLevelMap.Normal;

    public override TypeLevelMap LevelMap => difficulty;

    /// <summary>
    /// The difficulty gets here through LevelMap and GetDifficultId, which turns it into an index
    /// of the list.
    /// </summary>
    public override DataGameDifficult GetGameDifficult() => ObjectDataManager.Instance.listDataGameDifficult[GetDifficultId()];

    protected override void OnCreated()
    {
        // Mode, flag and spawner are in place before base.OnCreated runs, so that what it starts
        // can rely on them.
        ModeManager.Instance.CurrentModePlay = TypeMode.TryingHero;
        Hub.isTryingHero = true;
        ManagerSpawnEnemyBase.controls = Object.Add(new ManagerSpawnEnemyBase());
        base.OnCreated();
    }

    /// <summary>
    /// A negative heroId becomes hero 0.
    /// </summary>
    protected override void LoadSceneData() => dataHero.h = Math.Max(DataSceneManager.Instance.heroId, 0);

    protected override void UpdateUI() => controlUI?.UpdateUI();

    public override int GetDifficultId() => UtilityGame.GetTypeMapId(LevelMap);

    public override void ReplayGame() => RevivePlayer();

    protected override void InitPlayer()
    {
        base.InitPlayer();
        // Without a hero there is nobody to place or start.
        if (mController == null) return;
        mController.SetPosition(ManagerMapBase.Instance.posStartPlayer.ScenePlace);
        mController.GamePlayStart();
    }

    /// <summary>
    /// Whatever isEnemy says, the hero's play is finished at once, and 2.5 seconds later he is
    /// revived.
    /// </summary>
    public override void GameOver(bool isEnemy)
    {
        mController?.FinishGamePlay();
        After(UntilRevived, RevivePlayer);
    }

    public override void RevivePlayer() => mController?.ReviveGameOver();
}
