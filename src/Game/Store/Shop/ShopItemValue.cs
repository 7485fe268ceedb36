using System.Collections.Immutable;

namespace Game;

/// <summary>An amount of one currency, for money or for gems.</summary>
public sealed class ShopItemValue
{
    const int Whole = 100;

    /// <summary>Of the gems. They wait for a sale, and take the places of those two rows before them.</summary>
    public const int FirstOnSale = 6, BeforeIt = 2;

    static readonly ImmutableArray<string> Meals = ["food_apple", "food_sandwich", "food_soup", "food_nap"];

    /// <summary>Within its tab.</summary>
    public readonly int id;
    public readonly Item reward;

    /// <summary>For those without a price in money.</summary>
    public readonly Item cost = new();

    /// <summary>Given on top of the reward.</summary>
    public readonly int bonus;

    /// <summary>In US dollars.</summary>
    public readonly float price;
    public readonly string idStore;

    public ShopItemValue(TableRow row)
    {
        id = row.Int("id");
        reward = row.Read("reward", cell => new Item(cell));
        bonus = row.Int("bonusValue");
        price = row.Float("price");
        idStore = row.Text("androidIdStore");
        if (!IsIAP) cost = row.Read("cost", cell => new Item(cell));
    }

    public bool IsIAP => idStore != "";

    public TypeTabShop Tab => (TypeResourcesValue)reward.id switch
    {
        TypeResourcesValue.Soul => TypeTabShop.Soul,
        TypeResourcesValue.Skip => TypeTabShop.Skip,
        TypeResourcesValue.Stamina => TypeTabShop.Stamina,
        _ => TypeTabShop.Other,
    };

    public string Name => Tab switch
    {
        TypeTabShop.Soul => Localize.Text($"shop_gem_name_{id}"),
        TypeTabShop.Skip => Localize.Text($"shop_skip_name_{id}", reward.value),
        _ => Localize.Text($"shop_stamina_name_{id}"),
    };

    /// <summary>The more, the larger the heap.</summary>
    public string Sprite => Tab switch
    {
        TypeTabShop.Soul => id == 0 ? "soul" : $"gem_{(IsOnSale ? id - BeforeIt : id)}",
        TypeTabShop.Skip => reward.value < 10 ? "normal_skip" : reward.value < 50 ? "tickets_few" : "tickets_many",
        _ => Meals[Math.Min(id, Meals.Length - 1)],
    };

    static DataAccount Account => GameManager.Instance.dataAccount!;

    /// <summary>What money buys for the first time comes twice.</summary>
    public bool IsFirstPurchase => IsIAP && Tab switch
    {
        TypeTabShop.Soul => Account.boughtData.listUserDataBuy[id].isFirstBuyGem,
        TypeTabShop.Skip => Account.boughtData.listUserDataBuy[id].isFirstBuySkip,
        _ => false,
    };

    /// <summary>Stamina is sold once a day.</summary>
    public bool IsSoldOut => Tab == TypeTabShop.Stamina && Account.staminaShop.allUserDataStamina.Contains(id);

    public bool IsOnSale => id >= FirstOnSale;

    /// <summary>On its shelf now.</summary>
    public bool IsShown => Tab != TypeTabShop.Soul || (Moons.Sale != null ? id is < FirstOnSale - BeforeIt or >= FirstOnSale : id < FirstOnSale);

    /// <summary>What the player gets now.</summary>
    public Item Given => GivenWith(Moons.Bonus);

    /// <summary>In percent of what it holds: the full moon adds to it, and a first purchase at least doubles.</summary>
    public int Share => ShareWith(Moons.Bonus);

    int ShareWith(EventBonusGemData? moon)
    {
        if (!IsIAP || Tab != TypeTabShop.Soul) moon = null;
        return Whole + (IsFirstPurchase ? Math.Max(Whole, moon?.first_purchase ?? 0) : moon?.bonus ?? 0);
    }

    Item GivenWith(EventBonusGemData? moon) => new(reward.type, reward.id, (reward.value + bonus) * ShareWith(moon) / Whole);

    /// <summary>The store names the amount: names like "A Pouch" don't tell what is in it.</summary>
    string Amount => Currencies.Amount(reward.id, Given.value);

    /// <summary>Nothing where money doesn't buy it.</summary>
    public Product? Product => !IsIAP ? null : new(idStore, () => Amount, price, () => new() { allItem = [GivenWith(PromisedBonus.Of(this))] }, "shop", Place + id)
    {
        IsGone = () => !IsShown,
        Bought = goods =>
        {
            var known = Account.boughtData.listUserDataBuy[id];
            if (Tab == TypeTabShop.Soul) known.isFirstBuyGem = false;
            else known.isFirstBuySkip = false;
            PromisedBonus.Keep(this);
            Tell(goods.allItem[0]);
        },
    };

    /// <summary>Where the player found it.</summary>
    static string Place => PopupManager.Instance.currentPopup == PopupType.BuyItem ? "suggest_" : "main_";

    public void Buy()
    {
        if (Product is { } product)
        {
            PromisedBonus.Make(this);
            product.Buy();
        }
        else if (!IsSoldOut) Purchase.Ask(Localize.Text("buy_ask", Amount), cost, BuyForGems);
    }

    void BuyForGems()
    {
        const string source = ItemSources.ShopGem + "shop";
        var given = Given;
        var isBought = Purchase.Try(cost, source, $"{id}", () =>
        {
            ResourcesUtil.Instance.AddResource(given, source, $"{id}", isBuy: false);
            if (Tab == TypeTabShop.Stamina) Account.staminaShop.allUserDataStamina.Add(id);
        });
        if (isBought) Tell(given);
    }

    static void Tell(Item bought) => PopupManager.Instance.PostEvent(EventID.BuyMoneySuccess, bought);
}
