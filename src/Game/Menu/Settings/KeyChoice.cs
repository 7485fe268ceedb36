namespace Game;

/// <summary>The player presses the sign of a key, and then the key that he likes better.</summary>
public sealed class KeyChoice : Component
{
    const string MouseKeys = "Mouse", LeftButton = "MouseLeft";

    public Label note = null!;

    /// <summary>The controls of a fight: no two share a key.</summary>
    public List<ChosenKey> keys = [];

    ChosenKey? asked;
    string taken = "";

    static Input Input => Application.Current.Input;

    /// <summary>The line that is shown while no key is asked for.</summary>
    static string Rest =>
        Input.Bindings.Faults is [var fault, ..] ? Localize.Text("keys_fault", Names.AsWritten(fault))
        : Application.Current.Host.Folder is { Length: > 0 } folder ? Localize.Text("keys_choose", Names.AsWritten(folder))
        : "";

    protected override void OnShown() => End();

    protected override void OnHidden() => End();

    public void Ask(ChosenKey key)
    {
        End();
        asked = key;
        key.Mark(true);
        Say("keys_press", key);
        Input.NextKey = Take;
    }

    void Take(string key)
    {
        var works = Input.Bindings.Of(key) ?? [];
        if (asked == null || works.Contains(Controls.Back) || key == LeftButton) End();
        else if (key.StartsWith(MouseKeys))
        {
            // It would take the place of a key, which players of the keyboard need.
            note.Text = Localize.Text("keys_mouse");
            Input.NextKey = Take;
        }
        else if (key != taken && keys.Find(other => other != asked && works.Contains(other.control)) is { } owner)
        {
            taken = key;
            Say("keys_taken", owner);
            Input.NextKey = Take;
        }
        else
        {
            Input.Bindings = Input.Bindings.Choose(asked.control, key, keys.Where(other => other != asked).Select(static other => other.control));
            Application.Current.Host.Keep(Input.Bindings);
            End();
        }
    }

    void Say(string text, ChosenKey about) =>
        note.Text = Localize.Text(text, Localize.Text(about.caption));

    void End()
    {
        if (asked != null) Input.NextKey = null;
        asked?.Mark(false);
        (asked, taken) = (null, "");
        note.Text = Rest;
    }
}

/// <summary>The sign of a key that can be changed.</summary>
public sealed class ChosenKey : Component
{
    static readonly Colour waiting = Colour.Of(0xffd95e);

    public KeyChoice choice = null!;

    /// <summary>The control that it works, and the key of its name.</summary>
    public string control = "", caption = "";

    public void Press() => choice.Ask(this);

    public void Mark(bool asked) => Get<Picture>()!.Colour = asked ? waiting : Colour.White;
}
