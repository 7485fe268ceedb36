namespace Game;

/// <summary>What the hero wears in one of his places, and what it does for him. A press takes it off.</summary>
public sealed class SlotEquipAccessoryNewUI : Component
{
    public Picture icon = null!, frame = null!;
    public Label txtName = null!, txtDescription = null!;

    /// <summary>Shown while he wears nothing there.</summary>
    public SceneObject emptyIcon = null!;
    public Button button = null!;
    public SceneObject takeOff = null!;

    public ItemAccessories? item { get; private set; }

    public bool IsEquip => item != null;

    public void Init(ItemAccessories? item)
    {
        this.item = item;
        emptyIcon.On = !IsEquip;
        icon.Object.On = frame.Object.On = takeOff.On = button.On = IsEquip;
        txtName.Text = "";
        txtDescription.Text = "";
        if (item == null) return;
        var row = AccessoriesHelper.GetAccessoryData(item.idItem);
        icon.Sprite = row.spriteName;
        txtName.Text = item.level > 0 ? $"{row.NameLocalize} +{item.level}" : row.NameLocalize;
        txtName.Colour = Tints.OfName(row.rarity);
        frame.ShowRarity(row.rarity);
        txtDescription.Text = First(row.GetStat(item.level));
    }

    /// <summary>There is room for three effects. The bag tells all of them.</summary>
    static string First(string effects) =>
        effects.Split('\n') is [var first, var second, var third, _, ..] ? $"{first}\n{second}\n{third} …" : effects;

    public void OnClickUnEquip()
    {
        if (item != null) WornJewels.UnEquipItem(item);
    }
}
