/*
 * Checks that lists longer than usual can still be seen and walked through by keys. Each test
 * starts with a player whose content went through Twice, which puts a copy with a new id behind
 * each row. The main test opens a guest's page, follows the keys from cell to cell and has
 * AssertSeen check each stop against the visible part of the list. The others look at the tabs of
 * the winter event and at a row with six rewards.
 */
using System.Reflection;
using static Game.LimitedEventType;

/// <summary>Another server's guests bring more than the game's own. They come all the same, and all of it can be seen and reached.</summary>
public sealed class GrownListTests : IDisposable
{
    readonly Player player = new(more: new OtherEvents(static content =>
    {
        content.allDataEventStage = Twice(content.allDataEventStage);
        content.allDataEventLogin = Twice(content.allDataEventLogin);
        content.allDataEventViralAccumulationData = Twice(content.allDataEventViralAccumulationData);
        content.allDataEventLadder = Twice(content.allDataEventLadder);
        // Here each pack is a list of its own, so the rows are doubled inside the packs and the
        // number of packs stays the same.
        content.allDataEventExchange = content.allDataEventExchange.ConvertAll(Twice);
        content.allDataEventLevelChallenges = content.allDataEventLevelChallenges.ConvertAll(Twice);
        // The rows lie inside an object, so a new one is built around the doubled list.
        content.allDataEventRaidBot = content.allDataEventRaidBot.ConvertAll(static pack => new EventRaidBotData { listEventRow = Twice(pack.listEventRow) });
        content.listEventAmazingPackReward = content.listEventAmazingPackReward.ConvertAll(Twice);
        content.listEvent7ChallengeDaysShop = content.listEvent7ChallengeDaysShop.ConvertAll(Twice);
        content.eventSpendData = content.eventSpendData.ConvertAll(Twice);
        content.allDataEventContinuousSpend = content.allDataEventContinuousSpend.ConvertAll(Twice);
        content.listEventBuyTogether = content.listEventBuyTogether.ConvertAll(Twice);
        content.listEventSalePack = content.listEventSalePack.ConvertAll(Twice);
        content.bankNoelEventData = Twice(content.bankNoelEventData);
        content.spendNoelEventData = Twice(content.spendNoelEventData);
        content.listNoelEventQuest = new() { listQuest = Twice(content.listNoelEventQuest.listQuest) };
    }));

    public void Dispose() => player.Dispose();

    /// <summary>Each row has a twin with another id, behind them all.</summary>
    static List<T> Twice<T>(List<T> rows) where T : class
    {
        // MemberwiseClone is protected and can be reached only by reflection. A row type must have
        // a public int field called id, or the lookup gives null and the copying fails.
        var (copy, id) = (typeof(object).GetMethod("MemberwiseClone", BindingFlags.Instance | BindingFlags.NonPublic)!, typeof(T).GetField("id")!);
        return [.. rows, .. rows.ConvertAll(row =>
        {
            // A shallow copy: rewards and other objects are shared with the first row, and just
            // the id is changed, from 3 to 103 for example.
            var twin = (T)copy.Invoke(row, null)!;
            id.SetValue(twin, (int)id.GetValue(row)! + 100);
            return twin;
        })];
    }

