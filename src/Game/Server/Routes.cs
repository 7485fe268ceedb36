/*
 * Lists the addresses that the game can ask, each with the type its answer is read as and the
 * password it needs. ServerManager.Send turns a route into a request: it gets the full address
 * from the config, puts the password first in the form under `PasswordField`, and refuses an admin
 * route unless MayAdminister allows it. A form with any field goes out as a POST and an empty one
 * as a GET, so a password field alone is enough for a POST. `All` finds the fields by reflection,
 * and letters use it to get from a kept path back to its route.
 */
namespace Game;

/// <summary>A route of the game server. `PasswordField` names the form field for its password, if it needs one.</summary>
/// <param name="ForAdmin">Needs the password of whoever runs the server, and a developer's build.</param>
public abstract record Route(string Path, string PasswordField, bool ForAdmin);

/// <summary>A route with the type of its answer.</summary>
public sealed record Route<T>(string Path, string PasswordField = "", bool ForAdmin = false) : Route(Path, PasswordField, ForAdmin)
    where T : Answer;

/// <summary>A route whose answer is plain text.</summary>
public sealed record TextRoute(string Path) : Route(Path, "", ForAdmin: false);

/// <summary>All routes. Game and built-in server share this list.</summary>
public static class Routes
{
    /// <summary>
    /// GetTime passes no form fields and the route has no password, so this goes out as a GET.
    /// </summary>
    public static readonly Route<TimeData> Time = new("/pvp/time");
    public static readonly Route<NameData> RandomName = new("/pvp/get_name_random");
    public static readonly Route<Answer> CheckName = new("/pvp/check_name");
    public static readonly Route<Answer> TakeName = new("/pvp/check_require_change_name");
    /// <summary>
    /// TellFarewell sends this as a letter, and a letter is matched to its route by path among
    /// those of type Route&lt;Answer&gt;. With another path or answer type here, letters still
    /// waiting from an earlier run would find no route and be dropped.
    /// </summary>
    public static readonly Route<Answer> Farewell = new("/pvp/farewell");
    public static readonly Route<ResultValidPVP> Join = new("/pvp/valid_join_pvp");
    public static readonly Route<GetLockIosData> Lock = new("/pvp/get_lock_ios");

    /// <summary>
    /// Only the name of the field stands here. Send adds the value, PasswordServer from the
    /// secrets, so callers must not put "pa" in their own form.
    /// </summary>
    public static readonly Route<Answer> BattleEnd = new("/pvp/battle_end", "pa");
    public static readonly Route<FindMatchingData> Matching = new("/pvp/matching");
    public static readonly Route<LeaderBoardData> Leaderboard = new("/pvp/leaderboard");
    public static readonly Route<LastRankData> LastRank = new("/pvp/last_rank");
    public static readonly Route<TimeArenaData> ArenaTime = new("/pvp/get_time_arena");
    public static readonly Route<SessionData> ArenaSession = new("/pvp/get_session");
    public static readonly Route<RewardedData> ArenaReward = new("/pvp/get_rewarded");
    public static readonly Route<Answer> GiftCode = new("/pvp/check_giftcode");
    public static readonly Route<VersionData> ArenaVersion = new("/pvp/get_version");

    public static readonly Route<Answer> LadderSnapshot = new("/ladder/update_player_data", "pa");
    public static readonly Route<DataLadderResult> LadderMembers = new("/ladder/get_group");
    public static readonly Route<Answer> LadderResult = new("/ladder/update_win_lose", "pa");
    public static readonly Route<DataResult> LadderBoard = new("/ladder/get_leaderboard", "pa");
    public static readonly Route<TimeAndSesionLadder> LadderTime = new("/ladder/get_time_ladder");
    public static readonly Route<DataResult> LadderReward = new("/ladder/get_reward_ladder");
    public static readonly Route<AllRewardLadder> LadderRewards = new("/ladder/get_all_reward");
    public static readonly Route<Answer> LadderBefore = new("/ladder/check_on_last_ladder");

    public static readonly Route<DataResult> DuelHero = new("/duel/find", "pa");
    public static readonly Route<SearchResult> DuelSearch = new("/duel/find_by_name", "pa");
    public static readonly Route<DataResult> DuelHeroes = new("/duel/find_by_list_id", "pa");
    /// <summary>
    /// Goes out as a letter too. The password is added at each sending and isn't among the letter's
    /// fields, so a repeated letter carries the password that is configured by then.
    /// </summary>
    public static readonly Route<Answer> DuelResult = new("/duel/update_result", "pa");
    public static readonly Route<Answer> DuelHide = new("/duel/hide_result", "pa");
    public static readonly Route<DataResult> DuelScores = new("/duel/get_current", "pa");
    public static readonly Route<DataResult> DuelScore = new("/duel/find_score", "pa");
    public static readonly Route<TimeDuel> DuelReset = new("/duel/get_time_reset");
    public static readonly Route<TimeDuel> DuelNews = new("/duel/get_last_battle_time");

