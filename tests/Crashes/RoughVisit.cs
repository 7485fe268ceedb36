using Content;
using StandIns;

/// <summary>A visit that can end in any frame, with a player who answers anything to any question.</summary>
sealed class RoughVisit : IDisposable
{
    sealed class Day(DateTime begins) : Host
    {
        public override DateTime Utc => begins.AddSeconds(Clock.Real);
        public override DateTime Local => Utc;
    }

    sealed class Killed : Exception;

    const int Second = 60, LongestPause = 80 * Second, LongestLife = 200 * Second, UntilMenu = 2 * Second, Deals = 2;
    const int Gold = 1_000_000, Price = 10;

    /// <summary>Whatever else he gets of a material is less. Each further pile is twice as large, so their sum tells which of them are there.</summary>
    const int Pile = 1000, Materials = 7;

    readonly string save;
    readonly Random random;
    readonly Application game;
    int life;

    /// <summary>What he has done, as he would tell it.</summary>
    public readonly List<string> Deeds = [];

    /// <summary>Otherwise nothing goes wrong, and he does nothing but play.</summary>
    public bool IsRough { get; init; }

    /// <summary>How often he takes the heroes whom the question calls newer, and stays with his own where it doesn't. Else he takes any.</summary>
    public double Trust { get; init; }

    static SaveCloudManager Cloud => SaveCloudManager.Instance;
    static PopupManager Popups => PopupManager.Instance;
    static ChangeHeroesCard Question => Popups.GetPoup<ChangeHeroesCard>(PopupType.ChangeHeroes)!;

    /// <summary>Comes to the menu, with the heroes who are there.</summary>
    public RoughVisit(string home, string stick, DateTime now, Random random)
    {
        (save, this.random) = (Path.Combine(home, "save"), random);
        game = new Application(new Day(now) { Content = GameContent.Sources, SaveFile = save });
        Fighter.Enter(game, () =>
        {
            // It would tell of each stick that can't be written.
            game.Log.Output = null;
            (Config.Instance!.HomeFolder, Config.Instance.CopyFolder) = (Path.Combine(home, "copies"), stick);
            SocialManager.Instance.Service = new LocalProfile(Path.Combine(home, "profile"));
            AdvertisementManager.Instance.Videos = new QuietVideos();
        });
        if (stick != "" && Hub.NotLogged()) Begin(Path.Combine(stick, "numbers"));
    }

    public void Dispose() => game.Dispose();

    /// <summary>Nothing that he buys can be taken for what he has bought at another visit. Tells how it ended.</summary>
    public string Play(int visit, HashSet<int> bought)
    {
        life = IsRough && random.Next(2) == 0 ? random.Next(LongestLife) : int.MaxValue;
        try
        {
            for (var deal = 0; deal < Deals; deal++)
            {
                Pause();
                if (IsRough && random.Next(4) == 0) Change();
                if (IsRough && random.Next(6) == 0) Fight();
                Buy(Deals * visit + deal, bought);
            }
            Pause();
            Cloud.Leave();
            return "closed";
        }
        catch (Killed)
        {
            // Whatever the game still writes on its way out comes too late.
            var left = File.ReadAllBytes(save);
            game.Dispose();
            File.WriteAllBytes(save, left);
            return "killed";
        }
    }

    void Buy(int thing, HashSet<int> bought)
    {
        var isPaid = Purchase.Try(new(TypeResourcesValue.Gold, Price), "visit", "",
            () => Ledger.AddResource(TypeResources.Materials, thing % Materials, Pile << thing / Materials));
        if (!isPaid) throw new InvalidOperationException("Nobody sells him anything.");
        Run(1);
        bought.Add(thing);
        Deeds.Add($"bought {thing}");
    }

    void Fight()
    {
        AnyFight.Begin(TypeMode.PVEMode);
        AnyFight.End(isWin: true);
        Run(random.Next(5 * Second));
        AnyFight.GoHome();
        Deeds.Add("won");
    }

    /// <summary>He keeps a copy, fetches one, or goes back to heroes from before.</summary>
    void Change()
    {
        var before = HeroesBefore.Now.saves;
        switch (random.Next(3))
        {
            case 0: Cloud.BackupAllData(); break;
            case 1: Cloud.RestoreAllData(); break;
            case 2 when before.Count > 0: Cloud.BringBack(before[random.Next(before.Count)]); break;
        }
        Pause();
    }

    /// <summary>Some time in the menu, where he answers what he is asked.</summary>
    void Pause()
    {
        for (var left = random.Next(5 * Second, LongestPause); left > 0; left -= Second)
        {
            Run(Second);
            if (Question.IsOpen) Answer();
            else if (random.Next(2) == 0) Popups.controlNotification.ClickBtnYes();
            else Popups.CloseCurrentPopup();
        }
    }

    void Answer()
    {
        var isYes = !IsRough || (random.NextDouble() < Trust ? Question.newer.On : random.Next(2) == 0);
        Deeds.Add(isYes ? "changed heroes" : "kept his heroes");
        if (isYes) Agree();
        else Question.Close();
    }

    /// <summary>The game restarts with other heroes.</summary>
    void Agree()
    {
        Question.Agree();
        while (Scenes.Current != "loadingMenu") Run(1);
        Run(UntilMenu);
        Hub.SelectPlayerStartGame(0);
        Scenes.Load("mainMenu");
        Run(UntilMenu);
    }

    void Run(int frames)
    {
        for (; frames > 0; frames--)
        {
            game.Step();
            if (life-- == 0) throw new Killed();
        }
    }

    /// <summary>His profile is made on the first computer. On the other one he types its numbers.</summary>
    void Begin(string numbers)
    {
        life = int.MaxValue;
        if (File.Exists(numbers))
        {
            var written = File.ReadAllText(numbers).Split(' ');
            Cloud.Fetch(new(written[0], written[1]));
            Run(UntilMenu);
            Agree();
            return;
        }
        Ledger.AddResource(TypeResources.Resources, (int)TypeResourcesValue.Gold, Gold);
        SceneMainMenu.Instance.loginGameServices.Login();
        Run(UntilMenu);
        Popups.GetPoup<ProfileNameCard>(PopupType.ProfileName)!.Take();
        Run(UntilMenu);
        File.WriteAllText(numbers, $"{SocialManager.Instance.Player!.Id} {CopySecret.Own}");
    }

    public static int Of(int thing) => thing / Deals;

    /// <summary>All that can be had at this computer, also by going back to heroes from before.</summary>
    public static List<int> FindAll(string home)
    {
        using var last = new RoughVisit(home, "", new(2026, 2, 1), new());
        var saves = HeroesBefore.Now.saves.Select(static save => save.Read()?.Device).OfType<DataCreatePlayer>();
        return [.. saves.Append(Hub.dataCreatePlayer!).SelectMany(Things)];
    }

    static IEnumerable<int> Things(DataCreatePlayer device) =>
        from material in device.Inventory.materials
        from pile in Enumerable.Range(0, 32 - int.Log2(Pile))
        where (material.count / Pile >> pile & 1) == 1
        select pile * Materials + material.idItem;
}
