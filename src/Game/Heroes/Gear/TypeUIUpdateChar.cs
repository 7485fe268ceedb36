using static Game.UtilityGame;

namespace Game;

/// <summary>One piece of gear in its window: what it gives, what the next step adds, and what that costs.</summary>
public sealed class TypeUIUpdateChar : Component
{
    const float FlashTime = 0.5f;

    public EquipmentType equipmentType;
    public ControlUIUpdateChar window = null!;
    public Picture ImgType = null!;
    public Label txtLevel = null!, txtValue = null!, txtValueNext = null!;
    public Price txtPriceGold = null!, txtPriceGem = null!;
    public Button btnUpdateGold = null!, btnUpdateGem = null!, btnFastUpgrade = null!;

    /// <summary>How much of the way that the hero allows it has gone.</summary>
    public Bar progress = null!;

    /// <summary>The frame of the chosen row.</summary>
    public SceneObject chosen = null!;

    /// <summary>Flashes over the icon.</summary>
    public SceneObject layAnim = null!;

    public EquipmentStat Item { get; private set; } = null!;

    /// <summary>What keys may press there without spending gems.</summary>
    public Button? FreeButton => btnUpdateGold.Object.On && Item.CanUpdate() ? btnUpdateGold : null;

    protected override void OnShown() => Flash();
    protected override void OnHidden() => layAnim.On = false;

    public void UpdateUI(EquipmentStat item)
    {
        Item = item;
        ImgType.Sprite = Hub.GetIcon(equipmentType, item.IconId);
        txtLevel.Text = NumberText.Level(item.LevelEquip.Lv);
        txtValue.Text = Gain(item.Stat.BaseValue);
        txtValueNext.Text = item.LevelEquip.Lv >= MAX_EQUIPMENT_LEVEL
            ? Localize.Text("max")
            : Gain(Worth(item.StatsNext) - Worth(item.Stat));
        Show(txtPriceGold, btnUpdateGold, TypeResourcesValue.Gold);
        Show(txtPriceGem, btnUpdateGem, TypeResourcesValue.Soul);
        OnLevelHeroChange();
    }

    void Show(Price price, Button button, TypeResourcesValue currency)
    {
        price.Show(currency, Item.Resources.GetResource((int)currency));
        button.Object.On = price.amount > 0;
    }

    /// <summary>Whole points, as the row tells them: otherwise the next one wouldn't be their sum.</summary>
    float Worth(Stat stat) => equipmentType == EquipmentType.Amulet ? stat.BaseValue : MathF.Floor(stat.BaseValue);

    string Gain(float value) => equipmentType == EquipmentType.Amulet
        ? $"+{NumberText.Percent(value, "0.#")}"
        : $"+{(int)value}";

    /// <summary>Gear waits for its hero.</summary>
    public void OnLevelHeroChange()
    {
        btnUpdateGold.On = btnUpdateGem.On = btnFastUpgrade.On = Item.IsAllowed;
        progress.Value = (float)Item.LevelEquip.UILevel / (Item.LevelAfter(Item.LevelsAllowed) + 1);
    }

    public void ClickButtonGold() => window.OnClickUpgrade(this, static item => item.Grow());
    public void ClickButtonSoul() => window.OnClickUpgrade(this, static item => item.GrowForGems());
    public void ClickButtonFastUpdate() => window.OnClickFastUpgrade(this);

    public void Flash()
    {
        layAnim.On = false;
        layAnim.On = true;
        Cancel(EndFlash);
        After(FlashTime, EndFlash, real: true);
    }

    void EndFlash() => layAnim.On = false;
}
