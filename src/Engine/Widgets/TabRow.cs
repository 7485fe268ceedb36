namespace Engine;

/// <summary>Buttons side by side, each with a toggle that marks the chosen one. Keys turn from one to the next.</summary>
public class TabRow : Component
{
    /// <summary>Pages that aren't tabs: what leads to the next, and what leads back.</summary>
    public TapArea? Next, Previous;

    bool HasPages => Next != null || Previous != null;

    /// <summary>Pages have none.</summary>
    internal TapArea? Chosen => HasPages ? null : Tabs.Find(IsChosen);

    List<TapArea> Tabs => Object.AllBelow<TapArea>().FindAll(static tab => tab.Get<Button>() is { On: true });

    static bool IsChosen(TapArea tab) => tab.Object.Below<Toggle>(hidden: true) is { Value: true };

    /// <summary>Nothing when there is no other.</summary>
    internal TapArea? Neighbour(int step)
    {
        if (HasPages) return (step > 0 ? Next : Previous) is { Shown: true } page ? page : null;
        var tabs = Tabs;
        if (tabs.Count == 0) return null;
        var chosen = tabs.FindIndex(IsChosen);
        if (chosen < 0) return step > 0 ? tabs[0] : tabs[^1];
        var next = (chosen + step + tabs.Count) % tabs.Count;
        return next == chosen ? null : tabs[next];
    }
}
