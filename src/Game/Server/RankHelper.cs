namespace Game;

/// <summary>Sends results to the boards of the game server, and reads them.</summary>
public static class RankHelper
{
    const int RoundWorth = 1_000_000, FullTime = 100_000, MostPoints = 2_147_000_000, EndlessRun = 2_000_000_000;

    sealed class Told
    {
        public readonly Dictionary<(RankType, int), RankResultData> Boards = [];
    }

    static Dictionary<(RankType, int), RankResultData> Boards => Application.State<Told>().Boards;

    /// <summary>Needs an account. The server keeps the best result of each hero.</summary>
    public static void SentRankPointToServer(RankType type, int value, int board)
    {
        if (Hub.isTryingHero || Hub.NotLogged() || Hub.currentDataPlayer is not { } hero || !IsForBoard(type, value, board)) return;
        DataCreatePlayer.MakeKnown(Hub.selectedSlotId);
        ServerManager.Instance.UpdateRanking(Records.Write(new UserRanking
        {
            tr = (int)type,
            id = hero.GetPVPId(),
            na = hero.namePVP != "" ? hero.namePVP : hero.Name,
            hi = Hub.selectedHeroId,
            lv = hero.Level,
            rp = value,
            mp = board,
        }));
    }

    /// <summary>False when the result is worse than the last place of a full board. In the campaign less time is better.</summary>
    static bool IsForBoard(RankType type, int value, int board) =>
        Boards.GetValueOrDefault((type, board)) is not { minPoint: > 0 and var last } || (type == RankType.Campaign ? value < last : value > last);

    /// <summary>The board as it was last read in this run. Nothing before that.</summary>
    public static RankResultData? Known(RankPostData query) => Boards.GetValueOrDefault((query.type, query.mapId));

    /// <summary>Answers with nothing when the server can't be reached.</summary>
    public static void GetRankData(RankPostData query, Action<RankResultData?> callback) =>
        ServerManager.Instance.GetRanking((int)query.type, query.limit, query.mapId, result =>
        {
            if (result.er == Answer.Good)
            {
                CallByPresentNames(result.data.users);
                Boards[(query.type, query.mapId)] = result.data;
            }
            callback(result.er == Answer.Good ? result.data : null);
        });

    /// <summary>Results keep the names with which they were sent, and the player's heroes may have taken others for the arena.</summary>
    static void CallByPresentNames(List<RankMapData> users)
    {
        foreach (var user in users)
            if (Hub.dataCreatePlayer!.OwnHero(user.UserId) is { } own) user.Name = own.Name;
    }

    /// <summary>The number of a campaign stage's board.</summary>
    public static int BoardOf(TypeLevelMap difficulty, int map, int stage) => (int)difficulty * 1_000_000 + map * 1000 + stage;

    /// <summary>More rounds always count more than less time.</summary>
    public static int PointsOfTrick(int round, int seconds) =>
        (int)Math.Min((long)round * RoundWorth + Math.Clamp(FullTime - seconds, 0, FullTime), MostPoints);

    public static string RoundOfTrick(int points) => points >= EndlessRun ? "1999+" : $"{points / RoundWorth}";

    public static string TimeOfTrick(int points) => points % RoundWorth is > 0 and var left
        ? TimeText.Short(FullTime - left)
        : TimeText.Short(FullTime - 1) + "+";
}
