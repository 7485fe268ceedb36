namespace Game;

/// <summary>The boards of the campaign, the survival runs and the trick rounds.</summary>
public partial class ServerManager
{
    /// <summary>Sends a <see cref="UserRanking"/> as text. The answer isn't needed.</summary>
    public void UpdateRanking(string data) =>
        Tell(new(Routes.RankingResult, ("data", data)));

    public void GetRanking(int typeRanking, int sizeLeaderboard, int mapId, Action<ResultRequestRank> told) =>
        Ask(Routes.Ranking, (code, answer) => told(new()
        {
            er = Records.TryRead<RankResultData>(answer?.data, out var board) || code != Answer.Good ? code : Answer.Disconnected,
            data = board ?? new(),
        }), ("tr", $"{typeRanking}"), ("sl", $"{sizeLeaderboard}"), ("mp", $"{mapId}"));
}
