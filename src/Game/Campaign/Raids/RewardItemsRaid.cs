/*
 * Shows the rewards of a won raid and offers one bonus for a video. Open fills the window and arms
 * the button; a click notes the bonus and starts the video, whose reward callback, Claim, grants
 * it. Only the bonus is granted here, the rewards are just shown.
 */
namespace Game;

/// <summary>What a won raid has brought. It is the player's already; a video brings more.</summary>
public sealed class RewardItemsRaid : AnimatorPanel
{
    public UIShowItemsData items = null!;

    /// <summary>The offer with its button.</summary>
    public SceneObject gift = null!;
    public Button buttonGift = null!;
    public ItemGiftCode bonusAdsItem = null!;

    List<Item> origin = [];
    Item bonus = new();

    static string Source => ItemSources.BonusAdsEndGame + TypeMode.RaidMode;
    static string SourceId => $"{DataSceneManager.Instance.idModeRaid}_{DataSceneManager.Instance.idStageRaid}";

    public void Open(List<Item> rewards, Item adReward, bool isGiftTaken)
    {
        origin = rewards;
        bonus = adReward;
        Navigator.OpenPopupAndCloseParent(windowType);
        items.GenerateItems(new() { allItem = [.. rewards] });
        bonusAdsItem.SetItem(adReward, false, 0);
        gift.On = !isGiftTaken && AdsManager.Instance.HaveAds();
        buttonGift.On = true;
    }

    public void OnClickWatchVideo()
    {
        var ads = AdsManager.Instance;
        BaseTracking.Instance.firebase.ButtonClick(Source, $"{ads.HaveAds()}", 0);
        // Noted before the video starts; Claim forgets it again, as does the other callback.
        if (ads.HaveAds()) AwaitedGift.Note(bonus, Source, SourceId);
        ads.ShowRewardedAds(AdsPlacement.ADS_ENDGAME, Source, Claim, AwaitedGift.Forget);
    }

    void Claim()
    {
        // The button's state also marks the bonus as claimed: a second call ends here, until Open
        // arms it again.
        if (!buttonGift.On) return;
        buttonGift.On = false;
        AwaitedGift.Forget();
        DailyVideos.TakeBonus(bonus, Source, SourceId);
        // The bonus is granted above this check, so a window that is gone by now loses only the
        // closing and the display.
        if (!this.IsAlive()) return;
        Close();
        this.PostEvent(EventID.ReceiveItemData, new ItemDataPost(
            new() { allItem = [.. origin, bonus] },
            Localize.Text("win_6"),
            Localize.Text("you_receive_item"),
            isKeepParent: true));
    }
}
