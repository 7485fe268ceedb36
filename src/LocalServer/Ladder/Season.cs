namespace LocalServer;

/// <summary>How a season ends for a player, and a new one begins.</summary>
static class Season
{
    static DataRankLadder Ranks => ObjectDataManager.Instance.rankladderData;

    /// <summary>He may have been away for days.</summary>
    public static void Begin(this LadderPlayer player)
    {
        if (player.season >= Calendar.Season) return;
        if (player.fights > 0) player.lastFought = player.season;
        if (player.beaten.Count > 0) Settle(player);
        player.season = Calendar.Season;
        player.firstPower = player.hero.po;
        player.fights = player.defeats = 0;
        player.beaten = [];
    }

    /// <summary>Nobody falls, and one win is enough for the points of the rank.</summary>
    static void Settle(LadderPlayer player)
    {
        var before = player.rank;
        (player.rank, player.wins) = Ranks.Climb(player.rank, player.wins);
        player.reward = new()
        {
            lp = Ranks[player.rank].rankReward,
            lrr = before,
            cr = player.rank,
            lw = player.beaten.Count,
            lsr = player.season,
        };
        player.toldIn = 0;
    }

    /// <summary>The same for the whole season, should the answer get lost on its way; nothing once a season has passed over it.</summary>
    public static PlayerRewardLadder? Reward(this LadderPlayer player)
    {
        if (player.reward.lp == 0 || player.toldIn > 0 && player.toldIn != player.season) return null;
        player.toldIn = player.season;
        return player.reward;
    }
}
