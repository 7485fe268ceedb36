/*
 * Plays a year of days for each habit and tells in a table, one column a habit, which windows
 * opened by themselves on which day and what was won and spent. Lines runs the years side by side,
 * each with a traveller and tallies of its own, and writes only when all have ended. Within a
 * year, Play goes through the visits of a day: Begin or some stages, then the menu, then Watch,
 * which closes what comes and passes it to Note. The field day ties these together, as Note files
 * windows under it.
 */
using static Game.TypeWindowInMainMenu;

/// <summary>How somebody spends his year.</summary>
/// <param name="Buys">All that he may, once.</param>
/// <param name="Leaves">The day after which he stays away for three months; 0 for one who always comes.</param>
sealed record Habit(string Name, bool Buys = false, int Leaves = 0)
{
    const int Away = 91;

    /// <summary>
    /// The day he leaves is still played: with Leaves at 40 he is away from day 41 to day 131.
    /// </summary>
    public bool IsAway(int day) => Leaves > 0 && day > Leaves && day <= Leaves + Away;
}

/// <summary>A year of evenings: which windows open by themselves, and what the player has won in the end.</summary>
sealed class Year : IDisposable
{
    const int Days = 365, StagesEachEvening = 24, Visits = 3, Column = 34;
    /// <summary>
    /// Look is how long the game runs between two glances at the menu, and Quiet how long nothing
    /// may come before a visit is over. From the start of Watch that takes ten empty looks, and
    /// nine after something has come.
    /// </summary>
    const double Look = 0.25, Quiet = 2.3;

    static readonly Habit[] Habits = [new("buys nothing"), new("buys everything", Buys: true), new("away for three months", Leaves: 40)];

    /// <summary>Lessons open these.</summary>
    static readonly TypeWindowInMainMenu[] Taught =
    [
        None, MapSelect, MapRequest, Update, TypeWindowInMainMenu.Skill, DailyQuestAchievement, Accessories, SkinEquip, Mode, Survival,
        Shop, AdsRewardMain,
    ];

    readonly Traveller traveller = new();
    readonly OpenHand store = new();
    readonly Takings takings = new();
    readonly Habit habit;

    /// <summary>By day, what opened besides the daily gift.</summary>
    readonly SortedDictionary<int, List<string>> opened = [];
    int day, gifts;

    static ControlUIMainMenu Menu => SceneMainMenu.Instance.controlsUI;
    static TypeWindowInMainMenu Window => Menu.controllerPanel.currentWindow;
    static bool IsInMenu => Evening.IsInMenu;
    static PopupManager Popups => PopupManager.Instance;

    Year(Habit habit) => this.habit = habit;

    public static IEnumerable<string> Lines()
    {
        // ToList lets all years finish first, since each line needs a cell from every one of them.
        var years = Habits.AsParallel().AsOrdered().Select(Of).ToList();
        yield return "beside the daily gift: * is one too many, ! stands over a lesson";
        yield return Line("day", years.Select(year => year.habit.Name));
        // A day gets a line if at least one of the years has something to tell on it.
        foreach (var day in years.SelectMany(year => year.Telling).Distinct().Order())
            yield return Line($"{day,3}  {Date(day):ddd d MMM}", years.Select(year => year.On(day)));
        yield return Line("days with a window", years.Select(year => $"{year.opened.Count}"));
        // Days with a window less those worth telling leaves the days on which nothing but savings
        // opened.
        yield return Line("  only savings", years.Select(year => $"{year.opened.Count - year.Telling.Count()}"));
        yield return Line("daily gifts opened", years.Select(year => $"{year.gifts}"));
        yield return Line("gems won", years.Select(year => $"{year.takings.Gems:0}, {year.takings.FairGems:0} at the fair"));
        yield return Line("goods won, in gems", years.Select(year => $"{year.takings.Goods:0}, {year.takings.FairGoods:0} at the fair"));
        yield return Line("dollars", years.Select(year => $"{year.store.Dollars:0}"));
    }

    static string Line(string first, IEnumerable<string> cells) =>
        $"{first,-18}  {string.Concat(cells.Select(cell => cell.PadRight(Column)))}".TrimEnd();

    static DateTime Date(int day) => new DateTime(2026, 1, 4).AddDays(day);

    /// <summary>Savings open on each day that they pay: those are only counted.</summary>
    IEnumerable<int> Telling =>
        opened.Where(static day => day.Value is not [nameof(InvestmentDailyMultiPackage)]).Select(static day => day.Key);

    /// <summary>
    /// A dash is a day away, and an empty cell a day on which nothing opened but perhaps the daily
    /// gift.
    /// </summary>
    string On(int day) => habit.IsAway(day) ? "-" : string.Join(", ", opened.GetValueOrDefault(day) ?? []);

