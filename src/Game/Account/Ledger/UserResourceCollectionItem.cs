namespace Game;

/// <summary>One kind of thing in the bags: a stack for each item, or an entry for each piece.</summary>
public sealed class UserResourceCollectionItem<T> : UserResourceInventory<T> where T : ItemAccessories, new()
{
    /// <summary>The most that one place shows.</summary>
    public int stackCount = 99;
    public int limitStackCount = int.MaxValue;

    readonly List<T> itemCollectionShow = [];
    readonly bool isCanStack = new T().IsCanStack;
    int currentIdOnInventory = -1;

    public override void SetValue(object? valueSet)
    {
        itemCollections = (List<T>)valueSet!;
        foreach (var item in itemCollections) currentIdOnInventory = Math.Max(currentIdOnInventory, item.idOnInventory + 1);
    }

    public override void AddValue(int idItem, long valueAdd)
    {
        if (!isCanStack)
            for (var i = 0L; i < valueAdd; i++) Append(idItem, 1);
        else if (GetItemById(idItem) is { } stack)
        {
            stack.Add(valueAdd);
            stack.count = Math.Min(stack.count, limitStackCount);
        }
        else Append(idItem, (int)Math.Clamp(valueAdd, int.MinValue, limitStackCount));
    }

    void Append(int idItem, int count) =>
        itemCollections.Add(new() { idItem = idItem, idOnInventory = ++currentIdOnInventory, count = count });

    /// <summary>A single piece goes whatever the number.</summary>
    public override void SubValue(int idOnInventory, long number)
    {
        if (GetItemByIdInInventory(idOnInventory) is not { } item) return;
        if (item.IsCanStack) item.Sub(number);
        if (!item.IsCanStack || item.count <= 0) itemCollections.Remove(item);
    }

    public override long GetValue(int id)
    {
        if (isCanStack) return GetItemById(id)?.Value ?? 0;
        var sum = 0L;
        foreach (var item in itemCollections)
            if (item.idItem == id) sum += item.Value;
        return sum;
    }

    public T? GetItemByIdInInventory(int idOnInventory) => itemCollections.Find(item => item.idOnInventory == idOnInventory);

    /// <summary>As the bag shows it: large stacks fill several places. The next read makes it anew.</summary>
    public override List<T> CollectionsValue
    {
        get
        {
            if (!isCanStack) return itemCollections;
            itemCollectionShow.Clear();
            foreach (var item in itemCollections)
                for (var left = item.count; left > 0; left -= stackCount)
                    itemCollectionShow.Add(new() { idItem = item.idItem, idOnInventory = item.idOnInventory, count = Math.Min(left, stackCount) });
            return itemCollectionShow;
        }
    }

    /// <summary>The list that is saved.</summary>
    public List<T> CollectionsValueSave => itemCollections;
}
