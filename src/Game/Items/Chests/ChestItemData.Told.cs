namespace Game;

public partial class ChestItemData
{
    /// <summary>How much is in it now, where that is no surprise.</summary>
    public override string GetStat(int level) =>
        ObjectDataManager.Instance.accessoriesData.ChestItemRateData.Find(chest => chest.id == id) is { itemAndRate: [var only] }
            ? Amount(only.itemRange.GetValueGrowUp(Hub.dataCreatePlayer?.bonusLevelUp ?? 0))
            : "";

    static string Amount(Item item) => Currencies.Amount(item.id, item.value);
}

public partial class KeyItemData
{
    /// <summary>Players get keys before they can open chests. Until then the text says when they will.</summary>
    public override string GetDescription()
    {
        var (says, chests) = (base.GetDescription(), ModeManager.Instance.dataUnlockAccessory);
        return chests.IsWon ? says : $"{says}\n{Localize.Text("pass_stage_unlock_feature", chests.mapId + 1, chests.stageRequired + 1)}";
    }
}
