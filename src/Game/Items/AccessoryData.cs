namespace Game;

public sealed class AccessoryData : BaseItem
{
    public RarityType rarity;
    public List<int> listIdsPropertype = [];
    /// What it adds to the hero's battle point, and for each of its levels.
    public int battlePoint, battlePointInc;
}

/// Something that an accessory or a pet does for its hero.
public sealed class PropertyData
{
    public int id;
    /// An amount; else a share.
    public bool isNormal;
    public float value;
    /// By the accessory's level.
    public List<float> valuePerLevel = [];
    public StatType statType;
}

public sealed class RecipeData : BaseItem
{
    /// What it makes.
    public int idAccessory;
}

/// Stands for any item of one kind and rarity.
public sealed class ItemRarityData : BaseItem
{
    public TypeResources typeItem;
    public RarityType rarity;
}
