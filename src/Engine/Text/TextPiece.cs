namespace Engine;

/// <summary>One part of a label's text, with its place once it is laid out. Widths are in parts of `Fonts.Em`.</summary>
struct TextPiece
{
    public Word? Word;
    public Region? Picture;
    public float Width;
    public Colour? Colour;
    /// <summary>After it, a line may end or does end.</summary>
    public TextBreak Break;
    public float X;
    public int Line;
}

enum TextBreak { No, May, Must }
