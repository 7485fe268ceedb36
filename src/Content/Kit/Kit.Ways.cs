namespace Content;

/// <summary>The parts of a sign, door or tile that the game changes.</summary>
/// <param name="Note">Says where it leads, how long it is there, or why it is closed.</param>
public sealed record Way(Button Button, Picture Icon, Label Note, SceneObject Lock, SceneObject Dot);

/// <summary>Signs, doors and tiles of the menu, which all lead somewhere.</summary>
public static partial class Kit
{
    const float TileWidth = 90, TileHeight = 88;

    /// <summary>A board on the signpost. The green one continues the campaign. A closed one has a lock and says why.</summary>
    public static SceneObject Sign(out Way way, string key, Action? press, bool goesOn = false)
    {
        var (sprite, width, height) = goesOn ? ("sign_green", 330f, 104f) : ("sign_wood", 252f, 80f);
        var face = Below(goesOn ? -6 : -2,
            Text(key, goesOn ? TextStyle.BigButton.Sized(42) : TextStyle.Button.Sized(30), width: width - 90, height: goesOn ? 54 : 38),
            Text(out var note, "", TextStyle.Caption.Sized(goesOn ? 20 : 17), width: width - 90, height: goesOn ? 26 : 22));
        var picture = new Picture { Sprite = sprite, Width = width, Height = height };
        var button = new Button { Picture = picture, NormalSprite = sprite, PressedSprite = sprite + "_pressed", Face = face.At(-10, 3) };
        var sign = new SceneObject(key,
            face,
            Lock(out var closed, 20 - width / 2, height / 2 - 8),
            Dot(out var dot, on: false).At(width / 2 - 76, height / 2 - 8)).With(picture);
        way = new(button, picture, note, closed, dot);
        return goesOn ? Pressed(sign, button, press).Confirms() : Pressed(sign, button, press);
    }

    /// <summary>A door at the foot of the screen. It stays there while its window is open, and is gold then.</summary>
    public static SceneObject Door(out Way way, out Toggle open, string icon, string key, Action? press)
    {
        const float width = 126, height = 104;
        var on = Sheet("panel_gold", width, height, Text(key, TextStyle.TabChosen, width: width - 16, height: 28).At(0, -33));
        var off = Sheet("panel", width, height, Text(key, TextStyle.Caption.Sized(21), width: width - 16, height: 28).At(0, -33));
        open = new Toggle { OnLook = on, OffLook = off };
        return Spot(out way, key, new SceneObject("Look", off, on).With(open), icon, 68, width, height, note: -60, press);
    }

    /// <summary>A tile for the bars at the side and for the satchel.</summary>
    public static SceneObject Tile(out Way way, string icon, string key, Action? press)
    {
        var tile = Spot(out way, key,
            Text(key, TextStyle.Caption.Sized(17), width: TileWidth - 4, height: 22).At(0, -21),
            icon, 50, TileWidth, TileHeight, note: -38, press);
        // The frame of the keys passes between its own note and that of the tile above.
        var area = tile.Get<TapArea>()!;
        (area.RoomAbove, area.RoomBelow) = (-2, 9);
        return tile;
    }

    static SceneObject Spot(out Way way, string name,
        SceneObject look, string icon, float size, float width, float height, float note, Action? press)
    {
        var spot = new SceneObject(name, look, Image(out var picture, icon, size).At(0, 14),
            Text(out var label, "", TextStyle.Caption.Sized(15).In(0xffd95e), width: width, height: 20).At(0, note),
            Lock(out var closed, 0, 8),
            Dot(out var dot, on: false).At(width / 2 - (width > 100 ? 8 : 14), height / 2 - (width > 100 ? 8 : 14)));
        var button = new Button { PressTarget = spot };
        way = new(button, picture, label, closed, dot);
        return Pressed(spot.With(new Widget { Width = width, Height = height }), button, press);
    }

    static SceneObject Lock(out SceneObject closed, float x, float y)
    {
        closed = Image("lock", 38).At(x, y);
        closed.On = false;
        return closed;
    }

    /// <summary>Tiles below each other. A hidden one leaves no gap.</summary>
    public static SceneObject SideBar(params ReadOnlySpan<SceneObject> tiles) =>
        new SceneObject("Bar", tiles).With(
            new Picture { Sprite = "plate", Width = TileWidth, Colour = Colour.White.Fade(0.85f) },
            new TapArea(),
            new Line { Down = true, Gap = 0, Rim = 8 });
}
