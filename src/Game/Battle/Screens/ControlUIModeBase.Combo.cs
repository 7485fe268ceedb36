namespace Game;

/// <summary>The count of blows that follow each other.</summary>
public abstract partial class ControlUIModeBase
{
    /// <summary>The number jumps with every blow.</summary>
    public const string Blow = "Blow";

    public Motion? comboJump;

    public void OnComboHited(int total)
    {
        if (total < 1) CloseComboBox();
        else SetComboText(total);
    }

    public void OpenComboBox() => SwitchCombo(true);
    public void CloseComboBox() => SwitchCombo(false);

    void SwitchCombo(bool open)
    {
        if (comboHit.IsOpen == open) return;
        comboHit.IsOpen = open;
        if (comboHit.bgLayer != null) Reveal.Switch(comboHit.bgLayer, open);
    }

    public void SetComboText(int combo)
    {
        OpenComboBox();
        // Combos in fights that the player only watches don't count for him.
        if (!ModeManager.Instance.IsAutoMode) GameCounter.Instance.TakeCombo(combo);
        txtCombo.Text = combo.ToString();
        comboJump?.Play(Blow);
    }
}
