namespace Game;

/// A longer text to read, such as the rules of a mode.
public sealed class ControlUIInfo : BasePopup
{
    public Label txtLabel = null!, txtDes = null!;

    public void Init(string label, string des) => (txtLabel.Text, txtDes.Text) = (label, des);
}
