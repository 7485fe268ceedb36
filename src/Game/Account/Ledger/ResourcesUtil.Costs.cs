using static Game.TypeResources;

namespace Game;

/// <summary>Takes what it is told to take. A currency stops at 0.</summary>
public partial class ResourcesUtil
{
    /// <summary>Things in bags go by their number in the bag.</summary>
    public bool SubResource(TypeResources type, int id, long value)
    {
        try
        {
            GetResource(type)!.SubValue(id, value);
            Hub.dataAccount!.userTrackingData.AddMoneySpend(type, id, value);
            if (type == Resources && held == null) GameCounter.Instance.AddUsedResourceAmount((TypeResourcesValue)id, value);
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return false;
        }
        return true;
    }

    /// <summary>A price. Things in bags go by what they are, and all from one stack.</summary>
    public void SubResource(Item item, string source, string sourceId)
    {
        if (item.type == Accessory) Log.Error("Dont Support for Accessory");
        else
        {
            var id = UtilityGame.IsItemInventory(item.type) ? GetIdOnInventoryOfItemStackByIdItem(item.type, item.id) : item.id;
            SubResource(item.type, id, item.value);
        }
        CheckResourceEvents(item.type, item.id, item.value);
        Track(ResourceDeed.Spend, item.type, item.id, item.value, source, sourceId);
    }

    /// <summary>Things in bags go by their number in the bag.</summary>
    public void SubResource(TypeResources type, int idItemOrIdInventory, long value, string source, string sourceId)
    {
        var id = UtilityGame.IsItemInventory(type) ? GetItemByIdOnInventory(type, idItemOrIdInventory)?.idItem ?? -1 : idItemOrIdInventory;
        Track(ResourceDeed.Spend, type, id, value, source, sourceId);
        SubResource(type, idItemOrIdInventory, value);
        CheckResourceEvents(type, id, value);
    }

    /// <summary>Hands things over as a whole.</summary>
    public void GiveItem(List<ItemAccessories> data, string source, string sourceId)
    {
        var given = new ItemGroup();
        foreach (var item in data)
        {
            given.allItem.Add(new(item.type, item.idItem, item.count));
            SubResource(item.type, item.idOnInventory, item.count);
        }
        Track(ResourceDeed.Spend, given, source, sourceId);
    }

    public void CheckResourceEvents(TypeResources type, int itemId, long value)
    {
        Spent.Send(new(type, itemId, value));
        if (held == null) Counted.Send(new(type, itemId, value));
        else held.Add(new(type, itemId, (int)value));
    }
}
