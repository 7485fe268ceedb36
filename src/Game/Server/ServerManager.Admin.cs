/*
 * Turns console commands into requests on admin routes and logs how each one ended. Most commands
 * only build form fields as text and hand them to Order, which checks MayOrder, asks the server
 * and logs the result code. SendUpdateVersion does the same by itself, because its routes have
 * another type of answer. The commands return before the answer is there, so the result shows up
 * in the log later. No command handles the password: Send adds it to the form.
 */
namespace Game;

/// <summary>
/// Commands of the developer console for whoever runs the server. The password comes from the environment,
/// and players' builds never send it.
/// </summary>
public partial class ServerManager
{
    /// <summary>
    /// Both the values to compare with and the words shown when the platform is wrong.
    /// </summary>
    const string Android = "Android", Ios = "iOS";

    [Command("shuts a player out of the server", Asks = true)]
    public void SendBanUser(string id) => Order("BanUser", Routes.Ban, ("id", id), ("ch", $"{true}"));

    [Command("lets a player back on the server")]
    public void SendUnbanUser(string id) => Order("UnbanUser", Routes.Unban, ("id", id));

    [Command("makes the server forget all players, their fights and scores", Asks = true)]
    public void SendResetDB() => Order("SendResetDB", Routes.ResetDatabase);

    [Command("closes the server to all players, or opens it again", Asks = true)]
    public void SendSetLock(bool isLock) => Order("SetLock", Routes.LockServer, ("lock", $"{isLock}"));

    [Command("hides gift codes from all who play on the server, or shows them again", Asks = true)]
    public void SetLockIos(bool isLock) => Order("SetLockIos", Routes.SetLock, ("lo", $"{isLock}"));

    [Command("keeps out all games on this server that are older than force, and nags those older than current", Asks = true)]
    public void SendSetVersion(int platform, string current, string force) => Order("SendUpdateVersion", Routes.SetVersion,
        ("pf", $"{platform}"), ("cv", $"{UtilityGame.ConvertVersionToNumber(current)}"), ("fv", $"{UtilityGame.ConvertVersionToNumber(force)}"));

    [Command("sets the version that the server names, for Android or iOS")]
    public void SendUpdateVersion(string platform, string version)
    {
        // Case counts: "iOS" and any text that ends in it pass, "ios" and "android" don't. The
        // platform itself isn't sent, it only picks the route.
        if (platform != Android && !platform.EndsWith(Ios, StringComparison.Ordinal)) Log.Info($"A platform is {Android} or {Ios}.");
        else if (MayOrder())
            Ask(platform == Android ? Routes.SetVersionText : Routes.SetVersionTextIos,
                (code, answer) => Log.Info($"CurrentVersion: {answer?.ve} ({(ErrorCode)code})"), ("ve", version));
    }

    [Command("sets the arena's week on the server: 14 digits each, in UTC")]
    public void SendSetTimeArena(string timeStart, string timeEnd) =>
        Order("SetTimeArena", Routes.SetArenaTime, ("ts", timeStart), ("te", timeEnd));

    [Command("sets the number of the arena's week on the server, and when it began")]
    public void SendUpdateSession(string timeStart, int numberSession) =>
        Order("UpdateSession", Routes.SetSession, ("ti", timeStart), ("ns", $"{numberSession}"));

    [Command("sets the server's text about the arena's prizes")]
    public void SendUpdateRewarded(string rewarded) => Order("UpdateRewarded", Routes.SetRewarded, ("rw", rewarded));

    [Command("lets a used gift code work once more on the server")]
    public void UnlockGiftCode(string id) => Order("UnlockGiftCode", Routes.UnlockGiftCode, ("id", id));

    [Command("makes the server read its settings again")]
    public void SendUpdateConfigFromDB() => Order("UpdateConfig", Routes.ReloadConfig);

    [Command("makes the server write its log to a file")]
    public void SendWriteLog() => Order("WriteLog", Routes.WriteLog);

    [Command("makes the server put its boards in order now")]
    public void ForceUpdateRanking() => Order("SendForceUpdateRanking", Routes.UpdateRankings);

    /// <summary>
    /// `what` is only the label in the log, as in "BanUser: True (Success)". The span can't outlive
    /// this call, so Ask copies the form into an array before the request runs, and the callback
    /// must not use it.
    /// </summary>
    void Order(string what, Route<Answer> route, params ReadOnlySpan<(string Key, string Value)> form)
    {
        if (MayOrder()) Ask(route, (code, _) => Log.Info($"{what}: {IsDone((ErrorCode)code)} ({(ErrorCode)code})"), form);
    }

    /// <summary>
    /// Two codes count as success. Any other, also the one for no answer, is logged as False with
    /// its name or number.
    /// </summary>
    static bool IsDone(ErrorCode code) => code is ErrorCode.Success or ErrorCode.Server_Success;

    /// <summary>False when these commands can't be used here. The console says why.</summary>
    static bool MayOrder()
    {
        // Without a config yet the order may pass, because Exchange waits up to `Opening` seconds
        // for one. Send then checks MayAdminister again, so an order that isn't allowed ends as
        // Answer.Disconnected.
        if (Config.Instance == null || MayAdminister(Config.Instance)) return true;
        Log.Info($"That takes a developer's build, and {Config.AdminVariable} in its environment.");
        return false;
    }
}
