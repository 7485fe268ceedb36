using System.Globalization;

namespace Game;

/// <summary>What a hero wears to fight in a way of his own.</summary>
public sealed class AccessoryData : BaseItem
{
    public RarityType rarity;
    /// <summary>What it does, in the order in which players read it.</summary>
    public List<int> listIdsPropertype = [];
    /// <summary>Who may wear it. Without an id of 0 or more: everybody.</summary>
    public List<int> heroIDRequired = [];
    public int levelRequired;
    /// <summary>What it adds to the hero's battle point, and for each of its levels.</summary>
    public int battlePoint, battlePointInc;
    /// <summary>The chance, in percent, that fragments of its rarity become this one or one before it in the table.</summary>
    public float fragmentRate;

    public AccessoryData() { }

    public AccessoryData(TableRow row) : base(row, "spriteName")
    {
        rarity = (RarityType)row.Int("rarity");
        listIdsPropertype = row.Read("listIdsProperty", Ids);
        heroIDRequired = row.Read("heroIdRequired", Ids);
        levelRequired = row.Int("levelRequired");
        _priceSell = row.Read("price", price => new Item(price));
        battlePoint = row.Int("battlePoint", missing: 0);
        battlePointInc = row.Int("battlePointInc", missing: 0);
        fragmentRate = row.Float("fragmentRate", missing: 0);
    }

    public bool isRequiredHero => heroIDRequired.Exists(hero => hero >= 0);

    public bool Fits(int heroId) => !isRequiredHero || heroIDRequired.Contains(heroId);

    public int GetStar() => GetStar(rarity);

    public static int GetStar(RarityType rarity) => (int)rarity + 1;

    /// <summary>Something that it does can still grow.</summary>
    public bool CanGrow(int level) => listIdsPropertype.Exists(id => level < StepsOf(id) - 1);

    /// <summary>It has levels, and has reached the last. One without levels never counts as grown.</summary>
    public bool IsMaxLevel(int level) => !CanGrow(level) && listIdsPropertype.Exists(static id => StepsOf(id) > 0);

    static int StepsOf(int property) => AccessoriesHelper.GetPropertyData(property).valuePerLevel.Count;

    /// <summary>A line for each thing that it does. Properties with the same words share one, which tells their sum.</summary>
    public override string GetStat(int level)
    {
        var properties = new List<PropertyData>();
        foreach (var id in listIdsPropertype)
            if (AccessoriesHelper.GetPropertyData(id) is { valuePerLevel.Count: > 0 } property) properties.Add(property);
            else Log.Error($"property id {id} null");
        return string.Join('\n', properties
            .GroupBy(static property => property.localize)
            .Select(same => same.First().GetStat(level, same.Skip(1).Sum(property => property.At(level)))));
    }

    static List<int> Ids(string cell) => [.. cell.Split('~').Select(id => int.Parse(id, CultureInfo.InvariantCulture))];
}
