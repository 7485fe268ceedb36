using static Game.TypeWindowInMainMenu;

/// <summary>How somebody spends his year.</summary>
/// <param name="Buys">All that he may, once.</param>
/// <param name="Leaves">The day after which he stays away for three months; 0 for one who always comes.</param>
sealed record Habit(string Name, bool Buys = false, int Leaves = 0)
{
    const int Away = 91;

    public bool IsAway(int day) => Leaves > 0 && day > Leaves && day <= Leaves + Away;
}

/// <summary>A year of evenings: which windows open by themselves, and what the player has won in the end.</summary>
sealed class Year : IDisposable
{
    const int Days = 365, StagesEachEvening = 24, Visits = 3, Column = 34;

    static readonly Habit[] Habits = [new("buys nothing"), new("buys everything", Buys: true), new("away for three months", Leaves: 40)];

    readonly Regular player;
    readonly Habit habit;

    /// <summary>By day, what opened besides the daily gift.</summary>
    readonly SortedDictionary<int, List<string>> opened = [];

    /// <summary>How many stood before the road when the evening began, and all that did on the worst.</summary>
    readonly List<int> before = [];
    string worst = "";
    int day, gifts;

    Year(Habit habit)
    {
        this.habit = habit;
        player = new(Note);
    }

    public static IEnumerable<string> Lines()
    {
        var years = Habits.AsParallel().AsOrdered().Select(Of).ToList();
        yield return "beside the daily gift: * is one too many, ! stands over a lesson";
        yield return Line("day", years.Select(year => year.habit.Name));
        foreach (var day in years.SelectMany(year => year.Telling).Distinct().Order())
            yield return Line($"{day,3}  {Date(day):ddd d MMM}", years.Select(year => year.On(day)));
        yield return Line("days with a window", years.Select(year => $"{year.opened.Count}"));
        yield return Line("  only savings", years.Select(year => $"{year.opened.Count - year.Telling.Count()}"));
        yield return Line("daily gifts opened", years.Select(year => $"{year.gifts}"));
        yield return Line("before the road", years.Select(year => $"{year.before.Average():0.0}, {year.before.Max()} at most"));
        foreach (var year in years) yield return $"  {year.habit.Name}: {year.worst}";
        yield return Line("gems won", years.Select(year => $"{year.player.Takings.Gems:0}, {year.player.Takings.FairGems:0} at the fair"));
        yield return Line("goods won, in gems", years.Select(year => $"{year.player.Takings.Goods:0}, {year.player.Takings.FairGoods:0} at the fair"));
        yield return Line("dollars", years.Select(year => $"{year.player.Store.Dollars:0}"));
    }

    static string Line(string first, IEnumerable<string> cells) =>
        $"{first,-18}  {string.Concat(cells.Select(cell => cell.PadRight(Column)))}".TrimEnd();

    static DateTime Date(int day) => new DateTime(2026, 1, 4).AddDays(day);

    /// <summary>Savings open on each day that they pay: those are only counted.</summary>
    IEnumerable<int> Telling =>
        opened.Where(static day => day.Value is not [nameof(InvestmentDailyMultiPackage)]).Select(static day => day.Key);

    string On(int day) => habit.IsAway(day) ? "-" : string.Join(", ", opened.GetValueOrDefault(day) ?? []);

    static Year Of(Habit habit)
    {
        using var year = new Year(habit);
        for (year.day = 1; year.day <= Days; year.day++) year.Play();
        return year;
    }

    void Play()
    {
        for (var visit = 0; visit < Visits && !habit.IsAway(day); visit++)
        {
            if (visit == 0) player.Begin(isFirst: day == 1);
            else player.Traveller.GoOn(StagesEachEvening / (Visits - 1));
            player.Traveller.LoadMenu();
            player.Watch();
            if (visit == 0) Count();
            if (habit.Buys) Buy();
        }
        if (!habit.IsAway(day))
        {
            player.Take();
            // He quits after a fight, and hears tomorrow what that has brought.
            player.Traveller.GoOn(1);
        }
        player.Traveller.Game.Later(TimeSpan.FromDays(1));
    }

    void Count()
    {
        if (before.Count == 0 || player.Before.Count > before.Max()) worst = $"day {day}: {string.Join(", ", player.Before)}";
        before.Add(player.Before.Count);
    }

    void Buy()
    {
        player.Store.BuyAll();
        player.Traveller.Game.Run(Regular.Look);
        player.Evening.Leave();
    }

    /// <summary>Members have a gift of their own each day.</summary>
    void Note(string window)
    {
        if (window is nameof(Event) or nameof(ShowItems))
        {
            gifts += window == nameof(Event) ? 1 : 0;
            return;
        }
        if (!opened.TryGetValue(day, out var today)) opened[day] = today = [];
        today.Add(today.Count > 0 ? window + "*" : window);
    }

    public void Dispose() => player.Dispose();
}
