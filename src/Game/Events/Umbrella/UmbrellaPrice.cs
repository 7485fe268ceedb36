namespace Game;

/// <summary>What a turn of the umbrella would cost. Only testers see it: the turn is free.</summary>
static class UmbrellaPrice
{
    /// <summary>The server's day by which turns are counted, and their number.</summary>
    const string KeyDay = "CheckSpinDayNoel", KeyTurns = "NumberSkinNoel";

    /// <summary>Of the first turn of a day, and what each one adds.</summary>
    const int First = 50, More = 50;

    static int Turns => Preferences.Text(KeyDay) == Day ? Preferences.Whole(KeyTurns) : 0;
    static string Day => UtilityGame.ConvertTimeToString(Today.OfServer);

    static int priceCoin => First + More * Turns;

    public static string Text => Hub.isTest ? $"-{priceCoin}" : "";

    public static void CountTurn()
    {
        if (!Hub.isTest) return;
        Preferences.Set(KeyTurns, Turns + 1);
        Preferences.Set(KeyDay, Day);
    }
}
