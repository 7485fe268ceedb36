namespace Game;

/// <summary>Many steps at once: a slider from the present level to the highest that the hero allows.</summary>
public sealed partial class ControlUIUpdateChar
{
    /// <summary>The finest share that a key moves the slider by.</summary>
    const float FinestStep = 0.02f;

    public SceneObject fastUpgrade = null!, fastUpgradeHint = null!;
    public Slider fastUpgradeSlider = null!;
    public Label fastUpgradeFromLabel = null!, fastUpgradeLvLabel = null!, fastUpgradeLabel = null!;
    public Button fastUpgradeConfirm = null!;

    EquipmentStat Item => chosen.Item;

    /// <summary>The steps that the slider stands for.</summary>
    int Steps => (int)MathF.Round(fastUpgradeSlider.Value * Item.StepsAllowed);

    /// <summary>The arrows of a row open the panel, and close it again.</summary>
    public void OnClickFastUpgrade(TypeUIUpdateChar row)
    {
        if (fastUpgrade.On && row == chosen)
        {
            OnCloseFastUpgrade();
            return;
        }
        Choose(row);
        fastUpgrade.On = true;
        fastUpgradeHint.On = false;
        fastUpgradeSlider.KeyStep = Math.Max(1f / Math.Max(Item.StepsAllowed, 1), FinestStep);
        GoTo(0);
        Focus.GoTo(fastUpgradeConfirm);
    }

    public void OnClickFwdFastUpdate() => GoTo(Steps + 1);
    public void OnClickBackFastUpdate() => GoTo(Steps - 1);

    void GoTo(int steps)
    {
        fastUpgradeSlider.Value = Item.StepsAllowed == 0 ? 0 : (float)steps / Item.StepsAllowed;
        OnSliderFastUpdateChange();
    }

    public void OnSliderFastUpdateChange()
    {
        var steps = Steps;
        fastUpgradeSlider.Value = Item.StepsAllowed == 0 ? 0 : (float)steps / Item.StepsAllowed;
        var target = Item.LevelAfter(steps);
        fastUpgradeFromLabel.Text = UtilityGame.LevelShort(Item.LevelEquip.Lv);
        fastUpgradeLvLabel.Text = UtilityGame.LevelShort(target);
        fastUpgradeLabel.Text = UtilityGame.Amounts(Item.PriceTo(target));
        fastUpgradeConfirm.On = Item.CanGrow(steps);
    }

    public void OnClickConfirmFastUpgrade()
    {
        if (!Item.Grow(Steps)) return;
        Celebrate(chosen);
        OnCloseFastUpgrade();
        GoOn();
    }

    public void OnCloseFastUpgrade()
    {
        if (fastUpgrade.On) GoOn();
        fastUpgrade.On = false;
        fastUpgradeHint.On = true;
    }
}
