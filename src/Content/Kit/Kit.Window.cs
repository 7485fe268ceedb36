namespace Content;

/// The parts of a window that its component drives.
public sealed record Frame(SceneObject Backdrop, Reveal Body, Label Title, Button Close);

public static partial class Kit
{
    const float Shade = 0.65f;

    /// A backdrop that fades in stops a little short.
    const float FadeRest = 0.09f;

    static readonly Colour Dusk = Colour.Of(0x0a1130);

    /// A window in the middle of the screen: a dimmed backdrop, and a body with a ribbon and a close button.
    /// Its root stays on; the body is what appears and vanishes.
    public static SceneObject Window(out Frame frame, string title, float width, float height, params ReadOnlySpan<SceneObject> content)
    {
        var backdrop = Dim(Shade);
        var body = new SceneObject("Body", [
            Sheet("panel", width, height).With(new TapArea()),
            .. content,
            Ribbon(out var label, title).At(0, height / 2 - 4),
            CloseButton(out var close).At(width / 2 - 16, height / 2 - 14)]);
        var reveal = new Reveal();
        body.With(new Panel { Width = width, Height = height }, reveal);
        frame = new(backdrop, reveal, label, close);
        return new SceneObject("Window", backdrop, body).With(new Panel());
    }

    /// A window that waits for its first opening.
    public static UIAniamtionOnOff Closed(this Frame frame)
    {
        frame.Backdrop.On = frame.Body.Object.On = false;
        var shade = frame.Backdrop.Get<Picture>()!;
        frame.Backdrop.With(new FadeInOutBackground { transparentColor = Dusk.Fade(0), bgColor = Dusk.Fade(shade.Alpha + FadeRest) });
        shade.Alpha = 1;
        return new() { anim = frame.Body, bgLayer = frame.Backdrop };
    }

    /// A small window with a message that the game writes, and its buttons.
    public static SceneObject Popup(out Frame frame, out Label message, string title, params ReadOnlySpan<SceneObject> buttons) =>
        Window(out frame, title, 540, 310,
            Text(out message, "", TextStyle.Body.Sized(24), width: 450, height: 110).At(0, 28),
            Row(Apart, buttons).At(0, -88));

    /// The golden title.
    public static SceneObject Ribbon(out Label label, string title, float width = 340) =>
        Sheet("ribbon", width, 72, Text(out label, title, TextStyle.Title, width: width - 150, height: 44).At(0, 5)).Named("Ribbon");

    /// Darkens all that lies behind, and takes its taps.
    public static SceneObject Dim(float share = Shade) =>
        new SceneObject("Backdrop").With(
            new Picture { Image = Engine.Image.White, Colour = Dusk, Alpha = share },
            new Anchor { ToScreen = true, Stretch = Vector2.One, Extra = new(4, 4) },
            new TapArea());

    /// One tab of a row; the toggle changes its look.
    public static SceneObject Tab(out Button button, out Toggle chosen, string key, float width = 128)
    {
        var on = Sheet("tab_on", width, 48, Text(key, TextStyle.TabChosen, width: width - 20, height: 30).At(0, -2));
        var off = Sheet("tab_off", width, 48, Text(key, TextStyle.Tab, width: width - 20, height: 30).At(0, -5));
        button = new Button();
        chosen = new Toggle { OnLook = on, OffLook = off };
        return new SceneObject(key, new SceneObject("Look", off, on).With(chosen)).With(new Widget { Width = width, Height = 48 }, new TapArea(), button);
    }
}
