using System.Collections.Immutable;

namespace Game;

/// <summary>All that is sold for money.</summary>
public static class Products
{
    /// <summary>Each kind of offer adds its own. Where two know an id, the first one decides.</summary>
    static readonly ImmutableArray<Func<IEnumerable<Product>>> Kinds =
    [
        () => Data.shopData.Rows.Where(row => row.IsIAP).Select(row => row.Product),
        () => Data.GetListPetSuportData.Where(IsSold).Select(Companion),
        () => Data.packageData.listPackageData.Select(row => row.Product),
        () => Data.listSkinsData.SelectMany(hero => hero.listSkinsData).Where(skin => skin.androidIdStore != "").Select(Costume),
        () => Data.blackMarketData.rows.Where(row => row.StoreID != "").Select(row => row.Product),
        () => Data.itemshopaccessoriesData.listItemShopAccessories.Where(row => row.StoreID != "").Select(row => row.Product),
        () => Data.inAppPurchaseHero.purchaseHeroDatas.Where(row => row.keyAndroid != "").Select(Hero),
        () => Data.MoneyOffers.Select(offer => offer.Product),
        () => Data.investmentData.listInvestmentData.SelectMany(row => row.Products),
        () => Data.growUpDatas.Select(row => row.Product),
        () => FourteenEggs.Products,
        () => MarketOffer.All.Where(offer => offer.StoreID != "").Select(offer => offer.Product),
    ];

    /// <summary>Never sold: the store only tells what these sums are in the player's money.</summary>
    public static readonly Product Dollar = Sum("dollar", 1);

    /// <summary>The same for the steps of money spent, so that no price of a thing moves them.</summary>
    public static readonly ImmutableArray<Product> Steps =
    [
        Sum("spent_0", 0.99f), Sum("spent_1", 4.99f), Sum("spent_2", 9.99f), Sum("spent_3", 19.99f),
        Sum("spent_4", 49.99f), Sum("spent_5", 99.99f), Sum("spent_6", 249.99f),
    ];

    const string Shop = "shop";

    static ObjectDataManager Data => ObjectDataManager.Instance;

    public static IEnumerable<Product> All => Kinds.SelectMany(kind => kind());

    public static Product? Find(string id) => All.FirstOrDefault(product => product.Id == id);

    static Product Sum(string id, float dollars) => new(id, "", dollars, static () => new(), "", "");

    /// <summary>Who has no price comes from the store in test mode only.</summary>
    static bool IsSold(PetSupportData pet) => pet.androidIdStore != "" && (pet.price > 0 || GameManager.Instance.isTest);

    static Product Companion(PetSupportData pet) =>
        new(pet.androidIdStore, pet.NameLocalize, pet.price, Product.Always(new(TypeResources.PetSupport, pet.id, 1)), Shop, "0")
        {
            IsOwned = () => pet.IsOwned,
            Bought = _ =>
            {
                GameManager.Instance.WelcomeCompanion(pet.id);
                PopupManager.Instance.PostEvent(EventID.BuyPetSupportSuccess);
            },
        };

    /// <summary>It goes to the hero it was made for, whoever is played.</summary>
    static Product Costume(SkinData skin) =>
        new(skin.androidIdStore, skin.SkinName, skin.price, Product.Always(new(TypeResources.Skin, skin.playerId, skin.id)), Shop, "0")
        {
            IsOwned = () => skin.IsOwned,
            Bought = _ => Tell(UtilityGame.NotificationBuySkinSucces, EventID.BuySkinSuccess),
        };

    static Product Hero(PurchaseHeroData row) =>
        new(row.keyAndroid, Data.GetHero(row.heroId).Name, row.dola, Product.Always(new(TypeResources.Hero, row.heroId, 1)), "hero", "0")
        {
            IsOwned = () => GameManager.Instance.dataCreatePlayer!.CheckUnlockCharacter(row.heroId),
        };

    static void Tell(string notice, EventID bought)
    {
        PopupManager.Instance.TellBought(notice);
        PopupManager.Instance.PostEvent(bought);
    }
}
