namespace Game;

/// <summary>A bundle of rewards.</summary>
public class ItemGroup
{
    public List<Item> allItem = [];

    /// <summary>Added to each pre-battle power-up of the survival and trick modes.</summary>
    public int pu;

    /// <summary>New items, equal ones summed up, each kind and id where it first came.</summary>
    public List<Item> GetItemStackValue() =>
        [.. allItem.GroupBy(item => item.type).SelectMany(kind => kind.GroupBy(item => item.id), Sum)];

    static Item Sum(IGrouping<TypeResources, Item> kind, IGrouping<int, Item> items) =>
        new(kind.Key, items.Key, (int)Math.Min(items.Sum(item => (long)item.value), int.MaxValue));
}
