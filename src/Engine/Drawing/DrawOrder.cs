/*
 * Walks the scene trees and sorts what is shown into one group per layer. Gather empties the
 * groups, goes down from the roots while Above carries what children inherit, then sorts. A panel
 * in the interface's layers opens a group of its own, so its contents are sorted among themselves.
 * Groups are reused: what Gather returns holds only until its next call. Remember walks the same
 * lists, so it reaches just what was gathered last.
 */
namespace Engine;

/// <summary>All that is shown, back to front.</summary>
sealed class DrawOrder
{
    readonly DrawGroup[] layers = [.. Enum.GetValues<DrawLayer>().Select(_ => new DrawGroup())];
    readonly Stack<DrawGroup> spare = new();
    int count;

    /// <summary>What an object takes over from above.</summary>
    readonly record struct Above(DrawLayer Layer, bool InInterface, DrawGroup Group, int Depth, float Alpha);

    public DrawGroup[] Gather()
    {
        foreach (var layer in layers) Empty(layer);
        count = 0;
        var world = new Above(DrawLayer.Default, false, layers[(int)DrawLayer.Default], 0, 1);
        // Both may be the same root, whose objects would otherwise be added twice.
        if (Scenes.Root != Scenes.KeptRoot) Add(Scenes.Root, world);
        Add(Scenes.KeptRoot, world);
        foreach (var layer in layers) layer.Sort();
        return layers;
    }

    public void Remember()
    {
        foreach (var layer in layers) Remember(layer);
    }

    static void Remember(DrawGroup group)
    {
        foreach (var item in group.Items)
        {
            item.Drawable.Remember();
            if (item.Group != null) Remember(item.Group);
        }
    }

    void Add(SceneObject target, Above above)
    {
        if (!target.Shown) return;
        // Another layer also takes the object out of the group of a panel above it, but the
        // inherited opacity stays.
        if (target.DrawLayer is { } layer && layer != above.Layer)
            above = above with
            {
                Layer = layer,
                InInterface = above.InInterface || layer >= DrawLayer.Interface,
                Group = layers[(int)layer],
                Depth = 0,
            };
        // By reference, so that what the components change reaches the children below; siblings of
        // the target don't see it.
        if (target.components.Count > 0) AddComponents(target, ref above);
        foreach (var child in target.children) Add(child, above);
    }

    void AddComponents(SceneObject target, ref Above above)
    {
        var faceLayer = above.Layer >= DrawLayer.Interface;
        if (faceLayer && Find<Panel>(target) is { } panel)
            above = above with { Group = Open(panel, above), Alpha = above.Alpha * panel.Alpha, Depth = 0 };
        else if (faceLayer && Find<Widget>(target) is { } nearest)
            above = above with { Depth = nearest.Depth };

        // Taken before the loop: two drawables with 0.5 under an opacity of 1 are each drawn with
        // 0.5, but the children inherit 0.25.
        var alpha = above.Alpha;
        foreach (var component in target.components)
        {
            if (component is not Drawable { Visible: true } drawable || faceLayer && drawable is Panel) continue;
            above = above with { Alpha = above.Alpha * drawable.Alpha };
            var depth = faceLayer && drawable is Widget widget ? widget.Depth : above.Depth;
            above.Group.Items.Add(new(drawable, null, above.InInterface, depth, drawable.Order,
                target.ScenePlace.Z, count++, alpha * drawable.Alpha));
        }
    }

    static T? Find<T>(SceneObject target) where T : Widget
    {
        foreach (var component in target.components)
            if (component is T { On: true } widget) return widget;
        return null;
    }

    DrawGroup Open(Panel panel, in Above above)
    {
        var group = spare.TryPop(out var old) ? old : new();
        // The panel's opacity goes to its contents through Above, not into this item.
        above.Group.Items.Add(new(panel, group, above.InInterface, panel.Depth, panel.Order, 0, count++, 1));
        return group;
    }

    void Empty(DrawGroup group)
    {
        foreach (var item in group.Items)
            if (item.Group is { } inner)
            {
                // Emptied before it becomes spare, so that Open gets a group without items.
                Empty(inner);
                spare.Push(inner);
            }
        group.Items.Clear();
    }
}

/// <summary>One thing to draw: a drawable, or a panel with all that lies in it.</summary>
readonly record struct DrawItem(Drawable Drawable, DrawGroup? Group, bool InInterface,
    int Depth, int Order, float Z, int Number, float Alpha)
{
    /// <summary>A panel that cuts off what reaches out of it.</summary>
    public bool Clips => Group != null && ((Panel)Drawable).Clips;
}

sealed class DrawGroup
{
    public readonly List<DrawItem> Items = [];

    public void Sort()
    {
        // List.Sort isn't stable, so Number settles ties by the order of the walk. A larger Z is
        // farther back: 5 comes before 2.
        Items.Sort(static (a, b) =>
            a.Depth != b.Depth ? a.Depth.CompareTo(b.Depth)
            : a.Order != b.Order ? a.Order.CompareTo(b.Order)
            : a.Z != b.Z ? b.Z.CompareTo(a.Z)
            : a.Number.CompareTo(b.Number));
        foreach (var item in Items) item.Group?.Sort();
    }
}
