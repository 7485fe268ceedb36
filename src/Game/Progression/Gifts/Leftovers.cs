namespace Game;

/// <summary>
/// What was earned and not taken until its day, or its event, was over. It is handed out then; the next daily gift tells of it.
/// </summary>
public static class Leftovers
{
    const string Key = "EarnedAndNotTaken";

    static ItemGroup Untold => Preferences.Keep<ItemGroup>(Key);

    /// <summary>The player has it already.</summary>
    public static void Add(ItemGroup gift)
    {
        var all = Untold;
        all.pu += gift.pu;
        foreach (var item in gift.allItem)
            // Where costumes have their number, all others have a quantity.
            if (item.type != TypeResources.Skin && all.allItem.Find(known => (known.type, known.id) == (item.type, item.id)) is { } same)
                same.value = ValueChecking.CheckedAdd(same.value, item.value);
            else all.allItem.Add(new(item));
    }

    /// <summary>Behind what is being told already.</summary>
    public static void Tell()
    {
        if (Untold is not { allItem.Count: > 0 } gifts) return;
        Preferences.Delete(Key);
        GameManager.Instance.PostEvent(EventID.ReceiveItemData, new ItemDataPost(
            gifts, Localize.Text("left_over"), Localize.Text("left_over_says"),
            isKeepParent: true, isShowSkinOfAllHero: true));
    }
}
