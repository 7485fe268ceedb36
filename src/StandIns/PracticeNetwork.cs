/*
 * Login, sharing and inviting go through Ask, which puts a question on a card and hands the choice
 * back as a SocialEnd. A confirmed login sets isIn and Logout clears it; it lives only in memory
 * and decides whether Me is null.
 */
using Game;
using LocalServer;

namespace StandIns;

/// <summary>Stands in for a social network. It only asks on a card, and nothing leaves the machine.</summary>
public sealed class PracticeNetwork : ISocialNetwork
{
    /// <summary>
    /// LoadFriends lists at most this many names, but tells the length of the whole list beside
    /// them.
    /// </summary>
    const int Friends = 3;

    bool isIn;

    /// <summary>Called as the hero who is out now.</summary>
    public SocialFriend? Me => isIn ? new("me", GameManager.Instance.currentDataPlayer?.Name ?? "") : null;

    public string Note => Localize.Text("practice_network");

    public void Login(Action<bool> answer) => Ask("practice_network_login", end =>
    {
        // Once in, a later login that is canceled or fails changes nothing, and the answer is
        // still true.
        isIn |= end == SocialEnd.Done;
        answer(isIn);
    });

    public void Logout() => isIn = false;

    /// <summary>Developers read it in the log.</summary>
    public void LogEvent(string eventName, string description, string value, float? valueToSum)
    {
        if (Application.Current.Host.ForDevelopers) Log.Info($"Told the network: {eventName} {description}={value} {valueToSum}".TrimEnd());
    }

    public void ShareLink(string link, Action<SocialEnd> ended) => Ask("practice_network_share", ended);
    public void SharePicture(Image picture, string message) => Ask("practice_network_share", static _ => { });
    /// <summary>
    /// A confirmed card counts as one invited friend, any other end as 0.
    /// </summary>
    public void InviteFriend(string title, string message, Action<SocialEnd, int> ended) =>
        Ask("practice_network_invite", end => ended(end, end == SocialEnd.Done ? 1 : 0));

    /// <summary>Members of the league play the friends.</summary>
    public void LoadFriends(Action<IReadOnlyList<SocialFriend>?, int> told) =>
        told([.. People.Names.Take(Friends).Select(static (name, place) => new SocialFriend($"{place}", name, place))], People.Names.Length);

    static void Ask(string act, Action<SocialEnd> ended) => PopupManager.Instance.CloseWaiting(() =>
    {
        var popups = PopupManager.Instance;
        // If the notification reports that it didn't open, Failed is told at once, so the caller
        // isn't left without an answer.
        if (popups.OpenNotification(Localize.Text("community"), $"{Localize.Text("practice_network")}\n{Localize.Text(act)}", () => ended(SocialEnd.Done)))
            popups.controlNotification.ClickNo = () => ended(SocialEnd.Canceled);
        else ended(SocialEnd.Failed);
    });
}
