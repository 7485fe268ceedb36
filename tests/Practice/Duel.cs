/// <summary>Two heroes of one strength on the practice ground, who play by themselves until one falls.</summary>
public sealed class Duel : IDisposable
{
    const float Apart = 7, Step = 1 / 60f;
    const int Level = 9;

    public readonly Headless Game;
    public readonly PlayerController Own, Rival;

    /// <param name="ownWay">Which of his ways to fight each of them has drawn.</param>
    public Duel(int own, int rival, int ownWay, int rivalWay, int luck = 1)
    {
        Game = Headless.Start(luck, PracticeGround.Sources);
        // Set before loading, since PracticeBattle takes its hero from here in LoadSceneData.
        DataSceneManager.Instance.heroId = own;
        Game.Load(PracticeGround.Name);
        Game.Run(1);
        var battle = ManagerModeBase.Instance;
        foreach (var dummy in battle.listEnemies) dummy.Object.On = false;
        battle.listEnemies.Clear();
        // Has to follow the loading, as PracticeBattle.OnCreated sets the mode to TryingHero.
        ModeManager.Instance.CurrentModePlay = TypeMode.PVPMode;
        Own = battle.mController!;
        Rival = Hub.InstanceHero(rival)!.Get<PlayerController>()!;
        // isEnemy has to be set before Enter, which hands it on to LoadDataHero.
        Rival.Object.On = Rival.isEnemy = true;
        battle.listEnemies.Add(Rival);
        Enter(Own, own, -Apart / 2);
        Enter(Rival, rival, Apart / 2);
        // 90 frames pass between their entrance and the start of their own play.
        Run(1.5);
        Begin(Own, ownWay);
        Begin(Rival, rivalWay);
    }

    static void Enter(PlayerController hero, int id, float x)
    {
        var snapshot = new DataPlayerInGamePlay { h = id, l = Level, w = Level, a = Level, r = Level, v = Level, sl = [100, 1, 400, 1, 500, 1] };
        hero.LoadDataHero(snapshot, hero.isEnemy);
        hero.UpdateInfo();
        hero.RecoveryFullHP();
        hero.SetPosition(ManagerMapBase.Instance.posStartPlayer.ScenePlace with { X = x });
        hero.GamePlayStart();
    }

    static void Begin(PlayerController hero, int way)
    {
        hero.isControl = true;
        // Leaves a single way to draw from. The index has to be within the list, and after this
        // call only 0 would be.
        hero.startStatePVPs = [hero.startStatePVPs[way]];
        hero.autoController.RemoveAI();
        hero.autoController.AddAI();
        hero.autoController.SetAutoPlayer(true);
    }

    public bool IsOver => Own.isDead || Rival.isDead;

    /// <summary>
    /// Rival gets his fixed update by hand, once before each frame, so a duel has to advance
    /// through Frame or Run: Game.Frames alone leaves this step out.
    /// </summary>
    public void Frame()
    {
        Rival.FixedUpdateCharacter(Step);
        Game.Frames(1);
    }

    public void Run(double seconds)
    {
        // A started frame counts as a whole one.
        for (var frame = 0; frame < seconds / Step; frame++) Frame();
    }

    public void Dispose() => Game.Dispose();
}
