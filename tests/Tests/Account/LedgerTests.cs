/*
 * Checks what the ledger does with grants, prices and bundles, and whom it tells. Listen gathers
 * events, quest credits and tracked records in a single list, so that tests can compare their
 * order too, or hold that a refused grant was told to nobody. Refusal shows as false from
 * AddResource or ReceiveItem, and must leave gold, bags and power-ups as they were. The last test
 * takes a bag by itself, for its numbering, its stacks and its upper limit.
 */
using static Game.UtilityGame;

public class LedgerTests
{
    /// <summary>What the ledger, the event bus, quests and saves do about one grant (+) or price (-).</summary>
    [Theory]
    [InlineData("+Resources:Gold:50", "ChangeGold", "Earn Resources_0_50", "gold 2050", "device")]
    [InlineData("-Resources:Gold:50", "UseGold 50", "ChangeGold", "Spend Resources_0_50", "gold 1950", "device")]
    [InlineData("-Resources:Gold:5000", "UseGold 5000", "ChangeGold", "Spend Resources_0_5000", "gold 0", "device")]
    [InlineData("-Resources:Soul:20", "UseGem 20", "ChangeSoul", "Spend Resources_1_20", "soul spent 20", "device account")]
    [InlineData("+Resources:Soul:20", "ChangeSoul", "Earn Resources_1_20", "soul earned 20", "device account")]
    [InlineData("+Resources:Lantern:2", "ChangeLantern", "Earn Resources_10_2", "device")]
    [InlineData("-Resources:Lantern:2", "Spend Resources_10_2")]
    [InlineData("+Resources:EXP:1", "ChangeEXP", "Earn Resources_8_1", "device hero")]
    [InlineData("+Materials:3:5", "Earn Materials_3_5", "bag 17", "device")]
    [InlineData("-Materials:3:5", "Spend Materials_3_5", "bag 7", "device")]
    [InlineData("-Materials:3:12", "Spend Materials_3_12", "bag 0", "device")]
    [InlineData("+Recipes:4:3", "Earn Recipes_4_3", "device")]
    [InlineData("+PowerUp:2:1", "Earn PowerUp_2_1", "hero")]
    [InlineData("+Skin:-1:4", "OwnSkin", "Earn Skin_-1_4", "device")]
    [InlineData("+Hero:3:1", "OwnHero", "Earn Hero_3_1", "device")]
    [InlineData("+PetSupport:2:1", "OwnPetSupport", "Earn PetSupport_2_1", "device")]
    [InlineData("+Level:0:1", "Earn Level_0_1")]
    public void Every_change_is_told_and_saved(string change, params string[] expected)
    {
        using var player = new Player();
        // Gives the prices in materials something to take from. It is done, and saved by the frame
        // that follows, before anyone listens, so it shows neither in the list nor as a changed
        // save.
        player.Ledger.AddResource(new("Materials:3:12"), "test", "", isBuy: false);
        player.Game.Frames(1);
        var told = Listen(player);
        // In the order of "device", "hero", "account" below, which are matched to these keys by
        // position.
        string[] keys = [DataCreatePlayerObscured, DataPlayerObscured + 0, DataAccountObscured];
        var before = keys.Select(key => Preferences.Text(key)).ToArray();
        var tracking = player.Hub.dataAccount!.userTrackingData;

        var item = new Item(change[1..]);
        if (change[0] == '+') player.Ledger.AddResource(item, "test", "7", isBuy: false);
        else player.Ledger.SubResource(item, "test", "7");

        // Only what differs from the start is added: 2000 gold and the 12 materials put in above.
        // A price above what is there takes all and stops at zero, while the full price is told:
        // 5000 gold asked gives "gold 0" and "Spend Resources_0_5000".
        if (player.Ledger.GetResourceGold != 2000) told.Add($"gold {player.Ledger.GetResourceGold}");
        if (player.Ledger.GetResource(TypeResources.Materials)!.GetValue(3) is not 12 and var left) told.Add($"bag {left}");
        if (tracking.GemSpend > 0) told.Add($"soul spent {tracking.GemSpend}");
        if (tracking.GemAchieve > 0) told.Add($"soul earned {tracking.GemAchieve}");
        // Saving comes with the frame, so the texts are compared only after it.
        player.Game.Frames(1);
        var saved = string.Join(' ', new[] { "device", "hero", "account" }.Where((_, i) => Preferences.Text(keys[i]) != before[i]));
        if (saved != "") told.Add(saved);
        // The order counts as well: for a price in gold, the quest credit comes before the event,
        // and the tracked record after both.
        Assert.Equal(expected, told);
    }

    static List<string> Listen(Player player)
    {
        var told = new List<string>();
        // Only events whose names begin with Change or Own are heard, so a new one named so joins
        // the expectations by itself.
        foreach (var change in Enum.GetValues<EventID>())
            if (change.ToString() is ['C', 'h', 'a', 'n', 'g', 'e', ..] or ['O', 'w', 'n', ..])
                EventDispatcher.Instance.When(change, () => told.Add($"{change}"));
        player.Hub.questManager!.Credited.Add(credit => told.Add($"{credit.Type} {credit.Value}"));
        // Written as deed, type, id and amount: 50 gold earned gives "Earn Resources_0_50".
        player.Ledger.Tracked.Add(record => told.Add($"{record.Deed} {record.Type}_{record.Id}_{record.Amount}"));
        return told;
    }

