/// <summary>What the campaign pays, held against what it asks for.</summary>
public class WorthTests
{
    /// <summary>Its monsters are as strong as those, too.</summary>
    [Fact]
    public void The_hard_road_begins_with_what_the_last_land_paid()
    {
        var first = Worth.Of(TypeLevelMap.Hard)[0];
        Assert.InRange(first.GoldShare, 1, 2);
        Assert.InRange(first.ExperienceShare, 1, 2);
    }

    /// <summary>Up to the last stage of Hell. What he has left is for jewels, and on its way to the next step of his gear.</summary>
    [Fact]
    public void Who_goes_on_finds_something_to_buy_for_his_gold()
    {
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        Assert.All(new Journey().Climb(), step => Assert.True(step.Left < 0.25 * step.Earned, $"{step}"));
    }

    /// <summary>Heroes who win it come to the raids, too, and have two turns a day there.</summary>
    [Fact]
    public void The_last_raids_pay_more_than_the_last_lamp()
    {
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        var campaign = MapLevelManager.Instance;
        var (lamp, factors) = (Journey.Pay(campaign.listAllMap[^1].listMapState[^1]), Journey.Factors(TypeLevelMap.Hell));
        double[] last = [lamp.Gold * factors.gold, lamp.Experience * factors.exp];
        Assert.All(last.Zip(campaign.listRaidMap), pay => Assert.True(pay.Second.listMapState[^1].reward[0].value > pay.First, $"{pay.First}"));
    }

    /// <summary>Who comes to its first five stages fights in the land of the same number. It cost as much stamina as five lamps, and brought less than one.</summary>
    [Fact]
    public void The_experience_raid_brings_more_of_it_than_a_lamp()
    {
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        var campaign = MapLevelManager.Instance;
        Assert.All(campaign.listAllMap.Take(5).Zip(campaign.listRaidMap[1].listMapState), static both =>
        {
            var (land, raid) = both;
            var (lamp, won) = (land.listMapState.Average(static stage => Journey.Pay(stage).Experience), raid.reward[0].value + Journey.Carried(raid).Experience);
            Assert.True(won > 1.5 * lamp, $"{won:0} beside {lamp:0}");
        });
    }

    /// <summary>Each stage once, with a single star, which pays a third. The second hero is for sale after the fifth.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(5)]
    public void Whoever_opens_a_mode_has_the_level_that_it_asks_for(int first)
    {
        using var player = new Player();
        var (hero, campaign) = (player.Hub.HeroLv, MapLevelManager.Instance);
        var asked = ObjectDataManager.Instance.unlockData!.listDataUnlock.Where(row => ModeManager.AsksForLevel(row.id))
            .Select(row => (row.mapId, row.stageRequired, row.localName, row.levelRequired)).ToList();
        var raids = ModeManager.Instance.dataUnlockRaid;
        asked.AddRange(campaign.listRaidMap.Select((raid, place) => (raids.mapId, raids.stageRequired, $"raid {place}", raid.listMapState[0].levelRequier)));
        List<string> shut = [];
        foreach (var (map, land) in campaign.listAllMap.Index())
            foreach (var (place, stage) in land.listMapState.Index())
            {
                if (map * land.listMapState.Count + place < first) continue;
                hero.ModifyExp((long)Journey.Pay(stage).Experience - stage.rwExp * 2 / 3);
                shut.AddRange(
                    from mode in asked
                    where (mode.mapId, mode.stageRequired) == (map, place) && mode.levelRequired > hero.Lv + 1
                    select $"{mode.localName} wants level {mode.levelRequired}, he has {hero.Lv + 1}");
            }
        Assert.Equal([], shut);
    }
}
