using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>Opens windows in the menu and over battles, and knows the way back from each.</summary>
public sealed partial class PanelController : SingletonMono<PanelController>
{
    /// <summary>Where the back key leads when no window is open.</summary>
    public Action? Home;

    public UIResourceControl? controlResource;

    /// <summary>The window in front, and the one it was opened over.</summary>
    public TypeWindowInMainMenu currentWindow, originWindow;

    /// <summary>So many windows have opened over none since the player came to the menu, and whether he has opened one of them himself.</summary>
    public (int Windows, bool ByPlayer) Opened { get; private set; }

    /// <summary>He has asked for one of them before he came.</summary>
    public void OpenForPlayer(TypeWindowInMainMenu type)
    {
        OpenPopupAndKeepParent(type);
        Opened = Opened with { ByPlayer = true };
    }

    /// <summary>Answers later whether this window is still in front. For replies that come too late once the player has gone on.</summary>
    public Func<bool> StaysHere()
    {
        var window = currentWindow;
        return () => this.IsAlive() && currentWindow == window;
    }

    /// <summary>Opens the window over the present one, which stays.</summary>
    public void OpenPopupAndKeepParent(TypeWindowInMainMenu type, Action? actionCallBackOpenParentAgain = null)
    {
        if (Fetch(type) is not { } window) return;
        if (currentWindow != window.windowType)
        {
            Remember(window, actionCallBackOpenParentAgain);
            window.Object.ToFront();
        }
        OpenPopup(window);
    }

    /// <summary>Opens the window in place of the present one, which comes back later.</summary>
    public void OpenPopupAndCloseParent(TypeWindowInMainMenu type, Action? actionCallBackOpenParentAgain = null)
    {
        if (type == currentWindow || Fetch(type) is not { } window) return;
        Remember(window, actionCallBackOpenParentAgain);
        ClosePanel(GetPanelPopup(currentWindow), true);
        OpenPopup(window);
    }

    /// <summary>Hides all others. Only the present one comes back later.</summary>
    public void OpenPopupAndCloseAllParentBefore(TypeWindowInMainMenu type, Action? actionCallBackOpenParentAgain = null)
    {
        if (type == currentWindow || Fetch(type) is not { } window) return;
        Remember(window, actionCallBackOpenParentAgain);
        GetPanelPopup(currentWindow);
        HideAll();
        OpenPopup(window);
    }

    public void OpenPopupOnly(TypeWindowInMainMenu type)
    {
        if (type == None) OpenPopup(null);
        else if (Fetch(type) is { } window) OpenPopup(window);
    }

    /// <summary>Puts a window in front; without one, none is in front any more.</summary>
    public void OpenPopup(MainMenuBasePanel? window)
    {
        if (!window.IsAlive())
        {
            currentWindow = originWindow = None;
            return;
        }
        if (currentWindow == None) Opened = (Opened.Windows + 1, Opened.ByPlayer || Button.JustPressed != null);
        window.Object.On = true;
        // A window that is still open stays below the one that is closing over it.
        if (!window.IsOpened) window.Object.ToFront();
        currentWindow = window.windowType;
        window.Open();
        originWindow = window.originPanelType;
    }

    public void ClosePanel(MainMenuBasePanel? window, bool imidiate)
    {
        if (!window.IsAlive()) return;
        if (imidiate) window.CloseNotPlayAnimation();
        else window.ClosePanelOnly();
    }

    void Remember(MainMenuBasePanel window, Action? callback)
    {
        window.AddCallBack(callback);
        window.originPanelType = currentWindow;
    }

    /// <summary>The window, or a word to the player that there is none yet.</summary>
    MainMenuBasePanel? Fetch(TypeWindowInMainMenu type)
    {
        if (type == None) return null;
        if (GetPanelPopup(type) is { } window) return window;
        Log.Warning($"The main menu has no window {type}.");
        PopupManager.Instance.OpenNotification(Localize.Text("not_available_yet"));
        return null;
    }
}
