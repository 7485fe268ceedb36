namespace Game;

/// <summary>The main menu by a short name, which holds in all files.</summary>
public static class MainMenu
{
    /// <summary>Has each window that is told what to show: `Menu.controlShop?.OpenPanelShopGem()`.</summary>
    public static ControlUIMainMenu Menu => SceneMainMenu.Instance.controlsUI;
}
