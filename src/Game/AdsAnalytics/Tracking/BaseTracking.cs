namespace Game;

/// <summary>The way to those who hear what players do. Without a service, and in a developer's test, nobody does.</summary>
public sealed class BaseTracking : SingletonMonoDontDestroy<BaseTracking>
{
    /// <summary>What players do in the game, and how they came to it.</summary>
    public IAnalytics? Analytics, Attribution;

    public DravikFirebaseTracking firebase => field ??= new(this);
    public DravikAppsflyerTracking appslyer => field ??= new(this);

    /// <summary>Not known until the service has told.</summary>
    internal bool? Answer { get; private set; }

    bool isAsked;

    public bool IsReady => Answer == true;

    public static bool IsValidTracking => !Hub.isTest;

    /// <summary>The start may come here again, after a restore.</summary>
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
    }
}
