using System.Numerics;

namespace Engine;

/// <summary>A text. Without a width or height of its own it is as large as it needs; else it breaks and shrinks to its box.</summary>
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

    /// <summary>A font file that comes with the game.</summary>
    public string Font = Fonts.Narrow;
    public float Size = 24;

    /// <summary>More room between the lines, in parts of the size.</summary>
    public float Spacing;

    /// <summary>Understands [RRGGBB], [RRGGBBAA], [-], [b], [i] and :picture:. Off for all that players wrote.</summary>
    public bool Markup = true;

    /// <summary>Where the text lies in its box: (0, 0) lower left, (1, 1) upper right.</summary>
    public Vector2 Align = new(0.5f, 0.5f);

    /// <summary>The letters run from `Colour` at their top to this at their foot.</summary>
    public Colour? Foot;

    /// <summary>Width of the line around the letters.</summary>
    public float Edge;
    public Colour EdgeColour = Colour.Of(0x0e1638);

    /// <summary>What the text takes, broken and shrunk.</summary>
    public Vector2 TextSize
    {
        get
        {
            LayOut();
            return new(layout.Width * Scale, TextHeight);
        }
    }

    /// <summary>1 as long as the text fits into its box; less when it had to shrink.</summary>
    public float Share
    {
        get
        {
            LayOut();
            return layout.Share;
        }
    }

    /// <summary>How large it is drawn in the interface, in pixels of a screen 720 high.</summary>
    public float DrawnSize => Size * Share * MathF.Abs(Object.SceneScale.Y) * View.InterfaceUnits;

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

    /// <summary>Units of the widget for one of the shaped text.</summary>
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
