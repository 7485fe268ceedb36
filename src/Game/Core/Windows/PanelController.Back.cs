using static Game.TypeWindowInMainMenu;

namespace Game;

public sealed partial class PanelController
{
    /// <summary>One step back: the present window goes, and the one below it is in front again.</summary>
    public void CloseCurrentPopupAndOpenOrigin()
    {
        if (GetPanelPopup(currentWindow) is not { } window)
        {
            HideAll();
            return;
        }
        if (!window.CanClose)
        {
            window.ProcessBackButton();
            return;
        }
        // A window below that opens anew plays in, so this one closes without its animation.
        ClosePanel(window, imidiate: GetPanelPopup(originWindow) is { IsOpened: false });
        window.OpenPanelParent();
        try { GetPanelPopup(currentWindow)?.CallActionOpenParentAgain(); }
        catch (Exception error) { Log.Exception(error); }
    }

    /// <summary>For buttons that lead out of the open windows. Each window may ask first, when leaving would cost the player something.</summary>
    public void Leave(Action go)
    {
        foreach (var window in allController.Values)
            if (window.IsAlive() && window.Holds(go)) return;
        go();
    }

    /// <summary>Closes the present window and all that it was opened over.</summary>
    public void CloseToNonePopup()
    {
        var closed = new HashSet<TypeWindowInMainMenu>();
        while (closed.Add(currentWindow) && GetPanelPopup(currentWindow) is { } window)
        {
            ClosePanel(window, false);
            currentWindow = window.originPanelType;
            window.ForgetParents();
        }
        currentWindow = None;
    }

    public void CloseToPopup(TypeWindowInMainMenu type)
    {
        if (Fetch(type) is not { } window) return;
        CloseToNonePopup();
        OpenPopup(window);
    }

    /// <summary>Hides the present window for a while; it stays the present one.</summary>
    public void HideCurrentPanel() => ClosePanel(GetPanelPopup(currentWindow), false);

    public void ShowCurrentPanel()
    {
        try
        {
            var window = GetPanelPopup(currentWindow);
            Log.Info($"CurentWindow:{currentWindow}");
            if (window is { IsOpened: false }) window.OpenPanelOnly();
        }
        catch (Exception error) { Log.Error($"Error: {error}"); }
    }

    /// <summary>The back key: a notice goes first, then the present window, then the menu.</summary>
    public void BackGlobalWindow()
    {
        if (PopupManager.Instance.IsNotificationOpening()) PopupManager.Instance.CloseNotificationPopUp(false);
        else if (GetPanelPopup(currentWindow) is { } window) window.Close();
        else Home?.Invoke();
    }

    void HideAll()
    {
        foreach (var window in allController.Values.ToArray())
            if (window.IsAlive() && window.IsOpened) ClosePanel(window, true);
    }
}
