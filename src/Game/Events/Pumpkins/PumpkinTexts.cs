namespace Game;

public static partial class UtilityGame
{
    public static string Round(int round) => $"{Text("round")} {round}";
    public static string ReachRound(int round) => Format(Text("reach_round"), round);

    /// <summary>Number and sign stay on one line.</summary>
    public static string SurvivalFind(float rate) => Format(Text("halloween_find"), Percent(rate));
}
