using static Game.LimitedEventType;

/// <summary>A guest may come with other things the next time. Which they are stands in the schedule.</summary>
public class PackTests
{
    sealed class Plan(LimitedEventType kind, int pack) : IEventSchedule
    {
        public void Ask(Action<int, List<EventData>> told) =>
            told(Answer.Good, [new() { eid = (int)kind, dt = [new() { ts = "20260105000000", te = "20260108000000", did = pack }] }]);
    }

    /// <summary>The second pack of each lacks its last row.</summary>
    static readonly OtherEvents TwoPacks = new(static content =>
    {
        content.listEventDynamicPack = Two(content.listEventDynamicPack);
        content.listEventPuzzlePack = Two(content.listEventPuzzlePack);
        content.eventSpendData = Two(content.eventSpendData);
        content.allDataEventContinuousSpend = Two(content.allDataEventContinuousSpend);
        content.listEventBuyTogether = Two(content.listEventBuyTogether);
        content.listEventLimitedSalePackData = Two(content.listEventLimitedSalePackData);

        static List<List<T>> Two<T>(List<List<T>> packs) => [packs[0], packs[0][..^1]];
    });

    /// <summary>A pack that isn't there is the first one.</summary>
    [Theory]
    [InlineData(EventDynamic)]
    [InlineData(EventPuzzle)]
    [InlineData(EventSpend)]
    [InlineData(EventContinuousSpend)]
    [InlineData(EventBuyTogether)]
    [InlineData(EventLimitedSale)]
    public void The_schedule_says_which_things_a_guest_has(LimitedEventType kind)
    {
        var rows = Array.ConvertAll([0, 1, 2], pack =>
        {
            using var player = Player.InMenu(more: TwoPacks);
            player.Enter(LimitedEvents.Now.All.Single(row => row.Kind == kind), new Plan(kind, pack));
            Assert.True(LimitedEvents.Now.IsHere(kind));
            return LimitedEvents.Now.All[0].Steps?.Now.Count() ?? OneEach.Offers.Count;
        });
        Assert.Equal([rows[0], rows[0] - 1, rows[0]], rows);
    }

    /// <summary>The next one is there when he is told what he left: it comes from the things that he had.</summary>
    [Fact]
    public void What_was_earned_comes_out_of_its_own_pack()
    {
        using var player = new Player();
        player.GoTo(13);
        var soup = LimitedEvents.Now.All.Single(row => row.Kind == EventDynamic).Steps!;
        var wishes = soup.Now.Select(step => step.Task).ToArray();
        player.GoTo(14, killed: true);
        Assert.Equal(wishes, soup.Now.Select(step => step.Task));
        player.GoTo(24);
        Assert.NotEqual(wishes, soup.Now.Select(step => step.Task));
    }
}
