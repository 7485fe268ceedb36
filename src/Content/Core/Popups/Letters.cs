/*
 * Builds the window for typing with a pad: the text on top, four rows of letter keys, and a row
 * with shift, space, erase and ok. One LetterBoard ties it together, as it holds the text label
 * and all letter keys, and each key knows its board.
 */
using System.Collections.Immutable;
using static Content.Kit;

namespace Content;

/// <summary>The letters to type with a pad.</summary>
static class Letters
{
    /// <summary>
    /// Width is ten keys with their gaps and a margin: 10 * 64 + 60 = 700.
    /// </summary>
    const float Key = 60, Gap = 4, Width = 10 * (Key + Gap) + 60;
    /// <summary>
    /// Ten characters in each row, as Width reckons with; a longer row would outgrow the window.
    /// </summary>
    static readonly ImmutableArray<string> rows = ["qwertyuiop", "asdfghjkl'", "zxcvbnm-.!", "1234567890"];

    [Template("UI/Popup/Letters")]
    static SceneObject Board()
    {
        var board = new LetterBoard();
        var text = Text(out board.text, "", TextStyle.Heading.Sized(28), width: Width - 100, height: 40);
        // Typed characters must show as they are and not be read as markup.
        board.text.Markup = false;
        return Window(board, "write", Width, 500,
            Well(Width - 60, 56, text).At(0, 174),
            Column(Gap, [.. rows.Select(row => Row(Gap, [.. row.Select(letter => Letter(board, $"{letter}"))]))]).At(0, 4),
            Beside(Gap,
                Button("write_large", board.Shift, width: 100, height: Key),
                Special("write_space", board.Space, Camp.New, "N"),
                Special("write_erase", board.Erase, Camp.Remove, "Del"),
                Button("ok", board.CloseWithButton, width: 130, height: Key)).At(0, -176));
    }

    static SceneObject Letter(LetterBoard board, string letter)
    {
        var key = new LetterKey { board = board, letter = letter };
        // The face is still empty here; the board can reach it through keys.
        board.keys.Add(key);
        return Button(Text(out key.face, "", TextStyle.Button, width: Key, height: Key - 16), key.Press, width: Key, height: Key - 4).With(key);
    }

    /// <summary>
    /// The same control is drawn on the key cap and bound to the button, so what is shown is what
    /// works.
    /// </summary>
    static SceneObject Special(string name, Action press, string control, string usual) =>
        Button(Beside(8, KeyCap.Of(control, usual), Text(name, TextStyle.Button.Sized(20))), press, width: 164, height: Key).ByKey(control);
}
