/*
 * Shows the state of the text box: its text, the hint, and either a blinking caret or a mark over
 * the selection. Refresh sets them all from Value, caret and anchor, and LeftOf turns a place in
 * the text into one along the label.
 */
using System.Numerics;

namespace Engine;

public partial class TextBox
{
    const float CaretBeat = 0.5f;

    /// <summary>What measures the text before the caret.</summary>
    readonly Label ruler = new() { Markup = false };

    Vector2 ITextReader.CaretPlace => (Caret?.Get<Widget>() ?? Get<Widget>())?.Middle ?? default;

    void Blink()
    {
        if (Caret != null) Caret.On = !Caret.On && Selected == "";
    }

    protected override void Refresh()
    {
        // Value may have become shorter than these places, and slicing it past its end would
        // throw.
        caret = Math.Min(caret, Value.Length);
        anchor = Math.Min(anchor, Value.Length);
        if (Hint != null) Hint.On = Value == "" && !Focused;
        if (Caret != null) Caret.On = Focused && Selected == "";
        if (Mark != null) Mark.Object.On = Focused && Selected != "";
        if (Label == null) return;
        Label.Text = Value;
        Label.Markup = false;
        if (Caret != null) Caret.Place = Caret.Place with { X = LeftOf(caret) };
        if (Mark == null) return;
        Mark.Object.Place = Mark.Object.Place with { X = LeftOf(First) };
        Mark.Width = LeftOf(Last) - LeftOf(First);
    }

    /// <summary>Where a letter begins. The text before it is shrunk as the label shrinks all of it.</summary>
    float LeftOf(int place)
    {
        var start = Label!.Object.Place.X + Label.Box.Low.X;
        ruler.Font = Label.Font;
        ruler.Size = Label.Size;
        ruler.Text = Value;
        var whole = ruler.TextSize.X;
        if (whole == 0) return start;
        ruler.Text = Value[..place];
        // If the whole text measures 400 but the label shows it 200 wide, a beginning of 100 ends
        // 50 after the start.
        return start + ruler.TextSize.X * Label.TextSize.X / whole;
    }
}
