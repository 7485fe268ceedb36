namespace Content;

/// <summary>The parts of a cell that its component fills.</summary>
public sealed record Cell(Button Button, Picture Frame, Picture Icon, Label Count, SceneObject Lock, SceneObject Dot, SceneObject Chosen);

public static partial class Kit
{
    public const float SlotSize = 96;

    /// <summary>A cell for a thing. Its frame has the colour of the rarity. Without frame and icon the cell is empty.</summary>
    public static SceneObject Slot(out Cell cell, float size = SlotSize)
    {
        var frame = Image(out var rarity, "slot_frame", size);
        var item = Image(out var icon, "", size * 0.74f, size * 0.74f).At(0, 1);
        var count = Text(out var label, "", TextStyle.Count, Right).At(size / 2 - 9, 15 - size / 2);
        var locked = Image("lock", 40);
        var chosen = Sheet("slot_chosen", size + 14, size + 14);
        locked.On = chosen.On = false;
        var news = Dot(out var dot, on: false).At(size / 2 - 6, size / 2 - 8);
        var slot = Tappable(Sheet("slot_back", size, size, frame, item, count, locked, chosen, news), null)
            .Into(out Button button);
        cell = new(button, rarity, icon, label, locked, dot, chosen);
        return slot.Named("Slot");
    }

    /// <summary>A place without anything.</summary>
    public static SceneObject EmptySlot(float size = SlotSize) => Image("slot_empty", size);

    /// <summary>A picture in a golden ring.</summary>
    public static SceneObject Portrait(out Picture head, float size = 84) =>
        Portrait(Image(out head, "", size * 0.75f, size * 0.75f), size);

    /// <summary>The same for a player who may have a picture of his own on the web.</summary>
    public static SceneObject OwnPortrait(out Picture head, float size = 84)
    {
        var portrait = Portrait(out head, size);
        head.Object.With(new FetchedPicture());
        return portrait;
    }

    /// <summary>Anything in a golden ring, cut to its circle.</summary>
    public static SceneObject Portrait(SceneObject head, float size = 84)
    {
        var inside = size * 0.78f;
        return Sheet("portrait", size, size, new SceneObject("Circle", head)
            .With(new Panel { Width = inside, Height = inside, Clips = true, Corner = inside / 2 })).Named("Portrait");
    }

    /// <summary>Full and empty stars; the game sets their sprites.</summary>
    public static SceneObject Stars(out Picture[] stars, int count = 5, int full = 0, float size = 25)
    {
        stars = new Picture[count];
        var parts = new SceneObject[count];
        for (var i = 0; i < count; i++) parts[i] = Image(out stars[i], i < full ? "star_full" : "star_empty", size);
        return Row(0, parts);
    }
}