    static Year Of(Habit habit)
    {
        // The year is disposed when it is handed back, which ends its traveller; Lines reads only
        // the tallies afterwards.
        using var year = new Year(habit);
        // The field itself is the counter, because Play, Begin and Note all read the day from it.
        for (year.day = 1; year.day <= Days; year.day++) year.Play();
        return year;
    }

    void Play()
    {
        for (var visit = 0; visit < Visits && !habit.IsAway(day); visit++)
        {
            if (visit == 0) Begin();
            else traveller.GoOn(StagesEachEvening / (Visits - 1));
            traveller.LoadMenu();
            Watch();
            if (habit.Buys) Buy();
        }
        if (!habit.IsAway(day)) Take();
        // The clock goes on also when he is away, so that those days pass for the game without a
        // visit.
        traveller.Game.Later(TimeSpan.FromDays(1));
    }

    void Begin()
    {
        // On the first day the traveller's game is still new and needs no restart.
        if (day > 1) traveller.Game.Restart();
        traveller.Begin();
        store.Follow();
        takings.Follow();
        GameManager.Instance.isFirstGame = day == 1;
    }

    /// <summary>All that waits for him, also what money has brought.</summary>
    void Take()
    {
        var evening = new Evening(traveller.Game);
        evening.OpenChest();
        evening.TakeAll();
        var level = GameManager.Instance.currentDataPlayer!.Level;
        foreach (var video in ObjectDataManager.Instance.videorewardmainData.listDataVideoRewardMain)
            ResourcesUtil.Instance.ReceiveItem(new() { allItem = video.Roll(level) }, ItemSources.AdsReward, "", isBuy: false);
        // ToList fixes what is to be claimed before the first claim, so a claim may change the
        // source without upsetting the loop. The steps below are picked in the same way, before
        // any is received.
        foreach (var plan in GameManager.Instance.KnownInvestments.ToList()) GameManager.Instance.ClaimInvestment(plan);
        foreach (var step in SpendLadder.Normal.Steps().Where(SpendLadder.Normal.IsCanReceive).ToList()) SpendLadder.Normal.Receive(step);
        traveller.Game.Run(Look);
        evening.Leave();
    }

    void Buy()
    {
        store.BuyAll();
        traveller.Game.Run(Look);
        new Evening(traveller.Game).Leave();
    }

    /// <summary>Closes whatever comes, one after the other, until nothing has come for a while.</summary>
    void Watch()
    {
        // The window seen at the end of the last look. One that takes several taps to close is
        // noted only once.
        var known = None;
        for (var quiet = 0.0; quiet < Quiet; quiet += Look)
        {
            traveller.Game.Run(Look);
            // The order matters: a lesson is followed before popups are confirmed, and a window is
            // backed out of only when neither stands in the way.
            if (!IsInMenu) new Evening(traveller.Game).ComeBack();
            else if (TutorialUiManager.Instance.isPlaying) Learn();
            else if (!Popups.IsAllPopupClose()) Controls.Tap(Controls.Confirm);
            else if (Window != None)
            {
                if (Window != known) Note($"{Window}");
                Controls.Tap(Controls.Back);
            }
            else
            {
                // Forgotten once nothing is open, so the same window is noted again if it comes
                // back. The continue skips the reset below, and only so can the quiet add up.
                known = None;
                continue;
            }
            // Read after the step just taken, so a window that a lesson leaves open counts as
            // known and is not noted.
            known = IsInMenu ? Window : None;
            quiet = 0;
        }
    }

    /// <summary>Members have a gift of their own each day.</summary>
    void Note(string window)
    {
        // The daily gift is only counted and the showing of items dropped, so neither makes the
        // next window one too many.
        if (window is nameof(Event) or nameof(ShowItems))
        {
            gifts += window == nameof(Event) ? 1 : 0;
            return;
        }
        if (!opened.TryGetValue(day, out var today)) opened[day] = today = [];
        // The list is kept by day, not by visit: a window is marked with a star even if the first
        // one came on an earlier visit.
        today.Add(today.Count > 0 ? window + "*" : window);
    }

    void Learn()
    {
        var newcomer = new Newcomer(traveller.Game);
        newcomer.Reads.Add(null, _ =>
        {
            // The mark makes the name differ from those that Note sorts out, so even the daily
            // gift is listed, not counted, when it stands over a lesson.
            if (IsInMenu && !Taught.Contains(Window)) Note($"{Window}!");
        });
        newcomer.UntilAlone(Look);
    }

    public void Dispose() => traveller.Dispose();
}
