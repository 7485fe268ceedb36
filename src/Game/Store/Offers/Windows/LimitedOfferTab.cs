namespace Game;

/// <summary>What a page of offers shows: a large card for a single one, else cards side by side.</summary>
public sealed class LimitedOfferTab : Component
{
    public OfferCard large = null!;
    public OfferCard[] several = [];
    public Grid gridViews = null!;

    /// <summary>Moves the cards when there are more than fit.</summary>
    public SceneObject scroll = null!;

    public void UpdateShowBundle(OfferPage page)
    {
        var isOne = page.Offers.Count == 1;
        large.Object.On = isOne;
        scroll.On = !isOne;
        if (isOne) large.Show(page.Offers[0], page.Id);
        GrowingList.Fill(ref several, isOne ? [] : page.Offers, (card, offer) => card.Show(offer, page.Id));
        gridViews.LayOut();
    }
}

/// <summary>One of the goods on offer. Heroes, costumes and companions can be tried first.</summary>
public sealed class LimitedElementWithTry : Component
{
    public ItemGiftCode itemView = null!;
    public SceneObject buttonTry = null!;

    int packId;

    public void FillData(int packId, bool isForSale)
    {
        this.packId = packId;
        buttonTry.On = isForSale && itemView.ItemData is { } item && ManagerHeroTryingMode.CanTry(item);
    }

    public void OnClickTry() => ManagerHeroTryingMode.Try(itemView.ItemData!, packId);
}
