/*
 * Console commands that change or show the bags through Ledger. AddTest and SubTest draw by chance
 * what to move and how much, book it under the source "test", and print the bag through Inside
 * afterwards, so the answer shows the state after the change. GetTest only reads, and adds table
 * rows to the materials.
 */
using static Game.TypeResources;

namespace Game;

/// <summary>Gives testers things by chance, takes some away, and tells what lies in the bags.</summary>
static class TestResourceAccessories
{
    const string Source = "test";
    const int Kinds = 3, MostGiven = 4, MostTaken = 2;

    static readonly TypeResources[] Bags = [Materials, Accessory, Cards, Crystals, Recipes];

    [TesterCommand("gives up to four of one of the first three jewels")]
    static string AddTest()
    {
        // Dice.Between leaves out its upper bound, hence the + 1: ids run from 0 to 2, counts from
        // 1 to 4.
        var (id, count) = (Dice.Between(0, Kinds), Dice.Between(1, MostGiven + 1));
        Ledger.AddResource(Accessory, id, count, Source, "", isBuy: false);
        return $"{Accessory} {id}: +{count}\n{Inside(Accessory)}";
    }

    /// <summary>Worn jewels stay with their heroes.</summary>
    [TesterCommand("takes one or two of any things out of the bags", Asks = true)]
    static string SubTest()
    {
        var bag = Dice.Pick(Bags);
        var items = Ledger.GetItems(bag).FindAll(static item => WornJewels.WearerOf(item) < 0);
        if (items.Count == 0) return $"{bag}: nothing to take";
        var item = Dice.Pick(items);
        // Never more than the stack holds: with 1 left and 2 drawn, 1 is taken.
        var count = Math.Min(item.count, Dice.Between(1, MostTaken + 1));
        // The entry is named by its place in the inventory; idItem is only printed.
        Ledger.SubResource(bag, item.idOnInventory, count, Source, "");
        return $"{bag} {item.idItem}: -{count}\n{Inside(bag)}";
    }

    [Command("lists the materials in the bag, and all tables' rows for one of the first three numbers")]
    static string GetTest()
    {
        // One id serves all bags, so each table needs rows 0 to 2.
        var id = Dice.Between(0, Kinds);
        return string.Join('\n', Bags.Select(Row).Prepend(Inside(Materials)));

        string Row(TypeResources kind)
        {
            var row = AccessoriesHelper.GetItemData(kind, id)!;
            return $"{kind} {id}: {row.NameLocalize}, {row.spriteName}, sold for {row.priceSell.value}. {row.GetDescription()}";
        }
    }

    [Command("lists the materials in the bag")]
    static string GetAccessoriesPlayer() => Inside(Materials);

    static string Inside(TypeResources bag) => $"{bag}: [{string.Join(',', Ledger.GetItems(bag).Select(static item => Records.Write(item)))}]";
}
