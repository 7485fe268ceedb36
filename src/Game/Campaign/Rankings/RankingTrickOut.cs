namespace Game;

/// <summary>The ten who came furthest through the trick rounds.</summary>
public sealed class RankingTrickOut : Component
{
    public SceneObject gridParent = null!;

    /// <summary>Shown instead while the server can't be reached.</summary>
    public SceneObject textStory = null!;

    /// <summary>Invites the player to be the first. Without a profile he can't be: his rounds aren't sent.</summary>
    public SceneObject none = null!;

    public TopRankView[] viewTopTrick = [];

    public void GetRank()
    {
        var query = new RankPostData { type = RankType.TrickMode, limit = viewTopTrick.Length };
        if (RankHelper.Known(query) is { } known) Show(known);
        else gridParent.On = textStory.On = none.On = false;
        RankHelper.GetRankData(query, told =>
        {
            if (this.IsAlive()) Show(told);
        });
    }

    void Show(RankResultData? board)
    {
        gridParent.On = board is { users.Count: > 0 };
        textStory.On = board == null;
        none.Get<Localize>()!.localizationKey = Hub.NotLogged() ? "rounds_unknown" : "be_the_first";
        none.On = board is { users.Count: 0 };
        for (var place = 0; place < viewTopTrick.Length; place++)
            viewTopTrick[place].ShowTrick(board?.users.Find(user => user.Rank == place));
    }
}
