/*
 * Gives access to the design tables for heroes, equipment, hero offers, skins and skill prices. A
 * property of ObjectDataManager hands its own backing field and a loader to Table, and that loader
 * calls the method of the same table in LoadResourceController, which names no path but just the
 * type.
 */
namespace Game;

public partial class ObjectDataManager
{
    public HeroCollection heroCollection => Table(ref field, static from => from.LoadHeroCollection());
    public EquipmentCollection equipmentCollection => Table(ref field, static from => from.LoadEquipmentCollection());
    public InAppPurchaseHero inAppPurchaseHero => Table(ref field, static from => from.LoadInAppPurchaseHero());
    /// <summary>
    /// Has no backing field, unlike its neighbours: a read asks Assets by path.
    /// </summary>
    public RebirthData rebirthData => Assets.Get<RebirthData>("DataAsset/Rebirth")!;
    public DataSkin skinsData => Table(ref field, static from => from.LoadSkinsData());
    public SkillPrice skillPrice => Table(ref field, static from => from.LoadSkillPrice());
}

public sealed partial class LoadResourceController
{
    public HeroCollection? LoadHeroCollection() => Load<HeroCollection>();
    public InAppPurchaseHero? LoadInAppPurchaseHero() => Load<InAppPurchaseHero>();
    public DataSkin? LoadSkinsData() => Load<DataSkin>();
    public SkillPrice? LoadSkillPrice() => Load<SkillPrice>();
    public EquipmentCollection? LoadEquipmentCollection() => Load<EquipmentCollection>();
}
