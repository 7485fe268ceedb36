/// <summary>Whoever pays first and gets later has lost his money when the program ends in between.</summary>
public class PurseTests
{
    /// <summary>
    /// Ledger ends with a slash, so the prefix test spares only what lies in that folder. The two
    /// sentences stand here because several entries below share them.
    /// </summary>
    const string Ledger = "Account/Ledger/", Over = "What is left of a currency ends with its time.", Granted = "It is a part of what a purchase grants.";

    /// <summary>
    /// Compared with the last part of a dotted name, whole and with its capitals: "x.SubValue"
    /// counts, "x.SubValues" doesn't.
    /// </summary>
    static readonly string[] Takers = ["SubResource", "GiveItem", "SubStatmina", "SubValue", "AddOrOverrideValue"];

    /// <summary>Who takes without `Purchase`, and why nobody loses by it.</summary>
    static readonly Dictionary<string, string> Others = new()
    {
        ["Account/GameManager.Stamina.cs"] = "Purchases take stamina through it, and a clock that was wrong takes back what it brought.",
        ["Arena/ArenaCosts.cs"] = "The next opponent is there before he is paid for.",
        ["Arena/Bets.cs"] = "A bet is lost.",
        ["Campaign/MapLevelManager.Battles.cs"] = "A power-up is used up.",
        ["Cheats/TestResourceAccessories.cs"] = "Testers take things away on purpose.",
        ["Events/LongNight/UserDataEventNoel.cs"] = Over,
        ["Events/SwapTable/EventExchangeData.cs"] = Granted,
        ["Events/SwapTable/SwapTable.cs"] = Over,
        ["Items/Bags/Sale.cs"] = "What is sold is paid for in the same step.",
        ["Items/Crafting/JewelPair.cs"] = Granted,
        ["Items/Crafting/Smith.cs"] = Granted,
        ["Menu/SceneMainMenu.cs"] = "An old festival's prize becomes gems in the same step.",
        ["Progression/Quests/QuestManager.Journey.cs"] = Over,
    };

    /// <summary>
    /// Holds the code to the list above in both directions, so a file that starts to take and one
    /// that stops both need a change there.
    /// </summary>
    [Fact]
    public void Only_purchases_take_from_the_purse()
    {
        // Many calls in one file count once, because only file names go into the set. The keys of
        // Others must therefore be spelled as the references spell their files.
        var takers = new CodeMap(static _ => 0).References()
            .Where(static reference => Takers.Contains(reference.Name.Split('.')[^1]) && !reference.File.StartsWith(Ledger, StringComparison.Ordinal))
            .Select(static reference => reference.File).ToHashSet();
        // A plain subset test would let old excuses stay. The message names both differences, so
        // it tells which side has to change.
        Assert.True(takers.SetEquals(Others.Keys),
            $"Let Purchase take the price: it grants first. Or say here why nobody loses by it: {string.Join(", ", takers.Except(Others.Keys))}\n"
            + $"These take nothing any more: {string.Join(", ", Others.Keys.Except(takers))}");
    }
}
