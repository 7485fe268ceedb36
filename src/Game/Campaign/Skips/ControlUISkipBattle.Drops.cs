/*
 * Draws the loot of skipped battles into resourceAccessory, then books and shows it.
 * UpdateAccessory sets the order: empty the table, draw once for each skip, book the total, show
 * it.
 */
namespace Game;

/// <summary>What skipped battles leave.</summary>
public sealed partial class ControlUISkipBattle
{
    /// <summary>Of the last order: by kind, then by item.</summary>
    public Dictionary<TypeResources, Dictionary<int, int>> resourceAccessory = [];

    void UpdateAccessory(int times)
    {
        resourceAccessory = [];
        for (var i = 0; i < times; i++) RandomAccessory();
        SaveAccessoryToLocal();
        ShowFound();
    }

    void ShowFound() => nothing.On = !loot.Show(resourceAccessory);

    void RandomAccessory()
    {
        var given = DropGroups.Given(mapId, stageId);
        foreach (var group in DropGroups.Open(typeMap, mapId, stageId))
        {
            // A draw may find nothing. A sure group is marked as given all the same, and that
            // happens after its draw.
            if (group.GetItemRandom() is { } found) AddAccessory(found.type, found.id, found.value);
            if (group.IsSure) given.Add(group.group);
        }
    }

    void AddAccessory(TypeResources type, int id, int count)
    {
        // Repeated finds add up: 2 and then 3 of the same id leave one entry of 5.
        if (!resourceAccessory.TryGetValue(type, out var items)) resourceAccessory[type] = items = [];
        items[id] = items.GetValueOrDefault(id) + count;
    }

    void SaveAccessoryToLocal()
    {
        var found = ObjectDataManager.Instance.MyPremium.Loot(resourceAccessory);
        Ledger.ReceiveLoot(found, ItemSources.SkipPVE, SourceId);
        GameCounter.Instance.SaveAllTimeCounterData();
    }
}
