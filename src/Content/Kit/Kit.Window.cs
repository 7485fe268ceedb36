namespace Content;

public static partial class Kit
{
    const float Shade = 0.65f;

    /// <summary>How much of the fade is left out at its end.</summary>
    const float FadeRest = 0.09f;

    public const float BesideHero = 212;

    const float FeastWidth = 714, FeastHeight = 370;

    static readonly Colour Dusk = Colour.Of(0x0a1130);

    /// <summary>
    /// A window with a ribbon and a cross, over a dimmed screen.
    /// `owner` opens it: it hangs on the window's root, which stays on.
    /// </summary>
    public static SceneObject Window<T>(T owner, string title, float width, float height, params ReadOnlySpan<SceneObject> content)
        where T : Component, IWindow =>
        Window(owner, Ribbon(title), width, height, content);

    /// <summary>The same with a title that the game writes: `Window(popup, Ribbon(out popup.title), …)`.</summary>
    public static SceneObject Window<T>(T owner, SceneObject ribbon, float width, float height, params ReadOnlySpan<SceneObject> content)
        where T : Component, IWindow =>
        Dialog(owner, ribbon, width, height, [.. content, Cross(owner, width, height)]);

    /// <summary>In the corner of a panel of this size.</summary>
    public static SceneObject Cross(IWindow owner, float width = FeastWidth, float height = FeastHeight) =>
        CloseButton(owner.CloseWithButton).At(width / 2 - 16, height / 2 - 14);

    /// <summary>What closes a window.</summary>
    public static Button CrossOf(SceneObject window) => window.AllBelow<Button>(hidden: true).Find(static button => button.Object.Name == "close")!;

    /// <summary>A window of the menu beside the hero, who stands on the left. The rest of the screen stays as it is.</summary>
    public static SceneObject SideWindow<T>(T owner, string title, params ReadOnlySpan<SceneObject> content) where T : Component, IWindow =>
        SideWindow(owner, Ribbon(title), content);

    /// <summary>The same with a title that the game writes.</summary>
    public static SceneObject SideWindow<T>(T owner, SceneObject ribbon, params ReadOnlySpan<SceneObject> content)
        where T : Component, IWindow
    {
        const float width = 830, height = 546;
        var body = Board(ribbon, width, height, [.. content, Cross(owner, width, height)]).At(206, -42);
        body.With(new Page()).On = false;
        owner.Drive(new() { anim = body.Get<Reveal>() });
        return new SceneObject("Window", body, KeyLine.Build(body.Get<Focus>()!)).With(new Panel(), owner);
    }

    /// <summary>A celebration: a crest above the ribbon, and buttons below the panel. Only these lead on.</summary>
    /// <param name="x">The middle of the panel: 0 is that of the screen, `BesideHero` leaves the left side to him.</param>
    public static SceneObject Feast<T>(T owner, float x,
        SceneObject crest, SceneObject ribbon, SceneObject buttons, params ReadOnlySpan<SceneObject> content)
        where T : Component, IWindow
    {
        var window = Feast(out var panel, x, crest, ribbon, buttons, content);
        owner.Drive(panel);
        return window.With(owner);
    }

    /// <summary>The same for an owner who opens the panel himself.</summary>
    public static SceneObject Feast(out UIAniamtionOnOff panel, float x,
        SceneObject crest, SceneObject ribbon, SceneObject buttons, params ReadOnlySpan<SceneObject> content)
    {
        var board = Board(ribbon, FeastWidth, FeastHeight, [.. content, buttons.At(0, -FeastHeight / 2 - 60)]).At(x, -6);
        board.Add(crest.At(0, FeastHeight / 2 + 24));
        crest.Index = 0;
        return Closed(out panel, board);
    }

    /// <summary>A window without a cross: only its buttons lead on.</summary>
    public static SceneObject Dialog<T>(T owner, SceneObject ribbon, float width, float height, params ReadOnlySpan<SceneObject> content)
        where T : Component, IWindow
    {
        var window = Dialog(out var panel, ribbon, width, height, content);
        owner.Drive(panel);
        return window.With(owner);
    }

