namespace Game;

/// <summary>The three longest survival runs, among which the present one climbs.</summary>
public sealed class RankingSurvivalIn : Component
{
    public SceneObject panelRank = null!;
    public TopRankView[] viewTopSurvival = [];

    RankMapData own = new();
    List<RankMapData>? listData;

    /// <summary>Without an account, or an answer, there is no board.</summary>
    protected override void OnStarted()
    {
        panelRank.On = false;
        if (Hub.isTryingHero || Hub.NotLogged() || Hub.currentDataPlayer is not { } hero) return;
        own = new() { UserId = hero.GetPVPId(), Name = hero.namePVP != "" ? hero.namePVP : hero.Name };
        var query = new RankPostData { type = RankType.Survival, limit = viewTopSurvival.Length };
        RankHelper.GetRankData(query, board =>
        {
            if (board == null || !this.IsAlive()) return;
            listData = board.users;
            if (listData.Find(user => user.UserId == own.UserId) is { } best) own = best;
            else listData.Add(own);
            panelRank.On = true;
            Every(0, 1, Climb);
        });
    }

    void Climb()
    {
        own.Point = Math.Max(own.Point, ManagerModeBase.Instance.TotalTimePlay);
        // Equal times put the player behind the others.
        var order = listData!.OrderByDescending(user => user.Point).ThenBy(user => user == own).ToList();
        for (var place = 0; place < viewTopSurvival.Length; place++)
            viewTopSurvival[place].Show(order.ElementAtOrDefault(place), isOwn: order.ElementAtOrDefault(place) == own);
    }
}
