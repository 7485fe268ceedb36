namespace Game;

/// <summary>The player's best results, for the boards of the games service.</summary>
public static class LeaderboardManager
{
    public const string ScoreRank = "score", PumkinRank = "pumpkins", ComboRank = "combo";

    public static void Post()
    {
        var (social, counters) = (SocialManager.Instance, GameCounter.Instance);
        social.PostScore(ScoreRank, counters.allTimeCounterData.score);
        social.PostScore(PumkinRank, counters.allTimeAllSlotCounterData.PumkinScore);
        social.PostScore(ComboRank, counters.allTimeCounterData.highestCombo);
    }
}
