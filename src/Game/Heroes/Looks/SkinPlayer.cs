namespace Game;

/// <summary>Dresses a hero's figure.</summary>
public sealed partial class SkinPlayer : Component
{
    const int Nothing = -1;

    public int heroId;

    static EquipmentCollection Gear => ObjectDataManager.Instance.equipmentCollection;

    /// <summary>The gear of these levels, or the looks that were chosen apart from it.</summary>
    public void UpdateInfoSkinNew2(int levelWeapon, int levelArmor, bool isActiveSkin, int skinId, int levelWeaponMix, int levelArmorMix)
    {
        Object.On = true;
        var figure = Get<Figure>()!;
        var look = new Skin("Custom Skin");
        foreach (var part in (string[])[Link(Gear.GetWeapon(heroId), levelWeapon, levelWeaponMix), Link(Gear.GetArmor(heroId), levelArmor, levelArmorMix)])
            if (part != "" && figure.FindSkin(part) is { } worn) look.Add(worn);
        figure.Wear(look);
    }

    static string Link(Equipment? looks, int level, int chosen) => looks?.GetLinkSkeleton(chosen != Nothing ? chosen : Gear.GetDataLevel(level).IconId) ?? "";
}
