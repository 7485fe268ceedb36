namespace Engine;

/// <summary>A text cut into pieces and laid out in lines. Reused for every text of its label.</summary>
sealed class TextLayout
{
    const float UsualLeading = 1.25f, SmallestShare = 0.25f, ShrinkStep = 0.96f, Lonely = 0.2f;
    const char ZeroWidthSpace = '\u200B';

    readonly List<TextPiece> pieces = [];
    readonly List<float> lineWidths = [];
    readonly Stack<Colour> colours = new();

    public ReadOnlySpan<TextPiece> Pieces => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(pieces);
    public int Lines => lineWidths.Count;
    /// <summary>From line to line, in parts of the text's size.</summary>
    public float Leading { get; private set; } = UsualLeading;
    /// <summary>How much smaller than wished the text had to become.</summary>
    public float Share { get; private set; } = 1;

    public float LineWidth(int line) => lineWidths[line];

    public float Width
    {
        get
        {
            var widest = 0f;
            foreach (var width in lineWidths) widest = Math.Max(widest, width);
            return widest;
        }
    }

    public void Cut(ReadOnlySpan<char> text, string font, bool markup)
    {
        pieces.Clear();
        colours.Clear();
        bool bold = false, slanted = false;
        var lettering = Application.State<Lettering>();
        var shaper = lettering.Shaper(font, bold, slanted);
        for (var at = 0; at < text.Length;)
        {
            if (markup && text[at] is '[' or ':' && Markup.Read(text[at..]) is { } tag)
            {
                if (tag.Kind == TagKind.Picture) AddPicture(lettering.Picture(text.Slice(at + 1, tag.Length - 2))!);
                else if (tag.Kind == TagKind.Colour) colours.Push(tag.Colour);
                else if (tag.Kind == TagKind.EndColour) colours.TryPop(out _);
                else
                {
                    if (tag.Kind is TagKind.Bold or TagKind.EndBold) bold = tag.Kind == TagKind.Bold;
                    else slanted = tag.Kind == TagKind.Slanted;
                    shaper = lettering.Shaper(font, bold, slanted);
                }
                at += tag.Length;
                continue;
            }
            if (lettering.ByPhrases && LineEnds.IsBeforeNumber(text, at)) pieces.Add(new() { Break = TextBreak.May });
            var length = WordLength(text[at..], markup);
            if (length > 0) Add(shaper.Shape(text.Slice(at, length)));
            at += length;
            if (at == text.Length || text[at] is not (' ' or '\n' or ZeroWidthSpace or '\r')) continue;
            EndWord(text[at], shaper, LineEnds.IsHeld(text, at, lettering.ByPhrases));
            at++;
        }
    }

    /// <summary>Numbers go digit by digit: they change all the time, and single digits are shaped already.</summary>
    static int WordLength(ReadOnlySpan<char> text, bool markup)
    {
        if (char.IsAsciiDigit(text[0])) return 1;
        var end = 0;
        while (end < text.Length && text[end] is not (' ' or '\n' or '\r' or ZeroWidthSpace) && !char.IsAsciiDigit(text[end])
            && !(markup && end > 0 && text[end] is '[' or ':')) end++;
        return end;
    }

    void Add(Word word) =>
        pieces.Add(new() { Word = word, Width = word.Width, Colour = colours.TryPeek(out var colour) ? colour : null });

    void AddPicture(Region picture) =>
        pieces.Add(new() { Picture = picture, Width = Fonts.Em * picture.Size.X / picture.Size.Y });

    void EndWord(char by, WordShaper shaper, bool isHeld)
    {
        if (by == '\r') return;
        var may = isHeld ? TextBreak.No : TextBreak.May;
        pieces.Add(new() { Width = by == ' ' ? shaper.Shape(" ").Width : 0, Break = by == '\n' ? TextBreak.Must : may });
    }

    /// <summary>
    /// Breaks and shrinks until it fits into a box, in parts of the text's size; 0 is no limit.
    /// A box too low for two lines keeps the text in one. Spacing is what lies between lines beyond the usual.
    /// </summary>
    public void Fit(float width, float height, float spacing)
    {
        Leading = UsualLeading + spacing;
        var most = width > 0 ? width * Fonts.Em : float.MaxValue;
        if (height <= 0) height = float.MaxValue;
        Share = 1;
        if (height < 1 + UsualLeading)
        {
            Arrange(float.MaxValue);
            Share = Math.Min(1, Math.Min(most / Math.Max(1, Width), height / Height));
            return;
        }
        for (; Share > SmallestShare; Share *= ShrinkStep)
        {
            Arrange(most / Share);
            if (Width * Share > most || Height * Share > height) continue;
            KeepCompany(most / Share);
            return;
        }
    }

    /// <summary>A short word alone in the last line looks lost: the others make room for one more beside it.</summary>
    void KeepCompany(float most)
    {
        var lines = Lines;
        if (lines == 1 || lineWidths[^1] > most * Lonely || pieces.Exists(static piece => piece.Break == TextBreak.Must)) return;
        for (var width = most; width > most / 2; width *= ShrinkStep)
        {
            Arrange(width);
            if (Lines > lines || Width > most) break;
            if (lineWidths[^1] > most * Lonely) return;
        }
        Arrange(most);
    }

    /// <summary>Of all lines, in parts of the text's size.</summary>
    public float Height => 1 + (Lines - 1) * Leading;

    void Arrange(float most)
    {
        lineWidths.Clear();
        var (x, line, wordStart, wordX, gapX) = (0f, 0, 0, 0f, 0f);
        var span = System.Runtime.InteropServices.CollectionsMarshal.AsSpan(pieces);
        for (var i = 0; i < span.Length; i++)
        {
            ref var piece = ref span[i];
            if (piece.Break != TextBreak.No)
            {
                piece.X = x;
                piece.Line = line;
                gapX = x;
                x += piece.Width;
                if (piece.Break == TextBreak.Must)
                {
                    lineWidths.Add(gapX);
                    line++;
                    x = 0;
                }
                wordStart = i + 1;
                wordX = x;
                continue;
            }
            if (x + piece.Width > most && wordX > 0)
            {
                lineWidths.Add(gapX);
                line++;
                for (var j = wordStart; j < i; j++) (span[j].X, span[j].Line) = (span[j].X - wordX, line);
                x -= wordX;
                wordX = 0;
            }
            piece.X = x;
            piece.Line = line;
            x += piece.Width;
        }
        lineWidths.Add(x);
    }
}
