namespace Game;

/// <summary>Many levels at once: a slider from the present level to the highest that the hero allows, or that is sold at once.</summary>
public sealed partial class ControlUIUpdateChar
{
    /// <summary>The finest share that a key moves the slider by.</summary>
    const float FinestStep = 0.02f;

    public SceneObject fastUpgrade = null!;
    public Label hint = null!;
    public Slider fastUpgradeSlider = null!;
    public Label fastUpgradeFromLabel = null!, fastUpgradeLvLabel = null!, fastUpgradeLabel = null!;
    public Button fastUpgradeConfirm = null!;

    EquipmentStat Item => chosen.Item;

    /// <summary>The levels that the slider stands for.</summary>
    int Levels => (int)MathF.Round(fastUpgradeSlider.Value * Item.LevelsAtOnce);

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
        hint.Object.On = false;
        fastUpgradeSlider.KeyStep = Math.Max(1f / Math.Max(Item.LevelsAtOnce, 1), FinestStep);
        GoTo(0);
        Focus.GoTo(fastUpgradeConfirm);
    }

    public void OnClickFwdFastUpdate() => GoTo(Levels + 1);
    public void OnClickBackFastUpdate() => GoTo(Levels - 1);

    void GoTo(int levels)
    {
        fastUpgradeSlider.Value = Item.LevelsAtOnce == 0 ? 0 : (float)levels / Item.LevelsAtOnce;
        OnSliderFastUpdateChange();
    }

    public void OnSliderFastUpdateChange()
    {
        var levels = Levels;
        fastUpgradeSlider.Value = Item.LevelsAtOnce == 0 ? 0 : (float)levels / Item.LevelsAtOnce;
        var target = Item.LevelAfter(levels);
        fastUpgradeFromLabel.Text = NumberText.Level(Item.LevelEquip.Lv);
        fastUpgradeLvLabel.Text = NumberText.Level(target);
        var price = Item.PriceTo(target);
        fastUpgradeLabel.Text = levels == 0
            ? Localize.Text("how_many_levels")
            : Lack(price.Find(static part => part.id == (int)TypeResourcesValue.Gold)?.value ?? 0) ?? Currencies.Amounts(price);
        fastUpgradeConfirm.On = Item.CanGrow(levels);
    }

    public void OnClickConfirmFastUpgrade()
    {
        var (row, before) = (chosen, Item.LevelEquip.Lv);
        if (!Item.Grow(Levels)) return;
        OnCloseFastUpgrade();
        GoOn();
        Celebrate(row, before);
    }

    public void OnCloseFastUpgrade()
    {
        if (fastUpgrade.On) GoOn();
        fastUpgrade.On = false;
        hint.Object.On = true;
    }
}
