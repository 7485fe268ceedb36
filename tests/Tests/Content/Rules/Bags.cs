/// <summary>Without room from the first level on, all bags would count as full, and battles would leave nothing behind.</summary>
class Bags : ContentRule
{
    public override IEnumerable<string> Breaches()
    {
        var rows = Data.accessoriesData.slotInventoryData;
        return
        [
            .. Unless(rows is [{ level: <= 1, slotUnlock: > 0 }, ..], "a new hero has no room in the bags"),
            .. Unless(rows.Zip(rows.Skip(1)).All(two => two.Second.level > two.First.level && two.Second.slotUnlock > two.First.slotUnlock),
                "the bags don't grow from row to row"),
        ];
    }
}
