namespace LocalServer;

/// <summary>Ends a season for a player, and begins the next one.</summary>
static class Season
{
    static DataRankLadder Ranks => ObjectDataManager.Instance.rankladderData;

    /// <summary>Several seasons may have passed since his last visit.</summary>
    public static void Begin(this LadderPlayer player)
    {
        // The clock had run ahead, and what was told then was paid.
        if (player.season > Calendar.Season) (player.season, player.reward.lp) = (Calendar.Season, player.toldIn > 0 ? 0 : player.reward.lp);
        if (player.season == Calendar.Season) return;
        if (player.fights > 0) player.lastFought = player.season;
        if (player.beaten.Count > 0 && player.season != player.reward.lsr) Settle(player);
        player.season = Calendar.Season;
        player.firstPower = player.hero.po;
        player.fights = player.defeats = 0;
        player.beaten = [];
    }

    /// <summary>Ranks never fall. A single win is enough for the prize of the rank.</summary>
    static void Settle(LadderPlayer player)
    {
        var before = player.rank;
        (player.rank, player.wins) = Ranks.Climb(player.rank, player.wins);
        player.reward = new()
        {
            lp = Ranks.GetLadderRankByRank(player.rank).rankReward,
            lrr = before,
            cr = player.rank,
            lw = player.beaten.Count,
            lsr = player.season,
        };
        player.toldIn = 0;
    }

    /// <summary>The prize. It is told again for the whole season, should the answer get lost, and never after that.</summary>
    public static PlayerRewardLadder? Reward(this LadderPlayer player)
    {
        if (player.reward.lp == 0 || player.toldIn > 0 && player.toldIn != player.season) return null;
        player.toldIn = player.season;
        return player.reward;
    }
}
