using System.Diagnostics;
using System.Globalization;
using static Game.TypeMode;

/// <summary>Lets the machine sleep past midnight while the game runs: soon after it wakes, the day is new and each countdown right.</summary>
static class Nights
{
    const int UntilNoticed = 8, Asleep = 300;

    /// <summary>Seconds by which a clock may be wrong.</summary>
    const double Slack = 2;

    static readonly TypeMode[] places = [None, PVEMode, SurvivalMode, PVPMode];

    /// <summary>Answers with the number of nights after which something was wrong.</summary>
    public static int Run(int rounds) => Games.InFolder(folder =>
    {
        var (random, wrong) = (new Random(), 0);
        for (var round = 0; round < rounds; round++)
        {
            var (place, hours) = (places[round % places.Length], random.Next(1, 40));
            var fault = Sleep(Path.Combine(folder, $"{round}"), place, random.Next(1, 60), hours);
            if (fault == "") continue;
            wrong++;
            Console.WriteLine($"{(place == None ? "Menu" : place)}, awake {hours} hours after midnight: {fault}");
        }
        Console.WriteLine($"{rounds} nights, in the menu and in fights: {wrong} with something wrong afterwards");
        return wrong;
    });

    /// <param name="minutes">Before midnight it falls asleep.</param>
    /// <param name="hours">After midnight it wakes.</param>
    static string Sleep(string file, TypeMode place, int minutes, int hours)
    {
        var midnight = DateTime.UtcNow.Date.AddDays(1);
        Move(file, midnight.AddMinutes(-minutes));
        using var game = Games.Start("sleep", file, $"{place}");
        for (var second = 0; second < 3; second++) game.Hear("clocks");
        Signal("STOP");
        var ahead = Move(file, midnight.AddHours(hours));
        Thread.Sleep(Asleep);
        Signal("CONT");
        var heard = "";
        for (var second = 0; second < UntilNoticed; second++) heard = game.Hear("clocks") ?? "";
        var now = DateTime.UtcNow + ahead;
        game.Kill();
        return Fault(heard.Split(' '), now, journeyEnds: midnight.AddDays(7));

        void Signal(string name) => Process.Start("kill", [$"-{name}", $"{game.Id}"]).WaitForExit();
    }

    /// <summary>Only the calendar: the clock by which frames are counted stands still meanwhile.</summary>
    static TimeSpan Move(string file, DateTime to)
    {
        var ahead = to - DateTime.UtcNow;
        File.WriteAllText(file + Sleeper.Calendar, ahead.ToString("c", CultureInfo.InvariantCulture));
        return ahead;
    }

    static string Fault(string[] clocks, DateTime now, DateTime journeyEnds)
    {
        if (clocks is not [var day, var turns, var untilMidnight, var untilEnd]) return "the game ended";
        if (day != $"{now:yyyyMMdd}") return $"it is still {day}";
        if (turns == "0") return "the day brought no turns";
        return !IsRight(untilMidnight, now.Date.AddDays(1)) ? $"{untilMidnight} s until midnight"
            : !IsRight(untilEnd, journeyEnds) ? $"{untilEnd} s until the journey ends"
            : "";

        bool IsRight(string seconds, DateTime end) =>
            Math.Abs(double.Parse(seconds, CultureInfo.InvariantCulture) - (end - now).TotalSeconds) <= Slack;
    }
}
