/*
 * Feeds JSON in the shape other servers send through `DynamicDataLoader` and checks what the game
 * makes of it: records, errands, steps, offers and the set of events that may run. The constructor
 * compresses `Content` and loads it before each test, so a test either reads that through `Data`
 * or first loads a smaller text of its own, which takes its place. The loader is one shared
 * instance, whereas `Player` is made anew for each test and disposed after it. Most expectations
 * compare goods as text, in the form type, id, value.
 */
using static Game.LimitedEventType;
using static Game.TypeResources;

/// <summary>Content of the live events as other servers write it: an object by field names.</summary>
public sealed class WrittenEventTests : IDisposable
{
    /// <summary>
    /// The tests below depend on these exact values and on the order within each list. Some
    /// irregularities are deliberate test material: the second exchange pack starts at id 5, the
    /// second pack of `listEventBuyTogether` has no `rule`, and the two mission lists order their
    /// `missionParams` differently.
    /// </summary>
    const string Content = """
        {"limitedEventData": {
          "allDataEventLadder": [{"id": 0, "winRequired": 3, "rewards": {"allItem": [{"type": 1, "id": 3, "value": 50}, {"type": 11, "id": 1, "value": 2}], "pu": 0}}],
          "allDataEventViral": [{"idDay": 2, "idOnDay": 1, "timeStart": {"hours": 8, "minutes": 30, "second": 0}, "timeEnd": {"hours": 12, "minutes": 0, "second": 0},
            "rewardItems": {"allItem": [{"type": 1, "id": 1, "value": 9}]}}],
          "allDataEventContinuousSpend": [{"daysSaleData": [{"id": 0, "priorityType": 11, "priorityId": 2,
            "dataItem": {"allItem": [{"type": 1, "id": 3, "value": 5}, {"type": 11, "id": 2, "value": 1}, {"type": 7, "id": 4, "value": 3}]}}]}],
          "allDataEventLogin2": [{"id": 0, "day": 1, "rewardItems": {"allItem": [{"type": 1, "id": 3, "value": 7}]}}],
          "allDataEventExchange": [
            {"allDataExchange": [{"id": 0, "maxClaim": 2, "rewards": {"allItem": [{"type": 11, "id": 1, "value": 1}]}, "prices": {"allItem": [{"type": 7, "id": 4, "value": 3}]}, "numberItemRequired": 0}]},
            {"allDataExchange": [{"id": 5, "maxClaim": 1, "rewards": {"allItem": [{"type": 11, "id": 2, "value": 1}]}, "prices": {"allItem": [{"type": 7, "id": 5, "value": 3}]}, "numberItemRequired": 0}]}],
          "allDataEventLevelChallenges": [{"dataEvent": [{"id": 0, "levelRequired": 5, "rewards": {"allItem": [{"type": 1, "id": 3, "value": 6}]}}]}],
          "allDataEventRaidBot": [{"listEventRow": [{"id": 4, "stamina": 6, "levelRequired": 9, "reward": {"allItem": [{"type": 1, "id": 3, "value": 5}]},
            "heroData": {"n": "Splinter, the first", "h": 1, "l": 11, "w": 3, "a": 4, "r": 5, "v": 6, "sn": -1, "lr": 0, "ps": 2, "al": [3, 1, 7, 2], "sl": [0, 4, 100, 3]}}]}],
          "listEventAmazingPackReward": [{"packList": [{"id": 0, "max": 1, "score": 5, "reward": {"allItem": [{"type": 1, "id": 3, "value": 6}]}}]}],
          "listEventSpecial": [{"packList": [
            {"id": 0, "rate": 10.0, "lockTurn": 0, "bundleRoll": {"allItem": [{"type": 1, "id": 3, "value": 1}]}},
            {"id": 1, "rate": 12.5, "lockTurn": 2, "bundleRoll": {"allItem": [{"type": 1, "id": 3, "value": 2}]}}]}],
          "listEvent7ChallengeDaysPack": [{
            "listEvent7ChallengeDaysMission": [{"id": 0, "pointReward": 5, "missionType": 3, "missionParams": [1, 4], "rate": 1.0},
              {"id": 1, "pointReward": 10, "missionType": 1, "missionParams": [1, 900, 20], "rate": 1.0}],
            "listEvent7ChallengeDaysReward": [{"id": 0, "pointReward": 5, "itemReward": {"type": 1, "id": 3, "value": 7}, "rate": 1.0}],
            "listEvent7ChallengeDaysShop": [{"id": 0, "pointExchange": 20, "listItem": [{"type": 11, "id": 0, "value": 1}], "maxBuy": 3}]}],
          "listEventPuzzlePack": [{"missionsInPuzzle": [{"allMission": [{"id": 0, "missionType": 7, "missionParams": [2, -1]}, {"id": 1, "missionType": 1, "missionParams": [40, 1, 1]}],
              "donePuzzleRewards": {"allItem": [{"type": 1, "id": 3, "value": 8}]}}],
            "doneAllPuzzleRewards": {"allItem": [{"type": 18, "id": 0, "value": 1}]}, "randomDoneRewards": {"allItem": [{"type": 11, "id": 2, "value": 1}]},
            "typeArt": 2, "rankRewards": [{"allItem": [{"type": 1, "id": 3, "value": 30}]}, {"allItem": [{"type": 1, "id": 3, "value": 20}]}]}],
          "listEventBuyTogether": [
            {"packList": [{"id": 1, "count": 1, "bundle": {"allItem": [{"type": 1, "id": 3, "value": 4}]}}], "rule": {"count_max": 3, "count_min": 1, "bundle": {"allItem": [{"type": 1, "id": 3, "value": 9}]}}},
            {"packList": [{"id": 0, "count": 2, "bundle": {"allItem": [{"type": 1, "id": 3, "value": 5}]}}]}],
          "spinNoelEventData": [{"id": 0, "item": {"type": 1, "id": 3, "valueRange": {"firstValue": 4, "secondValue": 1}}, "rate": 30}, {"id": 1, "item": {"type": 1, "id": 1, "valueRange": {"firstValue": 5, "secondValue": 0}}, "rate": 100}]
        }, "remoteConfig": {"TimeBetweenShowAds": 75}}
        """;

