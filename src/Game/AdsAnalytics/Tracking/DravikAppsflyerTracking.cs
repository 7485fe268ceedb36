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

    public void StageComplete(int stage, int map) => AddTracking($"complete_stage_{stage + 1}_map_{map + 1}");

    public void VipReach(TypePremiumUser tier) => AddTracking($"af_vip_{tier}".ToLowerInvariant());

    public void FacebookLogin() => AddTracking("af_fb_login");

    public void CompleteRewardVideo(int countTimes) => AddTracking($"complete_reward_video{countTimes}");

    public void RewardAdsComplete(int numberVideoRewarded, int stageId)
    {
        AddTracking("af_rewarded_completion", new("count", $"{numberVideoRewarded}"), new("stage", $"{stageId}"));
        if (numberVideoRewarded >= numberVideoToLoyer) AddTracking($"{numberVideoToLoyer}_ads_or_IAP");
    }
}
