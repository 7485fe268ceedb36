namespace Game;

/// <summary>Where players tell their friends of the game. Answers may come late.</summary>
public interface ISocialNetwork
{
    /// <summary>Who is signed in, if anybody is.</summary>
    SocialFriend? Me { get; }

    /// <summary>What the player should know about it.</summary>
    string Note { get; }

    void Login(Action<bool> answer);
    void Logout();
    void ShareLink(string link, Action<SocialEnd> ended);
    void SharePicture(Image picture, string message);
    void InviteFriend(string title, string message, Action<SocialEnd> ended);

    /// <summary>Those who play, too, and how many friends there are in all. Nothing when they aren't told.</summary>
    void LoadFriends(Action<IReadOnlyList<SocialFriend>?, int> told);
}

/// <param name="Hero">Whose portrait stands for him.</param>
public sealed record SocialFriend(string Id, string Name, int Hero = 0);

public enum SocialEnd { Done, Canceled, Failed }
