namespace Game;

/// <summary>What the player has laid on the swap table. It is still his, and forgotten when the program ends.</summary>
public sealed class PickedThings
{
    readonly Dictionary<(int Offer, int Place), List<ItemAccessories>> picks = [];

    public static PickedThings Now => Application.State<PickedThings>();

    public List<ItemAccessories> Of(int offer, int place) => picks.GetValueOrDefault((offer, place), []);

    public List<ItemAccessories> Of(int offer) => [.. picks.Where(pick => pick.Key.Offer == offer).SelectMany(static pick => pick.Value)];

    public void Pick(int offer, int place, List<ItemAccessories> things) => picks[(offer, place)] = things;

    /// <summary>What is gone, or worn by now, lies there no longer.</summary>
    public void Prune()
    {
        foreach (var things in picks.Values) things.RemoveAll(static thing => !IsThere(thing));
    }

    static bool IsThere(ItemAccessories thing) =>
        Ledger.GetItemByIdOnInventory(thing.type, thing.idOnInventory)?.idItem == thing.idItem
        && Hub.WearerOf(thing) < 0;

    public void Clear() => picks.Clear();
}
