using System.Collections.Immutable;

namespace Game;

public sealed partial class SceneLoadData
{
    /// One service to bring up; most count for the progress bar.
    sealed record Service(Action BringUp, bool Counts = true);

    /// In this order: later ones read what earlier ones have set up. Nothing here waits for a network.
    static readonly ImmutableArray<Service> Services =
    [
        new(() => BaseTracking.Instance.Init()),
        new(() => Make(NotificationManager.Instance), Counts: false),
        new(() => GameManager.Instance.Init(), Counts: false),
        new(() => Make(AdvertisementManager.Instance)),
        new(() => Make(ModeManager.Instance)),
        new(() => Make(ServerManager.Instance)),
        new(() => ObjectDataManager.Instance.Init()),
        new(() => Make(AchievementManager.Instance)),
        new(() => Make(DataSceneManager.Instance)),
        new(() => Make(FBManager.Instance)),
        new(() => Make(FacebookManager.Instance)),
        new(() => Make(GameCounter.Instance)),
        new(() => Make(ResourcesUtil.Instance)),
        new(() => Make(IAPManager.Instance)),
        new(() => LanguageManager.Instance.InitLanguage()),
        new(() => Make(MapLevelManager.Instance)),
        new(() => Make(ModeManager.Instance)),
        new(() => Make(PopupManager.Instance)),
        new(() => Make(SceneController.Instance)),
        new(() => Make(SocialManager.Instance)),
        new(() => SoundManager.Instance.Init()),
        new(() => Make(TutorialUiManager.Instance)),
        new(() => { }),
    ];

    /// Services come to life when they are first asked for.
    static void Make(Component service) => ArgumentNullException.ThrowIfNull(service);
}
