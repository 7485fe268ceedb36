namespace Game;

/// <summary>Players who spend money become members for good. Here the rights of their tier are applied.</summary>
public partial class GameManager
{
    /// <summary>The tier that goes with what the player has spent.</summary>
    public TypePremiumUser GetMaxPremiumUser()
    {
        if (isTest && premiumUserTest >= 0) return (TypePremiumUser)premiumUserTest;
        var highest = ObjectDataManager.Instance.premiumUserDatas.Count - 1;
        var tier = (TypePremiumUser)Math.Clamp(GameCounter.Instance.GetAccumulateSpentLevel(), 0, highest);
        dataCreatePlayer!.lastPremiumUser = tier;
        return tier;
    }

    public void TrySetPremiumUser()
    {
        if (dataCreatePlayer is not { } device) return;
        var (tier, known) = (GetMaxPremiumUser(), GameCounter.Instance.LastPremiumUser);
        var isNew = known < tier;
        if (isNew)
        {
            GameCounter.Instance.LastPremiumUser = tier;
            // The gift of the new tier is due today, even if the old one was given.
            device.timeGiftDailyRewardVip = TimeInGame.Never;
        }
        else tier = known;
        // The right may stem from another account.
        isActiveAutoMode = false;
        if (tier > TypePremiumUser.None) Apply(ObjectDataManager.Instance.GetPremiumUser(tier), isNew);
        BaseTracking.Instance.firebase.SetUserProperty("vip", (int)tier);
    }

    void Apply(PremiumUserData tier, bool isNew)
    {
        var device = dataCreatePlayer!;
        RemoveAdInGame();
        UnlockBetFeature();
        isActiveAutoMode = tier.autoMode || !device.isAutoPlayLater;
        device.RatioBetLimit = tier.multiplierBetValue;
        device.RatioBetLose = 1 - tier.losePvpBetReduce;
        device.MultiRewardVideo = tier.multiRewardVideo;
        device.RatioExp = tier.multiplierEXP;
        device.RatioGold = tier.multiplierGold;
        device.slotVipUnlock = tier.slotInventory;
        device.slotReviveGem = tier.slotReviveGem;
        for (; device.premiumuserLastTraking < tier.id; device.premiumuserLastTraking++)
            TellReached((TypePremiumUser)device.premiumuserLastTraking + 1, (TypePremiumUser)tier.id);
        if (isNew) PopupManager.Instance.TellAlong(() => MemberWords.Welcome(tier));
        TryClaimDailyRewardVip(tier);
    }

    /// <summary>Those that a large purchase has skipped are told, too.</summary>
    static void TellReached(TypePremiumUser tier, TypePremiumUser highest)
    {
        var tracking = BaseTracking.Instance;
        tracking.firebase.LogEventFacebook($"VipReach_{highest}", $"{tier}", $"{tier}");
        tracking.appslyer.VipReach(tier);
        tracking.facebook.LogUnlockVip((int)tier);
    }

    /// <summary>
    /// Once a day by the server's clock. Turning back the own clock brings no second gift. The page of the daily gift tells of it.
    /// </summary>
    public void TryClaimDailyRewardVip(PremiumUserData tier)
    {
        var device = dataCreatePlayer!;
        var isDue = device.timeGiftDailyRewardVip is { IsNever: true } || device.timeGiftDailyRewardVip.DateTime.Date < Today.OfServer;
        if (tier.items.Count == 0 || !UtilityGame.haveTimeServer || !isDue) return;
        Gift.Take(Gift.Of(tier.items), ItemSources.DailyVip, $"{tier.id}", () => device.timeGiftDailyRewardVip = new(Today.OfServer));
    }
}
