using System.Collections.Immutable;
using static Game.TypeResources;

namespace Game;

/// <summary>Draws what chests hold, and gives it to the player in the step that pays for them.</summary>
public static class ChestDraws
{
    /// <summary>By chest.</summary>
    static readonly ImmutableArray<QuestType> Quests =
    [
        QuestType.OpenChestSilver,
        QuestType.OpenChestGold,
        QuestType.OpenChestDiamond,
        QuestType.OpenChestLegendary,
        QuestType.OpenChestLegendary,
    ];

    /// <summary>False when the player lacks the price, or the keys.</summary>
    public static bool Buy(OpenBoxData box, Item price)
    {
        if (!Purchase.Try(price, ItemSources.OpenChestByKey, "", () => Open(box))) return false;
        SaveCloudManager.Instance.AutoBackupData();
        return true;
    }

    /// <summary>Does all that opening a chest brings. Windows only show `found`. False when it can't be given.</summary>
    public static bool Open(OpenBoxData box)
    {
        var chest = box.dataChest;
        var found = box.isMultiChest ? RandomMultiItem(chest) : [RandomSingleItem(chest)];
        if (!Ledger.ReceiveItem(new() { allItem = found }, ItemSources.OpenChestByKey, "", isBuy: false)) return false;
        box.found = new() { allItem = found };
        Deeds.Tell(QuestType.OpenChest, box.Count, chest.id);
        if ((uint)chest.id < (uint)Quests.Length) Deeds.Tell(Quests[chest.id], box.Count);
        Ledger.Inventory.SortAll();
        return true;
    }

    /// <summary>0 where a chest has nothing to give.</summary>
    public static float Weight(OpenBoxData box) =>
        (box.isMultiChest ? box.dataChest.rateMulti : box.dataChest.rateSingle).Sum(drop => drop.rate);

    public static Item RandomSingleItem(CrateData data) => RandNumber.Draw(data.rateSingle, drop => drop.rate).itemRange.GetValueRange();

    /// <summary>Of ten chests at most two hold a relic's recipe, and the second one seldom does.</summary>
    public static List<Item> RandomMultiItem(CrateData data)
    {
        var (items, relics) = (new List<Item>(), 0);
        while (items.Count < CrateData.Many)
        {
            var drop = RandNumber.Draw(data.rateMulti, drop => WeightOf(drop, relics));
            if (IsRelic(drop)) relics++;
            items.Add(drop.itemRange.GetValueRange());
        }
        return items;
    }

    /// <summary>The total weight once so many relics were drawn.</summary>
    public static float GetRateOpenMultiChest(List<ItemRangeAndRate> multiRate, int numberRelic) =>
        multiRate.Sum(drop => WeightOf(drop, numberRelic));

    static float WeightOf(ItemRangeAndRate drop, int relics) =>
        !IsRelic(drop) || relics == 0 ? drop.rate
        : relics == 1 ? drop.rate / 10
        : 0;

    static bool IsRelic(ItemRangeAndRate drop) =>
        drop.itemRange.type == Recipes && AccessoriesHelper.GetRarity(Recipes, drop.itemRange.id) == RarityType.RELIC;
}
