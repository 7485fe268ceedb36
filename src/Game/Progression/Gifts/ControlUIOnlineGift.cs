/*
 * Shows the gifts for staying as a row of cards and hands over the one that is due. Opening the
 * window starts a refresh each second, which reads the saved progress, marks the cards and swaps
 * the claim and close buttons. A press on a ready card reaches Claim through the callback given to
 * Show, so card and button take the same way.
 */
namespace Game;

/// <summary>The gifts for staying. The next one can be taken when its time has come.</summary>
public sealed class ControlUIOnlineGift : AnimatorPanel
{
    public List<ItemOnlineGift> allListItem = [];
    public Label txtTime = null!;
    public Button btnClaim = null!, btnClose = null!;

    static List<DataOnlineGift> Rows => ObjectDataManager.Instance.onlinegiftData.listDataOnlineGift;
    static UserDataOnlineGift Progress => Hub.dataAccount!.dataOnlineGift;

    protected override void OnCreated()
    {
        for (var i = 0; i < allListItem.Count; i++)
        {
            // Cards beyond the end of the table are hidden and never get a row.
            allListItem[i].Object.On = i < Rows.Count;
            if (i < Rows.Count) allListItem[i].Show(Rows[i], Claim);
        }
    }

    protected override void OnOpen()
    {
        Refresh();
        // Drops a timer left from an earlier opening, so that two don't run after a quick
        // reopening.
        Cancel(Refresh);
        Every(1, 1, Refresh);
    }

    /// <summary>The keys go to the gift when it becomes ready, and away from it once it is taken.</summary>
    void Refresh()
    {
        if (!IsOpened)
        {
            Cancel(Refresh);
            return;
        }
        var (next, ready) = (Progress.idOnlineGiftCurent, Progress.IsReady);
        // With next = 2 and its time come, cards 0 and 1 are taken, 2 is ready, and 3 is neither.
        for (var i = 0; i < allListItem.Count; i++) allListItem[i].Mark(i < next, i == next && ready);
        txtTime.Text =
            next >= Rows.Count ? Localize.Text("gift_tomorrow")
            : ready ? Localize.Text("gift_ready")
            : TimeText.ClaimIn(TimeSpan.FromSeconds(Progress.Left));
        // Without this return the focus would jump back every second, wherever the player had
        // moved it.
        if (btnClaim.Object.On == ready && btnClose.Object.On != ready) return;
        btnClaim.Object.On = ready;
        btnClose.Object.On = !ready;
        Focus.GoTo(ready ? btnClaim : btnClose);
    }

    /// <summary>Gives the gift that is ready.</summary>
    public void Claim()
    {
        if (Progress.Take() is not { } gift) return;
        Refresh();
        Gift.Tell(gift, "online_gift_title");
    }
}

/// <summary>The card of one of these gifts.</summary>
public sealed class ItemOnlineGift : ItemGiftCode
{
    public SceneObject tick = null!, today = null!;

    Action? actionClaim;

    public void Show(DataOnlineGift row, Action claim)
    {
        SetItem(row.reward, false, 0);
        txtValue.Text = "";
        // Whole minutes, rounded down: 90 seconds read as 1.
        txtName.Text = Localize.Text("gift_minutes", row.TimeRequired / 60);
        actionClaim = claim;
    }

    public void Mark(bool taken, bool ready)
    {
        tick.On = taken;
        today.On = ready;
        frame?.Colour = UtilityGame.GetColorRarity(ready ? RarityType.UNIQUE : RarityType.ELITE);
        sprItem.Colour = Colour.White.Fade(taken ? 0.35f : 1);
    }

    public override void OnClick()
    {
        // Mark sets this lamp, so a card claims only while its gift is ready.
        if (today.On) actionClaim?.Invoke();
        else base.OnClick();
    }
}
