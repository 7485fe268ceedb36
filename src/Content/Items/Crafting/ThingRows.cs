using static Content.Kit;

namespace Content;

/// <summary>What lies in a bag, three side by side, beside a table where something is made of it.</summary>
static class ThingRows
{
    const int PerRow = 3;
    const float Step = SlotSize + 8;

    public const float Width = 336;

    /// <param name="nothing">The key of what is said when there is nothing.</param>
    public static SceneObject Build(out ThingList list, float height, string nothing)
    {
        list = new() { empty = Text(nothing, TextStyle.Body, width: Width - 60, height: 130) };
        return Well(Width, height, list.empty, Rows(out list.wrap, Width - 24, height - 16, Step, Line).At(-4, 0)).With(list);
    }

    static SceneObject Line()
    {
        var (row, cells) = (new ThingRow { cells = new ItemInventoryUI[PerRow] }, new SceneObject[PerRow]);
        for (var i = 0; i < PerRow; i++) cells[i] = Things.Thing(out row.cells[i]).At((i - (PerRow - 1) / 2f) * Step, 0);
        return new SceneObject("Line", cells).With(new Widget { Width = Width - 24, Height = Step }, row);
    }
}
