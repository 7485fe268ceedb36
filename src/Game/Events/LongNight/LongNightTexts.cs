/*
 * Builds lines about the bank's sums, rates and bands, and one about the number of lights, by
 * putting amounts into localized texts; it keeps no state.
 */
namespace Game;

/// <summary>What the bank of the Long Night writes into its book.</summary>
public static partial class UtilityGame
{
    public static string BankSpent(float dollars) => $"{Text("spent")}: [4CEE6CFF]{IAPManager.InDollars(dollars)}";

    public static string BankOwes(int coins) => $"{Text("not_claim")}: [4CEE6CFF]{Amount(TypeResourcesValue.EventCoin, coins)}";
    public static string BankTotal(int coins) => $"[FFCF51]{Text("total:")} [FFFFFF]{Amount(TypeResourcesValue.EventCoin, coins)}";
    public static string BankRate(int coins, int dollars) => Format(Text("receive_per_money"), coins, IAPManager.InDollars(dollars));
    /// <summary>
    /// An upper end of zero or less means an open band, so only `from` is named. Casting to int
    /// drops cents: 4.99 is written as 4.
    /// </summary>
    public static string BankBand(float from, float to) => to > 0
        ? Format(Text("bank_band"), IAPManager.InDollars((int)from), IAPManager.InDollars((int)to))
        : Format(Text("bank_top_band"), IAPManager.InDollars((int)from));

    public static string SmallLights(int number) => Format(Text("event_quest_describe"), number);
}
