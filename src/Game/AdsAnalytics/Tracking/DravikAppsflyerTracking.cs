/*
 * Turns milestones of the game into named events for the attribution service that the given hub
 * holds. The public methods build a name and its values and pass them to AddTracking, which drops
 * the event when tracking isn't valid or no service is set. Nothing waits here for a later try, so
 * a dropped event is lost. Finished videos and purchases can send a second event, which marks the
 * player as loyal.
 */
using System.Globalization;

namespace Game;

/// <summary>Tells the service that knows how players came to the game how they get on.</summary>
public sealed class DravikAppsflyerTracking(BaseTracking hub)
{
    /// <summary>After so many videos a player counts as loyal.</summary>
    const int numberVideoToLoyer = 10;

    void AddTracking(string eventName, params ReadOnlySpan<Tracked> values)
    {
        if (BaseTracking.IsValidTracking) hub.Attribution?.Send(eventName, values);
    }

    public void StartSession(int countSession) => AddTracking("af_session", new Tracked("count", $"{countSession}"));

    public void ComnpleteFirstTutorial() => AddTracking("af_tutorial_completion");
    public void SkipFirstTutorial() => AddTracking("af_tutorial_skip");

    /// <summary>Map and stage count from 0 here and below. The service is told numbers from 1.</summary>
    public void UnlockMap(TypeLevelMap difficult, int map, int stage) =>
        AddTracking($"af_unlock_{difficult}".ToLowerInvariant(), new("map", $"{map + 1}"), new("stage", $"{stage + 1}"));

    public void StartMap(TypeLevelMap difficult, int map, int stage) =>
        AddTracking($"af_map_start_{difficult}".ToLowerInvariant(), new("map", $"{map + 1}"), new("stage", $"{stage + 1}"));

    /// <summary>
    /// The numbers are part of the name, so each stage is an event of its own: stage 4 on map 0
    /// gives "complete_stage_5_map_1".
    /// </summary>
    public void StageComplete(int stage, int map) => AddTracking($"complete_stage_{stage + 1}_map_{map + 1}");

    public void VipReach(TypePremiumUser tier) => AddTracking($"af_vip_{tier}".ToLowerInvariant());

    public void FacebookLogin() => AddTracking("af_fb_login");

    public void CompleteRewardVideo(int countTimes) => AddTracking($"complete_reward_video{countTimes}");

    public void RewardAdsComplete(int numberVideoRewarded, int stageId)
    {
        AddTracking("af_rewarded_completion", new("count", $"{numberVideoRewarded}"), new("stage", $"{stageId}"));
        CheckLoyalty(numberVideoRewarded);
    }

    /// <summary>For services that say which of several networks has shown the video.</summary>
    public void AdComplete(string network, int numberVideoRewarded, int stageId)
    {
        AddTracking($"{network}_ad_complete", new("count", $"{numberVideoRewarded}"), new("stage", $"{stageId}"));
        CheckLoyalty(numberVideoRewarded);
    }

    public void Purchase(string transactionId, string storeSpecificId, decimal localizedPrice, string isoCurrencyCode)
    {
        // The invariant culture keeps the decimal point, so 4.99 is sent as "4.99" even on a
        // device that writes a comma.
        AddTracking("af_purchase",
            new("af_order_id", transactionId),
            new("af_receipt_id", transactionId),
            new("af_quantity", "1"),
            new("af_content_id", storeSpecificId),
            new("af_revenue", string.Create(CultureInfo.InvariantCulture, $"{(float)localizedPrice}")),
            new("af_currency", isoCurrencyCode));
        // One purchase is enough, however few videos were watched.
        SetLoyalUser();
    }

    void CheckLoyalty(int videos)
    {
        // Nothing remembers that the event was sent: a count of 9 sends none, while 10, 11 and
        // later counts each send it again.
        if (videos >= numberVideoToLoyer) SetLoyalUser();
    }

    /// <summary>
    /// The limit is part of the name, now "10_ads_or_IAP", so another limit also renames the event.
    /// </summary>
    void SetLoyalUser() => AddTracking($"{numberVideoToLoyer}_ads_or_IAP");
}
