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
        new(() => Make(GameManager.Instance), Counts: false),
        new(() => Make(AdvertisementManager.Instance)),
        new(() => Make(ModeManager.Instance)),
        new(() => Make(ServerManager.Instance)),
        new(() => ObjectDataManager.Instance.Init()),
        new(() => Make(AchievementManager.Instance)),
        new(() => Make(FBManager.Instance)),
        new(() => Make(IAPManager.Instance)),
        new(() => LanguageManager.Instance.InitLanguage()),
        new(() => Make(PopupManager.Instance)),
        new(() => Make(SceneController.Instance)),
        new(() => Make(SocialManager.Instance)),
        new(() => SoundManager.Instance.Init()),
        new(() => Make(TutorialUiManager.Instance)),
    ];

    /// Services come to life when they are first asked for.
    static void Make(Component service) => ArgumentNullException.ThrowIfNull(service);
}
