/*
 * Opens the shop at a chosen tab, or the night shop, in a main menu started with 22 stages. The
 * overload for a tab builds on the one for a window, which sets up the practice store first. Tall
 * and Wide pass the open shop on to be shaped, and so return a picture instead of a game.
 */
using Desktop;

/// <summary>The shop, the night shop, and what offers itself at the moment when somebody is short of something.</summary>
static class ShopLooks
{
    static ControlUIMainMenu Menu => SceneMainMenu.Instance.controlsUI;

    [Look("shop")]
    static Headless Gems() => Open(TypeTabShop.Soul);

    [Look("shop-tickets")]
    static Headless Tickets() => Open(TypeTabShop.Skip);

    [Look("shop-stamina")]
    static Headless Stamina() => Open(TypeTabShop.Stamina);

    [Look("shop-treasures")]
    static Headless Treasures() => Open(TypeTabShop.Accessories);

    [Look("shop-packages")]
    static Headless Packages() => Open(TypeTabShop.Package);

    [Look("shop-costumes")]
    static Headless Costumes() => Open(TypeTabShop.Skin);

    [Look("shop-tall")]
    static Image Tall() => MainMenuLooks.Shape(Open(TypeTabShop.Soul), 960);

    [Look("shop-wide")]
    static Image Wide() => MainMenuLooks.Shape(Open(TypeTabShop.Soul), 1680);

    [Look("night-shop")]
    static Headless Night() => Open(TypeWindowInMainMenu.BlackMarket);

    static Headless Open(TypeTabShop tab)
    {
        var game = Open(TypeWindowInMainMenu.Shop);
        Menu.controlShop!.SelectTab(tab);
        game.Run(0.5);
        return game;
    }

    static Headless Open(TypeWindowInMainMenu window)
    {
        var game = MainMenuLooks.Start(stages: 22);
        // The store is set before Init, and gets a new temporary file each time, so that looks
        // share no store file.
        IAPManager.Instance.Store = new PracticeStore(Path.GetTempFileName());
        IAPManager.Instance.Init();
        game.Run(2);
        PopupManager.Instance.CloseCurrentPopup();
        game.Run(0.5);
        Menu.controllerPanel.OpenPopupAndCloseParent(window);
        game.Run(1);
        return game;
    }
}
