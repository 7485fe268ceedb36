using System.Collections.Immutable;

namespace Content;

/// <summary>Builds wheels of fortune, for the trick arena and for windows. Their drawing is 360 units wide.</summary>
static class Wheels
{
    const int Count = 8;
    const float Words = 108;

    public static Atlas Art => Assets.Get<Atlas>("Maps/trick")!;

    /// <summary>The first slot lies below the pointer; the others follow clockwise.</summary>
    /// <param name="unit">How large a unit of the drawing is.</param>
    /// <param name="size">The size of the texts in it.</param>
    public static SceneObject Build(out SpinWheel spin, out List<WheelSlot> slots, float unit, int order = 0, float size = 34)
    {
        var content = new SceneObject("Slots");
        slots = [];
        for (var i = 0; i < Count; i++)
        {
            var slot = Slot(unit, order, size, out var rules);
            slot.Turn = new(0, 0, -360f / Count * i);
            content.Add(slot);
            slots.Add(rules);
        }
        spin = new() { slotContent = content, audioTemplate = Heard("Tick") };
        return new SceneObject("Wheel",
            content,
            Piece("rim", order + 2),
            Piece("hub", order + 2),
            Piece("pointer", order + 3).At(0, 150 * unit)).With(spin);
    }

    static SceneObject Slot(float unit, int order, float size, out WheelSlot slot)
    {
        var slice = Piece("slice", order);
        var text = new Label { Font = Fonts.Narrow, Size = size, Edge = 4, Order = order + 1 };
        slot = new() { bg = slice.Get<Picture>()!, txtValue = text };
        return new SceneObject("Slot", slice, new SceneObject("Text").With(text).At(0, Words * unit)).With(slot);
    }

    public static SceneObject Piece(string sprite, int order = 0)
    {
        var picture = new Picture { Atlas = Art, Sprite = sprite, Order = order };
        picture.NaturalSize();
        picture.PinAsDrawn();
        return new SceneObject(sprite).With(picture);
    }

    public static Sound? Heard(string name) => Assets.Get<Sound>("Sounds/Wheel/" + name);
}
