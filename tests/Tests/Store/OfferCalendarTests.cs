/*
 * Plays 82 days as one player, notes which offers stand in the menu and which open by themselves,
 * and compares both with short strings of day spans. Offers_come_and_go calls Visit on the days on
 * which he comes and moves the clock on by a day in any case. Visit adds to won and seen, which
 * last for the whole test, so the days must run in order. The other test makes the clock jump
 * instead and reads the hours left from the menu's buttons.
 */
using Window = Game.TypeWindowInMainMenu;

/// <summary>Which offer stands when, day by day: for who wins ten stages a day, and quits each evening.</summary>
public sealed class OfferCalendarTests : IDisposable
{
    /// <summary>
    /// At ten stages a visit he has all 90 on the ninth. Days count from 0, so 81 is the last one
    /// that a span can name.
    /// </summary>
    const int LastStage = 90, StagesADay = 10, Days = 82;

    /// <summary>
    /// The expected string of standing offers lists its names in this order.
    /// </summary>
    static readonly (Window Window, string Name)[] Offers =
    [
        (Window.FirstPurchase, "first"), (Window.StarterPackageVuvovaz, "hero 1"), (Window.StarterPackage, "supplies"),
        (Window.StarterPackageDavove, "hero 2"), (Window.AdvancePackage, "heroes"), (Window.LegendarySquad, "squad"),
        (Window.LimitedOffer, "tailor"),
    ];

    readonly Player player = new();
    readonly Dictionary<string, List<int>> seen = Offers.ToDictionary(offer => offer.Name, _ => new List<int>());
    int won;

    public void Dispose() => player.Dispose();

    /// <summary>
    /// Days are those of his visits. What opens by itself follows: never two in three days, however often he comes,
    /// and none when he comes back after weeks.
    /// </summary>
    [Theory]
    [InlineData("0-81",
        "first 1-81, hero 1 3-5, supplies 5-8, hero 2 6-11, heroes 7-14, squad 3-16 77-81, tailor 14-19 78-81",
        "3 hero 1, 6 supplies, 9 hero 2, 12 heroes, 15 squad, 18 tailor, 77 squad, 80 tailor")]
    [InlineData("0-3 40-44",
        "first 1-3 40-44, hero 1 3-3, supplies 41-43, hero 2 42-44, heroes 43-44, squad 3-3, tailor 40-44",
        "3 hero 1, 41 supplies, 44 hero 2")]
    [InlineData("0-12 80-80",
        "first 1-12 80-80, hero 1 3-5, supplies 5-8, hero 2 6-11, heroes 7-12, squad 3-12 80-80, tailor 80-80",
        "3 hero 1, 6 supplies, 9 hero 2, 12 heroes")]
    public void Offers_come_and_go(string visits, string stand, string open)
    {
        Player.GiftsOpen(true);
        var opened = new List<string>();
        for (var day = 0; day < Days; day++)
        {
            // Visit is a lazy iterator: AddRange runs it to its end, so that his wins and entries
            // happen before the clock moves on.
            if (IsIn(visits, day)) opened.AddRange(Visit(day));
            player.Game.Later(TimeSpan.FromDays(1));
        }
        Assert.Equal(stand, string.Join(", ", seen.Where(offer => offer.Value.Count > 0).Select(offer => $"{offer.Key} {Spans(offer.Value)}")));
        Assert.Equal(open, string.Join(", ", opened));
    }

    /// <summary>No offer lasts longer than was told because a clock was set back, and none is lost to a clock that ran ahead.</summary>
    [Theory]
    [InlineData(-20, 20)]
    [InlineData(400, -400)]
    public void A_wrong_clock_changes_no_offer(params int[] jumps)
    {
        while (won <= 42) Win();
        Enter();
        // Each row adds up to one day that has really passed: 0 + 1 - 20 + 20, or 0 + 1 + 400 -
        // 400. He is killed and comes back after each step, so the wrong time is met by a fresh
        // start, too.
        foreach (var days in (int[])[0, 1, .. jumps])
        {
            player.Game.Later(TimeSpan.FromDays(days));
            player.ReturnKilled();
            Enter();
        }
        Assert.InRange(HoursLeft(Window.StarterPackageVuvovaz), 71, 72);
        Assert.InRange(HoursLeft(Window.LegendarySquad), 12 * 24, 14 * 24);
        player.Game.Later(TimeSpan.FromDays(14));
        Enter();
        Assert.Equal((0, 0), (HoursLeft(Window.StarterPackageVuvovaz), HoursLeft(Window.LegendarySquad)));
    }

    /// <summary>
    /// An offer whose button is off counts as 0 hours, which is how the test sees that it has
    /// ended.
    /// </summary>
    static double HoursLeft(Window offer) =>
        Menu.controlPanelRight.buttons[offer] is ButtonWithNotificationAndTime { Object.On: true } button ? button.Remaining.TotalHours : 0;

    void Enter()
    {
        player.EnterMenu();
        player.Game.Run(4);
    }

    void Win() => player.Win(stages: ++won);

    IEnumerable<string> Visit(int day)
    {
        for (var stage = 0; stage < StagesADay && won < LastStage; stage++) Win();
        // He comes three times a day because the second and third entry must not open one more
        // offer.
        for (var entry = 0; entry < 3; entry++)
        {
            Enter();
            var window = Navigator.currentWindow;
            if (window == Window.None) continue;
            if (Array.Find(Offers, offer => offer.Window == window) is { Name: { } name }) yield return $"{day} {name}";
            Navigator.BackGlobalWindow();
        }
        // Noted whether or not the window opened by itself: in the first row the squad stands from
        // day 3, but opens on day 15.
        foreach (var offer in Offers)
            if (Menu.controlPanelRight.buttons[offer.Window].Object.On) seen[offer.Name].Add(day);
        player.Return();
        player.Hub.SelectPlayerStartGame(0);
    }

    /// <summary>
    /// Both ends belong to a span, so "0-12 80-80" holds 12 and 80, but not 13. A single day must
    /// be written as 80-80, as span[1] is read in any case.
    /// </summary>
    static bool IsIn(string spans, int day) =>
        spans.Split(' ').Select(span => span.Split('-').Select(int.Parse).ToArray()).Any(span => span[0] <= day && day <= span[1]);

    /// <summary>1 2 3 7 is 1-3 7-7.</summary>
    static string Spans(List<int> days) => string.Join(" ",
        days.Where(day => !days.Contains(day - 1)).Select(first => $"{first}-{Enumerable.Range(first, Days).First(day => !days.Contains(day + 1))}"));
}
