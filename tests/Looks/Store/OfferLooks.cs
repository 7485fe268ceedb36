/*
 * Stages offers that last only a while, before and after they are bought. Open starts a menu, puts
 * a new practice store into the thread-static shop, can move the clock on by some days, and loads
 * the menu again before it opens one window. The scenes then sell through shop and let the game
 * run until the outcome is on the screen. Two leave this path: Arrived kills the program between
 * purchase and delivery and starts it again, and AfterBattle enters a campaign stage and sets shop
 * itself.
 */
using StandIns;
using Window = Game.TypeWindowInMainMenu;

/// <summary>What is offered only for a while, also when it was bought.</summary>
static class OfferLooks
{
    [Look("offer-first")]
    static Headless First() => Open(Window.FirstPurchase, 16);

    /// <summary>All that comes of somebody's first purchase.</summary>
    [Look("first-gems-bought")]
    static Headless GemsBought()
    {
        var game = Open(Window.Shop, 16);
        shop.Sell("gems_1");
        game.Run(2);
        return game;
    }

    /// <summary>It was paid for when the program ended.</summary>
    [Look("purchase-arrived")]
    static Headless Arrived()
    {
        var game = Open(Window.Shop, 16);
        // The store is opened anew with a callback that does nothing, so the sale of package_5 is
        // paid for but not dealt with before Kill.
        shop.Open(Products.All, _ => { });
        shop.Sell("package_5");
        game.Kill();
        game.Load(nameof(NameScene.loadingMenu));
        // It must be the same store, since only this one knows of the sale before the kill. It is
        // handed over before a player is chosen and the menu loads.
        IAPManager.Instance.Store = shop;
        game.Run(4);
        Hub.SelectPlayerStartGame(0);
        game.Load("mainMenu");
        game.Run(4);
        // A lesson comes first.
        Controls.Tap(Controls.Back);
        game.Run(2);
        return game;
    }

    [Look("offer-starter")]
    static Headless Starter() => Open(Window.StarterPackage, 52);

    [Look("offer-starter-hero")]
    static Headless StarterHero() => Open(Window.StarterPackageVuvovaz, 32);

    [Look("offer-heroes")]
    static Headless Heroes() => Open(Window.AdvancePackage, 82);

    [Look("offer-limited")]
    static Headless Limited() => Open(Window.LimitedOffer, 32, days: 15);

    [Look("offer-limited-several")]
    static Headless Several()
    {
        var game = Limited();
        TurnToSeveral(game);
        return game;
    }

    static void TurnToSeveral(Headless game)
    {
        var window = Scenes.Find<ControlUILimitedOffer>()!;
        // One round through the offers at most: with five dots, Next is called no more than five
        // times, so the search ends even if no page with several offers turns up.
        for (var turn = 0; turn < window.dotSprites.Length && !window.several[0].Shown; turn++) window.Next();
        game.Run(0.5);
    }

    [Look("offer-limited-bought")]
    static Headless Bought()
    {
        var game = Several();
        shop.Sell("limited_8");
        game.Run(3);
        Menu.rewardItems!.Close();
        game.Run(1);
        var window = Scenes.Find<ControlUILimitedOffer>()!;
        // The same search after the sale, now for the page on which the second of the several
        // offers is marked as gone.
        for (var turn = 0; turn < window.dotSprites.Length && !window.several[1].gone.Shown; turn++) window.Next();
        game.Run(0.5);
        return game;
    }

    [Look("offer-hero-bought")]
    static Headless HeroBought()
    {
        var game = StarterHero();
        shop.Sell("starter_1");
        game.Run(3);
        return game;
    }

    /// <summary>A member already: the window only says where the hero is.</summary>
    [Look("offer-hero-bought-again")]
    static Headless HeroBoughtByMember() => ByMember(StarterHero(), "starter_1");

    [Look("costume-offer-bought-again")]
    static Headless CostumeBoughtByMember() => ByMember(Open(Window.Shop, 52), "limited_0");

    /// <summary>
    /// Expects a game whose Open has already set shop. The gems are sold first, to make the player
    /// a member, and their notification is closed at once so that only what the second product
    /// brings is left to see.
    /// </summary>
    static Headless ByMember(Headless game, string product)
    {
        shop.Sell("gems_2");
        game.Run(2);
        PopupManager.Instance.CloseNotificationPopUp(isImidiate: true);
        game.Run(1);
        shop.Sell(product);
        game.Run(3);
        return game;
    }

    [Look("package-bought")]
    static Headless PackageBought() => Bought("package_5");

    [Look("costume-bought")]
    static Headless CostumeBought() => Bought("costume_0_1");

    [Look("costume-offer-bought")]
    static Headless CostumeOfferBought() => Bought("limited_0");

    static Headless Bought(string product)
    {
        var game = Open(Window.Shop, 52);
        shop.Sell(product);
        game.Run(3);
        return game;
    }

    [Look("squad")]
    static Headless Squad()
    {
        var game = Open(Window.LegendarySquad, 42);
        Hub.dataCreatePlayer!.UnLockCharacter(4);
        return game;
    }

    [Look("squad-choice")]
    static Headless Choice()
    {
        var game = Squad();
        Scenes.Find<ControlUILegendarySquad>()!.listPack[1].OnClickSelect();
        game.Run(0.5);
        // The range 1..3 takes the heroes at 1 and 2, leaving out the first. The window for
        // choosing them is looked up only after the pack was clicked and the game has run.
        foreach (var hero in Scenes.Find<ControlUILegendarySquadSelect>()!.legenadarySquadSelectHeros[1..3]) hero.ClickSelectHero();
        game.Run(0.5);
        return game;
    }

    [Look("squad-bought")]
    static Headless SquadBought()
    {
        var game = Choice();
        shop.Sell("squad_3");
        game.Run(3);
        return game;
    }

    [Look("offer-after-battle")]
    static Headless AfterBattle()
    {
        var game = CampaignStage.Enter(0, 14);
        // A stage entered directly hasn't passed through the menu, so the services and the store
        // are set up by hand before the offer is made from its template and filled with the entry
        // at index 9.
        SceneLoadData.BringUpServices();
        shop = Till.Open(Path.GetTempFileName());
        Assets.Make("UI/GamePlay/OfferEndGame", ControlUIModeBase.controls!.Object)!
            .Get<ControlUIOfferEndGame>()!.Init(ObjectDataManager.Instance.listLimitedOfferData[9]);
        game.Run(1);
        return game;
    }

    /// <summary>
    /// Null on each thread until Open or AfterBattle has run there.
    /// </summary>
    [ThreadStatic]
    static PracticeStore shop = null!;

    static Headless Open(Window window, int stages, int days = 0)
    {
        var game = MainMenuLooks.Start(stages);
        shop = Till.Open(Path.GetTempFileName());
        game.Run(2);
        // The clock moves before the second load, so that the menu starts on the later day. With
        // the usual 0 days it stays where it is and the menu is merely loaded again.
        game.Later(TimeSpan.FromDays(days));
        game.Load("mainMenu");
        game.Run(2);
        // Whatever the menu brought up by itself is closed first, so that the window asked for
        // stands alone.
        PopupManager.Instance.CloseCurrentPopup();
        Navigator.CloseToNonePopup();
        game.Run(0.5);
        Navigator.OpenPopupAndCloseParent(window);
        game.Run(1);
        return game;
    }
}
