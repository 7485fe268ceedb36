namespace Game;

/// <summary>Goods, what they cost, and what they would cost one by one.</summary>
public sealed class OfferCard : Component
{
    public UIShowItemsData items = null!;
    public Label description = null!, originPrice = null!, saving = null!;
    public PriceTag price = null!;

    /// <summary>Where there is room for it, the first of the goods stands alone here.</summary>
    public ItemGiftCode? first;

    /// <summary>The old price, and a seal that says how much less it is now, or how hot.</summary>
    public SceneObject old = null!, seal = null!;

    /// <summary>Shown instead of the price when it is sold.</summary>
    public SceneObject gone = null!;

    /// <summary>Lets the player try the only hero, costume or companion first. Of several, each has a button of its own.</summary>
    public SceneObject? tryButton;

    MoneyOffer? offer;
    int pack;

    public void Show(MoneyOffer offer, int pack)
    {
        (this.offer, this.pack) = (offer, pack);
        var goods = offer.rewardData;
        if (first != null)
        {
            first.SetItem(goods.allItem[0], false, 0);
            goods = new() { allItem = goods.allItem[1..], pu = goods.pu };
        }
        items.GenerateItems(goods);
        description.Text = offer.Description;
        originPrice.Text = offer.OriginPriceString;
        saving.Text = offer.SavingText;
        var isForSale = !offer.IsBought && !offer.IsOwned;
        old.On = isForSale && offer.SavePercent > 0;
        seal.On = isForSale && saving.Text != "";
        price.Object.On = isForSale;
        price.Show(offer.Product, offer.Cost);
        gone.On = !isForSale;
        tryButton?.On = isForSale && offer.rewardData.allItem.Count(ManagerHeroTryingMode.CanTry) == 1;
        foreach (var icon in items.Icons) icon.Get<LimitedElementWithTry>()?.FillData(pack, isForSale && tryButton is not { On: true });
    }

    public void Buy() => offer!.Buy();

    public void Try() => ManagerHeroTryingMode.Try(offer!.rewardData.allItem.Find(ManagerHeroTryingMode.CanTry)!, pack);
}
