namespace Game;

/// <summary>Asks the player to wait, for a moment at least and never for long. Takes all taps meanwhile.</summary>
public sealed class ControlUIWaiting : Component
{
    const float Shortest = 1, Longest = 45;

    public Label lbWaiting = null!;
    public UIAniamtionOnOff panel = new();

    readonly List<Action> callbacks = [];

    /// <summary>`Close` may hide the window. A call that comes too early only sets this, and the end of the shortest time hides it.</summary>
    public bool canCloseWaiting = true;

    public bool IsOpen => panel.IsOpen;

    public void Open(string content)
    {
        CancelAll();
        canCloseWaiting = false;
        lbWaiting.Text = content;
        if (!IsOpen) panel.Open(null);
        After(Longest, Hide, real: true);
        After(Shortest, EndShortest, real: true);
    }

    /// <summary>Closes at once, or when the shortest time is over; then runs the action.</summary>
    public void Close(Action? callback)
    {
        if (callback != null) callbacks.Add(callback);
        if (canCloseWaiting) Hide();
        else canCloseWaiting = true;
    }

    void EndShortest() => Close(null);

    void Hide()
    {
        CancelAll();
        if (IsOpen) panel.Close();
        Action[] waiting = [.. callbacks];
        callbacks.Clear();
        foreach (var callback in waiting)
            try { callback(); }
            catch (Exception error) { Log.Exception(error); }
    }
}
