/*
 * Builds the scene object for a number in battle, registered as the template Battle/HitNumber: one
 * label drawn in front, and a TextHPLost that holds this same label together with an ink for each
 * kind of number.
 */
namespace Content;

static class FloatingTexts
{
    /// <summary>The size of plain numbers in pixels of art, and their edge. Critical ones are about twice as large.</summary>
    const float Size = 40, Edge = 4.5f;

    static readonly Colour Night = Colour.Of(0x0e1638), DarkRed = Colour.Of(0x7a1420), Pale = Colour.Of(0xfff1ee);

    [Template("Battle/HitNumber")]
    static SceneObject HitNumber()
    {
        var text = new Label { Font = Fonts.Wide, Size = Size, Edge = Edge, Markup = false };
        return new SceneObject("HitNumber") { DrawLayer = DrawLayer.Front }.With(text, new TextHPLost
        {
            text = text,
            scaleDefaute = new(1.7f),
            colorDefaut = Ink(0xffffff, 0xe6e4ff, Night),
            colorCrit = Ink(0xffe27a, 0xffa02e, DarkRed),
            colorOwn = Ink(0xf2405a, 0xb80a34, Pale),
            colorOwnCrit = Ink(0xff3d52, 0xa00428, Pale),
            colorHP = Ink(0xd8ff9e, 0x4fd66a, Colour.Of(0x0b3a2c)),
            colorHpPosition = Ink(0xf2d0ff, 0xb877ff, Colour.Of(0x2c1152)),
            colorDodge = Ink(0xd6f6ff, 0x6fc8ff, Night),
            colorMultiDamage = Ink(0xffc08a, 0xff6a3c, Colour.Of(0x5a1418)),
        });
    }

    /// <summary>
    /// Makes an ink from two RGB colours, top first, and an edge: Ink(0xffe27a, 0xffa02e, DarkRed)
    /// is yellow at the top and orange at the foot, with a dark red edge.
    /// </summary>
    static NumberInk Ink(int top, int foot, Colour edge) => new(Colour.Of(top), Colour.Of(foot), edge);
}
