namespace Game;

public static partial class UtilityGame
{
    public static string Round(int round) => $"{Text("round")} {round}";
    public static string ReachRound(int round) => Format(Text("reach_round"), round);
    public static string Percent(float share) => $"{MathF.Round(share * 100)}\u00a0%";
    public static string SurvivalFind(float rate) => Format(Text("halloween_find"), Percent(rate));
}
