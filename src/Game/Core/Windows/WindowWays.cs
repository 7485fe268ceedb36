namespace Game;

/// <summary>Opens windows wherever the scene has a <see cref="PanelController"/>: in the menu, and over battles.</summary>
public static class WindowWays
{
    /// <summary>For windows that need not be told what to show: `Navigator.OpenPopupAndKeepParent(Setting)`.</summary>
    public static PanelController Navigator => PanelController.Instance;

    /// <summary>Opens a window over the present one, which stays, and tells it what to show.</summary>
    public static void OpenOver<T>(this T window, Action<T> show) where T : MainMenuBasePanel
    {
        Navigator.OpenPopupAndKeepParent(window.windowType);
        show(window);
    }

    /// <summary>Opens a window in place of the present one, which comes back later, and tells it what to show.</summary>
    public static void OpenInstead<T>(this T window, Action<T> show) where T : MainMenuBasePanel
    {
        Navigator.OpenPopupAndCloseParent(window.windowType);
        show(window);
    }
}
