namespace Engine;

/// <summary>The started components that have one hook, by order and age.</summary>
sealed class HookList(Hook hook)
{
    readonly List<Component> items = [], joining = [];

    public Hook Hook => hook;

    public void Add(Component component) => joining.Add(component);

    /// <summary>Goes through those that are shown; who joins meanwhile waits for the next round.</summary>
    public Round Begin()
    {
        items.RemoveAll(static c => c.Gone);
        foreach (var component in joining)
        {
            var at = items.Count;
            while (at > 0 && Before(component, items[at - 1])) at--;
            items.Insert(at, component);
        }
        joining.Clear();
        return new(items);
    }

    bool Before(Component a, Component b)
    {
        int x = a.Hooks.Order(hook), y = b.Hooks.Order(hook);
        return x != y ? x < y : a.Age < b.Age;
    }

    public struct Round(List<Component> items)
    {
        int next = 0;

        public Component Current { get; private set; } = null!;

        public readonly Round GetEnumerator() => this;

        public bool MoveNext()
        {
            while (next < items.Count)
            {
                Current = items[next++];
                if (Current.Shown) return true;
            }
            return false;
        }
    }
}
