/*
 * Shows the tab where points buy gifts, and the panel that lists how they are earned. ShowItem
 * fills the rows from Encore.Offers, then Refresh sets their buttons, and only after that are the
 * focus and the host's words chosen from those buttons. A click passes from a row to its page,
 * which lets Encore make the exchange and then rebuilds the rows. Init must run before ShowItem,
 * which may need control, and before Change, which needs row.
 */
namespace Game;

/// <summary>The player's points, and what they buy.</summary>
public sealed class ControlUITabLimitedEventAmazing : Component, IControlLimitedEvent
{
    public ItemUIEventAmazing[] listItem = [];
    public Grid grid = null!;
    public ScrollArea scroll = null!;
    public Label textScore = null!;
    public Button buttonRule = null!;
    ControlUILimitedEvent control = null!;
    LiveEvent row = null!;

    public void Init(ControlUILimitedEvent control, LiveEvent row) => (this.control, this.row) = (control, row);

    HostWords Host => field ??= Object.Below<HostWords>(hidden: true)!;

    public void SetActive(bool isActive) => Object.On = isActive;

    public void ShowItem()
    {
        GrowingList.Fill(ref listItem, Encore.Offers, static (item, offer) => item.InitItem(offer));
        grid.LayOut();
        Refresh();
        Speak();
        // Rows that are switched off are passed over, as the list may be longer than the offers.
        var first = Array.Find(listItem, static item => item is { Object.On: true, btnChange.On: true });
        if (first != null) scroll.Show(first.Get<Widget>()!);
        // With nothing left to buy the keys leave this tab; otherwise they land on the first
        // affordable offer, or on the rules button when the points buy none.
        if (Encore.Offers.TrueForAll(Encore.IsGone)) control.LeadKeysAway();
        else Focus.GoTo(first?.btnChange ?? buttonRule);
    }

    /// <summary>The host speaks of the best thing that the player's points buy.</summary>
    void Speak()
    {
        // Reads the buttons that Refresh has set, and takes the last one that is on, in table
        // order, as the best.
        if (Encore.Offers.TrueForAll(Encore.IsGone)) Host.Part();
        else if (Array.FindLast(listItem, static item => item is { Object.On: true, btnChange.On: true }) is { } best)
            Host.Offer(best.itemView.txtName.Text);
        else Host.Greet();
    }

    /// <summary>The points may grow while the page is open, as time in the game earns some.</summary>
    public void Refresh()
    {
        textScore.Text = $"{Localize.Text("score")}: {Hub.dataAccount!.dataEventAmazing.score}";
        foreach (var item in listItem)
            if (item.Object.On) item.InitButton();
    }

    public void OpenRule() =>
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.EventAmazingRule);

    public void Change(EventAmazingRewardsData offer)
    {
        // The event may end while the page is open, so it is checked at the click. A null gift
        // means that nothing was exchanged.
        if (!row.IsHere || Encore.Change(offer) is not { } gift) return;
        ShowItem();
        this.PostEvent(EventID.ReceiveItemData, new ItemDataPost(
            gift, control.title.Text, UtilityGame.NotificationRecieved, isShowSkinOfAllHero: true));
    }
}

/// <summary>Something that points buy, and how often it was taken.</summary>
public sealed class ItemUIEventAmazing : Component
{
    public ControlUITabLimitedEventAmazing page = null!;
    public ItemGiftCode itemView = null!;
    public Label textCount = null!, textScore = null!;
    public Button btnChange = null!;

    EventAmazingRewardsData offer = null!;

    public void InitItem(EventAmazingRewardsData offer)
    {
        this.offer = offer;
        itemView.SetItem(offer.rewardItems.allItem[0], false, 0);
        var taken = Hub.dataAccount!.dataEventAmazing.GetValueListChangeList(offer.id);
        // With 2 taken of 5 this reads "2/5"; without a limit it stays empty. Refresh leaves it
        // alone, so a new count needs InitItem.
        textCount.Text = offer.max >= 1 ? $"{taken}/{offer.max}" : "";
        textScore.Text = $"{offer.score}";
    }

    public void InitButton() => btnChange.On = Encore.CanChange(offer);

    public void OnClickChange() => page.Change(offer);
}

/// <summary>Lists what earns points.</summary>
public sealed class ControlUIEventAmazingRule : AnimatorPanel
{
    public Label textDes = null!;

    /// <summary>
    /// Deeds worth less than 1 point are left out, just as EarnScore gives nothing for them.
    /// </summary>
    protected override void OnOpen() =>
        textDes.Text = string.Join('\n', Encore.Rules.Where(static rule => rule.amount >= 1).Select(static rule => rule.Rule));
}
