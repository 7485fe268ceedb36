namespace Game;

/// <summary>Lies over the screen while a draw is shown. What was drawn is the player's before he sees it, so any key ends the wait.</summary>
public sealed class Suspense : Component
{
    /// <summary>Hears when it begins and ends: the window stays open meanwhile.</summary>
    public Action<bool>? Holds;

    Action? then;
    Routine? show;

    public void Play(IEnumerator<Wait> steps, Action then)
    {
        this.then = then;
        Object.On = true;
        show = Run(ToTheEnd(steps));
    }

    IEnumerator<Wait> ToTheEnd(IEnumerator<Wait> steps)
    {
        while (steps.MoveNext()) yield return steps.Current;
        End();
    }

    public void End()
    {
        show?.Stop();
        var next = then;
        Object.On = false;
        next?.Invoke();
    }

    protected override void OnShown() => Holds?.Invoke(true);

    /// <summary>Also when the page below it goes.</summary>
    protected override void OnHidden()
    {
        then = null;
        Object.On = false;
        Holds?.Invoke(false);
    }
}
