namespace Game;

/// <summary>What the arena takes. From the moment when an opponent stands there the fight counts: who goes away pays for it.</summary>
static class ArenaCosts
{
    static DataPlayer Hero => Hub.currentDataPlayer!;
    static ManagerPVPData Rules => ObjectDataManager.Instance.managerPvpData;

    /// <summary>False for who is too tired.</summary>
    public static bool PayFight(int stamina) =>
        Purchase.Try(new(TypeResourcesValue.Stamina, stamina), ItemSources.PlayPVP, "", static () => { });

    /// <summary>A fight that was left without an end is lost, with its bets. Answers what was paid.</summary>
    public static (int Gold, int Soul) Settle()
    {
        LoseElo(Rules.eloLose);
        var paid = Bets.Lose(Hero.goldBet, Hero.soulBet);
        Hero.isPlayingBattlePVP = false;
        Hero.goldBet = Hero.soulBet = 0;
        return paid;
    }

    /// <summary>For another opponent. Nobody pays before he stands there.</summary>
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
