namespace Game;

/// <summary>
/// Prizes that nobody took before their day, or event, was over. They are handed out then, and the page of the next daily gift tells of them.
/// </summary>
public static class Leftovers
{
    const string Key = "EarnedAndNotTaken";

    public static ItemGroup Untold => Preferences.Keep<ItemGroup>(Key);

    /// <summary>Notes a gift that was handed out, to tell of it later.</summary>
    public static void Add(ItemGroup gift)
    {
        var all = Untold;
        all.pu += gift.pu;
        foreach (var item in gift.allItem)
            // The `value` of a costume is its number, not a quantity.
            if (item.type != TypeResources.Skin && all.allItem.Find(known => (known.type, known.id) == (item.type, item.id)) is { } same)
                same.value = ValueChecking.CheckedAdd(same.value, item.value);
            else all.allItem.Add(new(item));
    }

    /// <summary>The player has seen them.</summary>
    public static void Told() => Preferences.Delete(Key);
}
