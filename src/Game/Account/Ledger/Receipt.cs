namespace Game;

/// <summary>A line in the log for what was paid: players send it in when something went wrong.</summary>
static class Receipt
{
    /// <param name="source">Who sold it. What changes nothing in the purse, such as a hero, has its name here only.</param>
    public static void Write(string price, string source, IEnumerable<Item> goods)
    {
        var brought = Words(goods);
        Log.Info($"Paid {price} for {source.TrimEnd()}{(brought == "" ? "" : ": " + brought)}");
    }

    public static string Words(IEnumerable<Item> items) => string.Join(", ", items
        .GroupBy(static item => (item.type, item.id), static item => (long)item.value)
        .Select(static group => $"{group.Sum()} {Name(group.Key.type, group.Key.id)}"));

    static string Name(TypeResources type, int id) => type == TypeResources.Resources ? $"{(TypeResourcesValue)id}" : $"{type} {id}";
}
