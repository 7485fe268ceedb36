/*
 * Keeps a stack of windows that the whole application shares, and tells listeners of each change
 * through notices; showing and hiding the picture is left to them. Total has the windows that
 * exist, Current those that are open or hidden. A window enters Total when created and leaves both
 * lists when destroyed.
 */
namespace Game;

/// <summary>A window of one of seven kinds. When the last one closes, the one that was hidden for it comes back. Only the plain menu has it.</summary>
public sealed class ControlWindow : Component
{
    public enum TypeWindow { Upgrade, Skill, Shop, Survival, Arena, Setting, Login }
    public enum StateWindow { Show, Hide, Close }

    sealed class Known
    {
        public readonly List<ControlWindow> Current = [], Total = [];
    }

    public TypeWindow window;
    public StateWindow state = StateWindow.Close;
    public readonly Notice OnOpen = new(), OnClose = new(), OnShow = new(), OnHide = new();

    /// <summary>Windows that are open or hidden, the latest last.</summary>
    public static List<ControlWindow> currentWindows => Application.State<Known>().Current;
    public static List<ControlWindow> totalWindows => Application.State<Known>().Total;

    public static ControlWindow? lastWindow => currentWindows.LastOrDefault();

    protected override void OnCreated() => totalWindows.Add(this);

    /// <summary>
    /// Leaves the stack without a notice, and unlike Close it doesn't bring back a hidden window.
    /// </summary>
    protected override void OnDestroyed()
    {
        totalWindows.Remove(this);
        currentWindows.Remove(this);
    }

    /// <summary>
    /// Removing first keeps a window from standing in the stack twice, and moves one that is
    /// already there to the end.
    /// </summary>
    public void Open()
    {
        currentWindows.Remove(this);
        currentWindows.Add(this);
        Turn(StateWindow.Show, OnOpen);
    }

    /// <summary>
    /// The window leaves the stack first, so that lastWindow means the one beneath it. That one is
    /// reopened only if hidden, and its OnOpen comes after this OnClose.
    /// </summary>
    public void Close()
    {
        currentWindows.Remove(this);
        Turn(StateWindow.Close, OnClose);
        if (lastWindow is { state: StateWindow.Hide } hidden) hidden.Open();
    }

    /// <summary>
    /// A hidden window keeps its place in the stack; that is how Close finds it again.
    /// </summary>
    public void Hide() => Turn(StateWindow.Hide, OnHide);
    public void Show() => Turn(StateWindow.Show, OnShow);

    /// <summary>
    /// The state is set before the notice goes out, so listeners already read the new one.
    /// </summary>
    void Turn(StateWindow to, Notice told)
    {
        state = to;
        told.Send();
    }

    public static void HideLastWindow()
    {
        if (lastWindow is { state: StateWindow.Show } window) window.Hide();
    }

    public void OpenAndHideLastWindow()
    {
        HideLastWindow();
        Open();
    }

    public void OpenAndCloseLastWindow()
    {
        Close();
        Open();
    }

    /// <summary>
    /// Opens every existing window of the kind, and does nothing if there is none. FindAll gives a
    /// list of its own, so listeners may create or destroy windows during the loop.
    /// </summary>
    public static void OpenWindow(TypeWindow window, bool closeLastWindow)
    {
        foreach (var known in totalWindows.FindAll(known => known.window == window))
        {
            if (closeLastWindow) known.Close();
            known.Open();
        }
    }
}
