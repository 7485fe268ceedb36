namespace Game;

/// <summary>The gear and the jewels of a hero, in short.</summary>
public class InfoItem : Component
{
    public ItemUpdradeSelect weapon = new(), armor = new(), ring = new(), vong = new();

    /// <summary>The jewels, by their places on the hero. A free place stays empty.</summary>
    public Picture[] accessories = [];

    static EquipmentCollection Gear => ObjectDataManager.Instance.equipmentCollection;

    public void Show(DataCreatePlayerInfo slot)
    {
        Show(weapon, EquipmentType.Weapon, slot.LvWeapon, slot.LVWeaponMix);
        Show(armor, EquipmentType.Armor, slot.LvArmor, slot.LVArmorMix);
        Show(ring, EquipmentType.Ring, slot.LvRing);
        Show(vong, EquipmentType.Amulet, slot.LvVong);
        for (var place = 0; place < accessories.Length; place++) Wear(accessories[place], slot.IdAccessory[place]);

        // A look that was chosen apart from the gear wins.
        void Show(ItemUpdradeSelect cell, EquipmentType type, int level, int look = -1) =>
            cell.UpdateInfo(Hub.GetIcon(type, slot.idPlayer, look >= 0 ? look : Gear.GetDataLevel(level).IconId), level);
    }

    static void Wear(Picture icon, int idOnInventory)
    {
        var worn = Ledger.GetResourceAccessory.Find(item => item.idOnInventory == idOnInventory);
        icon.Object.On = worn != null;
        if (worn != null) icon.Sprite = AccessoriesHelper.GetAccessoryData(worn.idItem).spriteName;
    }
}

public sealed class ItemUpdradeSelect
{
    public Picture image = null!;
    public Label level = null!;

    public void UpdateInfo(string spriteName, int level)
    {
        image.Sprite = spriteName;
        this.level.Text = NumberText.Level(level);
    }
}
