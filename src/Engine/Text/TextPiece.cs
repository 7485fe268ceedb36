namespace Engine;

/// One part of a label's text, with its place once it is laid out. Widths are in parts of `Fonts.Em`.
struct TextPiece
{
    public Word? Word;
    public Region? Picture;
    public float Width;
    public Colour? Colour;
    /// After it, a line may end or does end.
    public TextBreak Break;
    public float X;
    public int Line;
}

enum TextBreak { No, May, Must }
