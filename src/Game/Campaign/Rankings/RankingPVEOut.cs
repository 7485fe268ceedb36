namespace Game;

/// <summary>The three fastest heroes of a stage.</summary>
public sealed class RankingPVEOut : Component
{
    public TopRankView[] viewTopPVE = [];

    /// <summary>Invites the player to be the first.</summary>
    public SceneObject none = null!;

    int key;

    public void GetRankPVE(TypeLevelMap difficulty, int mapId, int stageId)
    {
        var board = key = RankHelper.BoardOf(difficulty, mapId, stageId);
        var isWon = MapLevelManager.Instance.GetDataStage(difficulty, mapId, stageId) != null;
        var query = new RankPostData { type = RankType.Campaign, limit = viewTopPVE.Length, mapId = board };
        Show(RankHelper.Known(query), isWon);
        RankHelper.GetRankData(query, told =>
        {
            if (told != null && this.IsAlive() && key == board) Show(told, isWon);
        });
    }

    /// <summary>An empty board is hidden when the player has won the stage: he can't be invited to be the first.</summary>
    void Show(RankResultData? board, bool isWon)
    {
        for (var place = 0; place < viewTopPVE.Length; place++) viewTopPVE[place].Show(board?.users.Find(user => user.Rank == place));
        var isEmpty = board is not { users.Count: > 0 };
        none.On = board != null && isEmpty && !isWon;
        Object.On = !isEmpty || none.On;
    }
}
