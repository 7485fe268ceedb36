namespace Game;

/// <summary>A longer text to read, such as the rules of a mode.</summary>
public sealed class ControlUIInfo : BasePopup
{
    public Label txtLabel = null!, txtDes = null!;

    /// <summary>The spacing is in hundredths of a line.</summary>
    public void Init(string label, string des, int spacingY) =>
        (txtLabel.Text, txtDes.Text, txtDes.Spacing) = (label, des, spacingY / 100f);
}
