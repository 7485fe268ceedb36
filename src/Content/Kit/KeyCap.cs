namespace Content;

/// <summary>Shows the key that the player has chosen for a control, or the button of his pad.</summary>
public class KeyCap : Component
{
    const float Height = 32, Room = 18;

    public string control = "";
    public Label name = null!;

    /// <summary>Shown where no keys are known.</summary>
    public string usual = "";

    Device device = (Device)(-1);
    string labels = "";

    public static SceneObject Of(string control, string usual)
    {
        var text = Kit.Text(out var name, "", TextStyle.Key);
        name.Text = usual;
        var cap = new KeyCap { control = control, usual = usual, name = name };
        var piece = Kit.Sheet("key_cap", Height, Height, text).With(cap);
        cap.Fit();
        return piece;
    }

    protected override void OnFrameLate(float dt)
    {
        if (Controls.Device == device && labels == Application.Current.Input.PadLabels) return;
        labels = Application.Current.Input.PadLabels;
        device = Controls.Device;
        name.Text = Caption(Controls.KeyOf(control));
        Fit();
    }

    string Caption(string key) => key switch
    {
        "" => usual,
        "Return" => "Enter",
        "Escape" => "Esc",
        "PadSouth" => labels[..1],
        "PadEast" => labels[1..2],
        "PadWest" => labels[2..3],
        "PadNorth" => labels[3..],
        "PadLeftShoulder" => "LB",
        "PadRightShoulder" => "RB",
        "PadLeftTrigger" => "LT",
        "PadRightTrigger" => "RT",
        _ => key.StartsWith("Pad") ? key[3..] : key,
    };

    void Fit() => Get<Picture>()!.Width = Math.Max(Height, name.TextSize.X + Room);
}
