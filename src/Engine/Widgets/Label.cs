using System.Numerics;

namespace Engine;

/// A text. Without a width or height of its own it is as large as it needs; else it breaks and shrinks to its box.
public partial class Label : Widget
{
    [Stored] string text = "";
    readonly TextLayout layout = new();
    (string, string, float, bool, float, float, float) laidOut;

    public Label() => Width = Height = 0;

    public string Text
    {
        get => text;
        set => text = value ?? "";
    }

    /// A font file that comes with the game.
    public string Font = Fonts.Narrow;
    public float Size = 24;

    /// More room between the lines, in parts of the size.
    public float Spacing;

    /// Understands [RRGGBB], [RRGGBBAA], [-], [b], [i] and :picture:. Off for all that players wrote.
    public bool Markup = true;

    /// Where the text lies in its box: (0, 0) lower left, (1, 1) upper right.
    public Vector2 Align = new(0.5f, 0.5f);

    /// The letters run from `Colour` at their top to this at their foot.
    public Colour? Foot;

    /// Width of the line around the letters.
    public float Edge;
    public Colour EdgeColour = Colour.Of(0x0e1638);

    /// What the text takes, broken and shrunk.
    public Vector2 TextSize
    {
        get
        {
            LayOut();
            return new(layout.Width * Scale, TextHeight);
        }
    }

    protected internal override (Vector2 Low, Vector2 High)? Reach
    {
        get
        {
            var size = TextSize;
            var low = Box.Low + (new Vector2(Width, Height) - size) * Align;
            // Accents, tails and slanted letters reach a little further.
            var more = new Vector2(Edge * 2 + 0.3f * Size);
            return (Vector2.Min(low - more, Box.Low), Vector2.Max(low + size + more, Box.High));
        }
    }

    /// Units of the widget for one of the shaped text.
    float Scale => Size * layout.Share / Fonts.Em;
    float TextHeight => layout.Height * Fonts.Em * Scale;

    void LayOut()
    {
        var wanted = (text, Font, Size, Markup, Width, Height, Spacing);
        if (wanted == laidOut) return;
        laidOut = wanted;
        layout.Cut(text, Font, Markup);
        layout.Fit(Width / Size, Height / Size, Spacing);
    }
}
