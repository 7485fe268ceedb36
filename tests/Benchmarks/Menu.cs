using System.Diagnostics;

/// <summary>The main menu: entering it, opening its windows, and leaving it alone.</summary>
static class Menu
{
    const int Settled = 120, Steps = 3000, Runs = 7;

    static readonly List<TypeWindowInMainMenu> Windows =
        [.. Enum.GetValues<TypeWindowInMainMenu>()
            .Where(window => GameContent.Sources.Any(source => source.Paths.Contains("UI/" + window)) && OpensAlone(window))];

    /// <summary>
    /// All work between leaving a battle and the first frame in which the menu answers.
    /// The music takes its time to fade on top.
    /// </summary>
    public static double Enter() => MedianOf(() =>
    {
        using var game = Start();
        MapLevelManager.Instance.StartMapLevel(TypeLevelMap.Normal, 0, 0, []);
        game.RunUntil(() => Scenes.Current == nameof(NameScene.gameplayPVEMode), 30);
        game.Run(3);
        return Time(() =>
        {
            ManagerModeBase.Instance.BackMenu();
            game.RunUntil(() => Scenes.Current == nameof(NameScene.mainMenu), 30);
            game.Frames(2);
        });
    }) / 1000;

    /// <summary>The slowest of all windows.</summary>
    public static double OpenFirst() => Windows.Max(window => Open(window, before: 0));
    public static double OpenAgain() => Windows.Max(window => Open(window, before: 1));

    /// <summary>Some show only what another window hands them.</summary>
    static bool OpensAlone(TypeWindowInMainMenu window)
    {
        using var game = AtTheSignpost();
        try
        {
            Navigator.OpenPopupAndKeepParent(window);
            return true;
        }
        catch (Exception error) when (error is ArgumentOutOfRangeException or NullReferenceException)
        {
            Console.WriteLine($"menu.open leaves out {window}");
            return false;
        }
    }

    static double Open(TypeWindowInMainMenu window, int before) => MedianOf(() =>
    {
        using var game = AtTheSignpost();
        for (var i = 0; i < before; i++)
        {
            Navigator.OpenPopupAndKeepParent(window);
            game.Frames(Settled);
            // One without anything to show has closed by itself: back would lead out of the menu.
            if (Navigator.currentWindow != TypeWindowInMainMenu.None) Navigator.BackGlobalWindow();
            game.Frames(Settled);
        }
        return Time(() =>
        {
            Navigator.OpenPopupAndKeepParent(window);
            game.Frames(1);
        });
    });

    public static double Step()
    {
        using var game = AtTheSignpost();
        return Median.Of(Steps, () => game.Application.Step());
    }

    /// <summary>Bytes of an ordinary step; once a second a clock ticks.</summary>
    public static double Bytes()
    {
        using var game = AtTheSignpost();
        Action step = () => game.Application.Step();
        var left = new double[Steps];
        for (var i = 0; i < Steps; i++) left[i] = Garbage.Of(1, step, static () => { });
        Array.Sort(left);
        return left[Steps / 2];
    }

    static Headless Start()
    {
        var game = Headless.Start(1, [.. GameContent.Sources]);
        SceneLoadData.BringUpServices();
        Hub.CreateHero(0, "Alden Ashby");
        Hub.SelectPlayerStartGame(0);
        return game;
    }

    public static Headless AtTheSignpost()
    {
        var game = Start();
        game.Load(nameof(NameScene.mainMenu));
        game.Frames(Settled);
        return game;
    }

    static double Time(Action action)
    {
        var begin = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(begin).TotalMilliseconds;
    }

    static double MedianOf(Func<double> take)
    {
        var times = new double[Runs];
        for (var i = 0; i < Runs; i++) times[i] = take();
        Array.Sort(times);
        return times[Runs / 2];
    }
}
