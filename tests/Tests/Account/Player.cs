using System.Collections.Immutable;
using Content;

/// <summary>A game with the real content, and a player who has heroes.</summary>
sealed class Player : IDisposable
{
    public readonly Headless Game;

    readonly bool learns;

    /// <param name="learns">Lessons come to him. All others need none.</param>
    public Player(int heroes = 1, bool learns = false, params IAssetSource[] more)
    {
        this.learns = learns;
        Game = Headless.Start(1, [.. more, .. GameContent.Sources]);
        Return();
        for (var hero = 0; hero < heroes; hero++) Hub.CreateHero(hero, $"Hero {hero}");
        if (heroes > 0) Hub.SelectPlayerStartGame(0);
        // It has opened by itself before.
        Hub.dataAccount!.dataEventNewJourney.isAutoShow = false;
        GiftsOpen(false);
        ControlUINewFeed.SetShowed();
        foreach (var way in WaysThatWait) Preferences.Set($"MenuWayCame{way}", 1);
        Game.Frames(1);
    }

    /// <summary>He has met guests and taken gifts for staying. A newcomer hasn't.</summary>
    public static readonly ImmutableArray<TypeWindowInMainMenu> WaysThatWait = [TypeWindowInMainMenu.OnlineGift, TypeWindowInMainMenu.LimitedEvent];

    /// <summary>Whether gifts open by themselves.</summary>
    public static void GiftsOpen(bool on) => Preferences.Set(ControlUIMainMenu.KeyOpenedByItself, on ? "" : "never");

    /// <summary>In the main menu, where the new day has begun. His level was celebrated before.</summary>
    public static Player InMenu(int level = 1, int heroes = 1, params IAssetSource[] more)
    {
        var player = new Player(heroes, more: more);
        LanguageManager.Instance.InitLanguage();
        player.SetLevel(level);
        player.EnterMenu();
        return player;
    }

    /// <summary>He has come so far on the road.</summary>
    public void Win(int stages, TypeLevelMap difficulty = TypeLevelMap.Normal, int stars = 3) => Past.Win(stages, difficulty, stars);

    /// <summary>He has won the stage that opens his bags.</summary>
    public void GetBags() => MapLevelManager.Instance.DoneLevelStateGame(TypeLevelMap.Normal, 0, 4, 3, 60, 60, 0, 0);

    /// <summary>As players read it; nothing is left to celebrate.</summary>
    public void SetLevel(int level)
    {
        Hub.HeroLv.SetLevel(level - 1);
        Hero.lastLevelShow = level;
    }

    /// <summary>Until the server has told its time.</summary>
    public void EnterMenu()
    {
        Game.Load("mainMenu");
        Game.RunUntil(() => UtilityGame.haveTimeServer, 1);
    }

    public GameManager Hub => GameManager.Instance;
    public ResourcesUtil Ledger => ResourcesUtil.Instance;
    public DataCreatePlayer Device => Hub.dataCreatePlayer!;
    public DataPlayer Hero => Hub.currentDataPlayer!;

    public long Has(TypeResourcesValue currency) => Ledger.GetResource(TypeResources.Resources)!.GetValue((int)currency);

    public void Put(TypeResourcesValue currency, int amount) =>
        Ledger.GetResource<UserResourceItem>(TypeResources.Resources)!.AddOrOverrideValue((int)currency, amount);

    /// <summary>Quits and comes back.</summary>
    public void Return()
    {
        Game.Restart();
        Begin();
    }

    /// <summary>The program ends without a farewell; the player comes back to his hero.</summary>
    public void ReturnKilled()
    {
        Game.Kill();
        Begin();
        Hub.SelectPlayerStartGame(0);
    }

    /// <summary>Whatever is told while he plays brings what its listeners expect.</summary>
    readonly List<string> misfits = [];

    void HoldEvents(string scene)
    {
        foreach (var told in Enum.GetValues<EventID>())
            EventDispatcher.Instance.RegisterListener(told, (_, payload) =>
            {
                if (!Payloads.Fits(told, payload)) misfits.Add($"{told} brings {payload!.GetType().Name}");
            });
    }

    void Begin()
    {
        Scenes.Loaded.Add(null, HoldEvents);
        Game.Load("mainMenu");
        Hub.Init();
        TutorialUiManager.Instance.isTurnOffTutorial = !learns;
        Game.Load("mainMenu");
    }

    public void Dispose()
    {
        Game.Dispose();
        Assert.Empty(misfits);
    }
}
