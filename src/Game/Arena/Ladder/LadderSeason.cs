namespace Game;

/// <summary>Takes the hero from one season of the ladder into the next.</summary>
static class LadderSeason
{
    static DataPlayer Hero => Hub.currentDataPlayer!;

    /// <summary>Pays the prize and marks the season in one save, as the server would tell it again. False while there is no room.</summary>
    public static bool Take(PlayerRewardLadder reward, int season)
    {
        var isPaid = Ledger.AddResource(
            new(TypeResourcesValue.LadderPoint, reward.lp), ItemSources.LadderSeasonReward, $"{reward.cr}", isBuy: false);
        if (!isPaid) return false;
        Hero.numTurnBattleLadderBuyOnSeason = 0;
        Begin(season);
        return true;
    }

    public static void Begin(int season)
    {
        ServerModuleLadder.ForgetStrangers();
        Hero.countDataBuyShopLadder = [];
        Hero.lastSeasonLadder = season;
    }
}
