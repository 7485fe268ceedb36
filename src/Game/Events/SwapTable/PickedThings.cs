namespace Game;

/// <summary>The things that the player has laid on the swap table. They are still his, and forgotten when the program ends.</summary>
public sealed class PickedThings
{
    readonly Dictionary<(int Offer, int Place), List<ItemAccessories>> picks = [];

    public static PickedThings Now => Application.State<PickedThings>();

    public List<ItemAccessories> CurrentChoose(int offer, int place) => picks.GetValueOrDefault((offer, place), []);

    public List<ItemAccessories> CurrentChoose(int offer) => [.. picks.Where(pick => pick.Key.Offer == offer).SelectMany(static pick => pick.Value)];

    public void SetCurrentChoose(int offer, int place, List<ItemAccessories> things) => picks[(offer, place)] = things;

    /// <summary>Takes away things that the player has sold or put on meanwhile.</summary>
    public void CheckNotHaveItem()
    {
        foreach (var things in picks.Values) things.RemoveAll(static thing => !IsThere(thing));
    }

    static bool IsThere(ItemAccessories thing) =>
        Ledger.GetItemByIdOnInventory(thing.type, thing.idOnInventory)?.idItem == thing.idItem
        && WornJewels.WearerOf(thing) < 0;

    public void Clear() => picks.Clear();
}
