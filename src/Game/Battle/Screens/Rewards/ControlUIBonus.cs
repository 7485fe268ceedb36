namespace Game;

/// <summary>The gift at the end of a battle: a video brings one of the things in it. Twice the player may ask for others.</summary>
public sealed class ControlUIBonus : BattleWindow
{
    const int Rerolls = 2;

    /// <summary>Before the video, and after it.</summary>
    public SceneObject showGift = null!, claimGift = null!;

    public List<GiftAdsRow> listRow = [];
    public ItemviewEndGameBase itemClaim = null!;
    public Label invitation = null!, resetTime = null!;
    public Button resetButton = null!, okButton = null!;

    string source = "", sourceId = "";
    bool isClaimed;
    int resetTimeRemain = Rerolls;
    List<ItemRangeAndRate> itemRangeAndRates = [];
    List<ItemRate> items = [];

    static int GiftsToday => Hub.dataAccount!.rewardAdsMain.countVideoBonus;

    static TypeMode Mode => ModeManager.Instance.CurrentModePlay;

    /// <summary>The first offer of a battle stays.</summary>
    /// <param name="sourceId">The stage.</param>
    public void Init(List<ItemRangeAndRate> gifts, string sourceId)
    {
        if (itemRangeAndRates.Count > 0) return;
        itemRangeAndRates = DesignTables.Of<DataGiftsADay>().After(GiftsToday, gifts);
        invitation.Text = Localize.Text(
            gifts.Count == 1 ? "have_a_moment_one" : itemRangeAndRates.Count < gifts.Count ? "have_a_moment_no_gems" : "have_a_moment");
        this.sourceId = sourceId;
        source = ItemSources.BonusAdsEndGame + ItemSources.GetItemSourceByMode(Mode);
        showGift.On = true;
        claimGift.On = false;
        // A single fixed thing has no others.
        resetButton.Object.On = itemRangeAndRates.Count > 1;
        ShowRerolls();
        RefrestItem();
    }

    public void OnClickResetGift()
    {
        if (resetTimeRemain < 1) return;
        resetTimeRemain--;
        ShowRerolls();
        RefrestItem();
    }

    void ShowRerolls()
    {
        resetTime.Text = $"{resetTimeRemain}/{Rerolls}";
        resetButton.On = resetTimeRemain > 0;
    }

    void RefrestItem()
    {
        items = itemRangeAndRates.ConvertAll(entry => new ItemRate(Rolled(entry.itemRange), entry.rate));
        for (var i = 0; i < listRow.Count; i++)
        {
            listRow[i].Object.On = i < items.Count;
            if (i < items.Count) listRow[i].FillItem(items[i], i, i == 0 ? items[i].rate : items[i].rate - items[i - 1].rate);
        }
    }

    static Item Rolled(ItemRange range)
    {
        var (one, other) = (range.valueRange.firstValue, range.valueRange.secondValue);
        return new(range.type, range.id, RandNumber.Random(Math.Min(one, other), Math.Max(one, other)));
    }

    public void OnClickWatchVideo()
    {
        var (ads, asked) = (AdsManager.Instance, $"{ItemSources.BonusAdsEndGame}{Mode}");
        BaseTracking.Instance.firebase.ButtonClick(asked, $"{ads.HaveAds()}", 0);
        Item gift = Drawn(RandNumber.Random01());
        // That of a won raid is offered once more in the menu.
        if (ads.HaveAds() && !DataSceneManager.Instance.isWinRaid) AwaitedGift.Note(gift, source, sourceId);
        ads.ShowRewardedAds(AdsPlacement.ADS_ENDGAME, asked, () => Claim(gift), AwaitedGift.Forget);
    }

    /// <summary>The battle may have been left by then.</summary>
    void Claim(Item gift)
    {
        if (isClaimed) return;
        isClaimed = true;
        AwaitedGift.Forget();
        DailyVideos.TakeBonus(gift, source, sourceId);
        if (!this.IsAlive()) return;
        ManagerModeBase.Instance.CloseGift();
        showGift.On = false;
        claimGift.On = true;
        itemClaim.SetItem(gift, false, 0);
        Focus.GoTo(okButton);
    }

    /// <summary>Whatever the sums come to, a video that was seen pays.</summary>
    public ItemRate Drawn(float chance) => items.Find(item => item.rate >= chance) ?? items[^1];
}

/// <summary>One thing that the gift may be.</summary>
public sealed class GiftAdsRow : Component
{
    public ItemviewEndGameBase reward = null!;
    public Label chance = null!;

    /// <summary>Stands before it, but for the first.</summary>
    public SceneObject orObject = null!;

    /// <param name="share">How likely it is.</param>
    public void FillItem(Item item, int index, float share)
    {
        reward.SetItem(item, false, 0);
        chance.Text = share < 1 ? NumberText.Percent(share) : "";
        orObject.On = index > 0;
    }
}
