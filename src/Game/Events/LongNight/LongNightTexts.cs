using System.Globalization;

namespace Game;

/// <summary>What the bank of the Long Night writes into its book.</summary>
public static partial class UtilityGame
{
    public static string BankSpent(float dollars) =>
        string.Create(CultureInfo.InvariantCulture, $"{Text("spent")} : [4CEE6CFF] {dollars:0.00}$");

    public static string BankOwes(int coins) => $"{Text("not_claim")}: [4CEE6CFF]{coins} {EventCoinSymbol}";
    public static string BankTotal(int coins) => $"[FFCF51]{Text("total:")} [FFFFFF]{coins} {EventCoinSymbol}";
    public static string BankRate(int coins, int dollars) => Format(Text("receive_per_money"), coins, dollars);
    public static string BankBand(float from, float to) => to > 0 ? Format(Text("bank_band"), from, to) : Format(Text("bank_top_band"), from);

    public static string SmallLights(int number) => Format(Text("event_quest_describe"), number);
}
