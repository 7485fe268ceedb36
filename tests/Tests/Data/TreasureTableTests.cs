/*
 * Covers how treasures, drops, rewards and bag places are read from tables and told to the player.
 * Some tests build single rows with Row and hand them straight to DropRateData, MonsterDropData or
 * AccessoriesHelper. The others need a running game or a Player, because the helper's static
 * methods look up the real content and the chosen hero there.
 */
using Content;

/// <summary>How the tables of treasures are read.</summary>
public class TreasureTableTests
{
    /// <summary>
    /// Cells that aren't named are missing from the row, not empty, which matters to readers that
    /// treat the two differently.
    /// </summary>
    static TableRow Row(params (string Column, string Cell)[] cells)
    {
        var row = new TableRow("test", 2);
        foreach (var (column, cell) in cells) row[column] = cell;
        return row;
    }

    [Fact]
    public void A_treasure_tells_what_it_does_at_its_level()
    {
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        Localize.CurrentLanguageStrings = Assets.Get<LanguageData>("Languages/English")!.currentLanguageStrings;
        var soup = AccessoriesHelper.GetAccessoryData(7);
        Assert.Equal("Heals you by 0.3% every 5 s\nEach blow you take heals you by 0.3%", soup.GetStat(0));
        // Ten levels add 0.5 to the 0.3 of level 0, in both lines alike.
        Assert.Equal("Heals you by 0.8% every 5 s\nEach blow you take heals you by 0.8%", soup.GetStat(10));
        Assert.Equal("When hit, 50% chance to strike back: 150% of your attack", AccessoriesHelper.GetAccessoryData(61).GetStat(0));
        Assert.Equal("Leftover Soup Recipe", AccessoriesHelper.GetRecipesData(7).NameLocalize);

        var log = game.Listen();
        // An unknown id gives a treasure with an empty text instead of null, so windows can go on,
        // and the log names the id.
        Assert.Equal("", AccessoriesHelper.GetAccessoryData(999).GetStat(0));
        Assert.EndsWith("Not found accessory have id =999", Assert.Single(log));
    }

    /// <summary>It looked like what works for him.</summary>
    [Theory]
    [InlineData(0, "1 2")]
    [InlineData(4, "")]
    public void What_a_treasure_does_only_for_other_heroes_is_pale(int hero, string pale)
    {
        using var player = new Player();
        player.Hub.CreateHero(hero, "Somebody");
        // GetStat isn't told for whom it writes: it takes the hero from the player selected here,
        // so this must come first.
        player.Hub.SelectPlayerStartGame(1);
        var lines = AccessoriesHelper.GetAccessoryData(8).GetStat(0).Split('\n');
        // Pale lines begin with a colour tag in brackets. The result lists their positions,
        // counted from 0.
        Assert.Equal(pale, string.Join(' ', Enumerable.Range(0, lines.Length).Where(line => lines[line].StartsWith('['))));
    }

    [Fact]
    public void Drops_of_a_monster_become_rising_chances_with_amounts()
    {
        var drops = new DropRateData(Row(("monsterID", "4"), ("dropRate", "3:1~5:0~7:3"), ("count_min", "3:2"), ("count_max", "3:4")));
        // Weights 1, 0 and 3 add up to 4 and are summed on the way: 0.25, 0.25, 1. Item 5 has the
        // same bound as the one before, so it has no share. Amounts not given are 1 to 1.
        Assert.Equal([(3, 0.25f, 2, 4), (5, 0.25f, 1, 1), (7, 1, 1, 1)], drops.dropRate.Select(drop => (drop.idItem, drop.rate, drop.minNumber, drop.maxNumber)));
        // In the other layout each item has a column of its own, up to endIndex, and a weight of 0
        // leaves the item out.
        Assert.Equal([(3, 0.25f), (7, 1)], new DropRateData(Row(("monsterID", "4"), ("endIndex", "7"), ("3", "1"), ("5", "0"), ("7", "3"))).dropRate.Select(drop => (drop.idItem, drop.rate)));
        // An amount for item 8, which has no drop rate, is refused.
        Assert.Throws<FormatException>(() => new DropRateData(Row(("monsterID", "4"), ("dropRate", "3:1"), ("count_min", "8:2"), ("count_max", ""))));

        var kinds = new MonsterDropData(Row(("monsterId", "1"), ("materialDrop", "2"), ("recipeDrop", "1"), ("none", "1")));
        Assert.Equal((0.5f, 0.75f, 1), (kinds.materialDrop, kinds.recipeDrop, kinds.none));
    }

    [Fact]
    public void Reward_columns_hold_one_or_several_items()
    {
        var row = Row(("reward_0", "Resources:Gold:100~Materials:3:2"), ("reward_3", ""), ("reward_7", "Cards:1:1"), ("resetPrices", "Resources:Soul:5"));
        // Numbers after the prefix may have gaps, and an empty cell gives nothing. The column
        // resetPrices lacks the prefix and stays out.
        Assert.Equal(["Resources_0_100", "Materials_3_2", "Cards_1_1"], AccessoriesHelper.GetListItemFromDictionary("test", row, "reward_").Select(item => $"{item}"));
        Assert.Empty(AccessoriesHelper.GetListItemFromDictionary(row, "resetPrices"));
    }

    [Fact]
    public void Hero_levels_open_places_in_the_bags()
    {
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        Assert.Equal([0, 30, 40, 50], new[] { 0, 9, 10, 20 }.Select(AccessoriesHelper.GetSlotInventoryUnlock));
        // The reverse question: place 41 is past the 40 of level 10, so it opens at level 20. For
        // place 151 the answer is 0.
        Assert.Equal([20, 0], new[] { 41, 151 }.Select(AccessoriesHelper.GetLevelUnlock));
    }
}
