using Content;

/// <summary>A player in a fight of some kind. He tells when it is decided, when he has read the result, and when he is home.</summary>
static class Fighter
{
    /// <summary>Each game begins on this morning, so that only fights make a difference.</summary>
    sealed class Morning(double hour) : Host
    {
        public override DateTime Utc => new DateTime(2026, 1, 5).AddHours(hour).AddSeconds(Clock.Real);
        public override DateTime Local => Utc;
    }

    const int Second = 60, LongRun = 200 * Second;

    static ManagerModeBase Battle => ManagerModeBase.Instance;

    static Application Open(string file, double hour)
    {
        var game = new Application(new Morning(hour) { Content = GameContent.Sources, SaveFile = file });
        Dice.Seed(1);
        Enter(game);
        return game;
    }

    /// <summary>Into the menu, with a hero of his own.</summary>
    /// <param name="prepare">Runs when the services are there.</param>
    public static void Enter(Application game, Action? prepare = null)
    {
        game.Log.Output += line =>
        {
            // Repeated ones are only counted, on a line that begins with blanks.
            if (!line.StartsWith("Info", StringComparison.Ordinal) && !line.StartsWith(' ')) Console.WriteLine("log " + line);
        };
        Scenes.Load("loadingMenu");
        game.Step();
        SceneLoadData.BringUpServices();
        prepare?.Invoke();
        TutorialUiManager.Instance.isTurnOffTutorial = true;
        if (Hub.dataCreatePlayer!.listPlayerCreated.Count == 0) Hub.CreateHero(0, "Fighter");
        Hub.SelectPlayerStartGame(0);
        Hub.dataCreatePlayer.slotReviveGem = 1;
        Scenes.Load("mainMenu");
        for (var frame = 0; frame < Second; frame++) game.Step();
    }

    public static void Fight(string file, TypeMode mode, bool isWin)
    {
        var game = Open(file, hour: 8);
        AnyFight.Begin(mode);
        if (mode is TypeMode.SurvivalMode or TypeMode.TrickMode && !isWin) Run(game);
        AnyFight.End(isWin);
        Step(game);
        Console.WriteLine("decided");
        while (!Battle.canBackToMenu) Step(game);
        Console.WriteLine("told");
        for (var frame = 0; frame < Second; frame++) Step(game);
        Battle.BackMenu();
        while (Scenes.Current != "mainMenu") Step(game);
        for (var frame = 0; frame < Second; frame++) Step(game);
        Console.WriteLine("home");
        while (true) Step(game);
    }

    /// <summary>Nothing stops him, and he plays by himself. He tells what he would be paid if it ended now.</summary>
    static void Run(Application game)
    {
        var (hero, kept) = (Battle.mController!, -1L);
        hero.stat.health.BaseValue = hero.stat.physicalDamage.BaseValue = 1e6f;
        hero.stat.SetFullHp();
        hero.autoController.SetAutoPlayer(true);
        for (var frame = 0; frame < LongRun; frame++)
        {
            game.Step();
            if (Hub.currentDataPlayer is not { exitSurTrickTimeOrRound: not 0 } run || run.exitSurTrickGold == kept) continue;
            kept = run.exitSurTrickGold;
            Console.WriteLine($"runs {Ledger.GetResourceGold + kept}");
        }
    }

    /// <summary>Slowly enough to be killed anywhere.</summary>
    static void Step(Application game)
    {
        game.Step();
        Thread.Sleep(1);
    }

    /// <summary>The next start, as far as the menu.</summary>
    public static void Look(string file)
    {
        using var game = Open(file, hour: 9);
        var ledger = Ledger;
        Console.WriteLine($"gold {ledger.GetResourceGold}");
        var currencies = Enum.GetValues<TypeResourcesValue>().Select(currency => ledger.GetResource(TypeResources.Resources)!.GetValue((int)currency));
        var things = ledger.GetItems(TypeResources.Materials).Select(item => $"{item.idItem}x{item.count}");
        Console.WriteLine($"owns {string.Join(' ', currencies)} {string.Join(' ', things)} {Records.Write(Hub.currentDataPlayer!)} {Records.Write(Hub.dataCreatePlayer!.listDataMap!)}");
    }
}
