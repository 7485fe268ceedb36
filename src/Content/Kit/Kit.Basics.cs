namespace Content;

/// <summary>
/// The pieces that all windows are made of. They carry the look; a window says only what is special about it.
/// Every piece has its size on its root and lies around its middle.
/// </summary>
public static partial class Kit
{
    /// <summary>Where a text stands: 0 begins at its place, 0.5 has its middle there, 1 ends there.</summary>
    public const float Left = 0, Middle = 0.5f, Right = 1;

    /// <summary>Spaces between pieces.</summary>
    public const float Near = 8, Apart = 16, Far = 24;

    /// <summary>
    /// A text by its key. With "" the game writes it later.
    /// Without a width it stays on one line; else it breaks and shrinks to its box.
    /// </summary>
    public static SceneObject Text(out Label label, string key, TextStyle style, float align = Middle, float width = 0, float height = 0)
    {
        label = new Label
        {
            Text = English(key), Font = style.Wide ? Fonts.Wide : Fonts.Narrow, Size = style.Size, Colour = style.Colour, Edge = style.Edge,
            Align = new(align, 0.5f), Pivot = new(align, 0.5f), Width = width, Height = height,
        };
        var text = new SceneObject("Text").With(label);
        return key == "" ? text : text.With(new Localize { localizationKey = key });
    }

    /// <summary>Pieces are measured in English. The text of their copies is in the player's language.</summary>
    static string English(string key) =>
        Assets.Get<LanguageData>("Languages/English")?.currentLanguageStrings.GetValueOrDefault(key) ?? key;

    public static SceneObject Text(string key, TextStyle style, float align = Middle, float width = 0, float height = 0) =>
        Text(out _, key, style, align, width, height);

    /// <summary>A text that is the same in all languages: a sign, a number, or a word for testers.</summary>
    public static SceneObject Plain(string words, TextStyle style, float align = Middle, float width = 0, float height = 0)
    {
        var text = Text(out var label, "", style, align, width, height);
        label.Text = words;
        return text;
    }

    /// <summary>An icon or a piece of the kit. Without a height it keeps its proportions, without a width its size.</summary>
    public static SceneObject Image(out Picture picture, string sprite, float width = 0, float height = 0)
    {
        picture = new Picture { Sprite = sprite };
        picture.NaturalSize();
        var share = width > 0 ? width / picture.Width : 1;
        picture.Width *= share;
        picture.Height = height > 0 ? height : picture.Height * share;
        return new SceneObject(sprite).With(picture);
    }

    public static SceneObject Image(string sprite, float width = 0, float height = 0) => Image(out _, sprite, width, height);

    /// <summary>A stretched piece with things on it.</summary>
    public static SceneObject Sheet(string sprite, float width, float height, params ReadOnlySpan<SceneObject> children) =>
        new SceneObject(sprite, children).With(new Picture { Sprite = sprite, Width = width, Height = height });

    /// <summary>The dark ground under cells and lists.</summary>
    public static SceneObject Well(float width, float height, params ReadOnlySpan<SceneObject> children) =>
        Sheet("panel_dark", width, height, children);

    /// <summary>The light ground of a row or of details.</summary>
    public static SceneObject Card(float width, float height, params ReadOnlySpan<SceneObject> children) =>
        Sheet("panel_row", width, height, children);

    /// <summary>The dot for something new. It stays visible while the keys are there.</summary>
    public static SceneObject Dot(out SceneObject dot, bool on = true)
    {
        dot = Image(out var mark, "dot", 30);
        mark.Depth = InFront + 1;
        dot.On = on;
        return dot.With(new NewsDot { picture = mark, calling = "dot", quiet = "dot_quiet" });
    }
}
