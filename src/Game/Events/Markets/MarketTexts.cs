/*
 * Builds the localized sentences of the spending and group buying events by putting numbers or
 * amounts into translated texts, and writes a percentage as a factor, so that 150 becomes x1.5.
 */
namespace Game;

/// <summary>What markets say, and who counts purchases.</summary>
public static partial class UtilityGame
{
    public static string BuyEachDay(int day) => Format(Text("spend_continue_to_receive"), day);
    public static string BuyTomorrow => Text("spend_tomorrow");
    /// <summary>
    /// The text receives most first and least second, so translations depend on this order.
    /// </summary>
    public static string BuyTogetherRule(int most, int least) => Format(Text("event_buy_together_rule"), most, least);
    public static string BuyTogetherShare(int number) => Format(Text("info_buy_together"), number);
    public static string SpendInWeek(string money) => Format(Text("spend_event_task"), money);

    /// <param name="share">In percent.</param>
    public static string Times(int share) => "x" + (share / 100f).ToString("0.##", Writing.Culture);
}
