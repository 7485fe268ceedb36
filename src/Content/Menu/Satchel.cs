using static Content.Kit;

namespace Content;

/// <summary>The window with all tiles of the right bar, in groups.</summary>
static class Satchel
{
    const float Width = 612, Height = 690, Column = 94, Line = 96;
    const int PerRow = 6;

    [Template("UI/Satchel")]
    static SceneObject Build()
    {
        var satchel = new ControlUISatchel();
        var groups = Features.Groups
            .Where(group => group.Features.Any(static feature => feature.IsBuilt))
            .Select(group => Group(satchel, group.Key, group.Features))
            .ToArray();
        var all = Below(0, groups).At(0, Height / 2 - 18);
        all.Get<Widget>()!.Pivot = new(0.5f, 1);
        var window = Dialog(satchel,
            new SceneObject("No ribbon"),
            Width, Height, all,
            Text(out satchel.about, "", TextStyle.Body, width: Width - 48, height: 26).At(0, 25 - Height / 2),
            CloseButton(satchel.Close).At(Width / 2 - 12, Height / 2 - 12));
        window.Child("Body")!.AtScreen(1, 0.5f, -Width / 2 - 20, -8);
        // The line of keys stands beside it: below is no room, and it covered what the tiles bring.
        var keys = window.Below<KeyLine>(hidden: true)!.Get<Anchor>()!;
        keys.Shift = keys.Shift with { X = keys.Shift.X - Width - 20 };
        return window;
    }

    static SceneObject Group(ControlUISatchel satchel, string key, Feature[] features)
    {
        var group = new SatchelGroup
        {
            cells = new Widget { Width = Width - 48, Pivot = new(0.5f, 1) },
            grid = new Grid { PerLine = PerRow, CellWidth = Column, CellHeight = Line },
        };
        var tiles = new SceneObject("Tiles").At(-(PerRow - 1) * Column / 2, -Line / 2).With(group.grid);
        foreach (var feature in features.Where(static feature => feature.IsBuilt))
        {
            var tile = new SatchelTile { window = feature.Window, about = feature.About };
            tiles.Add(Tile(out var way, feature.Icon, feature.Key, tile.Press).With(tile));
            // The frame of the keys stays clear of the heading.
            var face = way.Button.Get<Widget>()!;
            (face.Height, face.Pivot) = (face.Height - 8, new(0.5f, 0.55f));
            tile.dot = way.Dot;
            tile.icon = way.Icon;
            tile.time = way.Note;
            group.tiles.Add(tile);
        }
        satchel.groups.Add(group);
        var heading = Text(out var words, key, TextStyle.Heading.Sized(21), Left, 300, 36).At(30 - Width / 2, 0);
        // Nearer to its own tiles than to the times below those before it.
        words.Align = new(Left, 0.1f);
        return Below(0, heading, new SceneObject("Cells", tiles).With(group.cells)).With(group);
    }
}
