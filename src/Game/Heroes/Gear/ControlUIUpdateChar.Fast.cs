using static Game.TypeResourcesValue;

namespace Game;

/// <summary>Many levels at once: a slider from the present level to that of the hero.</summary>
public sealed partial class ControlUIUpdateChar
{
    /// <summary>The finest share that a key moves the slider by.</summary>
    const float FinestStep = 0.02f;

    public SceneObject fastUpgrade = null!, fastUpgradeHint = null!;
    public Slider fastUpgradeSlider = null!;
    public Label fastUpgradeFromLabel = null!, fastUpgradeLvLabel = null!, fastUpgradeLabel = null!;
    public Button fastUpgradeConfirm = null!;

    EquipmentStat Item => chosen.Item;
    int Present => Item.LevelEquip.Lv;

    /// <summary>The levels that the slider spans.</summary>
    int Span => Math.Max(Item.Highest - Present, 0);

    int Target => Present + (int)MathF.Round(fastUpgradeSlider.Value * Span);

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
        fastUpgradeSlider.KeyStep = Math.Max(1f / Span, FinestStep);
        GoTo(Present);
        Focus.GoTo(fastUpgradeConfirm);
    }

    public void OnClickFwdFastUpdate() => GoTo(Target + 1);
    public void OnClickBackFastUpdate() => GoTo(Target - 1);

    void GoTo(int level)
    {
        fastUpgradeSlider.Value = Span == 0 ? 0 : (float)(level - Present) / Span;
        OnSliderFastUpdateChange();
    }

    public void OnSliderFastUpdateChange()
    {
        var target = Target;
        fastUpgradeSlider.Value = Span == 0 ? 0 : (float)(target - Present) / Span;
        fastUpgradeFromLabel.Text = $"{Present + 1}";
        fastUpgradeLvLabel.Text = $"{target + 1}";
        var (soul, gold) = Item.PriceTo(target);
        fastUpgradeLabel.Text = $"{Part(soul, Soul)} {Part(gold, Gold)}".Trim();
        fastUpgradeConfirm.On = Item.CanGrowTo(target);

        static string Part(long amount, TypeResourcesValue currency) => amount > 0 ? UtilityGame.ConvertKMT(amount) + UtilityGame.GetSymbolItem((int)currency) : "";
    }

    public void OnClickConfirmFastUpgrade()
    {
        if (!Item.GrowTo(Target)) return;
        chosen.Flash();
        OnCloseFastUpgrade();
    }

    public void OnCloseFastUpgrade()
    {
        if (fastUpgrade.On) Focus.GoTo(chosen.PriceButton);
        fastUpgrade.On = false;
        fastUpgradeHint.On = true;
    }
}
