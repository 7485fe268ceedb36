using System.Diagnostics;
using Content;
using LocalServer;
using StandIns;

/// <summary>An evening at one of his computers, with the stick in it. He tells what he finds and what he has done there.</summary>
static class Commuter
{
    const int Second = 60, UntilAsked = 6, Minutes = 3 * 60 * Second, Stages = 15;

    /// <summary>Each evening comes a day after the last one, and a little later: then the free chest has had its day.</summary>
    sealed class Evening(int day) : Host
    {
        public override DateTime Utc => new DateTime(2026, 1, 5, 19, 0, 0).AddDays(day).AddMinutes(5 * day).AddSeconds(Clock.Real);
        public override DateTime Local => Utc;
    }

    static DataCreatePlayerInfo Hero => Hub.dataCreatePlayer!.listPlayerCreated[0];

    static string State => $"{Hero.Name} {Ledger.GetResourceGold} gold {MapLevelManager.Instance.GetMapStar(0, 0, TypeLevelMap.Normal)} stars";

    static ChangeHeroesCard Question => PopupManager.Instance.GetPoup<ChangeHeroesCard>(PopupType.ChangeHeroes)!;

    /// <param name="moment">When he ends: in the menu, minutes after he came there, or at a result.</param>
    /// <param name="isKilled">Otherwise he closes the window.</param>
    public static void Play(string folder, string stick, int day, string moment, bool isKilled)
    {
        var host = new Evening(day) { Content = GameContent.Sources, SaveFile = Path.Combine(folder, "save"), HasNetwork = true };
        using var game = new Application(host);
        using var server = new Listener(new Evening(day) { Content = host.Content, SaveFile = Path.Combine(folder, "server") });
        Config.Instance = server.Access;
        (server.Access.HomeFolder, server.Access.CopyFolder) = (Path.Combine(folder, "copies"), stick);
        Fighter.Enter(game, () =>
        {
            SocialManager.Instance.Service = new LocalProfile(Path.Combine(folder, "profile"));
            AdvertisementManager.Instance.Videos = new QuietVideos();
        });
        Arrive(game);
        if (Hub.NotLogged()) Begin(game, Path.Combine(stick, "numbers"));
        Console.WriteLine($"heard {(Question.IsOpen ? Question.newer.On ? "newer" : "another" : "nothing")}");
        if (Question.IsOpen) Agree(game);
        Console.WriteLine($"before {string.Join(", ", HeroesBefore.Now.saves.Select(save => save.Read()!.Heroes))}");
        Console.WriteLine($"found {State}");
        Console.WriteLine($"chest {OpenFreeChest(game)}");
        Do(game, moment, day);
        Console.WriteLine($"did {State}");
        while (isKilled) Step(game, 1, pause: 15);
        var watch = Stopwatch.StartNew();
        SaveCloudManager.Instance.Leave();
        Console.WriteLine($"closed {watch.ElapsedMilliseconds}");
    }

    /// <summary>In the menu, where he reads away what he is told until he is asked about a copy.</summary>
    static void Arrive(Application game)
    {
        for (var second = 0; second < UntilAsked && !Question.IsOpen; second++)
        {
            PopupManager.Instance.CloseCurrentPopup();
            Step(game, Second, pause: 5);
        }
    }

    /// <summary>The golden chest opens for nothing once a day, wherever he sits.</summary>
    static bool OpenFreeChest(Application game)
    {
        Navigator.OpenPopupAndCloseAllParentBefore(TypeWindowInMainMenu.Accessories);
        Step(game, Second);
        Menu.controlAccessory!.OnClickTabChest();
        Step(game, Second);
        var golden = Scenes.FindAll<UIItemChest>().First(chest => chest.chest.Sprite == "trunk_1");
        if (!golden.isFree) return false;
        golden.buttonFree.Press();
        Step(game, 10 * Second);
        Navigator.CloseToNonePopup();
        return true;
    }

    static void Do(Application game, string moment, int day)
    {
        if (moment == "minutes")
            for (var frame = 0; frame < Minutes; frame++) game.Step();
        Hero.Name = $"Evening {day}";
        if (moment == "result")
        {
            AnyFight.Begin(TypeMode.PVEMode);
            AnyFight.End(isWin: true);
        }
        Step(game, 1);
    }

    /// <summary>His profile is made on the first computer. On the other one he types its numbers.</summary>
    static void Begin(Application game, string numbers)
    {
        if (File.Exists(numbers))
        {
            var written = File.ReadAllText(numbers).Split(' ');
            SaveCloudManager.Instance.Fetch(new(written[0], written[1]));
            Step(game, 3 * Second);
            return;
        }
        for (var stage = 0; stage < Stages; stage++) MapLevelManager.Instance.DoneLevelStateGame(TypeLevelMap.Normal, 0, stage, 3, 60, 60, 0, 0);
        SceneMainMenu.Instance.loginGameServices.Login();
        Step(game, 2 * Second);
        PopupManager.Instance.GetPoup<ProfileNameCard>(PopupType.ProfileName)!.Take();
        Step(game, 2 * Second);
        File.WriteAllText(numbers, $"{SocialManager.Instance.Player!.Id} {CopySecret.Own}");
    }

    /// <summary>The game restarts with the heroes of the copy.</summary>
    static void Agree(Application game)
    {
        Question.Agree();
        while (Scenes.Current != "loadingMenu") Step(game, 1);
        Step(game, 2 * Second);
        Hub.SelectPlayerStartGame(0);
        Scenes.Load("mainMenu");
        Arrive(game);
    }

    /// <summary>Some sixteen times as fast as players see it.</summary>
    /// <param name="pause">Milliseconds between two frames, for who waits for the server.</param>
    static void Step(Application game, int frames, int pause = 1)
    {
        for (; frames > 0; frames--)
        {
            game.Step();
            Thread.Sleep(pause);
        }
    }
}
