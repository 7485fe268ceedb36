namespace Game;

/// <summary>The bonus of a full moon that the player saw when he ordered: he gets it even if the moon has set before he has paid.</summary>
static class PromisedBonus
{
    /// <summary>Followed by the id of the product.</summary>
    const string Key = "PromisedGems/";

    /// <summary>Each order makes or ends the promise anew.</summary>
    public static void Make(ShopItemValue heap)
    {
        if (Moons.Bonus != null) Preferences.Set(Key + heap.idStore, 1);
        else Forget(heap);
    }

    /// <summary>Nothing where the present server doesn't know the full moon.</summary>
    public static EventBonusGemData? Of(ShopItemValue heap) =>
        Preferences.Has(Key + heap.idStore) ? DynamicDataLoader.Instance.EventData.eventBonusGemData.FirstOrDefault() : Moons.Bonus;

    /// <summary>Ends the promise, as the goods were handed out.</summary>
    public static void Forget(ShopItemValue heap) => Preferences.Delete(Key + heap.idStore);
}
