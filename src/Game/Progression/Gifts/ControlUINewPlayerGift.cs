/*
 * Shows the current gift for a new player, the jewel it leads to, and either a claim button or the
 * time label with a close button. OnOpen fills the window from the current row and then sets the
 * buttons. Claim hands the gift out, lets the menu work out its state again, and then closes the
 * window or fills it with the next gift.
 */
namespace Game;

/// <summary>Four gifts for whoever is new, and the jewel that they make together.</summary>
public sealed class ControlUINewPlayerGift : AnimatorPanel
{
    public Picture iconAccessorySpecial = null!;
    public Label nameItemSpecial = null!, descriptionsItem = null!, statItem = null!, labelTime = null!;

    /// <summary>How many fragments make that jewel.</summary>
    public Label txtFragments = null!;

    public UIShowItemsData items = null!;
    public SceneObject[] stars = [];
    public Button buttonClaim = null!, btnClose = null!;

    protected override void OnOpen()
    {
        Init();
        CheckButton();
    }

    void Init()
    {
        // Without a current row the window keeps what it showed before.
        if (ObjectDataManager.Instance.currentPlayGiftData is not { } row) return;
        items.GenerateItems(Gift.Of(row.rewards));
        var jewel = AccessoriesHelper.GetAccessoryData(row.idAccessorySpecial);
        iconAccessorySpecial.Sprite = row.spriteIconName;
        (nameItemSpecial.Text, descriptionsItem.Text, statItem.Text) = (jewel.NameLocalize, jewel.GetDescription(), jewel.GetStat(0));
        txtFragments.Text = AccessoriesHelper.GetFragmentAccessoryData(row.idAccessorySpecial).GetDescription();
        // A jewel of 3 stars lights places 0 to 2 and turns the rest off.
        for (var i = 0; i < stars.Length; i++) stars[i].On = i < jewel.GetStar();
    }

    public void CheckButton()
    {
        var ready = Menu.isActiveClaimNewPlayerGift;
        buttonClaim.Object.On = ready;
        btnClose.Object.On = labelTime.Object.On = !ready;
        // The focus moves only while this window is open, so a call at another time doesn't pull
        // the keys away from another page.
        if (IsOpened) Focus.GoTo(ready ? buttonClaim : btnClose);
    }

    /// <summary>Gives the gift and starts the wait for the next one in the same step, so a second press finds nothing to take.</summary>
    public void Claim()
    {
        var (hub, progress) = (Hub, Hub.dataAccount!.playGiftData);
        if (!Menu.isActiveClaimNewPlayerGift || ObjectDataManager.Instance.currentPlayGiftData is not { } row) return;
        var gift = Gift.Of(row.rewards);
        // The number in the text is read before Gift.Take runs, so it names the gift being taken,
        // not the next one that the callback moves on to.
        var taken = Gift.Take(gift, ItemSources.NewPlayerGift, $"{progress.currentGift}", () =>
        {
            progress.currentGift++;
            hub.dataCreatePlayer!.lastTimeClaimPlayGift = new(Today.Now);
        });
        if (!taken) return;
        Menu.CalculatorNewPlayerGift();
        if (hub.dataCreatePlayer!.isClamNewPlayerGift) Close();
        else OnOpen();
        Gift.Tell(gift, "play_gift_title");
    }
}
