namespace Game;

static class LadderTurns
{
    /// <summary>Takes a turn for a fight that begins now. Whoever leaves it has lost.</summary>
    public static void Pay(DataPlayer hero, int season)
    {
        hero.isPlayedLadder = true;
        hero.ladderFight = season;
        PaidFight.Note(
            () =>
            {
                hero.SubTurnLadder();
                return true;
            },
            TypeMode.Ladder, isTurnBought: hero.numTurnBattleLadder < 1);
    }
}
