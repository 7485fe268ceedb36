namespace Game;

/// <summary>Who tells the social network what players do: those who brought them here, or the game itself.</summary>
public enum SourceLogFacebook { AppsflyerPostback, FacebookClientSDK }

/// <summary>What the game itself could tell the social network. It tells nothing: once this is switched on, the log shows what it would be.</summary>
public sealed class DravikFacebookTracking
{
    SourceLogFacebook trustSource;

    public bool isEnable
    {
        get => trustSource == SourceLogFacebook.FacebookClientSDK;
        set => trustSource = value ? SourceLogFacebook.FacebookClientSDK : SourceLogFacebook.AppsflyerPostback;
    }

    void Write(string eventName, params ReadOnlySpan<Tracked> values)
    {
        if (isEnable) Log.Info($"Would tell the network: {Tracked.Line(eventName, values)}");
    }

    public void LogCompleteFirstTutorial() => Write("FB_COMPLETE_TUTORIAL");

    public void LogUnlockVip(int vip) => Write("FB_UNLOCK_VIP", new Tracked("VIP_LEVEL", vip));

    public void LogPlayMap(string difficulty, string stage, bool isFirst) =>
        Write($"FB_UNLOCK_MAP_{difficulty}", new("STAGE", stage), new("FIRST", isFirst));

    public void LogReceivedDailyReward(int day) => Write("DAILY_REWARD", new Tracked("DAY", day));

    /// <summary>Only on some days, for those who look how long players stay.</summary>
    public void LogEventReceiveDailyReward(int day)
    {
        if (UtilityGame.dayCollectDailyRewardTracking.Contains(day)) Write("DailyReward", new Tracked($"{day}", "Success"));
    }

    public void UnlockAchievement(int achievementId, string achievementName) =>
        Write("UNLOCK_ACHIEVEMENT", new("ID", achievementId), new("NAME", achievementName));

    public void LogPurchase(float value, string currency, string storeSpecificId) =>
        Write("purchase", new("value", value), new("currency", currency), new("id", storeSpecificId));
}
