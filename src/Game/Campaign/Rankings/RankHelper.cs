namespace Game;

/// <summary>Best results, as the game server keeps them.</summary>
public static class RankHelper
{
    const int RoundWorth = 1_000_000, FullTime = 100_000, MostPoints = 2_147_000_000;

    static GameManager Hub => GameManager.Instance;

    /// <summary>Only who is signed in has a place there. The server keeps the best result of each hero.</summary>
    public static void SentRankPointToServer(RankType type, int value, int board)
    {
        if (Hub.isTryingHero || Hub.NotLogged() || Hub.currentDataPlayer is not { } hero) return;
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

    /// <summary>An empty board where there is none to be had.</summary>
    public static void GetRankData(RankPostData query, Action<RankResultData> callback) =>
        ServerManager.Instance.GetRanking((int)query.type, query.limit, query.mapId, result => callback(result.data));

    /// <summary>Of a campaign stage.</summary>
    public static int BoardOf(TypeLevelMap difficulty, int map, int stage) => (int)difficulty * 1_000_000 + map * 1000 + stage;

    /// <summary>The furthest round counts first, then the time.</summary>
    public static int PointsOfTrick(int round, int seconds) =>
        (int)Math.Min((long)round * RoundWorth + Math.Clamp(FullTime - seconds, 0, FullTime), MostPoints);
}
