/*
 * Checks how the loader fetches packed event tables and settings, lays them over the shipped
 * content, and what the menu, the event pages and the store make of them. A test packs its content
 * with Pack and either hands it straight to SetDynamicData or has Answer serve it while the game's
 * clock runs and the loader asks. Player, loader, Config and web answers are shared state, so
 * order counts: the answers stand before LoadServerData is called, and what has once been read is
 * not replaced by later content. Whether EnterMenu comes before or after the content is part of
 * what a test checks.
 */
using static Game.LimitedEventType;

/// <summary>What the game fetches at its start: it asks until it is told, and what it has read stays as it was.</summary>
public sealed class DynamicDataTests : IDisposable
{
    /// <summary>
    /// A table from outside takes the place of the shipped one that has the same full path, so
    /// these names must match exactly.
    /// </summary>
    const string Ladder = "Data/LimitedEventData/Ladder", Soup = "Data/LimitedEventData/Dynamic0";

    /// <summary>
    /// Not yet in the menu, so that each test decides whether content comes before or after
    /// EnterMenu.
    /// </summary>
    readonly Player player = new();
    /// <summary>
    /// The addresses in the order of asking. Its count also picks the next text in Answer, so
    /// nothing else may add to it.
    /// </summary>
    readonly List<string> asked = [];

    /// <summary>
    /// Only the reading of Instance matters here, before a test sets its own answers; the value is
    /// dropped.
    /// </summary>
    public DynamicDataTests() => _ = ServerManager.Instance;

    public void Dispose() => player.Dispose();

    static DynamicDataLoader Loader => DynamicDataLoader.Instance;

    /// <summary>
    /// Builds what the loader unpacks: a record with tables and settings, written as text and then
    /// compressed. Without tables it brings settings only, and the events keep their shipped
    /// content.
    /// </summary>
    static string Pack(RemoteConfigValue settings, params List<DynamicTable> tables) =>
        UtilityGame.CompressString(Records.Write(new DynamicData { limitedEventData = tables, remoteConfig = settings }));

    /// <summary>The answers come one after the other; the last one stays.</summary>
    void Answer(params string[] texts)
    {
        // Both sources share one list of texts and one counter, so the texts go out in the order
        // of asking, whichever source is asked.
        foreach (var route in (TextRoute[])[Routes.DynamicDataFile, Routes.DynamicData])
            Web.Answer(route.Path, request =>
            {
                // Added before the text is chosen: the first request then counts 1 and gets index
                // 0. With two texts the third request gets Min(3, 2) - 1 = 1, the last one again.
                asked.Add(request.Address);
                var text = texts[Math.Min(asked.Count, texts.Length) - 1];
                // The word "fail" stands for a broken connection. Any other text, even an empty
                // one, arrives as a reply that came through.
                return text == "fail" ? Reply.Failed("down") : Reply.Of(text);
            });
    }

    [Fact]
    public void The_games_own_server_tells_what_the_game_has()
    {
        Loader.LoadServerData();
        player.Game.Run(1);
        Assert.True(Loader.IsReady);
        var shipped = Assets.Get<LimitedEventData>("Data/LimitedEventData")!;
        // It has to be an object of its own, read from the answer. If it were the shipped one, the
        // counts below would agree without proving anything.
        Assert.NotSame(shipped, Loader.EventData);
        // Goes through the public fields by reflection, so a list added to the data later is
        // compared too. Only sizes are compared, not the rows.
        foreach (var list in typeof(LimitedEventData).GetFields()) Assert.Equal(Count(list, shipped), Count(list, Loader.EventData));
        Assert.True(Loader.remoteConfigValue.EnableFeatureOnlineGift);

        // The wheel and the quests are no collections themselves, so their inner lists are
        // counted. Anything else that is no collection counts 1 when present and 0 when null.
        static int Count(System.Reflection.FieldInfo list, LimitedEventData data) => list.GetValue(data) switch
        {
            EventWheelData wheel => wheel.listFreeTurnData.Count + wheel.listRollPrizeData.Count,
            QuestData quests => quests.listQuest.Count,
            System.Collections.ICollection rows => rows.Count,
            var single => single == null ? 0 : 1,
        };
    }