    /// <summary>
    /// A field initializer runs before the constructor body, so the player already exists when the
    /// content is loaded.
    /// </summary>
    readonly Player player = new();

    public WrittenEventTests() => DynamicDataLoader.Instance.SetDynamicData(UtilityGame.CompressString(Content));

    public void Dispose() => player.Dispose();

    /// <summary>
    /// Reads the loader again on each use, so a test that loads other content sees the new records
    /// here; a copy kept in a field would still show those of the constructor.
    /// </summary>
    static LimitedEventData Data => DynamicDataLoader.Instance.EventData;

    /// <summary>
    /// Joins the goods in written order, so a changed order fails as well as a changed item. Type
    /// 1, id 3, value 50 reads `Resources_3_50`.
    /// </summary>
    static string Told(ItemGroup goods) => string.Join(' ', goods.allItem);

    [Fact]
    public void Each_record_says_what_was_written()
    {
        // The ladder writes its goods under `rewards`, the login list under `rewardItems`; both
        // are read back from a member called `rewardItems`.
        Assert.Equal((3, "Resources_3_50 KeyItem_1_2"), (Data.allDataEventLadder[0].winRequired, Told(Data.allDataEventLadder[0].rewardItems)));
        // The id isn't written but made from `idDay` 2 and `idOnDay` 1, and 201 agrees with 2 *
        // 100 + 1.
        Assert.Equal((201, "08:30:00", "12:00:00"), (Data.allDataEventViral[0].id, $"{Data.allDataEventViral[0].timeStart}", $"{Data.allDataEventViral[0].timeEnd}"));
        // Packs and their rows are reached by position, not by id: `pack[0]` of the second pack is
        // the row with id 5.
        Assert.Equal([(2, "Materials_4_3"), (1, "Materials_5_3")], Data.allDataEventExchange.Select(static pack => (pack[0].maxClaim, $"{pack[0].prices[0]}")));
        Assert.Equal("Resources_3_7", Told(Data.allDataEventLogin2[0].rewardItems));
        // `priorityType` 11 and `priorityId` 2 only point at one of the goods. The amount 1 comes
        // from the matching entry, which stands second of three, so taking the first or the last
        // would fail.
        Assert.Equal("KeyItem_2_1", $"{Data.allDataEventContinuousSpend[0][0].Priority}");
        var puppet = Data.allDataEventRaidBot[0].listEventRow[0];
        // The written text has a comma inside it, which must come through without splitting the
        // value.
        Assert.Equal(
            "Splinter, the first: level 11, companion 2, for 6 stamina",
            $"{puppet.heroData.n}: level {puppet.heroData.l}, companion {puppet.heroData.ps}, for {puppet.stamina} stamina");
        // Both lists are laid end to end, so one comparison covers their values and their order.
        Assert.Equal([3, 1, 7, 2, 0, 4, 100, 3], [.. puppet.heroData.al, .. puppet.heroData.sl]);
        Assert.Equal([(10, 0), (12.5f, 2)], Data.listEventSpecial[0].Select(static thing => (thing.rate, thing.lockTurn)));
        // The rules are a list of their own, matched to the packs by index. A pack without a rule
        // must still have an entry, with `Count` 0; were it left out, `Zip` would stop at the
        // shorter list and yield one pair instead of two.
        Assert.Equal([(1, 1), (2, 0)], Data.listEventBuyTogether.Zip(Data.listEventBuyTogetherRule, static (pack, rule) => (pack[0].count, rule.Count)));
        Assert.Equal([30, 100], Data.spinNoelEventData.Select(static prize => prize.rate));
        // The range grows with the argument: `firstValue` 4 and `secondValue` 1 give 4 + 2 * 1 = 6
        // for 2.
        Assert.Equal("Resources_3_6", $"{Data.spinNoelEventData[0].item.GetValueGrowUp(2)}");
    }

