/// <summary>
/// Types, selects, copies and pastes in a text box that holds at most eight letters. Typing builds
/// a game with one focused box and sends it the first text; a test then sends keys or more text and
/// runs a frame before it reads the value or the clipboard.
/// </summary>
public class TextBoxTests
{
    /// <summary>
    /// The box must have the focus before text is typed, or the text has nowhere to go. The caller
    /// owns the returned game and has to dispose of it.
    /// </summary>
    static (Headless Game, TextBox Box) Typing(string text)
    {
        var game = Face.Show(Face.Box("name", 0, 0, 200, 40).With(new TextBox { Longest = 8 }));
        var box = Face.Find<TextBox>("name");
        box.Focus();
        game.Application.Input.TextTyped(text);
        return (game, box);
    }

    /// <summary>
    /// In the first row "hello" pasted after itself is cut at eight letters. In the fourth, Left
    /// drops the selection and goes to its start, so Delete takes the "a". In the fifth, the second
    /// Copy still finds the selection. In the last, nothing is selected and the clipboard stays
    /// empty.
    /// </summary>
    [Theory]
    [InlineData("hello", "SelectAll Copy End Paste", "hellohel", "hello")]
    [InlineData("abc", "SelectLeft Cut Home Paste", "cab", "c")]
    [InlineData("abcd", "Left SelectLeft SelectLeft Backspace", "ad", "")]
    [InlineData("abc", "SelectAll Left Delete", "bc", "")]
    [InlineData("abc", "Home SelectRight SelectEnd Copy Copy Right Backspace", "ab", "abc")]
    [InlineData("abc", "Copy Paste", "abc", "")]
    public void Text_is_selected_copied_cut_and_pasted(string text, string keys, string left, string copied)
    {
        var (game, box) = Typing(text);
        using (game)
        {
            foreach (var key in keys.Split(' ')) game.Application.Input.KeyDown(key);
            game.Frames(1);
            Assert.Equal((left, copied), (box.Value, game.Application.Host.Clipboard));
        }
    }

    /// <summary>It brings no blanks along from where it stood.</summary>
    [Fact]
    public void What_is_pasted_is_the_word_alone()
    {
        var (game, box) = Typing("");
        using (game)
        {
            game.Application.Host.Clipboard = "   Berta  \n";
            game.Application.Input.KeyDown("Paste");
            game.Frames(1);
            Assert.Equal("Berta", box.Value);
        }
    }

    [Fact]
    public void What_is_pasted_takes_the_room_there_is()
    {
        var (game, box) = Typing("A hero with a long name");
        using (game)
        {
            game.Frames(1);
            Assert.Equal("A hero w", box.Value);
            // Two letters go, so six remain and just "So" of the next text finds room, at the
            // front.
            foreach (var key in (string[])["Backspace", "Backspace", "Home"]) game.Application.Input.KeyDown(key);
            game.Application.Input.TextTyped("So long");
            game.Frames(1);
            Assert.Equal("SoA hero", box.Value);
            // The selection is replaced, so a full box still takes new text.
            box.SelectAll();
            game.Application.Input.TextTyped("Ann");
            game.Frames(1);
            Assert.Equal("Ann", box.Value);
        }
    }

    /// <summary>
    /// The limits count UTF-16 units, not letters: 30,000 accents on one "e" look like a single
    /// letter but are 30,001 units long.
    /// </summary>
    [Theory]
    [InlineData("e", "\u0301", 4)]
    [InlineData("👩", "\u200d👩", 20)]
    public void One_letter_cannot_fill_the_screen(string letter, string more, int longest)
    {
        var (game, box) = Typing(letter + string.Concat(Enumerable.Repeat(more, 30_000)));
        using (game)
        {
            game.Frames(1);
            Assert.InRange(box.Value.Length, 2, longest);
        }
    }
}