    /// <summary>Every ten seconds, from two sources in turn, whatever is wrong.</summary>
    [Fact]
    public void It_asks_until_it_is_told()
    {
        // Four bad answers, each failing at a later step: no connection, no text, text that can't
        // be decoded, and a well packed list where a record is due. The fifth is good. The sixth
        // would only be served if the loader went on asking.
        Answer("fail", "", "no Base64!", UtilityGame.CompressString("[1]"), Pack(new() { TimeBetweenShowAds = 60 }), "never asked for");
        Loader.LoadServerData();
        // The second call must not start a second round. Two rounds would use up the bad answers
        // twice as fast, and the loader would be ready before the 39 seconds are over.
        Loader.LoadServerData();
        // Asking at about 0, 10, 20 and 30 seconds uses up the four bad answers; the good one
        // comes at about 40.
        player.Game.Run(39);
        Assert.False(Loader.IsReady);
        // Leaves room for more questions after the good answer, so a count of exactly 5 shows that
        // the asking has stopped.
        player.Game.Run(30);
        Assert.Equal((true, 60, 5), (Loader.IsReady, Loader.remoteConfigValue.TimeBetweenShowAds, asked.Count));
        // Places 0, 2 and 4 went to the file, 1 and 3 to the address with the query.
        Assert.All(asked.Where((_, place) => place % 2 == 0), address => Assert.EndsWith("/dynamic_data.dat", address));
        Assert.All(asked.Where((_, place) => place % 2 == 1), address => Assert.EndsWith("?version=1&is_test=False", address));
    }

    /// <summary>
    /// The shipped ladder wants 5 wins at first, the table from outside 3. So 5 means that the
    /// early reading was kept, and 3 that the new table was taken.
    /// </summary>
    [Theory]
    [InlineData(false, 3)]
    [InlineData(true, 5)]
    public void What_was_read_stays(bool isReadBefore, int firstWins)
    {
        var table = new DynamicTable { name = Ladder, text = "id,winRequired,reward_0\n0,3,Resources:Skip:1" };
        Answer(Pack(new() { IndexMapTutorials = 4 }, table));
        if (isReadBefore)
        {
            // Tables and settings are read separately, so both are touched here, before the answer
            // can come.
            LimitedEvents.Now.CheckContent();
            _ = Loader.remoteConfigValue;
        }
        Loader.LoadServerData();
        player.Game.Run(1);
        // Read before: 5 wins and setting 0. Not read before: 3 wins and setting 4, both from the
        // answer.
        Assert.Equal((firstWins, isReadBefore ? 0 : 4),
            (Loader.EventData.allDataEventLadder[0].winRequired, Loader.remoteConfigValue.IndexMapTutorials));
        // No login table was sent, so it still comes from the shipped content.
        Assert.NotEmpty(Loader.EventData.allDataEventLogin);
    }

    [Fact]
    public void Events_of_another_server_come_with_their_content()
    {
        Config.Instance = Config.On("https://league.example");
        // The first question fails, so the content comes only with the second, about ten seconds
        // after the first.
        Answer("fail", Pack(new()));
        Loader.LoadServerData();
        player.EnterMenu();
        player.Game.Run(5);
        // Shipped tables are there, but under another host no event runs on them while that
        // server's content is missing.
        Assert.Empty(LimitedEvents.Now.Running);
        player.Game.Run(8);
        Assert.NotEmpty(LimitedEvents.Now.Running);
    }

