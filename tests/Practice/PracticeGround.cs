/// <summary>A stretch of the dusk road with straw men: where tests try what heroes can do.</summary>
public static class PracticeGround
{
    public const string Name = "practice";

    /// <summary>The real content, and this scene.</summary>
    public static IAssetSource[] Sources => [Templates.Of(typeof(PracticeGround).Assembly), .. GameContent.Sources];

    /// <summary>The battle as its scene will have it.</summary>
    public static PracticeBattle Battle => Assets.Get<SceneObject>("Scenes/" + Name)!.Get<PracticeBattle>()!;

    /// <summary>How far from the middle a hero can go.</summary>
    public const float Gate = 13;

    const float Ground = -0.8f, Wide = 80, WallWidth = 1;

    /// <summary>Of the hero and his gear.</summary>
    const int Level = 9;

    /// <summary>How far the view goes below the road, and beyond the gates.</summary>
    const float Soil = 1.75f, Beyond = 2;

    /// <summary>A hero in its middle, alone and in control, whom nobody fells.</summary>
    public static void Enter(Headless game, int hero, TypeLevelMap difficulty)
    {
        DataSceneManager.Instance.heroId = hero;
        Battle.difficulty = difficulty;
        game.Load(Name);
        game.Frames(60);
        foreach (var dummy in Scenes.FindAll<TrainingDummy>()) dummy.Object.Destroy();
        var battle = ManagerModeBase.Instance;
        battle.listEnemies.Clear();
        battle.mController!.SetPosition(battle.mController.Object.ScenePlace with { X = 0 });
        Strengthen(battle.mController);
    }

    public static void Strengthen(BaseCharacterController fighter)
    {
        const float lasting = 1e7f;
        fighter.stat.health.BaseValue = lasting;
        fighter.stat.SetFullHp();
    }

    [Template("Scenes/" + Name)]
    static SceneObject Scene()
    {
        var start = new SceneObject("Start").At(-4, Ground);
        var camera = new Camera
        {
            Bottom = new(Ground - Soil), Left = new(-Gate - Beyond), Right = new(Gate + Beyond), Lag = new(0.1f, 0.45f), Ahead = 1.3f,
            Shakes = [new(0.16f, 0.4f), new(0.07f, 0.2f, 14)],
        };
        var scene = Stage.Build("Practice",
        [
            Backdrops.Of(Ground, Backdrops.DuskRoad.AsSpan()), start,
            new SceneObject("Ground") { Tag = "ground", Layer = "Ground" }.At(0, Ground - 1).With(new BoxShape { Size = new(Wide, 2) }),
            Wall(-Gate - WallWidth / 2), Wall(Gate + WallWidth / 2), Gates.Closed(1).At(-Gate, Ground), Gates.Closed(1).At(Gate, Ground),
            new SceneObject("Map").With(new ManagerMapBase { groundY = Ground, posStartPlayer = start }),
            Dummy(0), Dummy(2.6f), Dummy(7), Dummy(-9),
        ], [BattleScreen.Build(out var screen, out var controls)], camera);
        scene.Child("Main Camera")!.With(new ManagerStateCamera { posLeftGate = -Gate, posRightGate = Gate });
        return scene.With(new PracticeBattle
        {
            objHp = Assets.Get<SceneObject>("Battle/HitNumber"), controlUI = screen, inputControlUI = controls,
            dataHero = new() { l = Level, w = Level, a = Level, r = Level, v = Level, sl = [100, 1, 400, 1, 500, 1] },
        });
    }

    static SceneObject Wall(float x) => new SceneObject("Wall") { Layer = "Wall" }.At(x, Ground + 5).With(new BoxShape { Size = new(WallWidth, 12) });

    static SceneObject Dummy(float x) => Dummies.Dummy().At(x, Ground);
}
