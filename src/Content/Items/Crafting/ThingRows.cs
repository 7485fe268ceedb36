using static Content.Kit;

namespace Content;

/// <summary>Things of a bag, three in a row, beside a table where something is made of them.</summary>
static class ThingRows
{
    const int PerRow = 3;
    const float Step = SlotSize + 8;

    const float Width = 336, Height = 378, TabWidth = 162, TabsAbove = 222;

    /// <summary>Two such lists in one place, with their tabs above.</summary>
    public static SceneObject Pair(TabGroup tabs, (string Name, SceneObject List) first, (string Name, SceneObject List) second) => new(
        "Lists",
        Row(Near,
            Tab(tabs, first.Name, first.List, isFirst: true, TabWidth),
            Tab(tabs, second.Name, second.List, isFirst: false, TabWidth)).At(0, TabsAbove),
        first.List,
        second.List);

    /// <param name="nothing">The text key for an empty list.</param>
    public static SceneObject Build(out ThingList list, string nothing)
    {
        list = new() { empty = Text(nothing, TextStyle.Body, width: Width - 60, height: 130) };
        return Well(Width, Height, list.empty, Rows(out list.wrap, Width - 24, Height - 16, Step, Line).At(-4, 0)).With(list);
    }

    static SceneObject Line()
    {
        var (row, cells) = (new ThingRow { cells = new ItemInventoryUI[PerRow] }, new SceneObject[PerRow]);
        for (var i = 0; i < PerRow; i++) cells[i] = Things.Thing(out row.cells[i]).At((i - (PerRow - 1) / 2f) * Step, 0);
        return new SceneObject("Line", cells).With(new Widget { Width = Width - 24, Height = Step }, row);
    }
}
