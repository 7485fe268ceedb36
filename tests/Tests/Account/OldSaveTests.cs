/// <summary>What older versions kept elsewhere comes to its place, once.</summary>
public class OldSaveTests
{
    [Fact]
    public void One_bag_and_loose_marks_become_the_account_of_today()
    {
        using var player = new Player(heroes: 2);
        var device = player.Device;
        // The lower-case inventory is the old bag and Inventory the one of today. Old things go
        // into the first, and the marks of a finished conversion are taken back below, so that the
        // next start converts.
        device.inventory.materials.Add(new() { idOnInventory = 1, idItem = 2, count = 5 });
        device.inventory.recipes.Add(new() { idOnInventory = 1, idItem = 3 });
        // No card has this id, and the conversion is expected to drop it: the count of cards below
        // is 0.
        device.inventory.cards.Add(new() { idOnInventory = 1, idItem = 9999 });
        device.Inventory.keyItem.Clear();
        device.isConvertInventory = false;
        device.rewardedListSpend.Clear();
        player.Hub.dataAccount!.achievementData.allTimeCounterData.isConvert = false;
        Preferences.Set("AccumulateSpendRewarded1", 1);
        // Old marks went by position. Only the second is set, which is why achievement_knight_ii
        // alone is claimed afterwards.
        Preferences.Set("player_0_AchievementData", """{"achievementPrefs":[{"isRewarded":false},{"isRewarded":true}]}""");
        Preferences.Set("player_0_AllTimeCounterData", """{"winBattleCount":3}""");
        Preferences.Set("player_1_AllTimeCounterData", """{"winBattleCount":4}""");
        // The second start finds everything converted and must change nothing. Converting again
        // would show in the sums: the 3 and 4 battles won by the two heroes make 7, and must not
        // grow further.
        for (var run = 0; run < 2; run++)
        {
            player.Return();
            var (bags, done) = (player.Device.Inventory, player.Hub.dataAccount!.achievementData);
            Assert.Equal((5, 3, 0), (bags.materials.Single().count, bags.recipes.Single().idItem, bags.cards.Count));
            Assert.Equal([1], player.Device.rewardedListSpend);
            Assert.Equal((0, "achievement_knight_ii"), (done.achievementClaimed.Count, done.claimed.Single()));
            Assert.Equal(7, done.allTimeCounterData.winBattleCount);
        }
    }

    /// <summary>The first and last of some kinds in the old order, and one that no version knows. A new order moves no mark.</summary>
    [Fact]
    public void Achievements_marked_by_number_are_marked_by_name()
    {
        using var player = new Player();
        // Four of the five numbers get a name, in the same order; 999 has none and is dropped
        // without harm to the others.
        player.Hub.dataAccount!.achievementData.achievementClaimed = [0, 24, 99, 117, 999];
        player.Return();
        Assert.Equal(
            ["achievement_knight_i", "achievement_perfectionism_xv", "achievement_become_a_god", "achievement_rebirth_v"],
            player.Hub.dataAccount!.achievementData.claimed);
    }

    /// <summary>What each hero had counted was added long ago.</summary>
    [Fact]
    public void A_copy_brings_no_old_counters_back()
    {
        using var player = Player.InMenu();
        player.SignIn();
        // An old counter is left lying beside an account that is already converted. Were it added
        // once more when the copy is brought, 500 would become 503.
        Preferences.Set("player_0_AllTimeCounterData", """{"winBattleCount":3}""");
        GameCounter.Instance.allTimeCounterData.winBattleCount = 500;
        player.ReturnKilled();
        Copies.Bring(Copies.Packed());
        player.Game.Run(4);
        Assert.Equal(500, GameCounter.Instance.allTimeCounterData.winBattleCount);
    }

    /// <summary>He would be sent back to lamps of his own. In a save of today he is new, and those who lit them are gone.</summary>
    [Theory]
    [InlineData(false, 10310)]
    [InlineData(true, 0)]
    public void The_strongest_hero_has_come_to_where_the_campaign_goes_on(bool isOfToday, int lamp)
    {
        using var player = new Player(heroes: 2);
        player.Win(40);
        // Makes the second hero the strongest, though the first is the one in play. Only the
        // second is expected to get a lamp.
        player.Device.listPlayerCreated[1].LvPlayer = 30;
        player.Hero.lastLamp = 0;
        // Serves here as the sign of the save's age: false makes it an old one, whose strongest
        // hero is moved, true one of today, which is left alone.
        player.Device.isSurvivalQuick = isOfToday;
        player.Return();
        Assert.Equal([0, lamp], player.Device.listPlayerCreated.Select(slot => slot.dataPlayer!.lastLamp));
    }

    /// <summary>A hero of level 100 stood for 7:00 in 1.0, and stands for 4:55 now.</summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(164, 164)]
    [InlineData(420, 294)]
    [InlineData(634, 401)]
    public void Survival_times_of_slower_monsters_are_shortened_once(int then, int now)
    {
        using var player = new Player(heroes: 2);
        player.Device.isSurvivalQuick = false;
        // The time is held twice, as a number and in the form that ConvertTime gives it, and both
        // have to change together. It belongs to the second hero, who is not in play.
        var last = player.Device.listPlayerCreated[1];
        (last.dataPlayer!.skipTime, last.dataPlayer.timeBestSurvival) = (then, UtilityGame.ConvertTime(then));
        // The first start shortens 420 to 294; the second must leave it at 294.
        for (var run = 0; run < 2; run++)
        {
            player.Return();
            var hero = player.Device.listPlayerCreated[1].dataPlayer!;
            Assert.Equal((now, UtilityGame.ConvertTime(now)), (hero.skipTime, hero.timeBestSurvival));
        }
    }

    [Fact]
    public void Heroes_bring_their_own_campaigns_and_costumes_together()
    {
        using var player = new Player(heroes: 2);
        player.Device.listDataMap = [];
        player.Device.dataSkinHeroes.dataSkinHero.Clear();
        var heroes = player.Device.listPlayerCreated.ConvertAll(slot => slot.dataPlayer!);
        heroes[0].OwnedSkinsId = [10];
        // The first hero gets stages 0 and 1 with one star, the second stages 1 and 2 with two, so
        // that they share stage 1 and the stars tell whose entry was kept.
        foreach (var (hero, stages) in heroes.Zip([new[] { 0, 1 }, [1, 2]]))
        {
            var land = new MapDataLevel();
            foreach (var stage in stages) land.AddMapDataState(TypeLevelMap.Normal, stage, 1 + heroes.IndexOf(hero), 60, 60, 0, 0);
            hero.ListDataMap.Add(land);
        }
        player.Return();
        // Of the shared stage 1, the first hero's single star stays, though the second hero had
        // two: the earlier entry wins, not the better one.
        Assert.Equal([(0, 1), (1, 1), (2, 2)], player.Device.listDataMap!.Single().listDataState.Select(stage => (stage.mapLevel, stage.star)));
        Assert.Contains(7, player.Device.dataSkinHeroes.GetDataSkinHero(0).ownedSkinsId);
        // The heroes' own lists are emptied, so a later start has nothing left to bring together
        // again.
        Assert.All(player.Device.listPlayerCreated, slot => Assert.Empty(slot.dataPlayer!.ListDataMap));
    }
}