    /// <summary>The same for an owner who opens the panel himself.</summary>
    public static SceneObject Dialog(
        out UIAniamtionOnOff panel, SceneObject ribbon, float width, float height, params ReadOnlySpan<SceneObject> content) =>
        Closed(out panel, Board(ribbon, width, height, content));

    /// <summary>A small dialog with a text, for an owner who opens the panel himself.</summary>
    public static SceneObject Message(out UIAniamtionOnOff panel, out Label text, string title, string key, SceneObject buttons)
    {
        var body = Board(Ribbon(title), 540, 310,
            Text(out text, key, TextStyle.Body.Sized(24), width: 450, height: 110).At(0, 28),
            buttons.At(0, -88));
        return Closed(out panel, body);
    }

    /// <summary>The part of a window that appears and vanishes.</summary>
    static SceneObject Board(SceneObject ribbon, float width, float height, params ReadOnlySpan<SceneObject> content) =>
        new SceneObject("Body", [Sheet("panel", width, height).With(new TapArea()), .. content, ribbon.At(0, height / 2 - 4)])
            .With(new Panel { Width = width, Height = height }, new Reveal()).LedByKeys();

    /// <summary>Any body over a dimmed screen. It is hidden until it is first opened.</summary>
    public static SceneObject Closed(out UIAniamtionOnOff panel, SceneObject body)
    {
        var backdrop = Dim().With(new FadeInOutBackground { transparentColor = Dusk.Fade(0), bgColor = Dusk.Fade(Shade + FadeRest) });
        panel = new() { anim = body.Get<Reveal>(), bgLayer = backdrop };
        body.On = backdrop.On = false;
        var window = new SceneObject("Window", backdrop, body).With(new Panel());
        if (body.Get<Focus>() is { } focus) window.Add(KeyLine.Build(focus));
        return window;
    }

    /// <summary>The golden title. It grows a little with a long text.</summary>
    public static SceneObject Ribbon(out Label label, string title = "", float width = 340, float most = 0)
    {
        if (most == 0) most = width * GrowingRibbon.Growth;
        var text = Text(out label, title, TextStyle.Title, width: most - GrowingRibbon.Ends, height: 44).At(0, 5);
        return Sheet("ribbon", width, 72, text).With(new GrowingRibbon { Title = label, Least = width }).Named("Ribbon");
    }

    public static SceneObject Ribbon(string title, float width = 340) => Ribbon(out _, title, width);

    /// <summary>Darkens everything behind it, and catches all taps.</summary>
    public static SceneObject Dim(float share = Shade) =>
        new SceneObject("Backdrop").With(
            new Picture { Image = Engine.Image.White, Colour = Dusk.Fade(share) },
            new Anchor { ToScreen = true, Stretch = Vector2.One, Extra = new(4, 4) },
            new TapArea());

    /// <summary>One tab of a row; the toggle changes its look.</summary>
    public static SceneObject Tab(out Toggle chosen, string key, Action? press, float width = 128)
    {
        var on = Sheet("tab_on", width, 48, Text(key, TextStyle.TabChosen, width: width - 20, height: 30).At(0, -2));
        var off = Sheet("tab_off", width, 48, Text(key, TextStyle.Tab, width: width - 20, height: 30).At(0, -5));
        chosen = new Toggle { OnLook = on, OffLook = off };
        var tab = new SceneObject(key, new SceneObject("Look", off, on).With(chosen)).With(new Widget { Width = width, Height = 48 });
        return Pressed(tab, new Button(), press);
    }

    /// <summary>A tab with its page, which is shown while the tab is chosen in its group.</summary>
    public static SceneObject Tab(TabGroup group, string name, SceneObject page, bool isFirst, float width)
    {
        var tab = new PageTab { group = group, tabName = name, content = page, isSelect = isFirst };
        return Tab(out tab.button, name, tab.OnSelectTab, width).With(tab);
    }
}