    [Fact]
    public void A_bundle_is_granted_as_one_and_strengthens_two_modes()
    {
        using var player = new Player();
        var tracked = new List<string>();
        player.Ledger.Tracked.Add(record => tracked.Add($"{record.Type}_{record.Id}_{record.Amount}"));
        var bundle = new ItemGroup { allItem = [new("Resources:Gold:10"), new("Materials:1:2"), new("Resources:Gold:5")], pu = 3 };
        Assert.True(player.Ledger.ReceiveItem(bundle, "test", "", isBuy: false));
        // The two amounts of gold, 10 and 5, are put together and tracked once as 15. The pu of
        // the bundle comes last, as a power-up with the id -1.
        Assert.Equal(["Resources_0_15", "Materials_1_2", "PowerUp_-1_3"], tracked);
        // Each power-up of both lists grows by the whole 3; it is not shared out among them. Those
        // for the map get nothing.
        Assert.Equal([3, 3, 3, 3, 3, 3, 3, 3], player.Hero.listDataPowerUpServival.Concat(player.Hero.listDataPowerUpTrickMode).Select(p => p.total));
        Assert.Equal([0, 0, 0, 0], player.Hero.listDataPowerUpMap.Select(p => p.total));
    }

    [Fact]
    public void A_failed_grant_is_told_to_nobody()
    {
        using var player = new Player();
        player.Game.Expect("");
        var told = Listen(player);
        // The result alone tells of the refusal; no event, credit or tracked record may go out.
        Assert.False(player.Ledger.AddResource(new("PowerUp:9:1"), "test", "", isBuy: true));
        Assert.Empty(told);
    }

    [Fact]
    public void A_bundle_for_a_hero_waits_until_one_is_played()
    {
        using var player = new Player();
        var bundle = new ItemGroup { allItem = [new("Resources:Gold:10"), new("PowerUp:0:1")] };
        player.Return();
        // After a restart no hero is selected, and the power-up needs one. The gold could be
        // granted without him, but the bundle is held back whole, so a later try gives both and
        // the gold only once.
        Assert.False(player.Ledger.ReceiveItem(bundle, "test", "", isBuy: true));
        Assert.Equal(2000, player.Ledger.GetResourceGold);
        player.Hub.SelectPlayerStartGame(0);
        Assert.True(player.Ledger.ReceiveItem(bundle, "test", "", isBuy: true));
        Assert.Equal((2010, 1), (player.Ledger.GetResourceGold, player.Hero.listDataPowerUpMap[0].total));
    }

    [Theory]
    [InlineData("PowerUp:9:1")]
    [InlineData("Hero:77:1")]
    [InlineData("Accessory:3:2000000")]
    [InlineData("Recipes:4:600", "Accessory:3:600")]
    public void Of_a_bundle_with_something_bad_nothing_is_granted(params string[] bad)
    {
        using var player = new Player();
        var told = Listen(player);
        // The bad items stand between good ones, so a ledger that granted one by one would have
        // given the gold before it came to them.
        var bundle = new ItemGroup { allItem = [new("Resources:Gold:10"), .. bad.Select(item => new Item(item)), new("Materials:1:2")], pu = 1 };
        Assert.False(player.Ledger.ReceiveItem(bundle, "test", "", isBuy: true));
        Assert.Empty(told);
        Assert.Equal((2000, true, 0), (player.Ledger.GetResourceGold, player.Device.Inventory.IsEmpty, player.Hero.listDataPowerUpServival[0].total));
    }

    [Theory]
    [InlineData("trial")]
    [InlineData("deleted")]
    public void What_is_for_a_hero_waits_while_none_is_played(string why)
    {
        using var player = new Player(heroes: 2);
        // RemovePlayer is given the id of the hero in play, the first, so that nobody is selected
        // afterwards.
        if (why == "trial") player.Hub.isTryingHero = true;
        else player.Hub.RemovePlayer(player.Device.listPlayerCreated[0].indexCreate);
        var told = Listen(player);
        foreach (var item in new[] { "PowerUp:0:1", "Resources:EXP:50", "Skin:-1:4" })
            Assert.False(player.Ledger.AddResource(new(item), "test", "", isBuy: true));
        Assert.False(player.Ledger.ReceiveItem(new() { pu = 1 }, "test", "", isBuy: true));
        Assert.Empty(told);
        player.Hub.isTryingHero = false;
        // Position 0 is the first hero after a trial, but the second one after the removal, as he
        // has moved up.
        player.Hub.SelectPlayerStartGame(0);
        Assert.True(player.Ledger.ReceiveItem(new() { pu = 1 }, "test", "", isBuy: true));
        Assert.Equal(1, player.Hero.listDataPowerUpServival[0].total);
    }

    [Theory]
    [InlineData(new int[0], 0, 1)]
    [InlineData(new[] { 0, 3, 7 }, 9, 10)]
    public void Things_in_a_bag_have_numbers_of_their_own(int[] owned, int first, int second)
    {
        using var player = new Player();
        var bag = new UserResourceCollectionItem<ItemStack>();
        bag.SetValue(owned.Select(id => new ItemStack { idItem = id, idOnInventory = id, count = 1 }).ToList());
        bag.AddValue(100, 250);
        bag.AddValue(101, 1);
        // The save holds one entry for each thing added, so the last two are 100 and 101. With 0,
        // 3 and 7 owned, both new numbers lie above the highest; gaps are not filled.
        Assert.Equal([first, second], bag.CollectionsValueSave[^2..].Select(item => item.idOnInventory));
        // For show, the saved entry is split into stacks of at most 99: 250 = 99 + 99 + 52.
        Assert.Equal([99, 99, 52], bag.CollectionsValue.Where(item => item.idItem == 100).Select(item => item.count));
        bag.AddValue(100, int.MaxValue);
        // 250 more than int.MaxValue would wrap round to a negative count; the sum stops at the
        // limit instead.
        Assert.Equal(int.MaxValue, bag.GetValue(100));
    }
}
