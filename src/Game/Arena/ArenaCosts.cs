namespace Game;

/// <summary>What the arena takes. A fight counts from the moment when the opponent is shown: leaving him costs points.</summary>
static class ArenaCosts
{
    static DataPlayer Hero => Hub.currentDataPlayer!;
    static ManagerPVPData Rules => ObjectDataManager.Instance.managerPvpData;

    /// <summary>Pays the stamina for a fight. False when the player lacks it.</summary>
    public static bool PayFight(int stamina) =>
        PaidFight.Note(() => Purchase.Try(new(TypeResourcesValue.Stamina, stamina), ItemSources.PlayPVP, "", static () => { }), TypeMode.PVPMode);

    /// <summary>Settles a fight that was broken off: it counts as lost, with its bets. Returns what was paid.</summary>
    public static (int Gold, int Soul) Settle()
    {
        LoseElo(Rules.eloLose);
        var paid = Bets.Lose(Hero.goldBet, Hero.soulBet);
        Hero.SettlePVP();
        return paid;
    }

    /// <summary>Pays for the next opponent. Called when he is there, so that nobody pays for none.</summary>
    public static void FindNext(int gems)
    {
        if (gems > 0) Ledger.SubResource(new(TypeResourcesValue.Soul, gems), ItemSources.FindNextPVP, "");
        LoseElo(Rules.eloFindNext);
        Hero.battleStreak = 0;
        Hero.numFindNextToday++;
    }

    public static void Quit()
    {
        Hero.isPlayingBattlePVP = false;
        LoseElo(Rules.eloQuit);
    }

    static void LoseElo(int points)
    {
        Hero.EloLifeTime -= points;
        Hero.EloWeek -= points;
    }
}
