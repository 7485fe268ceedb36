namespace Game;

/// How many the player has of one power-up.
public sealed class DataPowerUp
{
    public int total;

    /// What it gives, in percent.
    public static string GetNamePower(string name, int value) =>
        "+" + UtilityGame.Format(Localize.GetLocalizedString("bonus_" + name.Trim().ToLowerInvariant().Replace(' ', '_')), value);
}
