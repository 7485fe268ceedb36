/*
 * Provides templates for achievements, tutorial windows and notifications; each call makes a new
 * object with a fresh component.
 */
namespace Content;

static class Progression
{
    [Template("Managers/AchievementManager")]
    static SceneObject AchievementManager() => Service.Of<AchievementManager>();

    [Template("Managers/TutorialUiManager")]
    static SceneObject TutorialUiManager() => Service.Of<TutorialUiManager>();

    [Template("Managers/NotificationManager")]
    static SceneObject NotificationManager() => Service.Of<NotificationManager>();
}
