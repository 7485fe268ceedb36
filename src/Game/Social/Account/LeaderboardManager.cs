namespace Game;

/// <summary>The player's results, for the boards of the games service: his points of all time, and today's longest combo.</summary>
public static class LeaderboardManager
{
    public const string ScoreRank = "score", PumkinRank = "pumpkins", ComboRank = "combo";

    public static void Post()
    {
        var (social, counters) = (SocialManager.Instance, GameCounter.Instance);
        social.PostScore(ScoreRank, counters.allTimeCounterData.score);
        social.PostScore(PumkinRank, counters.allTimeAllSlotCounterData.PumkinScore);
        social.PostScore(ComboRank, counters.dailyCounterData.bestCombo);
    }
}
