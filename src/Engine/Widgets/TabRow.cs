namespace Engine;

/// <summary>Buttons side by side, each with a toggle that marks the chosen one. Keys turn from one to the next.</summary>
public class TabRow : Component
{
    /// <summary>Pages that aren't tabs: what leads to the next, and what leads back.</summary>
    public TapArea? Next, Previous;

    /// <summary>Nothing when there is no other.</summary>
    internal TapArea? Neighbour(int step)
    {
        if (Next != null || Previous != null) return (step > 0 ? Next : Previous) is { Shown: true } page ? page : null;
        var tabs = Object.AllBelow<TapArea>().FindAll(static tab => tab.Get<Button>() is { On: true });
        if (tabs.Count == 0) return null;
        var chosen = tabs.FindIndex(static tab => tab.Object.Below<Toggle>(hidden: true) is { Value: true });
        var next = chosen < 0 ? (step > 0 ? 0 : tabs.Count - 1) : (chosen + step + tabs.Count) % tabs.Count;
        return next == chosen ? null : tabs[next];
    }
}
