/*
 * Shows four grids in one window: jewels, recipes, materials and places. Bags first makes a
 * controller with a part for each; Of then builds the titled grid, puts one example cell in it and
 * sets the part on the same object.
 */
using static Content.Kit;

namespace Content;

/// <summary>The bags in their plainest form. `open UI/PlainBags` in the developer console leads there.</summary>
static class PlainBags
{
    /// <summary>
    /// Parts of 440 with their middles at 226 to either side leave 12 between them.
    /// </summary>
    const float Width = 960, Height = 620, Part = 440, PartHeight = 236;
    const int PerLine = 4;

    [Template("UI/PlainBags")]
    static SceneObject Bags()
    {
        var bags = new ControlUIPlainBags { jewels = new(), recipes = new(), materials = new(), places = new() };
        return Window(bags, "bags", Width, Height,
            Of(bags.jewels, "acccessories", Things.Thing(out bags.jewels.example), out bags.jewels.grid, out bags.jewels.scrollView).At(-226, 116),
            Of(bags.recipes, "recipes", Things.Thing(out bags.recipes.example), out bags.recipes.grid, out _).At(226, 116),
            Of(bags.materials, "material", Things.Thing(out bags.materials.example), out bags.materials.grid, out _).At(-226, -156),
            Of(bags.places, "more_room", Things.Place(out bags.places.example), out bags.places.grid, out _).At(226, -156));
    }

    static SceneObject Of(Component filler, string title, SceneObject first, out Grid grid, out ScrollArea area)
    {
        // Cells comes first, as it hands out the grid to whose object the example is added.
        var cells = Cells(out grid, out area, Part - 20, PartHeight - 16, PerLine);
        grid.Object.Add(first);
        return new SceneObject(title,
            Text(title, TextStyle.Caption, width: Part, height: 26).At(0, PartHeight / 2 + 14),
            Well(Part, PartHeight, cells)).With(filler);
    }
}
