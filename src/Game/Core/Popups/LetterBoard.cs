namespace Game;

/// <summary>Letters for whoever has only a pad in his hands.</summary>
public sealed class LetterBoard : BasePopup
{
    const float Pale = 0.5f;

    public Label text = null!;
    public List<LetterKey> keys = [];

    /// <summary>Names begin with a large letter, until the player chooses himself.</summary>
    bool large, chosen;

    TextBox? box;

    public void Write(TextBox into)
    {
        box = into;
        (chosen, large) = (false, true);
        Show();
        Open();
    }

    /// <summary>The text is written: on to what the window wants next.</summary>
    public override void Close(bool isImidiate = false)
    {
        base.Close(isImidiate);
        var next = box?.Object.Above<Focus>()?.Object.AllBelow<TapArea>().Find(static area => area.Control == Controls.Confirm);
        if (next?.Get<Button>() is { } button) Focus.GoTo(button);
    }

    public void Type(string letter)
    {
        ((ITextReader)box!).Typed(large ? letter.ToUpperInvariant() : letter);
        if (!chosen) large = letter == " ";
        Show();
    }

    public void Space() => Type(" ");

    public void Erase()
    {
        ((ITextReader)box!).KeyPressed("Backspace");
        Show();
    }

    public void Shift()
    {
        (chosen, large) = (true, !large);
        Show();
    }

    void Show()
    {
        // What the first letter replaces is pale.
        (text.Text, text.Alpha) = box!.Selected == "" ? (box.Value + "_", 1) : (box.Value, Pale);
        foreach (var key in keys) key.Show(large);
    }
}

public sealed class LetterKey : Component
{
    public LetterBoard board = null!;
    public string letter = "";
    public Label face = null!;

    public void Press() => board.Type(letter);

    public void Show(bool large) => face.Text = large ? letter.ToUpperInvariant() : letter;
}

/// <summary>Confirmed by a pad, a text box opens the board.</summary>
public sealed class PadWriting : Component
{
    protected override void OnCreated() => Get<TapArea>()!.Tapped.Add(this, Begin);

    void Begin()
    {
        if (Controls.Device == Device.Pad) PopupManager.Instance.GetPoup<LetterBoard>(PopupType.Letters)?.Write(Get<TextBox>()!);
    }
}
