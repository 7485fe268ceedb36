/// <summary>
/// Shows how labels cope with hard cases: little room, alignment to different sides, several
/// scripts, odd or switched-off markup, line breaks, a turn and half transparency. Boxed makes a
/// block and a label for most of them, in columns at -420, 0 and 420 of a screen 1280 wide. The
/// last object asks for a sprite called no_such_picture, to show what is drawn then.
/// </summary>
static class TextLooks
{
    /// <summary>
    /// Mixes a colour, bold, italics and a picture in a text too long for one line, so that
    /// wrapping meets them all.
    /// </summary>
    const string Long = "The old road leads east, past the [ffd95e]Lantern Gate[-] and into the woods. Take [b]one[/b] potion :potion: and [i]never[/i] look back.";

    /// <summary>Boxes are drawn behind their texts, to see that these fit.</summary>
    [Look("text")]
    static Headless Texts() => Show.Interface(() =>
    [
        KitLooks.Block(0, 0, 1280, 720, 0x3b5aa8),
        .. Boxed(-420, 290, 360, 60, new() { Text = "Shrinks to the box it has got", Size = 40 }),
        .. Boxed(0, 290, 360, 60, new() { Text = "Wide title", Font = Fonts.Wide, Size = 40, Edge = 4, Foot = Colour.Of(0xffa640), Colour = Colour.Of(0xfff0a0) }),
        .. Boxed(420, 290, 360, 60, new() { Text = "1,234,567 +12%", Size = 30, Align = new(1, 0.5f) }),
        .. Boxed(-420, 130, 360, 200, new() { Text = Long, Size = 26, Align = new(0, 1) }),
        .. Boxed(0, 130, 360, 200, new() { Text = Long, Size = 26 }),
        .. Boxed(420, 130, 360, 200, new() { Text = Long + "\n" + Long, Size = 26, Align = new(1, 0) }),
        .. Boxed(-420, -60, 360, 120, new() { Text = "Đánh bại quái vật ở vương quốc phía đông", Size = 28, Edge = 2 }),
        .. Boxed(0, -60, 360, 120, new() { Text = "Побеждай чудовищ на тёмной дороге", Size = 28, Edge = 2 }),
        .. Boxed(420, -60, 360, 120, new() { Text = "ผู้กล้า 勇者 용사", Size = 28, Edge = 2 }),
        .. Boxed(-420, -200, 360, 60, new() { Text = "[player] [ff0000]: 12:30:45 [zz] [b]", Markup = false, Size = 24 }),
        .. Boxed(0, -200, 360, 60, new() { Text = "12:30 [x] [12 :nothing: [00ff0080]half[-] :coin: 5", Size = 24 }),
        .. Boxed(420, -200, 360, 60, new() { Text = "one\ntwo", Size = 30 }),
        new SceneObject("Turned") { Turn = new(0, 0, 12) }.At(-420, -300).With(new Label { Text = "1284", Font = Fonts.Wide, Size = 54, Colour = Colour.Of(0xffd95e), Edge = 5, EdgeColour = Colour.Of(0x7a1f1f) }),
        new SceneObject("Faded").At(0, -300).With(new Label { Text = "1284", Font = Fonts.Wide, Size = 54, Alpha = 0.5f, Edge = 5 }),
        new SceneObject("Missing").At(420, -300).With(new Picture { Atlas = Assets.Get<Atlas>("Ui/kit"), Sprite = "no_such_picture", Width = 120, Height = 60 }),
    ]);

    /// <summary>
    /// Changes the label that it is given and puts it into the scene, so each call needs a label of
    /// its own.
    /// </summary>
    static SceneObject[] Boxed(float x, float y, float width, float height, Label label)
    {
        label.Width = width;
        label.Height = height;
        // The block comes first, so that the text lies over it; both are placed at the same point.
        return [KitLooks.Block(x, y, width, height, 0x2a4080), new SceneObject("Text").At(x, y).With(label)];
    }
}
