/*
 * Console commands that hand a request to the game server together with a callback, which logs the
 * answer when it comes. Simple requests go through Server.Ask with a route; the others go through
 * the server's modules, its own methods or RankHelper. Answer codes are mostly cast to ErrorCode,
 * so that the log shows names. RequestTime differs: it keeps its state in the component and runs a
 * routine that asks again at each frame until the command is repeated.
 */
namespace Game;

/// <summary>Lets testers send requests to the game server by hand.</summary>
public sealed partial class TestServer : Component
{
    const int Counters = 5, Year = 366;

    static ServerManager Server => ServerManager.Instance;

    /// <summary>
    /// Takes the label now and returns the callback that gets the code later, so one helper serves
    /// different requests.
    /// </summary>
    static Action<int> Tell(string what) => code => Log.Info($"{what}: {(ErrorCode)code}");

    [Command("asks the server for its time")]
    static void GetTime() => Server.GetTime(static time => Log.Info($"Time: {time}"));

    /// <summary>
    /// Counts answers, not requests, and goes on from its last number when the asking is switched
    /// on again.
    /// </summary>
    int countTime;
    Routine? asking;

    [Command("asks the server for its time at each frame, until it is called again")]
    void RequestTime()
    {
        // Stop leaves the field set, so the next line still sees that a routine was there and
        // clears it instead of starting another. The first call starts, the second stops, the
        // third starts anew.
        asking?.Stop();
        asking = asking == null ? Run(AskForTime()) : null;
    }

    IEnumerator<Wait> AskForTime()
    {
        while (true)
        {
            // The loop doesn't wait for the answer, so several requests may be under way at once.
            Server.GetTime(time => Log.Info($"{++countTime}-{time}"));
            yield return Wait.Frame;
        }
    }

    /// <summary>
    /// The week is read only after a good code; otherwise the code alone is logged.
    /// </summary>
    [Command("asks the server for the start and the end of the arena's week, and its time")]
    static void GetTimeEnd() => Server.Ask(Routes.ArenaTime, static (code, week) =>
        Log.Info(code != Answer.Good ? $"Time End: {(ErrorCode)code}" : $"Time End: {week!.ts}, {week.te}, {week.ti}"));

    [Command("asks the server for the version that it names")]
    static void GetVersion() => Server.Ask(Routes.ArenaVersion, static (code, answer) => Log.Info($"Version: {answer?.ve} ({(ErrorCode)code})"));

    [Command("asks the server for its text about the arena's prizes")]
    static void GetRewarded() => Server.Ask(Routes.ArenaReward, static (code, answer) => Log.Info($"Rewarded: {answer?.rw} ({(ErrorCode)code})"));

    [Command("asks the server whether it hides gift codes: 1, 0, or -2 without an answer")]
    static void GetLockIos() => Server.GetLockIos(static isLocked => Log.Info($"GetLockIos: {isLocked}"));

    /// <summary>
    /// Only the answer's code is told; its content is dropped.
    /// </summary>
    [Command("asks the server whether a gift code still works")]
    static void CheckGiftCode(string id) => Server.Ask(Routes.GiftCode, static (code, _) => Tell("GiftCode")(code), ("id", id));

    [Command("asks the server for the first ten of a board")]
    static void SendGetRanking(RankType board = RankType.Campaign, int map = 0) =>
        RankHelper.GetRankData(new() { type = board, mapId = map }, static found =>
            Log.Info("Ranking: " + (found == null ? "no answer" : string.Join(", ", found.users.Select(static user => $"{user.Name} {user.Point}")))));

    [Command("asks the server for the hero of a player")]
    static void GetDataBattlebyId(string id) => Server.ModuleFriend.GetDataBattlebyId(id, static (code, hero) =>
        Log.Info(hero == null ? $"Hero: {code}" : $"Hero: {hero.n}, level {hero.l + 1}"));

    /// <summary>
    /// A missing answer or group counts as 0 heroes, so the code in brackets is needed to tell a
    /// failure from an empty group.
    /// </summary>
    [Command("asks the server whom a player meets on the ladder")]
    static void GetGroup(string id) => Server.Ask(Routes.LadderMembers, static (code, answer) =>
        Log.Info($"Group: {Packed.Read<AllDataGroupMem>(answer?.dt ?? "")?.ldtu.Count ?? 0} heroes ({(ErrorCode)code})"), ("id", id));

    [Command("asks the server for the ladder's boards")]
    static void GetLeaderBoard() => Server.ModuleLadder.GetLeaderBoardLadder(static (code, board) =>
        Log.Info($"Ladder: {board?.wll.dt.Length ?? 0} heroes ({(ErrorCode)code})"));

    [Command("asks the server for the ladder's season")]
    static void GetTimmeLadder() => Server.ModuleLadder.GetTimeEndLadder(static (code, season) =>
        Log.Info(season == null ? $"Season: {(ErrorCode)code}" : Records.Write(season)));

    /// <summary>
    /// Asks first and reads the events from ModuleEvent only after a good code. IsEnable filters
    /// the kinds before Days is called, which relies on a start time being there.
    /// </summary>
    [Command("asks the server which live events run, and how long")]
    static void GetEvent() => Server.ModuleEvent.GetCurrentEvent(static code => Log.Info("Events: " + (code == Answer.Good
        ? string.Join(", ", Enum.GetValues<LimitedEventType>().Where(Server.ModuleEvent.IsEnable).Select(Days))
        : $"{(ErrorCode)code}")));

    static string Days(LimitedEventType kind)
    {
        var run = Server.ModuleEvent.GetTimeStartEvent(kind, null)!;
        // An event longer than 366 days counts as lasting: 400 days give "always", while 7 days
        // with 3 left give "3 of 7 days more".
        return run.GetTotalDayEvent() > Year ? $"{kind} always" : $"{kind} {run.GetRemainingDay(Today.Now)} of {run.GetTotalDayEvent()} days more";
    }

    /// <summary>
    /// Adds 1 to a counter drawn from 0 to 4, as the upper bound is left out.
    /// </summary>
    [Command("tells the server of one more purchase in the event that counts them for all players")]
    static void AddEventCount() =>
        Server.ModuleEvent.AddEventCount(LimitedEventType.EventSpend, Dice.Between(0, Counters), 1, Tell("EventCount"));
}
