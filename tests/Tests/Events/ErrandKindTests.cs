/*
 * Runs errand texts against the deeds that they should count. Kinds holds for each text the count
 * and the description that are expected; Work then does one fixed round of deeds, and a single
 * listening row adds up what each errand gets from it. The numbers in Kinds and in Work belong
 * together, so a change to one needs a change to the other. A second test takes texts that can't
 * be fulfilled and checks the fault that they report.
 */
using StandIns;
using static Game.TypeResources;
using static InMenu;

/// <summary>All that guests can ask for. The tables use a part of it, content from outside may use the rest.</summary>
public sealed class ErrandKindTests : IDisposable
{
    /// <summary>One recipe makes a common treasure, and two others are legendary.</summary>
    const int Common = 7, Legendary = 67;

    /// <summary>
    /// The till writes here when it sells. GetTempFileName creates the file at once, so Dispose has
    /// to delete it even if nothing was sold.
    /// </summary>
    readonly string receipts = Path.GetTempFileName();
    readonly Player player = new();

    public void Dispose()
    {
        player.Dispose();
        File.Delete(receipts);
    }

    /// <summary>
    /// Rows with 0 are there to catch deeds that count for the wrong errand: five road battles must
    /// not show up as raids. -1 takes in all kinds, so one silver and two golden chests make 3.
    /// </summary>
    static readonly (string Errand, long Counts, string Says)[] Kinds =
    [
        ("EarnResources:9:0:LadderPoint:5", 7, "Earned: Ladder Points"),
        ("EarnResources:9:KeyItem:4", 2, "Earned: Sun Key"),
        ("EarnResources:9:Resources:12", 0, "Earned: Joyful Tree"),
        ("SpendResources:9:0:Stamina", 4, "Stamina spent"),
        ("SpendResources:9:Resources:2", 3, "Spent: Skip Tickets"),
        ("SpendResources:9:KeyItem:4", 1, "Spent: Sun Key"),
        ("IAP:9", 1, "Bought with real money"),
        ("PlayGame:9:0", 5, "Battles on the road"),
        ("PlayGame:9:2", 2, "Battles: Trick Rounds"),
        ("PlayGame:9:3", 1, "Battles: Arena"),
        ("PlayGame:9:6", 0, "Raids"),
        ("UseCharacter:9:0", 5, "Road battles with Rowan"),
        ("UseCharacter:9:1", 0, "Road battles with Berta"),
        ("Craft:9", 1, "Trinkets crafted"),
        ("Craft:9:1", 1, "Trinkets crafted: Common"),
        ("Craft:9:4", 0, "Trinkets crafted: Legendary"),
        ("Combine:9:-1", 1, "Trinkets combined"),
        ("Combine:9:1", 0, "Trinkets combined: Common"),
        ("Combine:9:4", 1, "Trinkets combined: Legendary"),
        ("OpenChest:9:-1", 3, "Chests opened"),
        ("OpenChest:9:0", 1, "Silver chests opened"),
        ("OpenChest:9:1", 2, "Opened: Golden Chest"),
        ("OpenChest:9:4", 0, "Opened: Legendary Chest"),
        ("WatchADS:9", 1, "Postcards read"),
    ];

    [Fact]
    public void Each_errand_counts_its_own_deed_and_no_other()
    {
        player.SetLevel(50);
        player.GoTo(6, 1);
        player.Game.Run(1);
        // All that Work needs beforehand is given before anyone listens. Afterwards it would count
        // as earned.
        Give(Recipes, Common, 1);
        Give(Accessory, Legendary, 2);
        foreach (var material in AccessoriesHelper.GetRecipesData(Common).materialsRequired) Give(Materials, material.idMat, material.count);
        player.Put(TypeResourcesValue.Gold, 1_000_000);
        // Nothing is removed from the dictionary, so it keeps the order of Kinds, on which the
        // comparison below depends.
        var counted = Kinds.ToDictionary(static kind => new EventPuzzleMission(kind.Errand), static _ => 0L);
        // Takes the place of the whole list of events, so that this row alone hears of the deeds.
        LimitedEvents.Now.All = [Errands.Row.Asks((isFor, value) =>
        {
            foreach (var errand in counted.Keys.Where(errand => isFor(errand))) counted[errand] += value;
        })];
        Work();
        // Description and number are joined into one text, so that a failure names the errand and
        // its wrong count.
        Assert.Equal(Kinds.Select(static kind => $"{kind.Says} {kind.Counts}"), counted.Select(static errand => $"{errand.Key.MissionDes()} {errand.Value}"));
        Assert.All(counted.Keys, static errand => Assert.Equal("", errand.Fault));
    }

    void Give(TypeResources type, int id, int amount) => player.Ledger.AddResource(type, id, amount);

    /// <summary>Everything where players do it.</summary>
    void Work()
    {
        Give(Resources, (int)TypeResourcesValue.LadderPoint, 7);
        Give(KeyItem, 4, 2);
        Assert.True(Purchase.TryAll([new(KeyItem, 4, 1), new(TypeResourcesValue.Skip, 3), new(TypeResourcesValue.Stamina, 4)], "test", "", () => { }));
        player.Hub.managerFeatureMain.PlayGame(TypeMode.PVEMode, 5);
        player.Hub.managerFeatureMain.PlayGame(TypeMode.TrickMode, 2);
        // No number is given here, and the table expects one battle.
        player.Hub.managerFeatureMain.PlayGame(TypeMode.PVPMode);
        GameCounter.Instance.AddWatchAdsCount(1);
        player.Jewels(() => Menu.controlAccessory!.OnClickTabCombine());
        // Selects every treasure that the player has, from a copy of the list. This has to come
        // before the crafting, or the new common treasure would be selected together with the two
        // legendary ones.
        foreach (var treasure in player.Ledger.GetItems(Accessory).ToArray()) Scenes.Find<CombineAccessoryController>()!.accessories.onSelect!(treasure);
        Scenes.Find<CombineAccessoryController>()!.OnClickCombineBuyGold();
        player.Game.Press("Yes");
        // Time for the combining to end before the next tab is opened.
        player.Game.Run(4);
        player.Jewels(() => Menu.controlAccessory!.OnClickTabCraft());
        Scenes.Find<CraftAccessoriesController>()!.OnSelectRecipeCraft(player.Ledger.GetItems(Recipes)[0]);
        player.Game.Press("1200");
        player.Game.Press("Yes");
        player.Game.Run(2);
        Quester.OpenChests(kind: 0, count: 1);
        Quester.OpenChests(kind: 1, count: 2);
        Till.Open(receipts).Sell("gems_1");
    }

    /// <summary>
    /// Each text differs from a possible one in a detail: WatchADS:9 is fine in the table above and
    /// WatchADS:0 is not, chest 4 can be opened and chest 5 can't. The message has to quote the
    /// text as it was given.
    /// </summary>
    [Theory]
    [InlineData("WatchADS:0")]
    [InlineData("EarnResources:5:0:EXP")]
    [InlineData("SpendResources:5:Resources:99")]
    [InlineData("SpendResources:1:Hero:1")]
    [InlineData("PlayGame:3:4")]
    [InlineData("PlayGame:3:99")]
    [InlineData("UseCharacter:3:6")]
    [InlineData("Craft:1:7")]
    [InlineData("OpenChest:1:5")]
    public void What_nobody_can_do_is_named_before_a_guest_comes(string errand) =>
        Assert.Equal($"nobody can do \"{errand}\"", new EventPuzzleMission(errand).Fault);
}
