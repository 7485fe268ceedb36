/*
 * Looks up gift texts by key and fills in numbers and names through Format, so the arguments must
 * stand in the order that the text expects.
 */
namespace Game;

/// <summary>What gifts say.</summary>
public static partial class UtilityGame
{
    public static string GiftToday => Text("gift_today");
    public static string GiftReady => Text("gift_ready");
    public static string GiftsTomorrow => Text("gift_tomorrow");
    public static string TakeIt => Text("take_it");

    public static string GiftDay(int day) => Format(Text("gift_day"), day);
    public static string GiftWeek(int week, int weeks) => Format(Text("gift_week"), week, weeks);
    public static string GiftComes(int day, string companion) => Format(Text("gift_comes"), day, companion);
    public static string GiftBrings(int day, string thing) => Format(Text("gift_brings"), day, thing);
    public static string Minutes(int minutes) => Format(Text("gift_minutes"), minutes);
    /// <summary>
    /// The bracketed tags enclose only the time, so the words before it keep the label's own
    /// colour.
    /// </summary>
    public static string ClaimIn(TimeSpan left) => $"{Text("claim_in")} [FFD95E]{TimeLeft(left)}[-]";
}
