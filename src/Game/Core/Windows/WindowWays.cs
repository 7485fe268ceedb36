namespace Game;

/// <summary>Opens a window and says what it shall show, in one line.</summary>
public static class WindowWays
{
    /// <summary>Over the present one, which stays.</summary>
    public static void OpenOver<T>(this T window, Action<T> show) where T : MainMenuBasePanel
    {
        PanelController.Instance.OpenPopupAndKeepParent(window.windowType);
        show(window);
    }

    /// <summary>In place of the present one, which comes back later.</summary>
    public static void OpenInstead<T>(this T window, Action<T> show) where T : MainMenuBasePanel
    {
        PanelController.Instance.OpenPopupAndCloseParent(window.windowType);
        show(window);
    }
}