    public static readonly Route<DataResult> Standings = new("/pvp/get_standings", "pa");
    public static readonly Route<Answer> BringStandings = new("/pvp/bring_standings", "pa");
    public static readonly Route<Answer> HandOver = new("/pvp/hand_over", "pa");

    /// <summary>
    /// Needs no password field, because AskProtected puts the server's password into the encrypted
    /// header, next to a hash of the data. When the cipher isn't ready nothing is sent, and the
    /// caller gets Answer.Disconnected.
    /// </summary>
    public static readonly Route<BackupResult> Backup = new("/backup/backup_data");
    public static readonly Route<BackupData> Restore = new("/backup/restore_data");

    public static readonly Route<Answer> RankingResult = new("/ranking/updateRanking", "pa");
    /// <summary>
    /// The board is text inside the answer and is read in a second step. If that fails, GetRanking
    /// turns a good code into Answer.Disconnected.
    /// </summary>
    public static readonly Route<ResultRequestData> Ranking = new("/ranking/getRanking");
    public static readonly Route<VersionRequiredData> Version = new("/ranking/getVersion");
    public static readonly Route<ExchangeRateResult> LocalPrices = new("/ranking/get_exchange_rate");

    public static readonly Route<Answer> LogException = new("/log/exception");
    public static readonly Route<Answer> LogPurchase = new("/log/transaction");

    public static readonly Route<ServerEventResult> Events = new("/event_time/get_event_current");
    /// <summary>
    /// The field is called "pwd" here instead of "pa", but its value is the same PasswordServer,
    /// since ForAdmin is false.
    /// </summary>
    public static readonly Route<ServerEventResult> EventsToTry = new("/event_time/get_event_current_test", "pwd");
    public static readonly Route<Answer> EventCount = new("/event_time/inc_event_count", "pwd");
    public static readonly Route<ServerEventResult> EventRank = new("/event_time/register_rank", "pwd");

    /// <summary>
    /// Each name in this list is a public field of its own, so `All` finds them one by one. Their
    /// type is Route&lt;Answer&gt; because ServerManager.Order takes no other.
    /// </summary>
    public static readonly Route<Answer>
        SetArenaTime = Admin("/pvp/set_time_arena"),
        SetSession = Admin("/pvp/update_session"),
        SetRewarded = Admin("/pvp/update_rewarded"),
        SetLock = Admin("/pvp/set_lock_ios"),
        LockServer = Admin("/pvp/lock_server"),
        Ban = Admin("/pvp/set_ban"),
        Unban = Admin("/pvp/unban"),
        UnlockGiftCode = Admin("/pvp/unlock_giftcode"),
        ReloadConfig = Admin("/pvp/update_config_fromdb"),
        ResetDatabase = Admin("/pvp/reset_db"),
        WriteLog = Admin("/pvp/write_log_file"),
        UpdateRankings = Admin("/ranking/forceUpdateRanking"),
        SetVersion = Admin("/ranking/updateVersion");

    /// <summary>
    /// These answer with VersionData, so neither Admin nor ServerManager.Order fits them.
    /// SendUpdateVersion asks them directly.
    /// </summary>
    public static readonly Route<VersionData>
        SetVersionText = new("/pvp/update_version", "pa", ForAdmin: true),
        SetVersionTextIos = new("/pvp/update_version_ios", "pa", ForAdmin: true);

    /// <summary>
    /// ForAdmin makes Send use AdminPassword in place of PasswordServer. As a method this can serve
    /// initializers that stand above it, while a static field declared here would still be null
    /// when they run.
    /// </summary>
    static Route<Answer> Admin(string path) => new(path, "pa", ForAdmin: true);

    /// <summary>The same data from a file, and from a script that is told which game asks.</summary>
    public static readonly TextRoute
        DynamicDataFile = new("/event_time/dynamic_data.dat"),
        DynamicData = new("/event_time/get_dynamic_data");

    /// <summary>
    /// Reflects anew on each call. GetFields returns the public fields, constants included, so a
    /// public field here that isn't a Route would make the cast throw during enumeration.
    /// </summary>
    public static IEnumerable<Route> All => typeof(Routes).GetFields().Select(route => (Route)route.GetValue(null)!);
}
