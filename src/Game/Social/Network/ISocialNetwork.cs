namespace Game;

/// <summary>A social network where players tell their friends of the game. Answers may come late.</summary>
public interface ISocialNetwork
{
    /// <summary>The player who is signed in. Nothing without one.</summary>
    SocialFriend? Me { get; }

    /// <summary>What the player should know about it.</summary>
    string Note { get; }

    void Login(Action<bool> answer);
    void Logout();
    void ShareLink(string link, Action<SocialEnd> ended);
    void SharePicture(Image picture, string message);

    /// <summary>Some networks count what players do.</summary>
    /// <param name="valueToSum">A number that it adds up, if there is one.</param>
    void LogEvent(string eventName, string description, string value, float? valueToSum) { }

    /// <summary>Answers with the number of friends whom the player has invited.</summary>
    void InviteFriend(string title, string message, Action<SocialEnd, int> ended);

    /// <summary>Answers with the friends who play, and the number of all friends. Nothing when the network doesn't tell.</summary>
    void LoadFriends(Action<IReadOnlyList<SocialFriend>?, int> told);
}

/// <param name="Hero">The id of the hero whose portrait is shown where there is no picture.</param>
/// <param name="Picture">Its address on the web; "" for none.</param>
public sealed record SocialFriend(string Id, string Name, int Hero = 0, string Picture = "");

public enum SocialEnd { Done, Canceled, Failed }
