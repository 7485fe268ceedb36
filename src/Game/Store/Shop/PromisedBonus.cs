namespace Game;

/// <summary>What the full moon promised to who was about to pay: it holds, also when the moon has set before he is done.</summary>
static class PromisedBonus
{
    /// <summary>A product's id follows.</summary>
    const string Key = "PromisedGems/";

    /// <summary>Each press on the price begins anew.</summary>
    public static void Make(ShopItemValue heap)
    {
        if (Moons.Bonus != null) Preferences.Set(Key + heap.idStore, 1);
        else Keep(heap);
    }

    public static EventBonusGemData? Of(ShopItemValue heap) =>
        Preferences.Has(Key + heap.idStore) ? DynamicDataLoader.Instance.EventData.eventBonusGemData[0] : Moons.Bonus;

    /// <summary>He has got it.</summary>
    public static void Keep(ShopItemValue heap) => Preferences.Delete(Key + heap.idStore);
}
