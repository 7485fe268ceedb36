/// <summary>
/// A player who comes for twenty minutes each evening, and follows the dots: what each day brings him.
/// He misses some days, sits up over a midnight, and sets his clock back.
/// </summary>
sealed class Month : IDisposable
{
    const int StagesEachEvening = 9, MinutesEachEvening = 20;

    /// <summary>Days of the month on which he does something else.</summary>
    static readonly int[] Away = [5, 12, 13, 14, 20], OverMidnight = [9], ClockSetBack = [16];

    readonly Traveller traveller = new();

    Headless Game => traveller.Game;
    Income Income => traveller.Income;

    public static IEnumerable<string> Lines(int days)
    {
        using var month = new Month();
        yield return Income.Title;
        for (var day = 1; day <= days; day++) yield return month.Day(day);
        yield return "";
        foreach (var line in month.Income.Sums()) yield return line;
    }

    string Day(int day)
    {
        Income.BeginDay();
        if (Away.Contains(day))
        {
            Game.Later(TimeSpan.FromDays(1));
            return $"{day,3}  away";
        }
        Game.Restart();
        traveller.Begin();
        traveller.EnterMenu();
        var evening = new Evening(Game);
        evening.TakeAll();
        traveller.GoOn(StagesEachEvening);
        Hunt();
        traveller.EnterMenu();
        evening.OpenChest();
        evening.Stay(MinutesEachEvening);
        var note = "";
        if (OverMidnight.Contains(day)) note = Over(evening, "over midnight", TimeSpan.FromHours(12));
        if (ClockSetBack.Contains(day)) note = Over(evening, "clock set back", TimeSpan.FromDays(-2));
        var twice = Twice(evening);
        Game.Later(OverMidnight.Contains(day) ? TimeSpan.FromHours(12) : TimeSpan.FromDays(1));
        return $"{day,3}  {traveller.Place,-14} {Hub.HeroLv.Lv + 1,5}  {Income.Day()}  {note}{twice}{evening.Untrue()}";
    }

    /// <summary>What the other calendar brings is told apart.</summary>
    string Over(Evening evening, string name, TimeSpan time)
    {
        Income.Payers.Clear();
        Game.Later(time);
        traveller.EnterMenu();
        evening.TakeAll();
        if (time < TimeSpan.Zero) Game.Later(-time);
        traveller.EnterMenu();
        return $"{name}: {Paid}; ";
    }

    /// <summary>Killed, and back again: all is taken already.</summary>
    string Twice(Evening evening)
    {
        Game.Frames(1);
        Game.Kill();
        traveller.Begin();
        traveller.EnterMenu();
        Income.Payers.Clear();
        evening.TakeAll();
        return Income.Payers.Count == 0 ? "" : $"PAID AGAIN: {Paid}; ";
    }

    string Paid => Income.Payers.Count == 0 ? "nothing more" : string.Join(", ", Income.Payers);

    /// <summary>He goes where the monsters live that today's quest asks for.</summary>
    static void Hunt()
    {
        const int most = 3;
        var hunt = Hub.questManager!.UserDataQuest(DailyQuestType.Normal).allQuestState[0];
        if (ObjectDataManager.Instance.GetMapAndStageNerarestContainMonster(hunt.target) is not { } place) return;
        for (var fight = 0; fight < most && !hunt.IsComplete; fight++) Traveller.Fight(TypeLevelMap.Normal, place.Map, place.Stage);
    }

    public void Dispose() => traveller.Dispose();
}
