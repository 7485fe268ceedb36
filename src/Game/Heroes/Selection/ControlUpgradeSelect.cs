namespace Game;

/// <summary>The gear of the chosen hero, in short.</summary>
public sealed class ControlUpgradeSelect : Component
{
    public ItemUpdradeSelect weapon = new(), armor = new(), ring = new(), vong = new();

    static EquipmentCollection Gear => ObjectDataManager.Instance.equipmentCollection;

    protected override void OnStarted()
    {
        SelectCharacterData.Instance.dataPlayer.changeIndex.Add(UpdateInfo);
        SelectCharacterManager.Instance.changeData.Add(UpdateInfo);
        UpdateInfo();
    }

    public void UpdateInfo()
    {
        var slots = SelectCharacterManager.Instance.dataCreatePlayerInfos;
        var place = SelectCharacterData.Instance.dataPlayer.Index;
        if ((uint)place >= slots.Count) return;
        var slot = slots[place];
        Show(weapon, EquipmentType.Weapon, slot.LvWeapon, slot.LVWeaponMix);
        Show(armor, EquipmentType.Armor, slot.LvArmor, slot.LVArmorMix);
        Show(ring, EquipmentType.Ring, slot.LvRing);
        Show(vong, EquipmentType.Amulet, slot.LvVong);

        // A look that was chosen apart from the gear wins.
        void Show(ItemUpdradeSelect cell, EquipmentType type, int level, int look = -1) =>
            cell.UpdateInfo(GameManager.Instance.GetIcon(type, slot.idPlayer, look >= 0 ? look : Gear.GetDataLevel(level).IconId), level);
    }
}

public sealed class ItemUpdradeSelect
{
    public Picture image = null!;
    public Label level = null!;

    public void UpdateInfo(string spriteName, int level) =>
        (image.Sprite, this.level.Text) = (spriteName, $"{Localize.GetLocalizedString("lv")}{level + 1}");
}
