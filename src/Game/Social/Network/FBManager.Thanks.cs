/*
 * Works out gifts for shares and invitations from the design table and the day's counters, and
 * pays them. A success goes through its daily limit to Pay, which grants, counts, tells the player
 * and then notifies listeners such as the friends page. LeaveGift takes another path: it stores
 * the gift for CheckReceive to hand out in the main menu, and raises no daily counter.
 */
using static Game.UtilityGame;

namespace Game;

/// <summary>
/// What friends bring. Only a network that counts them may pay: the game's own windows don't, as a press on "Yes" is no friend. Here
/// developers look at it.
/// </summary>
public sealed partial class FBManager
{
    static FacebookData Rewards => DesignTables.Of<DataFacebook>().facebookData;
    static AllSlotDailyCounterData Counted => GameCounter.Instance.allSlotDailyCounterData;

    public static bool MayShare => Counted.ShareNumber < Rewards.shareMaxTurnPerDay;
    public static bool MayInvite => Counted.InviteNumber < Rewards.inviteMaxTurnPerDay;

    public static FacebookReward GetLikeReward() => Rewards.likeReward;
    public static FacebookReward GetJoinGroupReward() => Rewards.joinGroupReward;

    /// <summary>
    /// The next share picks the entry, and the last one repeats: with three entries, counts 0, 1,
    /// 2, 5 give indexes 0, 1, 2, 2. The table needs at least one entry, as Math.Clamp throws if
    /// its maximum is below its minimum.
    /// </summary>
    public static FacebookReward GetShareReward() => Rewards.shareRewards[Math.Clamp(Counted.ShareNumber, 0, Rewards.shareRewards.Count - 1)];

    public static FacebookReward GetInviteReward(int invitedNumber)
    {
        var each = Rewards.inviteReward.reward;
        // Multiplied as long, so a large number can't overflow before the cap. At 50 each and a
        // cap of 120, three friends bring 120.
        return new(new(each.type, each.id, (int)Math.Clamp((long)invitedNumber * each.value, 0, Rewards.maxRewardInOneInvite)));
    }

    [Command("pays for a page that the player has shared")]
    void OnShareSuccess()
    {
        if (MayShare) Pay(GetShareReward(), "share", "noti_share_facebook_success", GameCounter.Instance.AddShareNumber);
        // Checked anew after paying, so the last paid share of the day already brings this
        // message.
        if (!MayShare) PopupManager.Instance.TellAlong(static () => Localize.Text("noti_run_out_share"));
    }

    [Command("pays for so many friends whom the player has invited")]
    void OnInviteSuccess(int inviteNumber)
    {
        // One call uses one turn, however many friends it names.
        if (MayInvite) Pay(GetInviteReward(inviteNumber), "invite", "noti_invite_facebook_success", GameCounter.Instance.AddInviteNumber);
        if (!MayInvite) PopupManager.Instance.TellAlong(static () => Localize.Text("noti_run_out_invite"));
    }

    /// <summary>Counts what it pays: both are in the same save, and whoever hears of it knows both.</summary>
    void Pay(FacebookReward gift, string deed, string says, Action<int> count)
    {
        var reward = gift.reward;
        // Leaves before counting, so a gift that wasn't granted costs no turn.
        if (reward.value <= 0 || !Ledger.AddResource(reward, "facebook", deed, isBuy: false)) return;
        count(1);
        PopupManager.Instance.TellAlong(() => Localize.Text(says, GetSymbolItem(reward.id), reward.value));
        OnChange.Send();
    }

    [Command("leaves the gift for a Like, Share, Invite or JoinGroup, which comes in the main menu")]
    void LeaveGift(TypeFacebookAction action) => SetFacebookCacheReward(Localize.Text("noti_facebook_gift"), action switch
    {
        TypeFacebookAction.Like => GetLikeReward(),
        TypeFacebookAction.Share => GetShareReward(),
        TypeFacebookAction.Invite => GetInviteReward(1),
        _ => GetJoinGroupReward(),
    }, action);
}
