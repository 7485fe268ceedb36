namespace Content;

/// <summary>The sun before which a prize or a hero stands.</summary>
public static partial class Kit
{
    /// <summary>Where the ribbon lies, and the sun above it.</summary>
    public const float SunRibbon = 0, SunAt = 168;

    /// <summary>The buttons below a panel of that height.</summary>
    public static float BelowSun(float height) => SunRibbon - height - 50;

    /// <summary>Golden, with rays over the whole screen, and whatever stands before it.</summary>
    public static SceneObject Sun(params ReadOnlySpan<SceneObject> before) =>
        new("Sun", [Image("rays", 1100), Image("prize_sun", 352), .. before]);

    /// <summary>Dims the screen once more, so that the rays shine.</summary>
    public static SceneObject DeepDusk() => Strip(0x0a1130, 0, 2400, 1400, 0.5f);

    /// <summary>A celebration before the sun: a ribbon on a low panel, the buttons below. Whatever is celebrated stands on the ribbon.</summary>
    public static SceneObject SunFeast<T>(T owner, SceneObject sun, SceneObject ribbon, float width, float height,
        SceneObject buttons, params ReadOnlySpan<SceneObject> content)
        where T : Component, IWindow
    {
        var body = new SceneObject("Body",
            DeepDusk(),
            sun.At(0, SunAt),
            Sheet("panel", width, height, content).With(new TapArea()).At(0, SunRibbon - height / 2),
            ribbon.At(0, SunRibbon),
            buttons.At(0, BelowSun(height))).With(new Panel { Width = width, Height = height }, new Reveal()).LedByKeys();
        var window = Closed(out var panel, body);
        owner.Drive(panel);
        return window.With(owner);
    }
}
