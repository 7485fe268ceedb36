using System.Collections.Immutable;

namespace Game;

/// <summary>An amount of one currency, for money or for gems.</summary>
public sealed class ShopItemValue
{
    const int Whole = 100;

    /// <summary>Gem rows from `FirstOnSale` on are only shown during a sale. Each replaces the row whose id is `ToRegular` lower.</summary>
    public const int FirstOnSale = 6, ToRegular = 2;

    static readonly ImmutableArray<string> Meals = ["food_apple", "food_sandwich", "food_soup", "food_nap"];

    /// <summary>Its place within its tab.</summary>
    public readonly int id;
    public readonly Item reward;

    /// <summary>The price in gems, where it isn't sold for money.</summary>
    public readonly Item cost = new();

    /// <summary>Given on top of the reward.</summary>
    public readonly int bonus;

    /// <summary>Only said: the amounts already hold it.</summary>
    public readonly int percent;

    /// <summary>In US dollars.</summary>
    public readonly float price;
    public readonly string idStore;

    public ShopItemValue(TableRow row)
    {
        id = row.Int("id");
        reward = row.Read("reward", cell => new Item(cell));
        bonus = row.Int("bonusValue");
        percent = row.Int("percentBonus", missing: 0);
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

    /// <summary>Larger amounts have a picture with a larger heap.</summary>
    public string Sprite => Tab switch
    {
        TypeTabShop.Soul => id == 0 ? "soul" : $"gem_{(IsOnSale ? id - ToRegular : id)}",
        TypeTabShop.Skip => reward.value < 10 ? "normal_skip" : reward.value < 50 ? "tickets_few" : "tickets_many",
        _ => Meals[Math.Min(id, Meals.Length - 1)],
    };

    static DataAccount Account => Hub.dataAccount!;

    /// <summary>It was never bought with money: the first purchase brings twice as much.</summary>
    public bool IsFirstPurchase => IsIAP && Tab switch
    {
        TypeTabShop.Soul => Account.boughtData.listUserDataBuy[id].isFirstBuyGem,
        TypeTabShop.Skip => Account.boughtData.listUserDataBuy[id].isFirstBuySkip,
        _ => false,
    };

    /// <summary>Stamina is sold once a day.</summary>
    public bool IsSoldOut => Tab == TypeTabShop.Stamina && Account.staminaShop.allUserDataStamina.Contains(id);

    public bool IsOnSale => id >= FirstOnSale;

    /// <summary>Stands on its shelf now.</summary>
    public bool IsShown => Tab != TypeTabShop.Soul || (Moons.Sale == null ? !IsOnSale : IsOnSale || id < FirstOnSale - ToRegular);

    /// <summary>What the player gets now.</summary>
    public Item Given => GivenWith(Moons.Bonus);

    /// <summary>How much the player gets, in percent of the row. A full moon adds to it, and a first purchase at least doubles it.</summary>
    public int Share => ShareWith(Moons.Bonus);

    int ShareWith(EventBonusGemData? moon)
    {
        if (!IsIAP || Tab != TypeTabShop.Soul) moon = null;
        return Whole + (IsFirstPurchase ? Math.Max(Whole, moon?.first_purchase ?? 0) : moon?.bonus ?? 0);
    }

    /// <summary>What it brings at other times.</summary>
    public int Regular => reward.value + bonus;

    Item GivenWith(EventBonusGemData? moon) => new(reward.type, reward.id, Regular * ShareWith(moon) / Whole);

    /// <summary>The name in the store tells the amount, as "A Pouch" doesn't.</summary>
    string Amount => Currencies.Amount(reward.id, Given.value);

    /// <summary>Nothing when it isn't sold for money.</summary>
    public Product? Product => !IsIAP ? null : new(idStore, () => Amount, price, () => new() { allItem = [GivenWith(PromisedBonus.Of(this))] }, "shop", Place + id)
    {
        IsGone = () => !IsShown,
        Bought = goods =>
        {
            var known = Account.boughtData.listUserDataBuy[id];
            if (Tab == TypeTabShop.Soul) known.isFirstBuyGem = false;
            else known.isFirstBuySkip = false;
            PromisedBonus.Forget(this);
            Tell(goods.allItem[0]);
        },
    };

    /// <summary>Tells analytics where it was bought.</summary>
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
        var given = Given;
        var isBought = Purchase.Try(cost, new ItemGroup { allItem = [given] }, ItemSources.ShopGem + "shop", $"{id}", () =>
        {
            if (Tab == TypeTabShop.Stamina) Account.staminaShop.allUserDataStamina.Add(id);
        });
        if (isBought) Tell(given);
    }

    static void Tell(Item bought) => PopupManager.Instance.PostEvent(EventID.BuyMoneySuccess, bought);
}
