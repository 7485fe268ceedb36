namespace Game;

/// <summary>An offer may open by itself each third day, and none in a player's first hour.</summary>
public static class OfferPause
{
    const string KeyLast = "OfferOpenedByItself";
    const int Days = 3;

    /// <summary>Three days have passed since the last one.</summary>
    static bool IsOver =>
        !TimeText.TryRead(Preferences.Text(KeyLast), out var last) || (Today.OfServer - last).Days >= Days;

    /// <summary>The player's first hour is over.</summary>
    public static bool IsFirstHourOver =>
        Hub.dataCreatePlayer!.firstTimeEnterGame is { IsNever: false } first
        && Today.Now - first.DateTime >= TimeSpan.FromHours(1);

    /// <summary>True when an offer may open now; the next pause begins with that.</summary>
    public static bool Take()
    {
        if (!IsOver || !IsFirstHourOver || !WindowOfTheDay.Take(TypeWindowInMainMenu.LimitedOffer)) return false;
        Preferences.Set(KeyLast, UtilityGame.ConvertTimeToString(Today.OfServer));
        return true;
    }
}
