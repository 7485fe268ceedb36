/// <summary>Fights of heroes in the real game, as the menu begins them. Several may follow each other in one run.</summary>
public sealed class HeroFight : IDisposable
{
    const int LongestEntrance = 20, LongestFight = 240;

    /// <summary>One way through the skill tree, and the shown level that opens each of its skills.</summary>
    static readonly IReadOnlyList<(int Node, int Opens)> Branch =
        [(1, 2), (2, 4), (4, 6), (6, 9), (10, 12), (12, 16), (13, 20), (15, 25), (19, 30)];

    public readonly Headless Game;
    public readonly PracticeServer Server = new();

    public HeroFight(int luck = 1)
    {
        Game = Headless.Start(luck, [.. GameContent.Sources]);
        Game.Load("loadingMenu");
        SceneLoadData.BringUpServices();
        Hub.CreateHero(0, "Traveller");
        Hub.SelectPlayerStartGame(0);
        FightServer.Instance = Server;
    }

    public HeroFight(TypeMode mode, int own, int other, int level = 30, int arena = 0, int luck = 1) : this(luck) =>
        Begin(mode, Hero(own, level), Hero(other, level, "Rival"), arena);

    public static ManagerPVPMode Battle => (ManagerPVPMode)ManagerModeBase.Instance;
    public static PlayerController Own => Battle.mController!;
    public static PlayerController Other => Battle.eController!;

    /// <summary>With gear and skills of his level, as players read it.</summary>
    public static DataPlayerInGamePlay Hero(int id, int level, string name = "Own") => new()
    {
        id = name, n = name, h = id, l = level - 1, w = level, a = level, r = level, v = level,
        sl = [.. Branch.Where(skill => level >= skill.Opens).SelectMany(skill => new[] { skill.Node * 100, Learned(level - skill.Opens) })],
    };

    static int Learned(int levels) => Math.Clamp(levels / 6, 1, 10);

    public void Begin(TypeMode mode, DataPlayerInGamePlay own, DataPlayerInGamePlay other, int arena = 0)
    {
        Enter(mode, own, other, arena);
        Arrive();
    }

    /// <summary>The heroes stand there, and wait for their sign.</summary>
    public void Enter(TypeMode mode, DataPlayerInGamePlay own, DataPlayerInGamePlay other, int arena = 0)
    {
        var setup = DataSceneManager.Instance;
        setup.SaveDataPVP(arena, other);
        setup.SaveDataFullTeamBattle([own], [other]);
        (setup.dataPlayer, setup.namePlayer, setup.nameEnemy) = (own, own.n, other.n);
        Enter(mode);
    }

    public void BeginTeams(List<DataPlayerInGamePlay> own, List<DataPlayerInGamePlay> others)
    {
        DataSceneManager.Instance.SaveDataFullTeamBattle(own, others);
        Enter(TypeMode.AutoFullTeamBattle);
        Arrive();
    }

    void Enter(TypeMode mode)
    {
        ModeManager.Instance.CurrentModePlay = mode;
        var scene = ModeManager.Instance.IsAutoMode ? NameScene.gameplayAutoMode : NameScene.gameplayPVPMode;
        SceneController.Instance.LoadScence(scene, true);
        Game.RunUntil(() => Scenes.Current != $"{scene}", LongestEntrance);
        Game.RunUntil(() => Scenes.Current == $"{scene}", LongestEntrance);
    }

    /// <summary>Until both may fight.</summary>
    public void Arrive() => Game.RunUntil(() => ManagerModeBase.Instance is ManagerPVPMode { mController.isControl: true }, LongestEntrance);

    /// <summary>The player's hero fights by himself, too; until somebody has won.</summary>
    public void FightOut()
    {
        Own.autoController.SetAutoPlayer(true);
        Game.RunUntil(() => Battle.isFinishGame, LongestFight);
    }

    public void Dispose() => Game.Dispose();
}