    /// <param name="way">The keys from where the page begins to its list.</param>
    /// <param name="on">Leads on to the last place.</param>
    [Theory]
    [InlineData(EventStage, "^", ">")]
    [InlineData(EventLogin, "^", ">")]
    [InlineData(EventLadder, "^", ">")]
    [InlineData(EventExchange, "^", ">")]
    [InlineData(EventLevelChallenges, "^", ">")]
    [InlineData(EventRaidBot, "v", "v")]
    [InlineData(EventAmazing, "^", ">")]
    [InlineData(Event7ChallengeDays, "v v", ">")]
    [InlineData(EventSpend, "^", ">")]
    [InlineData(EventContinuousSpend, "^", ">")]
    [InlineData(EventBuyTogether, "^", ">")]
    [InlineData(EventSale, "v > >", "v")]
    public void Keys_lead_to_the_last_of_many(LimitedEventType guest, string way, string on)
    {
        // Markets are open from Friday on.
        player.GoTo(Visitors.WeekOf(guest), day: 6);
        var row = LimitedEvents.Now.All.Single(row => row.Kind == guest);
        Assert.True(row.IsHere);
        Navigator.OpenPopupAndCloseParent(row.Window);
        player.Game.Run(1);
        // More than one such window may exist in the scene, but exactly one has to be open.
        Scenes.FindAll<ControlUILimitedEvent>().Single(static window => window.IsOpened).OnClickTab(guest);
        // This page may begin with its rules, which cover the list until they are read.
        if (Scenes.Find<ControlTabLimitedEventLevel>() is { ruleObject.On: true }) player.Game.Press("Next");
        player.Game.Keys(way);
        // The list is found from the place that the keys have reached, so a wrong way fails here
        // or in the loop.
        var list = Focus.Leading!.Target!.Object.Above<ScrollArea>()!;
        var grid = list.Object.Below<Grid>()!.Object;
        SceneObject? cell = null;
        // Ends when there is no target, when a key no longer moves it, or when it leaves the grid.
        // The last cell reached stays in cell.
        for (TapArea? last = null; Focus.Leading!.Target is { } target && target != last && target.Object.IsBelow(grid); last = target)
        {
            // The target may lie deep inside a cell. Going up to the grid's direct child gives a
            // place that can be compared with those of the other cells.
            cell = target.Object;
            while (cell.Parent != grid) cell = cell.Parent!;
            AssertSeen(target.Get<Widget>()!, list.Get<Panel>()!);
            player.Game.Keys(on);
            // Gives the list time to scroll before the next target is checked.
            player.Game.Run(0.4);
        }
        var end = grid.Children.Last(static cell => cell.On).Place;
        // Compares only along the direction of scrolling. Where two cells stand above each other
        // in the last column, it doesn't matter on which of them the keys end.
        Assert.Equal(list.Sideways ? end.X : end.Y, list.Sideways ? cell!.Place.X : cell!.Place.Y);
    }

    /// <summary>
    /// Both boxes are measured from the view. One unit of tolerance is left on each side: in a view
    /// from 0 to 100, a box from -1 to 101 still passes.
    /// </summary>
    static void AssertSeen(Widget target, Panel view)
    {
        var ((low, high), (from, to)) = (target.BoxIn(view.Object), view.Box);
        Assert.True(low.X >= from.X - 1 && low.Y >= from.Y - 1 && high.X <= to.X + 1 && high.Y <= to.Y + 1, $"{target.Object} is out of view");
    }

    /// <summary>Also where there is nothing to press.</summary>
    [Theory]
    [InlineData(UiTabNoel.Bank, ">")]
    [InlineData(UiTabNoel.AccumulateSpend, ">")]
    [InlineData(UiTabNoel.Quest, "v")]
    public void The_stag_shows_all_that_he_brings(UiTabNoel tab, string on)
    {
        player.GoTo(51);
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.NoelEvent);
        player.Game.Run(1);
        Menu.controlNoel!.controlUiTab.Focus(tab);
        player.Game.Run(0.5);
        // Twenty presses in a row, meant to be more than the way needs; those past the end must do
        // no harm.
        player.Game.Keys(string.Join(' ', Enumerable.Repeat(on, 20)));
        player.Game.Run(1);
        var list = Menu.controlNoel.controlUiTab.allTabButton[(int)tab].content!.Object.Below<ScrollArea>()!;
        // Looks at the last cell itself and not at the keys' target, because a cell without a
        // button can't be one.
        AssertSeen(list.Object.Below<Grid>()!.Object.Children.Last(static cell => cell.On).Get<Widget>()!, list.Get<Panel>()!);
    }

    /// <summary>From the third on they lay on the task.</summary>
    [Fact]
    public void Six_rewards_leave_the_task_to_be_read()
    {
        // The doubled content isn't wanted here, and the first player goes before the second one
        // starts.
        player.Dispose();
        var row = new TableRow("test", 1) { ["id"] = "0", ["winRequired"] = "5" };
        for (var thing = 0; thing < 6; thing++) row[$"reward_{thing}"] = "KeyItem:1:2";
        using var other = new Player(more: new OtherEvents(content => content.allDataEventLadder = [new(row)]));
        other.GoTo(Visitors.WeekOf(EventLadder));
        other.Visit(EventLadder);
        var page = Scenes.Find<ControlTabLimitedEventSteps>()!;
        var (text, things) = (page.task.BoxIn(page.Object), page.rewards.Icons.Select(icon => icon.Get<Widget>()!.BoxIn(page.Object)).ToArray());
        Assert.Equal(6, things.Length);
        // The left edge of every reward has to lie to the right of the text's right edge, both
        // measured on the page.
        Assert.All(things, thing => Assert.True(thing.Low.X > text.High.X));
    }
}
