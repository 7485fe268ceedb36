namespace Game;

/// <summary>The way to analytics. Without a service, and in test mode, nothing is told.</summary>
public sealed class BaseTracking : SingletonMonoDontDestroy<BaseTracking>
{
    /// <summary>One service hears what players do, the other how they came to the game.</summary>
    public IAnalytics? Analytics, Attribution;

    public DravikFirebaseTracking firebase => field ??= new(this);
    public DravikAppsflyerTracking appslyer => field ??= new(this);
    public DravikFacebookTracking facebook => field ??= new();

    /// <summary>The social network counts some events itself.</summary>
    public Action<string, string, string>? NetworkHears;

    bool isStopped;

    /// <summary>Whether the service wants to listen. Nothing until it has answered.</summary>
    internal bool? Answer { get; private set; }

    bool isAsked;

    public bool IsReady => Answer == true;

    public static bool IsValidTracking => !Hub.isTest && Instance is { isStopped: false };

    [Command("lets analytics hear what happens, or nothing until the game ends")]
    public void SetAnalyticsCollectionEnabled(bool on)
    {
        isStopped = !on;
        Analytics?.Collect(on);
    }

    [Command("writes into the log what a social network could hear, or stops it")]
    void LogForFacebook(bool on) => facebook.isEnable = on;

    /// <summary>Runs again after a restore, and asks only once.</summary>
    public void Init()
    {
        if (Analytics == null || isAsked) return;
        isAsked = true;
        var game = Application.Current;
        Analytics.Prepare(ready => game.Post(() => SetReady(ready)));
        Ledger.Tracked.Add(this, firebase.Track);
    }

    void SetReady(bool ready)
    {
        if (Answer != null) return;
        Answer = ready;
        if (!ready) Log.Error("Analytics can't be used");
        firebase.PushEventCachedToServer();
    }

    public void TellNewStage(TypeLevelMap difficulty, int mapId, int stageId)
    {
        var stageCode = UtilityGame.GetStageId(difficulty, mapId, stageId);
        var tracked = Hub.dataAccount!.userTrackingData;
        tracked.StageMax = Math.Max(tracked.StageMax, stageCode);
        firebase.UnlockStage(stageCode);
        appslyer.UnlockMap(difficulty, mapId, stageId);
        facebook.LogPlayMap($"{difficulty}", $"{stageCode}", isFirst: true);
    }
}
