/*
 * Passes one touch to the objects of both its shapes. Tell gathers the hearers of either side into
 * one shared list, sorted by hook order and then by Age, calls them in turn and empties the list
 * for the next touch.
 */
namespace Engine;

/// <summary>Who hears a touch: shown components on each shape's own object, and the listeners of the shape's notices.</summary>
sealed class Hearers
{
    readonly record struct Hearer(Component Component, Shape Own, Shape Other, int Order);

    readonly List<Hearer> hearers = [];

    /// <summary>All are found before the first is called, so both sides hear it, whatever the first does.</summary>
    public void Tell(Hook hook, Touch touch)
    {
        Gather(hook, touch.A, touch.B);
        Gather(hook, touch.B, touch.A);
        // An exception is logged, and the rest still hear.
        foreach (var hearer in hearers)
            try { Call(hook, hearer); }
            catch (Exception error) { Log.Exception(error); }
        hearers.Clear();
    }

    void Gather(Hook hook, Shape own, Shape other)
    {
        // The shape itself goes in with order 0 and no look at Shown, so hiding it doesn't keep it
        // off the list.
        Add(new(own, own, other, 0));
        foreach (var component in own.Object.components)
            if (component != own && component.Shown && component.Hooks.Has(hook))
                Add(new(component, own, other, component.Hooks.Order(hook)));
    }

    void Add(Hearer hearer)
    {
        // Searches from the back: with orders 0, 2, 5 listed, another 2 of higher Age lands just
        // before the 5.
        var at = hearers.Count;
        while (at > 0 && IsBefore(hearer, hearers[at - 1])) at--;
        hearers.Insert(at, hearer);
    }

    static bool IsBefore(in Hearer a, in Hearer b) =>
        a.Order != b.Order ? a.Order < b.Order : a.Component.Age < b.Component.Age;

    static void Call(Hook hook, in Hearer hearer)
    {
        var (component, own, other, _) = hearer;
        var notices = component as Shape;
        // The guarded cases must stay first: a shape sends its notices, other components get the
        // hook methods.
        switch (hook)
        {
            case Hook.Touch when notices != null: notices.Touched.Send(own, other); break;
            case Hook.Touching when notices != null: notices.Touching.Send(own, other); break;
            case Hook.TouchEnd when notices != null: notices.TouchEnded.Send(own, other); break;
            case Hook.Touch: component.OnTouch(own, other); break;
            case Hook.Touching: component.OnTouching(own, other); break;
            case Hook.TouchEnd: component.OnTouchEnd(own, other); break;
        }
    }
}
