namespace Game;

/// <summary>Numbers as players read them.</summary>
public static class NumberText
{
    /// <summary>Of a share: 0.295 is 30%, with the digits "0.0" 29.5%.</summary>
    public static string Percent(double share, string digits = "0") =>
        Localize.Text("percent", (share * 100).ToString(digits, Writing.Culture));

    /// <summary>The share of fights that were won; a dash where there were none.</summary>
    public static string WonShare(float rate, int fights) => fights > 0 ? Percent(rate, "0.0") : "–";

    /// <summary>Levels count from 0; players see them from 1.</summary>
    public static string Level(int level) => Localize.Text("level_short", level + 1);
    public static string LevelOf(int shown, int most) => Localize.Text("level_short", $"{shown}/{most}");
}
