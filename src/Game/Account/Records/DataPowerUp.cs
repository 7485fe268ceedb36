namespace Game;

/// <summary>How many the player has of one power-up.</summary>
public sealed class DataPowerUp
{
    public int total;

    /// <summary>What it gives, in percent.</summary>
    public static string GetNamePower(string name, int value) =>
        "+" + Localize.Text("bonus_" + name.Trim().ToLowerInvariant().Replace(' ', '_'), value);
}
