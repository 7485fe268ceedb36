namespace Game;

/// <summary>The looks of the hero's weapon, or of his armour: he wears any that his gear has reached, and after a rebirth all.</summary>
public sealed class MixWeapon : Component
{
    public EquipmentType type;
    public ControlCostume window = null!;

    /// <summary>One icon for each look, in their order.</summary>
    public List<IconMix> listIcon = [];

    static DataPlayer Hero => Hub.currentDataPlayer!;
    static EquipmentCollection Gear => ObjectDataManager.Instance.equipmentCollection;

    static int WeaponLook => Gear.GetDataLevel(Hero.itemWeapon.level).IconId;
    static int ArmorLook => Gear.GetDataLevel(Hero.itemArmor.level).IconId;

    public void InitWeapon()
    {
        if (Hub.currentDataPlayer is not { } hero) return;
        var (reached, chosen) = type == EquipmentType.Weapon ? (WeaponLook, hero.weaponId) : (ArmorLook, hero.armorId);
        var worn = hero.activeSkinId >= 0 ? -1 : chosen >= 0 ? chosen : reached;
        for (var look = 0; look < listIcon.Count; look++)
            listIcon[look].SetSprite(
                Hub.GetIcon(type, look),
                look <= reached || hero.rebirthLevel > 0, look == worn,
                Gear.ListEquipmentDataLevel.FindIndex(row => row.IconId == look));
    }

    /// <summary>Wears the pressed look, in place of a costume. Once both looks are those of the gear, they change with it again.</summary>
    public void WhenClick(int id)
    {
        var hero = Hero;
        var (weapon, armour) = (hero.weaponId < 0 ? WeaponLook : hero.weaponId, hero.armorId < 0 ? ArmorLook : hero.armorId);
        if (type == EquipmentType.Weapon) weapon = id;
        else armour = id;
        (hero.weaponId, hero.armorId) = (weapon, armour) == (WeaponLook, ArmorLook) ? (-1, -1) : (weapon, armour);
        Hub.SetDataCreatePlayerInfoMix();
        MainMenuController.Instance.SetCurrentEquipmentMix();
        window.UpdateInfo();
    }
}

/// <summary>The icon of one look.</summary>
public sealed class IconMix : Component
{
    public MixWeapon mixWeapon = null!;
    public int id;
    public Picture image = null!;
    public Button button = null!;
    public SceneObject effectOnClick = null!, locked = null!;

    /// <summary>The level of the gear that brings it.</summary>
    public Label comes = null!;

    public void SetSprite(string spriteName, bool active, bool chosen, int level)
    {
        image.Sprite = spriteName;
        button.On = active;
        locked.On = !active;
        effectOnClick.On = chosen;
        comes.Text = active ? "" : NumberText.Level(level);
    }

    public void OnClick() => mixWeapon.WhenClick(id);
}
