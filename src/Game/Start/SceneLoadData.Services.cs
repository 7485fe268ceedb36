using System.Collections.Immutable;

namespace Game;

public sealed partial class SceneLoadData
{
    /// <summary>A service to start. Most of them move the progress bar.</summary>
    sealed record Service(Action Start, bool Counts = true);

    /// <summary>Started in this order, as later services read what earlier ones have set up. None waits for a network.</summary>
    static readonly ImmutableArray<Service> Services =
    [
        new(() => BaseTracking.Instance.Init()),
        new(() => Wake(NotificationManager.Instance), Counts: false),
        new(() => Hub.Init(), Counts: false),
        new(() => Wake(AdvertisementManager.Instance)),
        new(() => Wake(ModeManager.Instance)),
        new(() => ServerManager.Instance.Init()),
        new(() => ObjectDataManager.Instance.Init()),
        new(() => Wake(AchievementManager.Instance)),
        new(() => Wake(DataSceneManager.Instance)),
        new(() => Wake(FBManager.Instance)),
        new(() => Wake(FacebookManager.Instance)),
        new(StartClock),
        new(() => Wake(Ledger)),
        new(() => IAPManager.Instance.Init()),
        new(() => LanguageManager.Instance.InitLanguage()),
        new(() => Wake(MapLevelManager.Instance)),
        new(() => Wake(ModeManager.Instance)),
        new(() => Wake(PopupManager.Instance)),
        new(() => Wake(SceneController.Instance)),
        new(() => Wake(SocialManager.Instance)),
        new(() => SoundManager.Instance.Init()),
        new(() => Wake(TutorialUiManager.Instance)),
        new(() => Wake(SaveCloudManager.Instance)),
    ];

    /// <summary>Does nothing when the clock runs already.</summary>
    public static void StartClock()
    {
        GameCounter.Instance.Init();
        var clock = GameCounter.Instance.countTimeInGame;
        clock.RegisterListener(2, new(1, new Calendar().Watch));
        clock.RegisterListener(VersionQuestion.Id, new(VersionQuestion.FirstWait, new VersionQuestion(clock).GetVersionGame));
    }

    /// <summary>Starts all services at once, for tests and tools that begin with another scene.</summary>
    public static void BringUpServices()
    {
        foreach (var service in Services) BringUp(service);
    }

    /// <summary>A service that fails doesn't stop the others.</summary>
    static void BringUp(Service service)
    {
        try { service.Start(); }
        catch (Exception error) { Log.Exception(error); }
    }

    /// <summary>Makes the service, as reading its `Instance` does.</summary>
    static void Wake(Component service) => ArgumentNullException.ThrowIfNull(service);
}
