namespace Content;

/// <summary>Shows the key that the player has chosen for a control, or the button of his pad.</summary>
public class KeyCap : Component
{
    const float Height = 32, Room = 18;

    public string control = "", padControl = "";
    public Label name = null!;

    /// <summary>The key that is shown while none is known.</summary>
    public string usual = "";

    (Device, PadLetters, Bindings)? shownFor;

    /// <summary>`onPad` is the control on pads, where it is another one.</summary>
    public static SceneObject Of(string control, string usual, string? onPad = null)
    {
        var text = Kit.Text(out var name, "", TextStyle.Key);
        // A key's name is no word of the game, which would follow a new language.
        (name.Text, name.Markup) = (usual, false);
        var cap = new KeyCap { control = control, padControl = onPad ?? control, usual = usual, name = name };
        var piece = Kit.Sheet("key_cap", Height, Height, text).With(cap);
        cap.Fit();
        return piece;
    }

    protected override void OnFrameLate(float dt)
    {
        var input = Application.Current.Input;
        var now = (input.Device, input.PadLetters, input.Bindings);
        if (now == shownFor) return;
        shownFor = now;
        var key = Controls.KeyOf(now.Device == Device.Pad ? padControl : control);
        name.Text = key == "" ? usual : KeyNames.Of(key);
        Fit();
    }

    void Fit() => Get<Picture>()!.Width = Math.Max(Height, name.TextSize.X + Room);
}
