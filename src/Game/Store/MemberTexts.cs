/*
 * Builds the sentences that members, savers and spenders see, by looking up a localized text under
 * a fixed key and filling in numbers and names. Values that need wording of their own are turned
 * into text first: tiers by GetMemberStringAndColor, times by TimeLeft, items by Amounts. The
 * BecameMember that takes a table row casts its id to a tier, calls the other BecameMember for the
 * first line and adds the daily gifts below it.
 */
namespace Game;

/// <summary>What members, savers and spenders read.</summary>
public static partial class UtilityGame
{
    public static string SavingsDays(int days) => Format(Text("savings_days"), days);
    public static string SavingsMore(int gems) => Format(Text("savings_more"), gems);
    /// <summary>
    /// The current day goes in before the total, so day 3 of 7 is passed as 3, 7; the localized
    /// text has to use them in that order.
    /// </summary>
    public static string SavingsDay(int day, int days) => Format(Text("savings_day"), day, days);
    public static string SavingsLeft(int gems) => Format(Text("savings_left"), gems);

    public static string GrowUpIsYours => Text("grow_up_yours");
    public static string MembersOnly(TypePremiumUser tier) => Format(Text("members_only"), GetMemberStringAndColor(tier));

    /// <summary>In the player's currency.</summary>
    public static string SpentSoFar(string money) => Format(Text("spent_so_far"), money);

    public static string AgainIn(TimeSpan time) => Format(Text("again_in"), TimeLeft(time));
    public static string EachDay(int amount, string name) => Format(Text("each_day"), amount, name);

    /// <summary>And what comes with it each day, from today on.</summary>
    public static string BecameMember(PremiumUserData tier) =>
        $"{BecameMember((TypePremiumUser)tier.id)}\n{Format(Text("member_gift_each_day"), Amounts(tier.items))}";

    /// <summary>What a package brings in all, how many times its price that is, and for whom it is.</summary>
    public static string Grows(int currency, int sum, int times, TypePremiumUser tier) =>
        Format(times > 1 ? GrowUpDescription : Text("grow_up_once"), GetSymbolItem(currency), ConvertKMT(sum), times, GetMemberStringAndColor(tier));

    public static string PurchaseArrived(string name) => Format(Text("purchase_arrived"), name);

    /// <summary>Currencies in a line.</summary>
    public static string Amounts(params IEnumerable<Item> items) =>
        string.Join(", ", items.Select(static item => Amount(item.id, item.value)));

    /// <summary>
    /// An id without a case here ends in the last line, so a row with an unknown tier still gets a
    /// sentence and doesn't throw.
    /// </summary>
    public static string BecameMember(TypePremiumUser tier) => Text(tier switch
    {
        TypePremiumUser.Gold => "you_have_become_gold_member",
        TypePremiumUser.Platium => "you_have_become_platinum_member",
        TypePremiumUser.Diamond => "you_have_become_diamond_member",
        TypePremiumUser.Luxury => "you_have_become_luxury_member",
        TypePremiumUser.Supreme => "you_have_become_supreme_member",
        _ => "you_have_become_big_boss",
    });
}
