namespace Game;

/// <summary>Rewards in the rows of design tables. A cell holds one, or several joined by ~.</summary>
public static partial class AccessoriesHelper
{
    const int Columns = 50;

    /// <summary>Those of the columns keyDict0 to keyDict49.</summary>
    public static List<Item> GetListItemFromDictionary(string csvname, TableRow row, string keyDict) =>
        Collect<Item>(row, keyDict, row.Text("random_0", missing: "") == "" ? Reward : RewardOrBox, "Loaded {0} items from {1}", csvname);

    /// <summary>Those of the columns keyDict0 to keyDict49, which may also ask for any things of one rarity.</summary>
    public static List<Item> GetPricesFromDictionary(string csvname, TableRow row, string keyDict) =>
        Collect(row, keyDict, static text => new Item(text), "Loaded {0} prices from {1}", csvname);

    /// <summary>What a cell promises. Another server may know more than can be given here: a row with that is left out.</summary>
    public static Item Reward(string text) => Granted(new Item(text));

    public static ItemRange RewardRange(string text) => Granted(new ItemRange(text));

    /// <summary>The row has a box from which the player chooses: a surprise stands for it.</summary>
    static Item RewardOrBox(string text) => new Item(text) is { type: TypeResources.Random } box ? box : Reward(text);

    static T Granted<T>(T item) where T : ItemBase => item.type switch
    {
        TypeResources.Hero when (uint)item.id > UtilityGame.MAX_HERO_ID => throw new FormatException($"there is no hero {item.id}"),
        TypeResources.Skin when item.id > UtilityGame.MAX_HERO_ID => throw new FormatException($"there is no hero {item.id}"),
        TypeResources.Resources when item.id < 0 || !Enum.IsDefined((TypeResourcesValue)item.id) => throw new FormatException($"there is no currency {item.id}"),
        TypeResources.PowerUp when (uint)item.id >= UtilityGame.listNamePowerUp.Length => throw new FormatException($"there is no power-up {item.id}"),
        TypeResources.None or TypeResources.Level or TypeResources.EventCoin or TypeResources.RarityItem or TypeResources.Random =>
            throw new FormatException($"nobody can be given {item.type}"),
        _ => item,
    };

    /// <summary>Those of the columns rewardRange_0 to rewardRange_49.</summary>
    public static List<ItemRange> GetListItemRangeFromDictionary(string csvname, TableRow row) =>
        Collect(row, "rewardRange_", RewardRange, "Loaded {0} item ranges from {1}", csvname);

    /// <summary>Two or more in one column; a single one counts as none.</summary>
    public static List<Item> GetListItemFromDictionary(TableRow row, string keyData) =>
        row.Read(keyData, cell => cell.Split('~') is { Length: > 1 } pieces ? pieces.Select(text => new Item(text)).ToList() : []);

    /// <summary>Of one kind, as id:amount.</summary>
    public static List<Item> GetListItemFromDictionary(TypeResources type, TableRow row, string keyData) =>
        !row.ContainsKey(keyData) ? [] : row.Read(keyData, cell => cell.Split('~', StringSplitOptions.RemoveEmptyEntries).Select(piece =>
        {
            var fields = new TextFields(piece);
            return new Item(type, fields.Number(), fields.Number());
        }).ToList());

    /// <summary>The same group, with a drawn recipe in place of "any of this rarity". For windows that show what the player gets.</summary>
    public static ItemGroup Drawn(ItemGroup group) => new() { pu = group.pu, allItem = [.. group.allItem.Select(Drawn)] };

    static Item Drawn(Item item) =>
        item is { type: TypeResources.Recipes, id: < 0 } ? new(item.type, GetRandomRecipesId(-item.id), item.value) : new(item);

    static List<T> Collect<T>(TableRow row, string stem, Func<string, T> read, string nothing, string table)
    {
        var items = new List<T>();
        for (var i = 0; i < Columns; i++)
            if (row.Text(stem + i, missing: "") != "") items.AddRange(row.Read(stem + i, cell => cell.Split('~').Select(read).ToList()));
        if (items.Count == 0) Log.Info(UtilityGame.Format(nothing, items.Count, table));
        return items;
    }
}
