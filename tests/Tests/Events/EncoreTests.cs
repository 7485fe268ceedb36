/*
 * Checks how an event's score grows and what it buys. Most tests do a deed inside Earned, which
 * compares the score before and after it; Pay gives the player exactly the price and then spends
 * it. The tests on gifts set the score by hand, press the buttons of the page and look at score
 * and keys, also after a kill of the game. The constructor puts the player into week 5, where the
 * event runs, and the tests go on from there to other days and weeks.
 */
using static Game.TypeResources;
using static Game.TypeResourcesValue;

/// <summary>Whatever the player does earns points, up to so many a day, and each gift is paid for once.</summary>
public sealed class EncoreTests : IDisposable
{
    /// <summary>
    /// Not readonly, because the test with money puts a player with other content in its place.
    /// </summary>
    Player player = new();

    public EncoreTests()
    {
        LanguageManager.Instance.InitLanguage();
        player.GoTo(5, 1);
    }

    public void Dispose() => player.Dispose();

    /// <summary>
    /// Looked up anew at each use. Earned relies on it, since its deed may restart the game between
    /// the two readings.
    /// </summary>
    static UserDataEventAmazing Progress => Hub.dataAccount!.dataEventAmazing;
    static ControlUITabLimitedEventAmazing Page => Scenes.Find<ControlUITabLimitedEventAmazing>()!;

    int Keys(int id) => player.Ledger.GetItems(KeyItem).Where(key => key.idItem == id).Sum(key => key.count);

    int Earned(Action deed)
    {
        var before = Progress.score;
        deed();
        return Progress.score - before;
    }

    /// <summary>
    /// Giving the price first makes the test independent of what the player owns. The giving itself
    /// must earn nothing, or the expected points would be too low.
    /// </summary>
    void Pay(Item price)
    {
        player.Ledger.AddResource(price.type, price.id, price.value);
        Assert.True(Purchase.Try(price, "test", "", static () => { }));
    }

    /// <summary>What is paid first, what it earns, and what as much again earns on this day.</summary>
    [Theory]
    [InlineData("Resources:Skip:3", 6, 6)]
    [InlineData("Resources:Soul:15", 15, 5)]
    [InlineData("Resources:CoinNormal:9", 45, 5)]
    [InlineData("Resources:CoinVip:1", 10, 10)]
    [InlineData("KeyItem:2:1", 20, 20)]
    [InlineData("KeyItem:4:1", 40, 0)]
    [InlineData("KeyItem:1:1", 0, 0)]
    [InlineData("Resources:Gold:500", 0, 0)]
    public void What_is_paid_earns_points_up_to_the_days_end(string price, int first, int second)
    {
        // The two payments run from left to right on the same day. Nine coins earn 45 points, 5
        // for each, and nine more earn just 5, because the day ends at 50.
        Assert.Equal((first, second), (Earned(() => Pay(new(price))), Earned(() => Pay(new(price)))));
        // Tickets finish a quest, which the night would pay.
        player.Hub.dataAccount!.questData.allQuestState.Clear();
        player.GoTo(5, 2, killed: true);
        // The score is read before the payment. A new day keeps the old points and opens the limit
        // again, so the same price earns as much as it did at first.
        Assert.Equal((first + second, first), (Progress.score, Earned(() => Pay(new(price)))));
        player.GoTo(6, 1);
        Assert.Equal(0, Earned(() => Pay(new(price))));
    }

    [Fact]
    public void Minutes_and_daily_quests_earn_points_and_money_none()
    {
        SceneLoadData.StartClock();
        // 121 seconds hold two full minutes, and each is worth a point.
        Assert.Equal(2, Earned(() => player.Game.Run(121)));
        var quest = player.Hub.dataAccount!.questData.allQuestState.First(state => state.Quest!.type != QuestType.CompleteAll);
        quest.value = quest.Quest!.required;
        Assert.Equal(20, Earned(() =>
        {
            Assert.True(player.Hub.questManager!.ClaimQuest(DailyQuestType.Normal, quest.id));
            // The second claim is refused, and the 20 points around both show that it was paid
            // once.
            Assert.False(player.Hub.questManager.ClaimQuest(DailyQuestType.Normal, quest.id));
        }));
        Assert.Equal(0, Earned(() => player.Hub.PostEvent(EventID.EventAmazing, 5f)));
    }

    /// <summary>The night pays it, whether the game runs on or was closed.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_quest_that_wasnt_taken_earns_its_points_overnight(bool closed)
    {
        var quest = player.Hub.dataAccount!.questData.allQuestState[0];
        quest.value = quest.Quest!.required;
        // Here the deed is the night itself: the quest is finished but not claimed, and its points
        // come with the change of day.
        Assert.Equal(20, Earned(() => player.GoTo(5, 2, killed: closed)));
    }

    /// <summary>By whole dollars. A gift code that counts as money was no purchase.</summary>
    [Fact]
    public void Where_money_earns_points_only_purchases_do()
    {
        player.Dispose();
        // 7 points for each dollar. The zeros in amountMax and maxDay don't hold the points at
        // none, as the 35 below show.
        var money = new TableRow("test", 1) { ["id"] = "1", ["amount"] = "7", ["amountMax"] = "0", ["maxDay"] = "0" };
        player = new(more: new OtherEvents(content => content.listEventAmazingPack = [[new(money)]]));
        player.GoTo(5, 1);
        var dollar = ObjectDataHelper.GetValuePriceLocal(1);
        Assert.Equal(0, Earned(() => player.Hub.PostEvent(EventID.SpendMoney, 5 * dollar)));
        // 4.6 dollars count as 5, and 5 * 7 = 35.
        Assert.Equal(35, Earned(() => player.Hub.PostEvent(EventID.EventAmazing, 4.6f * dollar)));
    }

    /// <summary>Pressed twice in one frame, killed right after, and again in May.</summary>
    [Fact]
    public void A_gift_costs_its_points_as_often_as_is_told()
    {
        Progress.score = 1850;
        player.Visit(LimitedEventType.EventAmazing);
        var (best, first) = (Page.listItem[5], Page.listItem[0]);
        best.OnClickChange();
        best.OnClickChange();
        // 1850 - 900 = 950 would pay for the gift again, so it is the count of one, not the score,
        // that stops the second press.
        Assert.Equal((950, 1, false), (Progress.score, Keys(4), best.btnChange.On));
        for (var press = 0; press < 7; press++) first.OnClickChange();
        // Of seven presses five are paid, at 100 points each: 950 - 500 = 450.
        Assert.Equal((450, "5/5"), (Progress.score, first.textCount.Text));
        player.Game.Frames(1);
        var silver = Keys(0);
        player.GoTo(5, 2, killed: true);
        Assert.Equal((450, 1, silver), (Progress.score, Keys(4), Keys(0)));
        Assert.Null(Encore.Change(Encore.Offers[5]));
        player.GoTo(19, 1);
        Assert.Equal((0, 0), (Progress.score, Progress.GetValueListChangeList(5)));
    }

    /// <summary>His press comes when the fiddler has just left.</summary>
    [Fact]
    public void Points_buy_nothing_when_he_is_gone()
    {
        Progress.score = 900;
        // 23.999 hours is 3.6 seconds before midnight, so the six seconds below lead past it.
        player.GoTo(5, 7, 23.999);
        player.Visit(LimitedEventType.EventAmazing);
        // Kept while he is here, since the press has to reach the page after his visit has ended.
        var page = Page;
        player.Game.Run(6);
        page.listItem[5].OnClickChange();
        Assert.Equal((900, 0), (Progress.score, Keys(4)));
    }
}