    /// <summary>It opens before anything has come, and asks for all that is for sale.</summary>
    [Fact]
    public void The_store_sells_what_another_server_has()
    {
        const string offer = "id,maxBuy,price,originPrice,idStoreAndroid,reward_0\n0,2,3.99,5.99,fresh_0,Resources:Skip:10";
        Config.Instance = Config.On("https://league.example");
        Answer(Pack(new(), new DynamicTable { name = "Data/LimitedEventData/Sale0", text = offer }));
        // A random name in the temporary folder, where no file is: the store opens without old
        // receipts, and before the content is asked for.
        Till.Open(Path.Combine(Path.GetTempPath(), Path.GetRandomFileName()));
        Loader.LoadServerData();
        player.Game.Run(1);
        player.EnterMenu();
        // The price 3.99 from the table is shown as 399 hundredths. lost_0 is not in the table
        // that was sent, so it has no price and gives an empty text.
        Assert.Equal((StandIns.PracticeStore.Text(399), ""), (IAPManager.Instance.GetPriceStringById("fresh_0"), IAPManager.Instance.GetPriceStringById("lost_0")));
    }

    /// <summary>Paid at its market, which has other goods under the same name, and the program was gone.</summary>
    [Fact]
    public void What_another_server_has_sold_comes_from_its_own_tables()
    {
        const string offer = "id,maxBuy,price,originPrice,idStoreAndroid,reward_0\n0,2,3.99,5.99,lost_0,KeyItem:4:1";
        var receipts = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName());
        // Written before the till opens, so the store finds a purchase that is still to be handed
        // over. Its name must be the one in the offer above.
        File.WriteAllText(receipts, "bought lost_0 1 \n");
        Config.Instance = Config.On("https://league.example");
        Answer(Pack(new(), new DynamicTable { name = "Data/LimitedEventData/Sale0", text = offer }));
        Till.Open(receipts);
        Loader.LoadServerData();
        player.Game.Run(1);
        player.EnterMenu();
        // One key and no more: the goods were handed over once, and by the table from outside,
        // which promises key 4.
        var key = Assert.Single(player.Ledger.GetItems(TypeResources.KeyItem));
        Assert.Equal((4, 1), (key.idItem, key.count));
        File.Delete(receipts);
    }

    /// <summary>By the stage, or by the monsters that come there.</summary>
    [Fact]
    public void Things_are_found_where_they_fall()
    {
        var data = ObjectDataManager.Instance;
        // A monster of this stage, and the same stage in hard mode as the place where its drops
        // should be listed.
        var (monster, stage) = (MapLevelManager.Instance.GetDataStageRaw(0, 3).listEnemyId.Keys.First(), (TypeLevelMap.Hard, 0, 3));
        var leaves = AccessoriesHelper.GetDropRateMaterialData(TypeLevelMap.Hard, monster).dropRate.ConvertAll(static drop => drop.idItem);
        var byStage = data.CollectionAccessoryData;
        // The setting switches from places by stage to places by monster, which is another
        // collection.
        Loader.remoteConfigValue = new() { EnableOldDropRateOld = true };
        Assert.NotSame(byStage, data.CollectionAccessoryData);
        // Each material that the monster leaves must name this stage among its places.
        Assert.All(leaves, id => Assert.Contains(stage, data.CollectionAccessoryData.materialCollection.Single(thing => thing.id == id)
            .dropAccessoryCollectionMap.Select(static place => (place.typeMap, place.mapId, place.stageId))));
        Loader.remoteConfigValue = new();
        // Demands the very same object, so the first collection has to be kept while the other one
        // is in use, not built anew.
        Assert.Same(byStage, data.CollectionAccessoryData);
    }

    /// <summary>Damaged from outside, an event stays away; the others come.</summary>
    [Theory]
    [InlineData(EventLadder, "Ladder")]
    [InlineData(EventViral, "Viral0")]
    [InlineData(EventViral, "Viral1", 1)]
    [InlineData(EventLogin, "Login0")]
    [InlineData(EventLogin, "Login1", 1)]
    [InlineData(EventStage, "Stage")]
    [InlineData(EventExchange, "Exchange0")]
    [InlineData(EventDynamic, "Dynamic0")]
    [InlineData(EventPuzzle, "Puzzle0")]
    [InlineData(EventPuzzle, "PuzzleRank0")]
    [InlineData(Event7ChallengeDays, "Errands")]
    [InlineData(Event7ChallengeDays, "ErrandRewards")]
    [InlineData(Event7ChallengeDays, "ErrandShop0")]
    [InlineData(EventAmazing, "Amazing0")]
    [InlineData(EventAmazing, "AmazingReward0")]
    [InlineData(EventLevelChallenges, "Level0")]
    [InlineData(EventRaidBot, "RaidBot0")]
    public void Damaged_content_harms_nobody(LimitedEventType kind, string name, int pack = 0)
    {
        LanguageManager.Instance.InitLanguage();
        // Events come by the week of the year, so the clock moves to Monday, nine o'clock, of the
        // week in which this kind and pack visit. Later takes a span, hence the subtraction of the
        // present time.
        player.Game.Later(System.Globalization.ISOWeek.ToDateTime(2026, Visitors.WeekOf(kind, pack), DayOfWeek.Monday).AddHours(9) - Clock.Utc);
        var path = "Data/LimitedEventData/" + name;
        var lines = GameContent.Tables.Open(path).Text.Split('\n');
        // Four kinds of damage: the heading alone; only the first row; ids that match nothing, as
        // "0,3" becomes "77,3" and "12,3" becomes "772,3"; and each row twice, the copies numbered
        // from 100.
        string[] damaged =
        [
            lines[0],
            string.Join('\n', lines[..2]),
            string.Join('\n', [lines[0], .. lines[1..].Select(static line => "77" + line[1..])]),
            string.Join('\n', [.. lines, .. lines[1..].Select(static (line, row) => $"{100 + row}" + line[line.IndexOf(',')..])]),
        ];
        foreach (var text in damaged)
        {
            // What has been read stays, so each damaged text needs a game started anew. The
            // content must be set again before the menu reads it.
            player.Game.Restart();
            player.ReturnKilled();
            LanguageManager.Instance.InitLanguage();
            Loader.SetDynamicData(Pack(new(), new DynamicTable { name = path, text = text }));
            player.EnterMenu();
            player.Game.Frames(5);
            var row = LimitedEvents.Now.All.Single(row => row.Kind == kind);
            // Both ends are good: the event stays away, or it has come and its page must open and
            // run.
            if (!row.IsHere) continue;
            Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.LimitedEvent);
            player.Game.Run(1);
            Scenes.Find<ControlUILimitedEvent>()!.OnClickTab(kind);
            player.Game.Run(1.5);
        }
    }

    /// <summary>A newer server knows heroes and costumes that this game doesn't. Nobody can take such a hero; the costume waits for the next version.</summary>
    [Fact]
    public void Strangers_stop_no_gifts()
    {
        Loader.SetDynamicData(Pack(new(), new DynamicTable { name = Ladder, text = "id,winRequired,reward_0\n0,3,Hero:9:1\n1,5,Skin:3:77" }));
        // Two rows went in and one is left: the row with the unknown hero is dropped, the one with
        // the unknown costume is kept.
        var costume = Loader.EventData.allDataEventLadder.Single().rewardItems;
        player.EnterMenu();
        // The costume goes first. The plain gift after it shows that a gift the game can't name
        // doesn't block the next one.
        foreach (var gift in (ItemGroup[])[costume, new() { allItem = [new(TypeResourcesValue.Soul, 1)] }])
        {
            Gift.Tell(gift, "reward");
            player.Game.Run(1);
            // Just one window may be open. It is received at once, so that the next gift finds its
            // place free.
            Assert.Single(Scenes.FindAll<RewardItems>(), static window => window.IsOpened).Receive();
            player.Game.Run(1);
        }
    }

    /// <summary>A guest whose content would give things away, or break his page, stays at home. The others come.</summary>
    [Theory]
    [InlineData(EventExchange, "Exchange0", "id,maxClaim,price_0,reward_0\n0,3,,Recipes:-2:1")]
    [InlineData(EventExchange, "Exchange0", "id,maxClaim,price_0,reward_0\n0,3,Skin:0:5,Recipes:-2:1")]
    [InlineData(EventAmazing, "AmazingReward0", "id,max,score,reward_0\n0,5,-10,KeyItem:0:1")]
    [InlineData(Event7ChallengeDays, "ErrandShop0", "id,pointExchange,maxBuy,reward_0\n0,0,5,KeyItem:0:1")]
    [InlineData(Event7ChallengeDays, "Errands", "id,pointReward,rate,mission\n0,5,1,WatchADS:0")]
    [InlineData(EventAlmightyKey, "KeyPrizes", "id,roll,reward_0,type\n0,1,KeyItem:1:1,9")]
    [InlineData(EventPuzzle, "Puzzle0", "id,mission_0,reward_0\n0,WatchADS:1,KeyItem:0:1")]
    [InlineData(EventSale, "Sale0", "id,maxBuy,price,idStoreAndroid,reward_0\n0,1,2,,KeyItem:0:1")]
    [InlineData(EventWeekendOffer, "Umbrella0", "id,price,rate,idStoreAndroid\n0,1,1,a\n1,1,1,b\n2,1,1,c\n3,1,1,d\n4,1,1,e\n5,1,1,f\n6,1,1,g\n7,1,1,h")]
    [InlineData(EventGrayGacha, "EggTurns0", "id,price\n0,")]
    [InlineData(EventGrayGacha, "EggTurns0", "id,price\n0,KeyItem:1:1")]
    public void Content_that_cant_run_is_refused(LimitedEventType kind, string name, string text)
    {
        Loader.SetDynamicData(Pack(new(), new DynamicTable { name = "Data/LimitedEventData/" + name, text = text }));
        player.EnterMenu();
        var playable = ServerManager.Instance.ModuleEvent.playable!;
        // The damaged kind is missing and the count is one less than all, so no other event was
        // refused along with it.
        Assert.Equal((false, LimitedEvents.Now.All.Length - 1), (playable.Contains(kind), playable.Count));
    }

    /// <summary>There are lanterns, and no pumpkins. Only the feast's own pack begins with empty pockets.</summary>
    [Fact]
    public void A_swap_table_from_outside_takes_lanterns_at_any_time()
    {
        const string offers = "id,maxClaim,price_0,reward_0\n0,1,Resources:Lantern:5,KeyItem:0:1";
        Loader.SetDynamicData(Pack(new(), new DynamicTable { name = "Data/LimitedEventData/Exchange0", text = offers }));
        // Put in before the week begins, so that an event which empties the pockets at its start
        // would be noticed.
        player.Put(TypeResourcesValue.Lantern, 5);
        player.GoTo(Visitors.WeekOf(EventExchange));
        Assert.Equal((true, 5), (LimitedEvents.Now.IsHere(EventExchange), player.Has(TypeResourcesValue.Lantern)));
    }

    /// <summary>Lists grow, but the soup has five pots: a sixth would never be seen.</summary>
    [Theory]
    [InlineData(EventLadder, Ladder, "id,winRequired,reward_0", "{0},{1},KeyItem:0:1", 8, true)]
    [InlineData(EventDynamic, Soup, "id,mission,fakeData,reward_0", "{0},PlayGame:{1}:0,125,KeyItem:0:1", 5, true)]
    [InlineData(EventDynamic, Soup, "id,mission,fakeData,reward_0", "{0},PlayGame:{1}:0,125,KeyItem:0:1", 6, false)]
    public void A_guest_from_outside_brings_no_more_than_his_page_shows(
        LimitedEventType guest, string table, string columns, string row, int rows, bool comes)
    {
        // The heading and then the rows, with ids from 0 and a second number one higher: the first
        // ladder row is "0,1,KeyItem:0:1", the first soup row "0,PlayGame:1:0,125,KeyItem:0:1".
        var text = string.Join('\n', Enumerable.Range(0, rows).Select(id => UtilityGame.Format(row, id, id + 1)).Prepend(columns));
        Loader.SetDynamicData(Pack(new(), new DynamicTable { name = table, text = text }));
        player.GoTo(Visitors.WeekOf(guest));
        Config.Instance = Config.On("https://league.example");
        player.EnterMenu();
        player.Game.Frames(5);
        Assert.Equal(comes, LimitedEvents.Now.IsHere(guest));
    }
}
