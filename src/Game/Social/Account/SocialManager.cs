/*
 * Sends requests to the games service through Try, which logs exceptions and runs the fallback if
 * one is given. The login state is read from the service each time, not stored.
 */
namespace Game;

/// <summary>The way to the games service. Without a service, or when it fails, the answer is no.</summary>
public sealed class SocialManager : SingletonMonoDontDestroy<SocialManager>
{
    public IGamesService? Service;

    public GamesPlayer? Player => Service?.Player;
    public bool IsLogin => Player != null;

    public void Login(bool mayAsk, Action<bool> callback)
    {
        // A yes counts only once Player is set, as LoginGameService reads it right after.
        if (IsLogin) callback(true);
        else Try(service => service.Authenticate(mayAsk, succeeded => callback(succeeded && IsLogin)), () => callback(false));
    }

    public void Logout() => Try(static service => service.Logout());

    public void PostScore(string leaderboard, long score) => Try(service => service.ReportScore(leaderboard, score));

    /// <summary>
    /// Without a service or after an exception nothing is called back, so AchievementServer notes
    /// nothing and reports again at the next sync.
    /// </summary>
    public void ReportProgress(string achievement, double progress, Action<bool> callback) =>
        Try(service => service.ReportProgress(achievement, progress, callback));

    public bool HasAchievements => Service is { HasAchievements: true };

    public void ShowAchievement() => Try(static service => service.ShowAchievements());

    public void ShowLeaderboard() => Try(static service => service.ShowLeaderboards(), CantOpenLeaderboard);

    static void CantOpenLeaderboard() => PopupManager.Instance.OpenNotification(UtilityGame.NotiCantOpenLeaderboard);

    void Try(Action<IGamesService> ask, Action? fail = null)
    {
        try
        {
            if (Service != null)
            {
                ask(Service);
                return;
            }
        }
        catch (Exception error) { Log.Exception(error); }
        // Reached without a service or after an exception; answers that come later are outside
        // this try.
        fail?.Invoke();
    }
}
