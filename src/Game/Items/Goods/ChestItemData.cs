namespace Game;

/// <summary>A chest that lies in the bag.</summary>
public sealed class ChestItemData : BaseItem
{
    public ChestItemData() { }

    public ChestItemData(TableRow row) : base(row) { }

    /// <summary>Its table names it by a text key.</summary>
    public override string NameLocalize
    {
        get => Localize.GetLocalizedString(_name);
        set => _name = value;
    }

    /// <summary>How much is in it now, where that is no surprise.</summary>
    public override string GetStat(int level) =>
        ObjectDataManager.Instance.accessoriesData.ChestItemRateData.Find(chest => chest.id == id) is { itemAndRate: [var only] }
            ? Amount(only.itemRange.GetValueGrowUp(GameManager.Instance.dataCreatePlayer?.bonusLevelUp ?? 0))
            : "";

    static string Amount(Item item) => $"{UtilityGame.ConvertKMT(item.value)} {UtilityGame.GetSymbolItem(item.id)}";
}

/// <summary>Opens the crate of its id.</summary>
public sealed class KeyItemData : BaseItem
{
    public KeyItemData() { }

    public KeyItemData(TableRow row) : base(row, "spriteName") { }
}
