namespace Engine;

/// <summary>Buttons side by side, each with a toggle that marks the chosen one. Keys turn from one to the next.</summary>
public class TabRow : Component
{
    /// <summary>Nothing when there is no other.</summary>
    internal TapArea? Neighbour(int step)
    {
        var tabs = Object.AllBelow<TapArea>().FindAll(static tab => tab.Get<Button>() is { On: true });
        if (tabs.Count == 0) return null;
        var chosen = tabs.FindIndex(static tab => tab.Object.Below<Toggle>(hidden: true) is { Value: true });
        var next = chosen < 0 ? (step > 0 ? 0 : tabs.Count - 1) : (chosen + step + tabs.Count) % tabs.Count;
        return next == chosen ? null : tabs[next];
    }
}
