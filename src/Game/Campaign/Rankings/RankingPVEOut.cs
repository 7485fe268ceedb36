namespace Game;

/// <summary>The three fastest heroes of a stage.</summary>
public sealed class RankingPVEOut : Component
{
    public TopRankView[] viewTopPVE = [];

    /// <summary>Invites to be the first.</summary>
    public SceneObject none = null!;

    readonly Dictionary<int, RankResultData> dataRank = [];
    int key;

    public void GetRankPVE(TypeLevelMap difficulty, int mapId, int stageId)
    {
        var board = key = RankHelper.BoardOf(difficulty, mapId, stageId);
        Show(dataRank.GetValueOrDefault(board));
        var query = new RankPostData { type = RankType.Campaign, limit = viewTopPVE.Length, mapId = board };
        RankHelper.GetRankData(query, told =>
        {
            dataRank[board] = told;
            if (this.IsAlive() && key == board) Show(told);
        });
    }

    void Show(RankResultData? board)
    {
        for (var place = 0; place < viewTopPVE.Length; place++) viewTopPVE[place].Show(board?.users.Find(user => user.Rank == place));
        none.On = board is not { users.Count: > 0 };
    }
}
