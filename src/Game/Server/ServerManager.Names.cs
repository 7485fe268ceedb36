namespace Game;

/// <summary>The hero's name, and what he may do among others.</summary>
public partial class ServerManager
{
    const int Desktop = 0;
    const int Locked = 1, Unlocked = 0;
    public const int NoAnswer = -2;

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

    /// <summary>Takes the name for the hero, unless somebody else has it.</summary>
    public void CheckRequiredChangeName(string id, string nameUser, Action<int> told) => Ask(Routes.TakeName, (code, _) =>
    {
        if (code == Answer.Disconnected) GetErrorCode(code);
        told(code);
    }, ("id", id), ("na", nameUser), Account);

    /// <summary>Heroes of one account may share a name.</summary>
    static (string, string) Account => ("ac", Hub.dataCreatePlayer?.GetSocialId() ?? "");

    /// <summary>Tells that a hero was deleted: others don't meet him any more, and his name is free.</summary>
    public void TellFarewell(string id) => Tell(new(Routes.Farewell, ("id", id)));

    /// <summary>The hero who asked last is banned.</summary>
    public bool isBanned;

    /// <summary>Asks whether the hero may fight others now.</summary>
    public void CheckValidJoinPVP(string id, string name, Action<int> told)
    {
        isBanned = false;
        if (!UtilityGame.IsNameValid(name))
        {
            told((int)ErrorCode.Change_Name);
            return;
        }
        Ask(Routes.Join, (code, answer) =>
        {
            Hub.IsAdmin = Application.Current.Host.ForDevelopers && answer is { iad: true };
            isBanned = answer is { ban: true };
            if (code == Answer.Good) EndMaintenance();
            told(code);
        }, ("id", id), ("na", name), Account, ("vs", Application.Current.Host.Version), ("pf", $"{Desktop}"));
    }

    /// <summary>Asks which versions the server accepts. Answers with nothing when it doesn't say.</summary>
    public void SendGetVersion(Action<VersionRequiredData?> told) =>
        Ask(Routes.Version, (code, answer) => told(code == Answer.Good ? answer : null), ("pf", $"{Desktop}"));

    /// <summary>Asks whether gift codes are locked: 1 when they are, 0 when not, -2 without an answer.</summary>
    public void GetLockIos(Action<int> told) =>
        Ask(Routes.Lock, (code, answer) => told(code != Answer.Good ? NoAnswer : answer!.lo ? Locked : Unlocked));
}
