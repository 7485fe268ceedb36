namespace Game;

/// <summary>What members have: a card for each tier.</summary>
public sealed class ControlUIPremiumUser : AnimatorPanel
{
    public TabGroup cards = null!;
    public Button thanks = null!;

    /// <summary>One on each tab. The player's own tier wears it.</summary>
    public List<SceneObject> crowns = [];

    /// <summary>What the player has as a member, whichever tier he looks at.</summary>
    public Label standing = null!;

    static PremiumUserData Tier => ObjectDataManager.Instance.MyPremium;
    static int Mine => Tier.id;

    protected override void OnCreated() => this.When(EventID.SpendMoney, Crown);

    /// <summary>Opens on the next tier that the player can reach. Where a gift waits, the keys lead on to it.</summary>
    protected override void OnOpen()
    {
        cards.currentTabSelect.Send($"{Math.Min(Mine + 1, crowns.Count)}");
        Crown();
        if (SpendingRewards.Normal.HasGift) Focus.GoTo(thanks);
    }

    void Crown()
    {
        for (var i = 0; i < crowns.Count; i++) crowns[i].On = i + 1 == Mine;
        standing.Text = MemberWords.Standing(Tier);
    }

    public void OpenSpendingRewards()
    {
        // A newcomer who was led here has found the members before their sign came.
        FirstUse.ComesNow($"{TypeWindowInMainMenu.PremiumUser}");
        ControlUIDailyReward.OpenOn(EventTab.AccumulateSpend);
    }
}

/// <summary>One tier: how to get there, its rights, and the package that is for sale once a day.</summary>
public sealed class UiItemPremiumUser : Component
{
    const int Second = 1;

    public int id;

    /// <summary>How to reach the tier, or that the player has it. While the keys are on a right, it explains that.</summary>
    public Label saysLabel = null!;

    /// <summary>More places than any tier has rights.</summary>
    public List<MemberRight> rights = [];
    public UIShowItemsData gridItem = null!;
    public SceneObject package = null!;
    public Price lbPrice = null!;
    public Button btnBuy = null!;

    /// <summary>Shown instead of the button: for whom the package is, and its price, or when it comes again.</summary>
    public Label lbAgain = null!;

    MemberRight? led;
    string condition = "";

    static GameCounter Counter => GameCounter.Instance;
    static ObjectDataManager Data => ObjectDataManager.Instance;

    PremiumUserData Tier => Data.premiumUserDatas[id];
    bool IsMember => Data.MyPremium.id >= id;

    protected override void OnCreated()
    {
        this.When(EventID.SpendMoney, CheckStatus);
        Every(0, Second, ShowTime, real: true);
    }

    protected override void OnShown()
    {
        ShowRights();
        package.On = Tier.listItem.Count > 0;
        if (package.On) gridItem.GenerateItems(new() { allItem = Tier.listItem });
        CheckStatus();
    }

    void CheckStatus()
    {
        var step = Data.listAccumulateSpendData[id - 1];
        condition = IsMember
            ? Localize.Text("you_are_member")
            : Localize.Text("require_acummulate_spent_level", step.RequireStringLocal);
        Tell(led);
        if (Tier.pricePackage is { } price) lbPrice.Show(price);
        ShowTime();
    }

    void ShowTime()
    {
        var isSold = MemberPackage.IsSold(Tier);
        btnBuy.Object.On = IsMember && !isSold;
        lbAgain.Text = !IsMember ? $"{Localize.Text("members_only", Tints.NameOf((TypePremiumUser)id))}\n{PriceText}"
            : !isSold ? ""
            : Today.Left > TimeSpan.Zero ? Localize.Text("again_in", TimeText.Left(Today.Left))
            : Localize.Text("again_when_left");
    }

    /// <summary>As the button has it, for whoever may not press it yet: who pays to become a member must not think that it is free.</summary>
    string PriceText => Tier.pricePackage is { } price ? $"{Localize.Text("buy")} {Currencies.Amount(price.id, price.value)}" : "";

    /// <summary>First the rights of the tier, then its daily goods.</summary>
    void ShowRights()
    {
        var mine = Data.premiumUserLocalizes.FindAll(right => right.IsUnlockFeature(id));
        for (var i = 0; i < rights.Count; i++) rights[i].Object.On = i < mine.Count + Tier.items.Count;
        foreach (var (view, right) in rights.Zip(mine))
        {
            var value = Tier.ValueOf(right.localize);
            view.Show(
                right.icon, UtilityGame.Format(right.amount, value), Localize.Text(right.localize + "_short"),
                Localize.Text(right.localize, value));
        }
        foreach (var (view, item) in rights.Skip(mine.Count).Zip(Tier.items))
            view.Show(
                UtilityGame.GetSpriteNameResources(item.id, 1), $"+{item.value}", Localize.Text("each_day_short"),
                Localize.Text("each_day", item.value, UtilityGame.GetSymbolItem(item.id)));
    }

    /// <summary>The keys explain a right by reaching it.</summary>
    protected override void OnFrameLate(float dt)
    {
        var right = Focus.Leading?.Target?.Get<MemberRight>();
        if (right == led) return;
        led = right;
        Tell(right);
    }

    public void Tell(MemberRight? right) => saysLabel.Text = right?.Says ?? condition;

    public void OnClickButton()
    {
        if (MemberPackage.Buy(Tier) is not { } goods) return;
        ShowTime();
        Gift.Tell(goods, "premium_user");
    }
}
