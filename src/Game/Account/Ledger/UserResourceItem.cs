/*
 * Changes amounts directly in the list that SetValue binds, one entry for each id, and tells
 * listeners after the change.
 */
namespace Game;

/// <summary>The currencies. Every change is told.</summary>
public sealed class UserResourceItem : UserResourceInventory<ItemResources>
{
    public override void SetValue(object? valueSet) => itemCollections = (List<ItemResources>)valueSet!;

    public override void AddValue(int idItem, long valueAdd)
    {
        // The first gain of a currency makes its entry, which SubValue needs to find.
        if (GetItemById(idItem) is { } item) item.Add(valueAdd);
        else itemCollections.Add(new() { idItem = idItem, value = valueAdd });
        InvokeEventChange(idItem, valueAdd);
    }

    /// <summary>Stops at 0. What the player never had doesn't change.</summary>
    public override void SubValue(int id, long value)
    {
        if (GetItemById(id) is not { } item) return;
        item.Sub(value);
        InvokeEventChange(id, -value);
    }

    public override long GetValue(int id) => GetItemById(id)?.Value ?? 0;

    /// <summary>
    /// Sets the amount outright. Without an entry it goes through AddValue, which tells the change
    /// itself, so either path tells it once.
    /// </summary>
    public void AddOrOverrideValue(int id, long value)
    {
        if (GetItemById(id) is { } item)
        {
            item.value = value;
            InvokeEventChange(id, value);
        }
        else AddValue(id, value);
    }
}
