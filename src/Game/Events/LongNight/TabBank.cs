/*
 * Shows what the bank owes for money spent and pays it out on a claim. `LongNight` does the sums;
 * `TabBank` passes each band to a `BankElementView` and fills the totals itself. Spending,
 * claiming and opening the page by its tab all go through `Refresh`, which runs `Init` again and
 * then has the window's dots updated.
 */
namespace Game;

/// <summary>Coins for money spent.</summary>
public sealed class TabBank : BaseTabContent
{
    public Label moneySpendLabel = null!, rewardValue = null!, totalRewarded = null!;
    public Button buttonClaim = null!;

    /// <summary>A row for each band.</summary>
    public BankElementView[] listBankView = [];
    public Grid gridBank = null!;

    static UserDataEventNoel Progress => Hub.dataAccount!.dataEventNoel;

    public override bool IsNotification => LongNight.HasInterest;

    /// <summary>Money may be spent while the shop lies over the page.</summary>
    protected override void OnCreated()
    {
        base.OnCreated();
        this.When(EventID.SpendMoney, Refresh);
    }

    /// <summary>
    /// Runs again on each `Refresh`, so it must bear repetition; the event subscription stands in
    /// `OnCreated` instead.
    /// </summary>
    public override void Init()
    {
        var (bands, spent) = (DynamicDataLoader.Instance.EventData.bankNoelEventData, LongNight.Dollars);
        // Each row shows only what its band still owes. With a band from 10 to 50 that pays 20
        // coins per 5 dollars, 30 spent and 20 already paid for, 10 dollars count and give 40
        // coins. A band paid in full comes out negative and is raised to 0. Rows are rounded one
        // by one, so their sum can differ slightly from `Interest`.
        GrowingList.Fill(ref listBankView, bands, (view, band) =>
            view.FillData(band, LongNight.GetRewardByBlock(band, spent, Progress.moneyBankLastReceive), band.Holds(spent)));
        gridBank.LayOut();
        FillReward(spent);
    }

    protected override void OnShown() => Focus.GoTo(buttonClaim);

    void FillReward(float spent)
    {
        moneySpendLabel.Text = BankSpent(spent);
        rewardValue.Text = BankOwes(LongNight.Interest);
        // Counts all money spent, including what was already paid for, unlike the line above.
        totalRewarded.Text = BankTotal(LongNight.GetRewardBySpendMoney(spent));
        buttonClaim.On = LongNight.HasInterest;
    }

    public void ClaimButton()
    {
        // `TakeInterest` returns false when nothing is due, and then no message appears. The page
        // is redrawn either way.
        if (LongNight.TakeInterest(out var paid))
            PopupManager.Instance.OpenNotification(UtilityGame.Format(UtilityGame.NotificationGot, $"{paid} {UtilityGame.EventCoinSymbol}"));
        Refresh();
    }

    public override void Refresh()
    {
        Init();
        this.PostEvent(EventID.UpdateNotiEventNoel);
    }

    static string BankSpent(float dollars) => $"{Localize.Text("spent")}: [4CEE6CFF]{IAPManager.InDollars(dollars)}";

    static string BankOwes(int coins) => $"{Localize.Text("not_claim")}: [4CEE6CFF]{Currencies.Amount(TypeResourcesValue.EventCoin, coins)}";

    static string BankTotal(int coins) => $"[FFCF51]{Localize.Text("total:")} [FFFFFF]{Currencies.Amount(TypeResourcesValue.EventCoin, coins)}";
}

/// <summary>What the bank pays for dollars between two sums.</summary>
public sealed class BankElementView : Component
{
    /// <summary>Marks the band in which the next dollar counts.</summary>
    public SceneObject outerGlow = null!;
    public Label titleText = null!, rewardAmount = null!, descriptionsText = null!;

    /// <summary>
    /// `isCurrent` comes from `BankData.Holds`, which includes the lower end but not the upper: at
    /// exactly 50 dollars the band from 50 glows, not the one up to 50.
    /// </summary>
    public void FillData(BankData band, int amount, bool isCurrent)
    {
        titleText.Text = BankBand(band.from, band.to);
        descriptionsText.Text = Localize.Text("receive_per_money", band.profitPerExchangeRate, IAPManager.InDollars(band.exchangeRate));
        rewardAmount.Text = $"{amount} {UtilityGame.EventCoinSymbol}";
        outerGlow.On = isCurrent;
    }

    static string BankBand(float from, float to) => to > 0
        ? Localize.Text("bank_band", IAPManager.InDollars((int)from), IAPManager.InDollars((int)to))
        : Localize.Text("bank_top_band", IAPManager.InDollars((int)from));
}
