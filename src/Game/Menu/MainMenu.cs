namespace Game;

/// <summary>The windows of the main menu by short names, which hold in all files.</summary>
public static class MainMenu
{
    /// <summary>Has each window that others speak to: `Menu.controlShop?.OpenPanelShopGem()`.</summary>
    public static ControlUIMainMenu Menu => SceneMainMenu.Instance.controlsUI;

    /// <summary>Opens those that need no word: `Navigator.OpenPopupAndKeepParent(Setting)`.</summary>
    public static PanelController Navigator => PanelController.Instance;
}
