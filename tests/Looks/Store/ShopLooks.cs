/*
 * Stages the tabs of the shop, the night shop and what comes of buying there. One Open starts a
 * menu, puts a new practice store into the thread-static shop, closes a popup and opens a window;
 * the other calls it for the shop and then selects a tab. AllBought starts from the package tab,
 * buys whatever can be bought and only then turns to the tab asked for. Wall starts its menu
 * itself, because the offerwall has to be there before the shop opens.
 */
using StandIns;

/// <summary>The shop, the night shop, and what offers itself at the moment when somebody is short of something.</summary>
static class ShopLooks
{
    [Look("shop")]
    static Headless Gems() => Open(TypeTabShop.Soul);

    /// <summary>Where there is an offerwall, also during a market.</summary>
    [Look("shop-offerwall")]
    static Image Wall()
    {
        var game = MainMenuLooks.Start(stages: 20);
        AdvertisementManager.Instance.Offerwall = new PracticeWall();
        Hub.isTest = true;
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.Shop);
        game.Run(1);
        var tab = Scenes.FindAll<TabShopResources>()[0];
        tab.CancelAll();
        // The sign and the time left are written by hand, after CancelAll, so the picture doesn't
        // depend on a real market or on the clock.
        tab.marketTag!.On = true;
        tab.marketTime!.Text = "1 d 11:58:29";
        // This is a picture, not the store: the local hides the field of the same name. It is
        // taken with Capture because the game is still needed for the second one.
        var shop = game.Application.Told().Capture(1280, 720);
        tab.ShowOfferwall();
        game.Run(1);
        return Sheet.Of([shop, game.CaptureAndEnd(1280, 720)], 1);
    }

    /// <summary>His bags are still closed.</summary>
    [Look("shop-early")]
    static Headless Early() => Open(TypeWindowInMainMenu.Shop, stages: 1);

    [Look("shop-tickets")]
    static Headless Tickets() => Open(TypeTabShop.Skip);

    /// <summary>Rows may say how much more they are than their neighbours.</summary>
    [Look("shop-bonus")]
    static Headless Bonus()
    {
        var game = Open(TypeTabShop.Stamina);
        var offer = Scenes.FindAll<ItemUIShop>()[1];
        // The row is made up so that the numbers agree: 12 more on top of 60 stamina is 20
        // percent. Only the second row of the tab gets it, so its neighbours stay as they are for
        // comparison.
        offer.LoadInfo(new(new TableRow("shop", 1)
        {
            ["id"] = "1", ["reward"] = "Resources:Stamina:60", ["bonusValue"] = "12", ["percentBonus"] = "20",
            ["price"] = "0", ["androidIdStore"] = "", ["cost"] = "Resources:Soul:20",
        }));
        game.Run(0.2);
        return game;
    }

    [Look("shop-stamina")]
    static Headless Stamina() => Open(TypeTabShop.Stamina);

    [Look("shop-treasures")]
    static Headless Treasures() => Open(TypeTabShop.Accessories);

    [Look("shop-packages")]
    static Headless Packages() => Open(TypeTabShop.Package);

    /// <summary>Only developers see it.</summary>
    [Look("shop-package")]
    static Headless Package()
    {
        var game = Open(TypeTabShop.Package);
        Commands.Run("ShowPackage 4 0:1:7~5");
        game.Run(1);
        return game;
    }

    /// <summary>What a sack holds.</summary>
    [Look("shop-sack")]
    static Headless Sack()
    {
        var game = Open(TypeTabShop.Package);
        Hub.dataCreatePlayer!.bonusLevelUp = 23;
        // The level bonus above is set before this click, so that the contents are worked out with
        // it. First throws if the tab shows no sack.
        Scenes.FindAll<ItemGiftCode>().First(icon => icon is { Shown: true, ItemData.type: TypeResources.ChestItem }).OnClick();
        game.Run(1);
        return game;
    }

    [Look("shop-costumes")]
    static Headless Costumes() => Open(TypeTabShop.Skin);

    [Look("shop-keys")]
    static Headless Keys()
    {
        var game = Open(TypeTabShop.Soul);
        // The game runs after each tap, so that the focus has arrived before the next key moves it
        // on.
        foreach (var key in (string[])[Controls.Next, Controls.Down, Controls.Right, Controls.Down])
        {
            Controls.Tap(key);
            game.Run(0.5);
        }
        return game;
    }

    [Look("shop-tall")]
    static Image Tall() => MainMenuLooks.Shape(Open(TypeTabShop.Soul), 960);

    [Look("shop-wide")]
    static Image Wide() => MainMenuLooks.Shape(Open(TypeTabShop.Soul), 1680);

    [Look("night-shop")]
    static Headless Night() => Open(TypeWindowInMainMenu.BlackMarket);

    /// <summary>What the practice shop asks.</summary>
    [Look("shop-question")]
    static Headless Question()
    {
        var game = Open(TypeTabShop.Soul);
        // Buy goes the player's way and stops at the question. Scenes that want only the outcome
        // call shop.Sell instead.
        Products.Find("gems_1")!.Buy();
        game.Run(1);
        return game;
    }

    /// <summary>What comes of it.</summary>
    [Look("shop-package-bought")]
    static Headless Bought()
    {
        var game = Open(TypeTabShop.Package);
        shop.Sell("package_5");
        game.Run(3);
        return game;
    }

    [Look("shop-bought-all")]
    static Headless BoughtAll() => AllBought(TypeTabShop.Soul);

    [Look("shop-bought-all-stamina")]
    static Headless BoughtStamina() => AllBought(TypeTabShop.Stamina);

    [Look("shop-bought-all-costumes")]
    static Headless BoughtCostumes() => AllBought(TypeTabShop.Skin);

    [Look("night-shop-sold-out")]
    static Headless SoldOut()
    {
        var game = Open(TypeWindowInMainMenu.BlackMarket);
        var market = Scenes.Find<ControlUIBlackMarket>()!;
        Ledger.AddResource(TypeResources.Resources, (int)TypeResourcesValue.Soul, 5000);
        market.RequestReset();
        market.RequestReset();
        // Each purchase asks first, and the question is answered at once, before the next offer is
        // clicked. The souls were added beforehand to pay for them.
        foreach (var offer in market.allViewOfshop)
        {
            offer.OnClickBuyItem();
            PopupManager.Instance.controlNotification.ClickBtnYes();
        }
        game.Run(1);
        // The purchases bring reward windows over the market. They are closed one after the other
        // until the market is in front again, as the picture should show it sold out.
        while (Navigator.currentWindow != TypeWindowInMainMenu.BlackMarket)
        {
            Menu.rewardItems!.Close();
            game.Run(3);
        }
        return game;
    }

    static Headless AllBought(TypeTabShop tab)
    {
        var game = Open(TypeTabShop.Package);
        // A product without IsOwned counts as not owned, since null isn't true. ToList settles the
        // choice before the first sale; otherwise a sale that changes ownership would change which
        // products follow.
        foreach (var product in Products.All.Where(product => product.IsOwned?.Invoke() != true).ToList()) shop.Sell(product.Id);
        // Rows with IsIAP are left out here, because real purchases go through the store above;
        // the others are bought directly.
        foreach (var row in ObjectDataManager.Instance.shopData.Rows) if (!row.IsIAP) row.Buy();
        // Twenty rounds, whether or not anything is left to close, give the notices and rewards of
        // so many purchases time to come up one by one. The rewards window may not exist yet,
        // hence the null check.
        for (var notice = 0; notice < 20; notice++)
        {
            PopupManager.Instance.CloseCurrentPopup();
            Menu.rewardItems?.Close();
            game.Run(1);
        }
        Menu.controlShop!.SelectTab(tab);
        game.Run(0.5);
        return game;
    }

    /// <summary>
    /// Null on each thread until Open has run there; Wall doesn't set it.
    /// </summary>
    [ThreadStatic]
    static PracticeStore shop = null!;

    static Headless Open(TypeTabShop tab)
    {
        var game = Open(TypeWindowInMainMenu.Shop);
        Menu.controlShop!.SelectTab(tab);
        game.Run(0.5);
        return game;
    }

    static Headless Open(TypeWindowInMainMenu window, int stages = 22)
    {
        var game = MainMenuLooks.Start(stages: stages);
        shop = Till.Open(Path.GetTempFileName());
        game.Run(2);
        PopupManager.Instance.CloseCurrentPopup();
        game.Run(0.5);
        Navigator.OpenPopupAndCloseParent(window);
        game.Run(1);
        return game;
    }
}
