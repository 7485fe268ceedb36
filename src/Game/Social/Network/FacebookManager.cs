/*
 * Passes sharing, inviting and event logging on to one replaceable service, and keeps no sign-in
 * state of its own: who is signed in is asked of that service each time. Sharing and inviting run
 * as the success step of `Login`, which goes on at once for a player who is already in. Events
 * need no sign-in, while friends are loaded only after one.
 */
namespace Game;

/// <summary>The way to the social network. Players sign in first. Without a network nothing happens.</summary>
public sealed class FacebookManager : SingletonMonoDontDestroy<FacebookManager>
{
    public ISocialNetwork? Service;

    protected override void OnCreated() =>
        BaseTracking.Instance.NetworkHears = (eventName, description, value) => LogEvent(eventName, description, value);

    public SocialFriend? Me => Service?.Me;
    public bool IsLogin => Me != null;

    public void Login(Action success, Action? error = null)
    {
        if (IsLogin) success();
        else if (Service == null) error?.Invoke();
        else Service.Login(isIn =>
        {
            if (isIn) BaseTracking.Instance.appslyer.FacebookLogin();
            (isIn ? success : error)?.Invoke();
        });
    }

    public void Logout()
    {
        // `Me` is read from the service, so the id is taken before signing out; afterwards it may
        // be gone.
        if (Me is { } me) FetchedPicture.Forget(me.Id);
        Service?.Logout();
    }

    public void ShareLink(string link, Action<SocialEnd> ended) => Login(() => Service!.ShareLink(link, ended));

    public void LogEvent(string eventName, string description, string value, float? valueToSum = null) =>
        Service?.LogEvent(eventName, description, value, valueToSum);

    public void ShareScreenshot(Image picture, string message) => Login(() => Service!.SharePicture(picture, message));

    public void InviteFriend(string title, string message, Action<SocialEnd, int> ended) =>
        Login(() => Service!.InviteFriend(title, message, ended));

    public void LoadFriends(Action<IReadOnlyList<SocialFriend>?, int> told)
    {
        if (IsLogin) Service!.LoadFriends(told);
        else told(null, 0);
    }
}
