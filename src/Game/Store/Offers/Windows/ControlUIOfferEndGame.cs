namespace Game;

/// <summary>An offer after a lost boss fight. A player who leaves it finds it in the menu for a while.</summary>
public sealed class ControlUIOfferEndGame : BattleWindow
{
    public Label lbTime = null!, lbRealPrice = null!, offPercentage = null!;
    public PriceTag lbSalePrice = null!;

    /// <summary>As many goods as there is room for.</summary>
    public ElementEndGame[] heroesView = [];

    LimitedOfferData offer = null!;
    int left;

    public void Init(LimitedOfferPackData pack)
    {
        offer = pack.listBundle[0];
        left = pack.duration;
        for (var i = 0; i < heroesView.Length; i++)
        {
            heroesView[i].Object.On = i < offer.rewardData.allItem.Count;
            if (heroesView[i].Object.On) heroesView[i].FillData(pack.id, offer.rewardData.allItem[i]);
        }
        lbRealPrice.Text = offer.OriginPriceString;
        offPercentage.Text = offer.SavingText;
        lbSalePrice.Show(offer.Product);
        if (offer.Product is { } product) BaseTracking.Instance.firebase.PresentItem(product.Id, product.Name(), product.Source);
        this.When(EventID.BuyLimitedOfferSuccess, BuyCompleteEndGame);
        // Counts real time, as the battle is paused.
        Every(0, 1, CountTimeEndGame, real: true);
        Open();
    }

    void CountTimeEndGame()
    {
        left = Math.Max(0, left - 1);
        lbTime.Text = TimeText.EndsIn(TimeSpan.FromSeconds(left));
    }

    public void ClickBuyItem() => offer.Buy();

    void BuyCompleteEndGame()
    {
        PopupManager.Instance.OpenNotification(UtilityGame.BuyPackageComplete);
        Close();
    }
}