    [Fact]
    public void Errands_ask_for_what_was_written()
    {
        var (play, spend) = (Data.listEvent7ChallengeDaysMission[0].errand, Data.listEvent7ChallengeDaysMission[1].errand);
        // Of the parameters [1, 4] the first picks the mode and the last is the target, so a game
        // in mode 2 doesn't count.
        Assert.Equal((4, true, false), (play.target, play.IsFor(EventPuzzleMissionType.PlayGame, 1), play.IsFor(EventPuzzleMissionType.PlayGame, 2)));
        // Here [1, 900, 20] means resource 1, target 900 and 20 more for `perLevel`.
        Assert.Equal((900, 20, true), (spend.target, spend.perLevel, spend.IsFor(EventPuzzleMissionType.SpendResources, new ResourceChange(Resources, 1, 5))));
        var patch = Data.listEventPuzzlePack[0][0];
        // Puzzle missions put the target first: [2, -1] gives 2 and [40, 1, 1] gives 40. Mission
        // type 1 therefore needs a different reading here than in the seven-day list, where its
        // target stands second.
        Assert.Equal([2, 40], patch.allMission.Select(static errand => errand.target));
        Assert.True(patch.allMission[1].IsFor(EventPuzzleMissionType.SpendResources, new ResourceChange(Resources, 1, 5)));
        // `doneRewards` comes from `doneAllPuzzleRewards` of the whole pack, not from
        // `donePuzzleRewards` of the single puzzle, which would read `Resources_3_8`. The two rank
        // rewards end up in a separate list with the same pack index.
        Assert.Equal(("Random_0_1", "KeyItem_2_1", 2), (Told(patch.doneRewards), Told(patch.rewardsItemsRandomBox), Data.listEventPuzzleRank[0].Count));
        Assert.Equal(2, patch.typeArt);
    }

    /// <summary>The walk is written for the first kind of hero only, and the toads are numbered from 1.</summary>
    [Fact]
    public void Steps_are_those_that_were_written()
    {
        player.Hub.CreateHero(3, "Linnet");
        player.Hub.SelectPlayerStartGame(1);
        Assert.Equal([0], StepsOf(EventLevelChallenges));
        // He had set out before there was another server.
        player.Hub.dataAccount!.dataEventLevelChallenges.ChallengesLevel(3, 1);
        Assert.Equal([0], StepsOf(EventLevelChallenges));
        // The packs carry the ids 1 and 0. Only uniqueness is required, so neither the order nor
        // the numbering is fixed here.
        Assert.Distinct(StepsOf(EventBuyTogether));

        // Looks up the event and its steps at each call, so the second check sees the account as
        // `ChallengesLevel` left it. `Single` throws unless exactly one row has this kind.
        static IEnumerable<int> StepsOf(LimitedEventType guest) =>
            LimitedEvents.Now.All.Single(row => row.Kind == guest).Steps!.Now.Select(static step => step.Id);
    }

    /// <summary>Only its own event misses it.</summary>
    [Fact]
    public void A_record_that_lacks_something_stops_no_others()
    {
        // The ladder step is complete, the quest has nothing but its id, and the mission lacks
        // `missionParams`.
        const string content = """
            {"limitedEventData": {"allDataEventLadder": [{"id": 0, "winRequired": 3, "rewards": {"allItem": [{"type": 1, "id": 3, "value": 50}]}}], "listNoelEventQuest": [{"id": 0}],
              "listEvent7ChallengeDaysPack": [{"listEvent7ChallengeDaysMission": [{"id": 0, "pointReward": 5, "missionType": 3}]}]}}
            """;
        DynamicDataLoader.Instance.SetDynamicData(UtilityGame.CompressString(content));
        // Incomplete records leave empty lists, not null ones. The content of the constructor had
        // two missions, so the 0 also shows that loading replaces the old records instead of
        // adding to them.
        Assert.Equal((1, 0, 0), (Data.allDataEventLadder.Count, Data.listEvent7ChallengeDaysMission.Count, Data.listNoelEventQuest.listQuest.Count));
    }

