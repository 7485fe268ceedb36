/// <summary>Texts as players see them. The width tells which letters are there.</summary>
public class LabelTests
{
    /// <summary>
    /// A tag takes no room even when its partner is missing: an open colour needs no end, and a
    /// surplus end is dropped.
    /// </summary>
    [Theory]
    [InlineData("[ff0000]red[-] and [00ff0080]half[-]", "red and half")]
    [InlineData("[i]leans[/i]", "leans")]
    [InlineData("[ff0000]never closed", "never closed")]
    [InlineData("[-][-]closed too often", "closed too often")]
    public void Tags_are_not_letters(string marked, string plain) => Same(marked, plain, markup: true);

    [Theory]
    [InlineData("[zz] [12345] [ff000g] [] [")]
    [InlineData("at 12:30:45 :nothing: :")]
    public void All_else_is_text(string text) => Same(text, text, markup: false);

    /// <summary>
    /// Compares widths, with the expected text measured as plain letters. For real markup it also
    /// checks that the same text with Markup off is wider; otherwise the test would pass even if
    /// tags had no width anyway.
    /// </summary>
    static void Same(string marked, string expected, bool markup)
    {
        using var game = Inline.Scene();
        var wanted = new Label { Text = expected, Markup = false }.TextSize;
        Assert.Equal(wanted.X, new Label { Text = marked }.TextSize.X, 0.01f);
        if (markup) Assert.True(new Label { Text = marked, Markup = false }.TextSize.X > wanted.X);
    }

    /// <summary>
    /// A last number of 0 means that the text has to shrink below its full size.
    /// </summary>
    [Theory]
    [InlineData("fits", 40, 1)]
    [InlineData("one line is never broken into two in a low box", 40, 0)]
    [InlineData("blanks end lines in a high box", 200, 2)]
    [InlineData("so\u200Bdo\u200Binvisible\u200Bblanks\u200Bin\u200Blong\u200Bwords", 200, 3)]
    [InlineData("wordsthatcannotbebrokenareshrunk", 200, 0)]
    [InlineData("a\nb\nc", 200, 3)]
    public void Breaks_and_shrinks_to_its_box(string text, float height, int linesOfFullSize)
    {
        using var game = Inline.Scene();
        const float width = 200, letters = 30;
        var size = new Label { Text = text, Size = letters, Width = width, Height = height }.TextSize;
        Assert.InRange(size.X, 1, width + 0.1f);
        // Each further line adds 1.25 times the letter size: three lines of 30 take 30 * (1 + 2 *
        // 1.25) = 105. Two would take 67.5, which is why a box 40 high gets a single, smaller
        // line.
        if (linesOfFullSize > 0) Assert.Equal(letters * (1 + (linesOfFullSize - 1) * 1.25f), size.Y);
        else Assert.InRange(size.Y, 1, letters - 1);
    }

    [Theory]
    [InlineData("Weapon at level 5", "Weapon at level", "Weapon at")]
    [InlineData("Weapon at level twelve", "Weapon at level", "Weapon at level")]
    [InlineData("Unpronounceable a", "Unpronounceable", "Unpronounceable")]
    [InlineData("Nobody rests every 30 s", "Nobody rests every 30", "Nobody rests")]
    public void No_short_word_is_left_alone_in_the_last_line(string text, string room, string widest)
    {
        using var game = Inline.Scene();
        // The width has room for the second text, so a plain break would come right after it. With
        // "Weapon at level 5" that leaves the 5 alone, so "level" moves down too and "Weapon at"
        // is the widest line. Where there is no earlier blank, the short word stays alone.
        var label = new Label { Text = text, Width = new Label { Text = room }.TextSize.X + 1, Height = 500 };
        Assert.Equal(new Label { Text = widest }.TextSize.X, label.TextSize.X, 0.1f);
    }

    /// <summary>Room for the text without its last letter: where "|" says that a line may end, it ends only if it looks right.</summary>
    [Theory]
    [InlineData("火|の|剣", "火の")]
    [InlineData("火|の|剣|：", "火の")]
    [InlineData("火|の|（|剣", "火の")]
    [InlineData("火|の|3|回", "火の")]
    [InlineData("火|の|[FFD95E]3[-]|回", "火の")]
    [InlineData("街|道|を|歩|く", "街道を")]
    [InlineData("街|道|で|お|宝|を|探|す", "街道でお宝を")]
    [InlineData("ゆ|っ|く|り|し|て|い|っ|た|っ|て", "ゆっくりしていったっ")]
    [InlineData("街|道|を|20|回", "街道を")]
    [InlineData("勇|士|前|进", "勇士前", false)]
    public void Signs_counters_and_phrases_stay_together(string text, string firstLine, bool byPhrases = true)
    {
        using var game = Inline.Scene();
        Fonts.ByPhrases = byPhrases;
        float Width(string words) => new Label { Text = words, Size = 100 }.TextSize.X;
        var whole = text.Replace('|', '\u200b');
        // Ten less than the whole width is too little for the last sign, so the text must break
        // and its first line is the widest. In "火の3回" there would be room for "火の3", but the
        // number keeps its counter, which leaves "火の".
        var label = new Label { Text = whole, Size = 100, Width = Width(whole) - 10, Height = 500 };
        Assert.Equal(Width(firstLine), label.TextSize.X, 1f);
    }

    [Fact]
    public void Letters_that_its_font_lacks_come_from_another()
    {
        using var game = Inline.Scene();
        // A sign that came out without width would spoil the ratio of 2.
        Assert.Equal(2, new Label { Text = "용사", Size = 100 }.TextSize.X / new Label { Text = "용", Size = 100 }.TextSize.X, 0.01f);
    }

    [Theory]
    [InlineData("a\nb\nc", 200, 0.5f, 1)]
    [InlineData("a\nb\nc", 100, 0.5f, 100 / 135f)]
    [InlineData("one line", 40, 5, 1)]
    public void Spacing_parts_lines_and_still_fits(string text, float height, float spacing, float mostShare)
    {
        using var game = Inline.Scene();
        const float letters = 30;
        Label usual = new() { Text = text, Size = letters, Width = 200, Height = 200 }, spaced = new() { Text = text, Size = letters, Width = 200, Height = height, Spacing = spacing };
        var lines = text.Split('\n').Length;
        // Spacing counts in letter sizes and only between lines: 105 + 2 * 0.5 * 30 = 135, which a
        // box 100 high shrinks by 100 / 135. A single line has no gap, so even a spacing of 5
        // changes nothing.
        var wanted = (usual.TextSize.Y + (lines - 1) * spacing * letters) * mostShare;
        Assert.InRange(spaced.TextSize.Y, wanted * 0.95f, wanted + 0.1f);
    }
}
