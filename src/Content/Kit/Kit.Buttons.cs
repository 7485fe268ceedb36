namespace Content;

/// Green goes on, blue is neutral, red warns, purple costs gems. One green button a window.
public enum Tone { Green, Blue, Red, Purple }

public static partial class Kit
{
    const float ButtonHeight = 64, FaceLift = 4;

    public static SceneObject Button(out Button button, string key, Tone tone = Tone.Blue, float width = 200, float height = ButtonHeight) =>
        Button(out button, tone, width, height, Text(key, TextStyle.Button, width: width - 28, height: height - 16));

    /// The way into a battle.
    public static SceneObject BigButton(out Button button, string key, string icon, Tone tone = Tone.Green, float width = 262, float height = 92) =>
        Button(out button, tone, width, height, Beside(8, Image(icon, 66), Text(key, TextStyle.BigButton)));

    /// What a price buys; the game writes the price.
    public static SceneObject PriceButton(out Button button, out Label price, string key, string currency, Tone tone = Tone.Purple, float width = 200, float height = ButtonHeight) =>
        Button(out button, tone, width, height, Beside(4, Text(key, TextStyle.Button), Image(currency, 32), Text(out price, "", TextStyle.Button)));

    public static SceneObject IconButton(out Button button, string icon, Tone tone = Tone.Blue, float size = 62) =>
        Button(out button, tone, size, size - 4, Image(icon, size * 0.6f));

    /// Any face on a coloured button.
    public static SceneObject Button(out Button button, Tone tone, float width, float height, SceneObject face)
    {
        var sprite = "button_" + tone.ToString().ToLowerInvariant();
        var shine = Sheet("shine", width, height);
        shine.On = false;
        face.Place += new Vector3(0, FaceLift, 0);
        var picture = new Picture { Sprite = sprite, Width = width, Height = height };
        button = new Button
        {
            Picture = picture, NormalSprite = sprite, PressedSprite = sprite + "_pressed", DisabledSprite = sprite + "_disabled",
            Face = face, HoverLook = shine,
        };
        return new SceneObject("Button", shine, face).With(picture, new TapArea(), button, new PlayAudioOnClickButton());
    }

    /// A picture that is pressed as it is, and shrinks under the finger.
    public static SceneObject Tappable(out Button button, SceneObject piece)
    {
        button = new Button { Picture = piece.Get<Picture>(), PressTarget = piece };
        return piece.With(new TapArea(), button, new PlayAudioOnClickButton());
    }

    /// Enter and the pad's main button press it too.
    public static void Confirms(this Button button) => button.Get<TapArea>()!.Control = Controls.Confirm;

    public static SceneObject CloseButton(out Button button) => Round(out button, "close");

    public static SceneObject AddButton(out Button button) => Round(out button, "add");

    static SceneObject Round(out Button button, string sprite)
    {
        var piece = Tappable(out button, Image(sprite));
        var shine = Image("shine_round", SizeOf(piece).X);
        shine.On = false;
        piece.Add(shine);
        button.HoverLook = shine;
        return piece;
    }

    /// A square at the edge of the menu, with its name and a dot for news.
    public static SceneObject SideButton(out Button button, out SceneObject dot, string icon, string key) =>
        Tappable(out button, Sheet("panel", 84, 84,
            Image(icon, 60).At(0, 4),
            Text(key, TextStyle.Caption with { Edge = 3 }, width: 110, height: 24).At(0, -38),
            Dot(out dot, on: false).At(38, 36)));

    /// A way to another screen, in the bar at the foot of the menu; the toggle marks the screen that is open.
    public static SceneObject MenuTab(out Button button, out Toggle chosen, out SceneObject dot, string icon, string key)
    {
        var on = new SceneObject("On", Sheet("tab_on", 160, 96).At(0, 2), Image(icon, 66).At(0, 22), Text(key, TextStyle.TabChosen, width: 144, height: 26).At(0, -24));
        var off = new SceneObject("Off", Image(icon, 54).At(0, 10), Text(key, TextStyle.Caption, width: 150, height: 26).At(0, -24));
        button = new Button();
        chosen = new Toggle { OnLook = on, OffLook = off };
        return new SceneObject(key, new SceneObject("Look", off, on).With(chosen), Dot(out dot, on: false).At(30, 30))
            .With(new Widget { Width = 160, Height = 86 }, new TapArea(), button, new PlayAudioOnClickButton());
    }

    /// Things side by side whose texts change.
    public static SceneObject Beside(float gap, params ReadOnlySpan<SceneObject> parts) => new SceneObject("Line", parts).With(new Widget(), new Line { Gap = gap });
}
