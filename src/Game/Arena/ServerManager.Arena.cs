namespace Game;

/// <summary>Asks the server about the arena's week, its board, and opponents.</summary>
public partial class ServerManager
{
    const int MaxTimeLeaderBoardRequest = 30;

    /// <summary>The end of the arena's week. In the past until the server has told it.</summary>
    public DateTime endOfWeek;

    /// <summary>Seconds until the end of the week.</summary>
    public int cooldownTime => (int)Math.Max((endOfWeek - Today.Now).TotalSeconds, 0);
    public ServerTime? serverTime;

    /// <summary>The last board, and the player for whom it was made.</summary>
    LeaderBoardData? leaderboardData;
    string leaderboardOf = "";
    int cooldownLeaderBoardRequest;

    /// <summary>Sends the hero as he is now, so that others can meet him. Heroes on trial aren't sent.</summary>
    public void SendEndBattle(EndBattleData data, Action<int, bool>? told, bool isNoti)
    {
        if (Hub.isTryingHero) return;
        Tell(new(Routes.BattleEnd,
            ("id", data.id), ("na", data.na), ("lv", $"{data.lv}"), ("lel", $"{data.lel}"), ("wel", $"{data.wel}"), ("bc", $"{data.bc}"),
            ("bw", $"{data.bw}"), ("bs", $"{data.bs}"), ("wr", data.wr.ToString(System.Globalization.CultureInfo.InvariantCulture)), ("dt", data.dt)) { standingOf = data.id }, code =>
        {
            if (isNoti && code != Answer.Disconnected) GetErrorCode(code);
            told?.Invoke(code == Answer.Disconnected ? (int)ErrorCode.Time_Out : code, true);
        });
    }

    public void FindMatching(string id, Action<int, FindMatchingData?> told) => Ask(Routes.Matching, (code, answer) =>
    {
        if (code == Answer.Good && !IsHero(answer!.dt)) code = Answer.Disconnected;
        GetErrorCode(code);
        if (code == Answer.Disconnected) told((int)ErrorCode.Normal_Error, null);
        else told(code, answer);
    }, ("id", id));

    static bool IsHero(string packed) => Packed.Read<DataPlayerInGamePlay>(packed) != null;

    /// <summary>Answers with the board, or with nothing. A board is kept for a while.</summary>
    public void GetLeaderBoard(string id, Action<LeaderBoardData?> told)
    {
        if (cooldownLeaderBoardRequest > 0 && leaderboardOf == id)
        {
            told(leaderboardData);
            return;
        }
        Ask(Routes.Leaderboard, (code, answer) =>
        {
            if (code == Answer.Good && !(IsHero(answer!.t3.t0) && IsHero(answer.t3.t1) && IsHero(answer.t3.t2))) code = Answer.Disconnected;
            GetErrorCode(code);
            if (code == Answer.Good) Keep(answer!, id);
            told(code == Answer.Good ? answer : null);
        }, ("id", id));
    }

    void Keep(LeaderBoardData board, string id)
    {
        (leaderboardData, leaderboardOf, cooldownLeaderBoardRequest) = (board, id, MaxTimeLeaderBoardRequest);
        Cancel(CoolDownLeaderBoardRequest);
        Every(1, 1, CoolDownLeaderBoardRequest, real: true);
    }

    void CoolDownLeaderBoardRequest()
    {
        if (--cooldownLeaderBoardRequest <= 0) Cancel(CoolDownLeaderBoardRequest);
    }

    public void GetLastRank(string id, Action<int, int> told) => Ask(Routes.LastRank, (code, answer) =>
    {
        GetErrorCode(code);
        told(code, answer?.rk ?? 0);
    }, ("id", id));

    /// <summary>Answers with the number of the arena's week; 0 when there is none now.</summary>
    public void GetSessionInPVP(Action<int> told) => Ask(Routes.ArenaSession, (code, answer) =>
    {
        GetErrorCode(code);
        told(code == Answer.Good && ObjectDataManager.Instance.managerPvpData is { listPrizeRankWeekData.Count: > 0 } ? answer!.ss : 0);
    });

    public void GetTimeArena() => Ask(Routes.ArenaTime, (code, answer) =>
    {
        if (code == (int)ErrorCode.Maintain) isMaintain = true;
        if (code != Answer.Good
            || !TimeText.TryRead(answer!.ti, out var now)
            || !TimeText.TryRead(answer.te, out var end)) return;
        serverTime = new(answer.ts, answer.te);
        endOfWeek = Today.Now + (end - now);
    });
}
