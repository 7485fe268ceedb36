namespace Engine;

/// <summary>A line that the player types.</summary>
public partial class TextBox() : Valued<string>(""), ITextReader
{
    /// <summary>Most letters; 0: any number.</summary>
    public int Longest;

    /// <summary>Shows the text.</summary>
    public Label? Label;

    /// <summary>Shown while there is none.</summary>
    public SceneObject? Hint;

    /// <summary>Stands where the next letter goes.</summary>
    public SceneObject? Caret;

    /// <summary>Lies behind what is selected; its pivot is on the left.</summary>
    public Widget? Mark;

    /// <summary>The player closed the text with the return key.</summary>
    public readonly Notice Entered = new();

    static Input Input => Application.Current.Input;

    public bool Focused => Input.Reader == this;

    protected internal override void OnCreated()
    {
        base.OnCreated();
        Get<TapArea>()?.Tapped.Add(this, Take);
    }

    protected internal override void OnHidden() => Leave();

    /// <summary>Who comes by keys or pad begins anew, and so does whoever clicks a suggestion; else a pointer is set to go on where the text ends.</summary>
    void Take()
    {
        var comes = !Focused || Suggested;
        if (Input.Device is Device.Keys or Device.Pad || comes && Value == suggestion) SelectAll();
        else Focus();
    }

    /// <summary>The next letter goes to the end, and nothing is selected. Below a window it waits until that has gone.</summary>
    public void Focus()
    {
        Suggested = false;
        if (!On || Engine.Focus.Leading is { } front && front.Keeps(this)) return;
        if (!Focused)
        {
            if (Input.Reader is TextBox other) other.Leave();
            Input.Reader = this;
            Every(CaretBeat, CaretBeat, Blink, real: true);
        }
        MoveTo(Value.Length);
    }

    /// <summary>The next letter replaces the whole text.</summary>
    public void SelectAll()
    {
        Focus();
        Select(0, Value.Length);
    }

    public void Leave()
    {
        if (!Focused) return;
        Suggested = false;
        Input.Reader = null;
        Cancel(Blink);
        Refresh();
    }

    /// <summary>A touch elsewhere takes the focus away.</summary>
    internal static void LeaveFor(SceneObject? touched)
    {
        if (Input.Reader is TextBox box && box.Object != touched) box.Leave();
    }
}
