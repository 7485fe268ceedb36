using static Game.TypeWindowInMainMenu;

/// <summary>A year of evenings, an hour each: which windows open by themselves, and what a player has won in the end.</summary>
/// <param name="Buys">All that he may, once.</param>
/// <param name="Leaves">The day after which he stays away for three months; 0 for one who always comes.</param>
sealed record Habit(string Name, bool Buys = false, int Leaves = 0)
{
    const int Away = 91;

    public bool IsAway(int day) => Leaves > 0 && day > Leaves && day <= Leaves + Away;
}

sealed class Year : IDisposable
{
    const int StagesEachEvening = 24, Visits = 3;
    const double Look = 0.25, Quiet = 2.5;

    static readonly Habit[] Habits = [new("buys nothing"), new("buys everything", Buys: true), new("stays away for three months", Leaves: 40)];

    readonly Traveller traveller = new();
    readonly OpenHand store = new();
    readonly Habit habit;
    readonly List<(int Day, string Window)> opened = [];
    int day;

    static ControlUIMainMenu Menu => SceneMainMenu.Instance.controlsUI;
    static bool IsInMenu => Scenes.Current == "mainMenu" && !SceneMainMenu.IsNull;
    static PopupManager Popups => PopupManager.Instance;

    Year(Habit habit) => this.habit = habit;

    public static IEnumerable<string> Lines(int days)
    {
        var years = Habits.AsParallel().AsOrdered().Select(habit => Of(habit, days)).ToList();
        foreach (var year in years)
        {
            yield return year.habit.Name;
            foreach (var (day, window) in year.opened.Where(one => one.Window != "Event")) yield return $"{day} {window}";
            yield return $"{year.store.Dollars}";
        }
    }

    static Year Of(Habit habit, int days)
    {
        using var year = new Year(habit);
        for (year.day = 1; year.day <= days; year.day++) year.Evening();
        return year;
    }

    void Evening()
    {
        if (!habit.IsAway(day))
        {
            for (var visit = 0; visit < Visits; visit++)
            {
                if (visit == 0) Begin();
                else traveller.GoOn(StagesEachEvening / (Visits - 1));
                traveller.LoadMenu();
                Watch();
                if (habit.Buys) Buy();
            }
        }
        traveller.Game.Later(TimeSpan.FromDays(1));
    }

    void Begin()
    {
        if (day > 1) traveller.Game.Restart();
        traveller.Begin();
        store.Follow();
        GameManager.Instance.isFirstGame = day == 1;
    }

    void Buy()
    {
        store.BuyAll();
        traveller.Game.Run(Look);
        Leave();
    }

    /// <summary>Closes whatever comes, until nothing has come for a while.</summary>
    void Watch()
    {
        for (var quiet = 0.0; quiet < Quiet; quiet += Look)
        {
            traveller.Game.Run(Look);
            if (!IsInMenu) ComeBack();
            else if (TutorialUiManager.Instance.isPlaying) new Newcomer(traveller.Game).UntilAlone(Look);
            else if (!Popups.IsAllPopupClose()) opened.Add((day, $"{Popups.currentPopup}"));
            else if (!Menu.IsAllPopupClose) opened.Add((day, $"{Menu.controllerPanel.currentWindow}"));
            else continue;
            Leave();
            Console.Error.WriteLine($"{habit.Name} {day} {Popups.currentPopup} {Scenes.Current} {(IsInMenu ? Menu.controllerPanel.currentWindow : None)} {TutorialUiManager.Instance.isPlaying} {TutorialUiManager.Instance.playingTutorial?.GetKey()}");
            quiet = 0;
        }
    }

    /// <summary>A lesson has led him to his first fight.</summary>
    void ComeBack()
    {
        traveller.Game.Run(5);
        traveller.LoadMenu();
    }

    /// <summary>Back to the signpost, whatever is open.</summary>
    void Leave()
    {
        for (var press = 0; press < 30 && IsInMenu && !TutorialUiManager.Instance.isPlaying && !(Menu.IsAllPopupClose && Popups.IsAllPopupClose()); press++)
        {
            Controls.Tap(press % 2 == 0 ? Controls.Back : Controls.Confirm);
            traveller.Game.Run(Look);
        }
    }

    public void Dispose() => traveller.Dispose();
}
