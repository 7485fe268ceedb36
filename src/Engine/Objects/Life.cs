/*
 * Starts components and keeps the lists of those with frame hooks. `AwaitStart` queues a
 * component, `StartAll` later sorts the queue, enters each shown one in the lists of the hooks it
 * overrides and calls `OnStarted`, and `Each` begins a round through one list.
 */
namespace Engine;

/// <summary>Calls the hooks of components and keeps those lists that a frame goes through.</summary>
sealed class Life
{
    readonly Stack<List<Component>> spare = new();
    readonly List<Component> starting = [], nowStarting = [];
    readonly HookList[] lists = [new(Hook.Physics), new(Hook.Frame), new(Hook.Move), new(Hook.Moved), new(Hook.FrameLate)];
    long ages;

    static Life Now => Application.Current.Life;

    public static List<Component> Borrow() => Now.spare.TryPop(out var list) ? list : [];

    public static void GiveBack(List<Component> list)
    {
        list.Clear();
        Now.spare.Push(list);
    }

    /// <summary>Stable, and free where nobody asked for another order.</summary>
    public static void Sort(List<Component> list, Hook hook)
    {
        // Swaps only when the earlier one is strictly greater, so orders 0, 0, -1 become -1, 0, 0
        // with both zeros in their old sequence.
        for (var i = 1; i < list.Count; i++)
            for (var j = i; j > 0 && list[j - 1].Hooks.Order(hook) > list[j].Hooks.Order(hook); j--)
                (list[j - 1], list[j]) = (list[j], list[j - 1]);
    }

    public long NextAge() => ++ages;

    public void AwaitStart(Component component) => starting.Add(component);

    public void StartAll()
    {
        if (starting.Count == 0) return;
        // Emptying the queue first lets `OnStarted` show further components: they wait for the
        // next call and don't disturb this loop.
        nowStarting.AddRange(starting);
        starting.Clear();
        nowStarting.Sort(static (a, b) =>
        {
            var order = a.Hooks.Order(Hook.Started).CompareTo(b.Hooks.Order(Hook.Started));
            return order != 0 ? order : a.Age.CompareTo(b.Age);
        });
        foreach (var component in nowStarting)
        {
            if (component.Started || component.Gone) continue;
            // Without clearing `Awaiting`, `TellShown` would not queue it again when it is next
            // shown.
            if (!component.Shown) { component.Awaiting = false; continue; }
            component.Started = true;
            foreach (var list in lists)
                if (component.Hooks.Has(list.Hook)) list.Add(component);
            if (component.Hooks.Has(Hook.Started)) Guard.Run(component, static c => c.OnStarted());
        }
        nowStarting.Clear();
    }

    /// <summary>
    /// The lists must stand in the enum's order: `Move` is 5 and `Physics` 3, which gives index 2.
    /// </summary>
    public HookList.Round Each(Hook hook) => lists[hook - Hook.Physics].Begin();
}
