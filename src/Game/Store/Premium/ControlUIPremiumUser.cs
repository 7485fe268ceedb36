namespace Game;

/// <summary>What members have: a card for each tier.</summary>
public sealed class ControlUIPremiumUser : AnimatorPanel
{
    public TabGroup cards = null!;

    /// <summary>What is still to be had comes first.</summary>
    protected override void OnOpen()
    {
        var (mine, highest) = (ObjectDataManager.Instance.MyPremium.id, ObjectDataManager.Instance.premiumUserDatas.Count - 1);
        cards.currentTabSelect.Send($"{Math.Min(mine + 1, highest)}");
    }

    public void OpenSpendingRewards() => ControlUIDailyReward.OpenOn(EventTab.AccumulateSpend);
}

/// <summary>One tier: how to get there, its rights, and the package that is for sale once a day.</summary>
public sealed class UiItemPremiumUser : Component
{
    const int Second = 1;

    public int id;

    /// <summary>How to get there, or that the player is.</summary>
    public Label conditionLabel = null!;

    /// <summary>More than there are rights.</summary>
    public List<Label> listDescriptions = [];
    public UIShowItemsData gridItem = null!;
    public SceneObject package = null!;
    public Price lbPrice = null!;
    public Button btnBuy = null!;

    /// <summary>In place of the price, until tomorrow.</summary>
    public Label lbAgain = null!;

    static GameCounter Counter => GameCounter.Instance;
    static ObjectDataManager Data => ObjectDataManager.Instance;

    PremiumUserData Tier => Data.premiumUserDatas[id];
    bool IsMember => Data.MyPremium.id >= id;

    protected override void OnCreated()
    {
        this.RegisterListener(EventID.SpendMoney, (_, _) => CheckStatus());
        Every(0, Second, ShowTime, real: true);
    }

    protected override void OnShown()
    {
        var lines = FillDescriptions().ToList();
        for (var i = 0; i < listDescriptions.Count; i++) listDescriptions[i].Text = lines.ElementAtOrDefault(i) ?? "";
        package.On = Tier.listItem.Count > 0;
        if (package.On) gridItem.GenerateItems(new() { allItem = Tier.listItem });
        CheckStatus();
    }

    void CheckStatus()
    {
        var step = Data.listAccumulateSpendData[id - 1];
        conditionLabel.Text = IsMember
            ? Localize.GetLocalizedString("you_are_member")
            : UtilityGame.Format(Localize.GetLocalizedString("require_acummulate_spent_level"), step.RequireStringLocal);
        if (Tier.pricePackage is { } price) lbPrice.Show((TypeResourcesValue)price.id, price.value);
        ShowTime();
    }

    void ShowTime()
    {
        var isSold = !Counter.IsValidBuyItemPremiumUserData(id);
        btnBuy.Object.On = IsMember && !isSold;
        lbAgain.Text = !IsMember ? UtilityGame.MembersOnly((TypePremiumUser)id) : isSold ? UtilityGame.AgainIn(Today.Left) : "";
    }

    /// <summary>The rights that are more than everybody's, then what comes each day.</summary>
    IEnumerable<string> FillDescriptions() =>
    [
        .. Data.premiumUserLocalizes.Where(right => right.IsUnlockFeature(id))
            .Select(right => UtilityGame.Format(Localize.GetLocalizedString(right.localize), Tier.ValueOf(right.localize))),
        .. Tier.items.Select(item => UtilityGame.EachDay(item.value, item.type == TypeResources.Resources
            ? UtilityGame.GetSymbolItem(item.id)
            : UtilityGame.GetLocalizeFromType(item.type, item.id))),
    ];

    public void OnClickButton()
    {
        if (!IsMember || !Counter.IsValidBuyItemPremiumUserData(id)) return;
        const string source = ItemSources.ShopGem + ItemSources.PremiumUser;
        var goods = AccessoriesHelper.Drawn(new() { allItem = Tier.listItem });
        if (!ResourcesUtil.Instance.CanAddResource(goods.allItem)) return;
        var isBought = Purchase.Try(Tier.pricePackage!, source, $"{id}", () =>
        {
            ResourcesUtil.Instance.ReceiveItem(goods, source, $"{id}", isBuy: false);
            Counter.AddBuyItemPremiumUserData(id);
        });
        if (!isBought) return;
        ShowTime();
        Gift.Tell(goods, "premium_user");
    }
}
