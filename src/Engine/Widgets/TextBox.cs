using System.Globalization;

namespace Engine;

/// A line that the player types.
public partial class TextBox() : Valued<string>(""), ITextReader
{
    const float CaretBeat = 0.5f;

    /// Most letters; 0: any number.
    public int Longest;

    /// Shows the text.
    public Label? Label;

    /// Shown while there is none.
    public SceneObject? Hint;

    /// Stands where the next letter goes.
    public SceneObject? Caret;

    /// The player closed the text with the return key.
    public readonly Notice Entered = new();

    /// What measures the text before the caret.
    readonly Label ruler = new() { Markup = false };
    int caret;

    static Input Input => Application.Current.Input;

    public bool Focused => Input.Reader == this;

    protected internal override void OnCreated()
    {
        base.OnCreated();
        Get<TapArea>()?.Tapped.Add(this, Focus);
    }

    protected internal override void OnHidden() => Leave();

    public void Focus()
    {
        Suggested = false;
        if (!On || Focused) return;
        if (Input.Reader is TextBox other) other.Leave();
        Input.Reader = this;
        caret = Value.Length;
        Every(CaretBeat, CaretBeat, Blink, real: true);
        Refresh();
    }

    public void Leave()
    {
        if (!Focused) return;
        Suggested = false;
        Input.Reader = null;
        Cancel(Blink);
        Refresh();
    }

    /// A touch elsewhere takes the focus away.
    internal static void LeaveFor(SceneObject? touched)
    {
        if (Input.Reader is TextBox box && box.Object != touched) box.Leave();
    }

    protected override string Fit(string value)
    {
        value = string.Concat((value ?? "").Where(letter => !char.IsControl(letter)));
        var letters = new StringInfo(value);
        return Longest > 0 && letters.LengthInTextElements > Longest ? letters.SubstringByTextElements(0, Longest) : value;
    }

    void ITextReader.Typed(string text)
    {
        ClearSuggestion();
        var (before, after) = (Value[..caret], Value[caret..]);
        if (Fit(before + text + after) != before + text + after) return;
        Write(before + text, after);
    }

    bool ITextReader.KeyPressed(string key)
    {
        if (Suggested && IsForGame(key)) return false;
        if (key is "Backspace" or "Delete") ClearSuggestion();
        Suggested = false;
        switch (key)
        {
            case "Backspace": Write(Value[..Step(-1)], Value[caret..]); break;
            case "Delete": Write(Value[..caret], Value[Step(1)..]); break;
            case "Left": MoveTo(Step(-1)); break;
            case "Right": MoveTo(Step(1)); break;
            case "Home": MoveTo(0); break;
            case "End": MoveTo(Value.Length); break;
            case "Escape": Leave(); break;
            case "Return" or "KeypadEnter":
                Leave();
                Entered.Send();
                break;
        }
        return true;
    }

    void Write(string before, string after)
    {
        caret = before.Length;
        Value = before + after;
        Refresh();
    }

    void MoveTo(int place)
    {
        caret = place;
        Refresh();
    }

    /// The next place between two letters; one letter may be several characters.
    int Step(int way)
    {
        if (way > 0) return caret < Value.Length ? caret + StringInfo.GetNextTextElementLength(Value, caret) : caret;
        var place = 0;
        while (place < caret && place + StringInfo.GetNextTextElementLength(Value, place) is var next && next < caret) place = next;
        return place;
    }

    void Blink()
    {
        if (Caret != null) Caret.On = !Caret.On && !Suggested;
    }

    protected override void Refresh()
    {
        caret = Math.Min(caret, Value.Length);
        if (Label != null) (Label.Text, Label.Markup) = (Value, false);
        if (Hint != null) Hint.On = Value == "" && !Focused;
        ShowMark();
        if (Caret == null) return;
        Caret.On = Focused && !Suggested;
        if (Label != null) Caret.Place = Caret.Place with { X = Label.Object.Place.X + Label.Box.Low.X + Before };
    }

    /// The width of the text before the caret, shrunk as the label shrinks all of it.
    float Before
    {
        get
        {
            (ruler.Font, ruler.Size, ruler.Text) = (Label!.Font, Label.Size, Value);
            var whole = ruler.TextSize.X;
            if (whole == 0) return 0;
            ruler.Text = Value[..caret];
            return ruler.TextSize.X * Label.TextSize.X / whole;
        }
    }
}