    /// <summary>Levels and coins as kinds of their own go into no purse, and a surprise needs its box.</summary>
    [Theory]
    [InlineData(Resources, 7, true)]
    [InlineData(PowerUp, 1, true)]
    [InlineData(TypeResources.Skin, -1, true)]
    [InlineData(Recipes, -2, true)]
    [InlineData(Resources, 99, false)]
    [InlineData(PowerUp, 9, false)]
    [InlineData(TypeResources.Hero, 9, false)]
    [InlineData(TypeResources.Hero, -1, false)]
    [InlineData(Level, 0, false)]
    [InlineData(EventCoin, 0, false)]
    [InlineData(RarityItem, 11, false)]
    [InlineData(TypeResources.Random, 0, false)]
    public void What_nobody_can_be_given_is_promised_to_nobody(TypeResources type, int id, bool isGiven)
    {
        // With three dollar signs only triple braces insert a value, so the double braces that
        // close the JSON stay as text.
        var content = $$$"""
            {"limitedEventData": {"allDataEventLadder": [
              {"id": 0, "winRequired": 3, "rewards": {"allItem": [{"type": {{{(int)type}}}, "id": {{{id}}}, "value": 1}]}},
              {"id": 1, "winRequired": 5, "rewards": {"allItem": [{"type": 1, "id": 3, "value": 50}]}}]}}
            """;
        DynamicDataLoader.Instance.SetDynamicData(UtilityGame.CompressString(content));
        // A step with goods that can't be given is dropped whole, while its neighbour stays and
        // keeps id 1. A negative id alone doesn't decide it: -1 passes for `Skin` but not for
        // `Hero`.
        Assert.Equal(isGiven ? [0, 1] : [1], Data.allDataEventLadder.Select(static step => step.id));
    }

    /// <summary>The first one costs gold, the second gems, the third money. Nobody has a purse for what the last one wants.</summary>
    [Fact]
    public void Nobody_pays_gems_for_what_costs_gold()
    {
        const string content = """
            {"limitedEventData": {"listEventLimitedSalePackData": [{"packList": [
              {"id": 0, "maxBuy": 1, "totalQuantity": 9, "cost": {"type": 1, "id": 0, "value": 300}, "price": 0, "rewards": {"allItem": [{"type": 11, "id": 1, "value": 1}]}},
              {"id": 1, "maxBuy": 1, "totalQuantity": 9, "cost": {"type": 1, "id": 1, "value": 300}, "price": 0, "rewards": {"allItem": [{"type": 11, "id": 1, "value": 1}]}},
              {"id": 2, "maxBuy": 1, "totalQuantity": 9, "cost": {"type": 0, "id": -1, "value": 0}, "price": 2, "keyAndroid": "two", "rewards": {"allItem": [{"type": 11, "id": 1, "value": 1}]}},
              {"id": 3, "maxBuy": 1, "totalQuantity": 9, "cost": {"type": 1, "id": 8, "value": 300}, "price": 0, "rewards": {"allItem": [{"type": 11, "id": 1, "value": 1}]}}]}]}}
            """;
        DynamicDataLoader.Instance.SetDynamicData(UtilityGame.CompressString(content));
        // Both of the first two cost 300, so only the resource id tells them apart. Offer 2 stays
        // although its cost is `None`, and offer 3 is dropped.
        Assert.Equal(["0 Resources_0_300", "1 Resources_1_300", "2 None_-1_0"], Data.listEventLimitedSalePackData[0].Select(static offer => $"{offer.id} {offer.Cost}"));
    }

    /// <summary>What isn't in it doesn't run, and the game's own tables don't stand in for it.</summary>
    [Fact]
    public void Who_isnt_written_doesnt_come()
    {
        player.EnterMenu();
        var playable = ServerManager.Instance.ModuleEvent.playable!;
        LimitedEventType[] asked =
            [EventLadder, EventViral, EventExchange, EventLogin, EventSale, EventBuyTogether, EventWeekendOffer, EventGrayGacha, EventAmazing];
        // `Where` keeps the order of `asked`, so the expected list must follow it.
        // `EventBuyTogether` has packs in `Content` and is still expected to be absent: written
        // records alone don't make an event playable.
        Assert.Equal([EventLadder, EventViral, EventExchange], asked.Where(playable.Contains));
        // `remoteConfig` stands beside `limitedEventData` in the same text, so one load fills
        // both.
        Assert.Equal(75, DynamicDataLoader.Instance.remoteConfigValue.TimeBetweenShowAds);
    }
}
