namespace Content;

/// Shows the key that the player has chosen for a control.
public class KeyCap : Component
{
    const float Height = 32, Room = 18;

    public string control = "";
    public Label name = null!;

    /// <param name="usual">Shown where no keys are known.</param>
    public static SceneObject Of(string control, string usual)
    {
        var text = Kit.Text(out var name, "", TextStyle.Key);
        name.Text = usual;
        var cap = new KeyCap { control = control, name = name };
        var piece = Kit.Sheet("key_cap", Height, Height, text).With(cap);
        cap.Fit(piece.Get<Picture>()!);
        return piece;
    }

    protected override void OnStarted()
    {
        if (Controls.KeyOf(control) is not { Length: > 0 } key) return;
        name.Text = key;
        Fit(Get<Picture>()!);
    }

    void Fit(Picture cap) => cap.Width = Math.Max(Height, name.TextSize.X + Room);
}
