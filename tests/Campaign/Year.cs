using static Game.TypeWindowInMainMenu;

/// <summary>A year of evenings: which windows open by themselves, and what a player has won in the end.</summary>
sealed class Year : IDisposable
{
    const int StagesEachEvening = 24;
    const double Quiet = 2.5;

    readonly Traveller traveller = new();

    public static IEnumerable<string> Lines()
    {
        using var year = new Year();
        var watch = System.Diagnostics.Stopwatch.StartNew();
        for (var day = 0; day < 60; day++)
        {
            var opened = year.Day();
            yield return $"{day} {string.Join(" ", opened)}  {watch.ElapsedMilliseconds}";
            watch.Restart();
        }
    }

    List<TypeWindowInMainMenu> Day()
    {
        var opened = new List<TypeWindowInMainMenu>();
        traveller.Game.Restart();
        traveller.Begin();
        Enter(opened);
        traveller.GoOn(StagesEachEvening);
        Enter(opened);
        Enter(opened);
        traveller.Game.Later(TimeSpan.FromDays(1));
        return opened;
    }

    /// <summary>He watches what happens, and closes it.</summary>
    void Enter(List<TypeWindowInMainMenu> opened)
    {
        traveller.LoadMenu();
        var menu = SceneMainMenu.Instance.controlsUI;
        for (var quiet = 0.0; quiet < Quiet; quiet += 0.25)
        {
            traveller.Game.Run(0.25);
            if (menu.controllerPanel.currentWindow is None) continue;
            opened.Add(menu.controllerPanel.currentWindow);
            menu.controllerPanel.BackGlobalWindow();
            quiet = 0;
        }
    }

    public void Dispose() => traveller.Dispose();
}
