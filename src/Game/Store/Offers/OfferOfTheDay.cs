namespace Game;

/// <summary>Nothing shouts: one offer a day may open by itself, and none in a player's first hour.</summary>
public static class OfferOfTheDay
{
    const string KeyDay = "OfferOpenedByItself";

    static string Day => $"{Today.OfServer:yyyyMMdd}";

    /// <summary>Whoever gets true opens his now.</summary>
    public static bool Take()
    {
        if (Preferences.Text(KeyDay) == Day || !IsAtHome) return false;
        Preferences.Set(KeyDay, Day);
        return true;
    }

    static bool IsAtHome =>
        GameManager.Instance.dataCreatePlayer!.firstTimeEnterGame is { IsNever: false } first
        && UtilityGame.currentTimeServerTimeZoneZero - first.DateTime >= TimeSpan.FromHours(1);
}
