/// <summary>What gems buy besides gear: companions, other heroes, and costumes for the own one.</summary>
static class Wardrobe
{
    static ObjectDataManager Data => ObjectDataManager.Instance;

    /// <summary>
    /// Worked out anew at each reading, so what he has got meanwhile drops out. The last number of
    /// each Item is a count of 1 for companions and heroes, but for a costume it is the costume's
    /// own id.
    /// </summary>
    static IEnumerable<(int Gems, Item Thing)> Wanted =>
    [
        .. from companion in Data.GetListPetSuportData
           where !companion.IsOwned && companion.cost is { type: TypeResources.Resources, id: (int)TypeResourcesValue.Soul }
           select (companion.cost.value, new Item(TypeResources.PetSupport, companion.id, 1)),
        .. from hero in Data.inAppPurchaseHero.purchaseHeroDatas
           where hero.gem > 0 && !Hub.dataCreatePlayer!.CheckUnlockCharacter(hero.heroId)
           select (hero.gem, new Item(TypeResources.Hero, hero.heroId, 1)),
        .. from costume in Data.listSkinsData.SelectMany(hero => hero.listSkinsData)
           where costume.soul > 0 && costume.playerId == Hub.selectedHeroId && costume.IsForSale
           select ((int)costume.soul, new Item(TypeResources.Skin, costume.playerId, costume.id)),
    ];

    /// <summary>The cheapest that he hasn't got.</summary>
    public static string Next => Wanted.OrderBy(wish => wish.Gems).Select(wish => $"{wish.Thing.type} {wish.Gems}").FirstOrDefault("-");

    public static void Buy()
    {
        var ledger = Ledger;
        // When the cheapest is too dear, so is the rest, and he stops. With 700 gems and wishes at
        // 300 and 500 he buys the first and keeps 400. The loop counts on a bought thing leaving
        // Wanted; one that stayed would be bought again.
        while (Wanted.OrderBy(wish => wish.Gems).FirstOrDefault() is { Thing: { } thing, Gems: var gems }
            && ledger.Has(TypeResourcesValue.Soul, gems))
        {
            ledger.SubResource(new Item(TypeResourcesValue.Soul, gems), "wardrobe", "");
            ledger.AddResource(thing, "wardrobe", "", isBuy: false);
        }
    }
}
