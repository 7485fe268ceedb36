namespace Game;

/// <summary>A package that grows with the hero: what it pays at which level.</summary>
public sealed class UiTabGrowUp : ContentUIEvent
{
    /// <summary>The package's place in the table.</summary>
    public int package;
    public UiItemGrowUp sampleItem = null!;
    public Grid itemGrid = null!;
    public Button buyButton = null!;
    public Label priceText = null!, descriptionText = null!;

    /// <summary>Says that the hero owns it, instead of the button.</summary>
    public Label owned = null!;

    /// <summary>The way to those who may buy it, beside the button while that is off.</summary>
    public SceneObject members = null!;

    readonly List<UiItemGrowUp> listItem = [];

    GrowUpData Data => ObjectDataManager.Instance.growUpDatas[package];

    public override void Init()
    {
        this.When<int>(EventID.BuyGrowUpSuccess, OnBuyComplete);
        this.When(EventID.SpendMoney, Refresh);
        priceText.Text = Data.Product.PriceText;
        descriptionText.Text = Description;
        foreach (var reward in Data.listRewardData)
        {
            var row = SceneObject.Make(sampleItem, itemGrid.Object);
            row.Init(Data, reward, GoOn);
            listItem.Add(row);
        }
    }

    protected override void OnShown()
    {
        Data.IsSeen = true;
        GoOn();
        this.PostEvent(EventID.UpdateNotiEvent);
    }

    /// <summary>Leads the keys to the first level that pays now.</summary>
    void GoOn()
    {
        Refresh();
        if (listItem.Find(static row => row.claimButton.Object.On) is { } first) Focus.GoTo(first.claimButton);
    }

    void Refresh()
    {
        buyButton.Object.On = !Data.IsOwned;
        buyButton.On = Data.IsCanBuy;
        owned.Text = !Data.IsOwned ? "" : Localize.Text(Data.HasPaidAll ? "grow_up_paid" : "grow_up_yours");
        members.On = !Data.IsOwned && !Data.IsCanBuy;
        foreach (var row in listItem) row.Refresh();
    }

    /// <summary>What the package brings in all, and how many times more that is than the shop sells for the same money. "" without prices.</summary>
    string Description
    {
        get
        {
            var shop = ObjectDataManager.Instance.shopData;
            var atOnce = (package == 0 ? shop.listItemShopTabSoul : shop.listItemShopTabSkip)[0];
            var (price, usual) = (Data.Product.Price, atOnce.Product?.Price ?? 0);
            var equivalent = usual > 0 ? (int)(price / usual * atOnce.reward.value) : 0;
            if (equivalent == 0) return "";
            var sum = Data.listRewardData.Sum(reward => reward.item.value);
            return Grows(atOnce.reward.id, sum, (int)MathF.Round((float)sum / equivalent), Data.MemberRequired);
        }
    }

    public void OnClickBuyButton() => Data.Buy();
    public void OpenMembers() => Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.PremiumUser);

    void OnBuyComplete(int bought)
    {
        if (bought != package) return;
        PopupManager.Instance.OpenNotification(UtilityGame.BuyPackageComplete);
        GoOn();
    }

    /// <summary>What a package brings in all, how many times its price that is, and for whom it is.</summary>
    static string Grows(int currency, int sum, int times, TypePremiumUser tier) =>
        UtilityGame.Format(times > 1 ? UtilityGame.GrowUpDescription : Localize.Text("grow_up_once"),
            UtilityGame.GetSymbolItem(currency), UtilityGame.ConvertKMT(sum), times, UtilityGame.GetMemberStringAndColor(tier));
}

/// <summary>One level, and what it brings.</summary>
public sealed class UiItemGrowUp : Component
{
    public Label levelText = null!, soulText = null!;
    public Picture resourceImg = null!;
    public Button claimButton = null!;
    public SceneObject tickObj = null!;

    GrowUpData package = null!;
    GrowUpRewardData data = null!;
    Action taken = null!;

    public void Init(GrowUpData package, GrowUpRewardData reward, Action taken)
    {
        (this.package, data, this.taken) = (package, reward, taken);
        levelText.Text = NumberText.Level(reward.level - 1);
        soulText.Text = $"{reward.item.value}";
        resourceImg.Sprite = UtilityGame.GetSpriteNameResources(reward.item.id, reward.item.value);
        Refresh();
    }

    public void Refresh()
    {
        claimButton.Object.On = package.IsClaimable(data);
        tickObj.On = package.IsClaimed(data);
    }

    public void OnClickClaimButton()
    {
        if (!package.Claim(data)) return;
        taken();
        this.PostEvent(EventID.UpdateNotiEvent);
        PopupManager.Instance.OpenNotification(
            UtilityGame.Format(UtilityGame.NotificationGot, Currencies.Amount(data.item.id, data.item.value)));
    }
}
