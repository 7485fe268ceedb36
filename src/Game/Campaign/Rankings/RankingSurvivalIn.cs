namespace Game;

/// <summary>The three longest survival runs, among which the present one climbs.</summary>
public sealed class RankingSurvivalIn : Component
{
    /// <summary>What a row plays as the player comes to it, and the one below it.</summary>
    public const string Climbs = "Climbs", GivesWay = "Gives way";

    public SceneObject panelRank = null!;
    public TopRankView[] viewTopSurvival = [];

    public Motion[] animationsIn = [];

    /// <summary>The best place that he has had in this run, from 0.</summary>
    int currentRank;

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
            // Who isn't among them yet begins below them all.
            currentRank = listData.FindIndex(user => user.UserId == own.UserId) is >= 0 and var known ? known : Math.Max(listData.Count, 1);
            if (currentRank < listData.Count) own = listData[currentRank];
            else listData.Add(own);
            panelRank.On = true;
            Every(0, 1, Climb);
        });
    }

    void Climb()
    {
        var battle = ManagerModeBase.Instance;
        own.Point = Math.Max(own.Point, battle.TotalTimePlay);
        own.Level = battle.mController?.Level.Lv ?? own.Level;
        // Equal times put the player behind the others.
        var order = listData!.OrderByDescending(user => user.Point).ThenBy(user => user == own).ToList();
        for (var place = 0; place < viewTopSurvival.Length; place++)
            viewTopSurvival[place].Show(order.ElementAtOrDefault(place), isOwn: order.ElementAtOrDefault(place) == own);
        var reached = order.IndexOf(own);
        if (reached >= currentRank) return;
        currentRank = reached;
        animationsIn.ElementAtOrDefault(reached)?.Play(Climbs);
        animationsIn.ElementAtOrDefault(reached + 1)?.Play(GivesWay);
    }
}
