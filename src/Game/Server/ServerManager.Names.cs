namespace Game;

/// <summary>Who the player is among others.</summary>
public partial class ServerManager
{
    const int Desktop = 0;
    const int Locked = 1, Unlocked = 0, NoAnswer = -2;

    public void GetNameRandom(Action<int, string> told) => Ask(Routes.RandomName, (code, answer) =>
    {
        GetErrorCode(code);
        told(code, answer?.na ?? "");
    });

    public void CheckName(string name, Action<int> told) => Ask(Routes.CheckName, (code, _) =>
    {
        if (code == Answer.Disconnected) GetErrorCode(code);
        told(code);
    }, ("na", name));

    /// <summary>The name is his from now on, unless somebody has it.</summary>
    public void CheckRequiredChangeName(string id, string nameUser, Action<int> told) => Ask(Routes.TakeName, (code, _) =>
    {
        if (code == Answer.Disconnected) GetErrorCode(code);
        told(code);
    }, ("id", id), ("na", nameUser), Account);

    /// <summary>Heroes of one player may share a name.</summary>
    static (string, string) Account => ("ac", Hub.dataCreatePlayer?.GetSocialId() ?? "");

    /// <summary>A hero is gone for good: nobody meets him any more, and his name is free.</summary>
    public void TellFarewell(string id) => Tell(new(Routes.Farewell, ("id", id)));

    /// <summary>Whether he may fight others now.</summary>
    public void CheckValidJoinPVP(string id, string name, Action<int> told)
    {
        if (!UtilityGame.IsNameValid(name))
        {
            told((int)ErrorCode.Change_Name);
            return;
        }
        Ask(Routes.Join, (code, answer) =>
        {
            Hub.IsAdmin = Application.Current.Host.ForDevelopers && answer is { iad: true };
            if (code == Answer.Good) EndMaintenance();
            told(code);
        }, ("id", id), ("na", name), Account, ("vs", Application.Current.Host.Version), ("pf", $"{Desktop}"));
    }

    /// <summary>Which versions the server wants; nothing when it doesn't say.</summary>
    public void SendGetVersion(Action<VersionRequiredData?> told) =>
        Ask(Routes.Version, (code, answer) => told(code == Answer.Good ? answer : null), ("pf", $"{Desktop}"));

    /// <summary>1 when the server has locked a part of the game, 0 when not, -2 when it doesn't say.</summary>
    public void GetLockIos(Action<int> told) =>
        Ask(Routes.Lock, (code, answer) => told(code != Answer.Good ? NoAnswer : answer!.lo ? Locked : Unlocked));
}
