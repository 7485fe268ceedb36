namespace Game;

/// <summary>What the player has of one kind: a view of a list that a saved record holds.</summary>
public abstract class UserResource
{
    public TypeResources type;
    /// <summary>Told the id and how much it changed.</summary>
    public Action<int, long>? eventChangeValue;

    public abstract void SetValue(object? valueSet);
    public abstract void AddValue(int idAdd, long valueAdd);
    public abstract void SubValue(int idSub, long valueSub);
    public abstract long GetValue(int id);

    public void InvokeEventChange(int id, long value) => eventChangeValue?.Invoke(id, value);
}

/// <summary>A kind that lies in the inventory.</summary>
public abstract class UserResourceInventory<T> : UserResource where T : ItemInventory
{
    protected List<T> itemCollections = [];

    public virtual List<T> CollectionsValue => itemCollections;

    public T? GetItemById(int id) => itemCollections.Find(item => item.idItem == id);
}
