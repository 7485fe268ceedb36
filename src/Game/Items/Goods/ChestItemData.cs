namespace Game;

/// <summary>A chest that lies in the bag.</summary>
public sealed class ChestItemData : BaseItem
{
    public ChestItemData() { }

    public ChestItemData(TableRow row) : base(row) { }

    /// <summary>Its table names it by a text key.</summary>
    public override string NameLocalize
    {
        get => Localize.Text(_name);
        set => _name = value;
    }

    /// <summary>How much is in it now, where that is no surprise.</summary>
    public override string GetStat(int level) =>
        ObjectDataManager.Instance.accessoriesData.ChestItemRateData.Find(chest => chest.id == id) is { itemAndRate: [var only] }
            ? Amount(only.itemRange.GetValueGrowUp(GameManager.Instance.dataCreatePlayer?.bonusLevelUp ?? 0))
            : "";

    static string Amount(Item item) => Currencies.Amount(item.id, item.value);
}

/// <summary>Opens the crate of its id.</summary>
public sealed class KeyItemData : BaseItem
{
    public KeyItemData() { }

    public KeyItemData(TableRow row) : base(row, "spriteName") { }

    /// <summary>Keys come before chests: who has no chests yet reads when they do.</summary>
    public override string GetDescription()
    {
        var (says, chests) = (base.GetDescription(), ModeManager.Instance.dataUnlockAccessory);
        return chests.IsWon ? says : $"{says}\n{Localize.Text("pass_stage_unlock_feature", chests.mapId + 1, chests.stageRequired + 1)}";
    }
}
