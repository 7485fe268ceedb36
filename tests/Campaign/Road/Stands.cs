/// <summary>How long heroes of several levels stand in survival, and what each minute pays beside a stage of their strength.</summary>
static class Stands
{
    const int Longest = 2400, LongestEntrance = 20;

    static readonly int[] Levels = [15, 30, 60, 100, 200, 320, 500], Minutes = [1, 3, 5, 10];

    public static IEnumerable<string> Lines()
    {
        var journey = Journey.Of(0);
        yield return $"level  stands     gold  experience  gold after {string.Join(", ", Minutes)} minutes";
        foreach (var line in Levels.AsParallel().AsOrdered().WithDegreeOfParallelism(4).Select(level => Line(level, journey.LoadoutAt(level)))) yield return line;
    }

    static string Line(int level, Loadout loadout)
    {
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        game.Load("loadingMenu");
        SceneLoadData.BringUpServices();
        loadout.Enter(0);
        MapLevelManager.Instance.StartSurvival([false, false, false, false]);
        game.RunUntil(() => ManagerModeBase.Instance is ManagerSurvivalMode { mController: not null }, LongestEntrance);
        var run = (ManagerSurvivalMode)ManagerModeBase.Instance;
        StageRun.PlaysHimself(run.mController!);
        List<long> paid = [];
        while (!run.isFinishGame && run.TotalTimePlay < Longest)
        {
            game.Frames(1);
            if (run.TotalTimePlay / 60 > paid.Count) paid.Add(run.goldEndGame);
        }
        return FormattableString.Invariant($"{level,5}  {run.TotalTimePlay / 60,3}:{run.TotalTimePlay % 60:00}  {run.goldEndGame,9}  {run.expEndGame,10}  ")
            + string.Join(' ', Minutes.Select(minute => $"{paid.ElementAtOrDefault(minute - 1)}"));
    }
}
