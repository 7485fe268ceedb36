/*
 * Plays a fight in a process of its own, kills that process a random while after the fight is
 * decided or a run first tells its gold, and lets another process read the save. Run picks fight
 * and outcome, Close does the killing and tells how far the game had come, and Look reads what is
 * left. That must match an undisturbed game of the same fight and outcome, which Whole plays until
 * it is home. A game killed in a run is judged by its gold alone.
 */
using static Game.TypeMode;

/// <summary>Closes the game in fights, after the last blow and on the way home: whatever was won is there at the next start.</summary>
static class Closer
{
    /// <summary>
    /// Milliseconds from the line that sets the timer to the kill; Next leaves out the upper bound,
    /// so 0 to 1199.
    /// </summary>
    const int LongestLife = 1200;

    static readonly TypeMode[] modes = [PVEMode, RaidMode, SurvivalMode, TrickMode, PVPMode, Ladder, AutoDuelMode, AutoEventRaid];

    /// <summary>What the player owns who has seen all of it, by the kind of fight and its end.</summary>
    static string Whole(string folder, TypeMode mode, bool isWin)
    {
        // Named like PVEModeTrue, while rounds use bare numbers, so the two never share a save.
        var file = Path.Combine(folder, $"{mode}{isWin}");
        using (var game = Games.Start("fight", file, $"{mode}", $"{isWin}"))
        {
            game.Hear("home");
            game.Kill();
            game.WaitForExit();
        }
        return Look(file).Owns;
    }

    static (long Gold, string Owns) Look(string file)
    {
        using var game = Games.Start("look", file);
        // Hear drops lines until its word comes, so gold must be asked for before owns, in the
        // order they are printed.
        var gold = long.Parse(game.Hear("gold") ?? "-1");
        return (gold, game.Hear("owns") ?? "it didn't start");
    }

    /// <summary>Answers with the number of losses.</summary>
    public static int Run(int rounds) => Games.InFolder(folder =>
    {
        var (random, whole, moments, lost) = (new Random(), new Dictionary<(TypeMode, bool), string>(), new SortedDictionary<string, int>(), 0);
        for (var round = 0; round < rounds; round++)
        {
            // Eight modes are won in rounds 0 to 7 and lost in 8 to 15: round 9 gives 9 % 8 = 1,
            // RaidMode, and 9 / 8 % 2 = 1, lost.
            var (mode, isWin, file) = (modes[round % modes.Length], round / modes.Length % 2 == 0, Path.Combine(folder, $"{round}"));
            var (moment, promised) = Close(file, mode, isWin, random.Next(LongestLife));
            moments[moment] = moments.GetValueOrDefault(moment) + 1;
            var found = Look(file);
            // In a run the gold may have grown after the last line was told, so more than promised
            // is fine.
            if (moment == "in a run" ? found.Gold >= promised : found.Owns == Expected(mode, isWin)) continue;
            lost++;
            Console.WriteLine($"{mode}, {(isWin ? "won" : "lost")}, closed {moment}: {found.Gold} gold where {promised} were kept\n{Difference(Expected(mode, isWin), found.Owns)}");
        }
        Console.WriteLine($"{rounds} closed: {string.Join(", ", moments.Select(part => $"{part.Value} {part.Key}"))}. {lost} lost something");
        return lost;

        string Expected(TypeMode mode, bool isWin) =>
            whole.TryGetValue((mode, isWin), out var known) ? known : whole[(mode, isWin)] = Whole(folder, mode, isWin);
    });

    /// <summary>Some time after the fight is decided; a run in its midst.</summary>
    static (string Moment, long Promised) Close(string file, TypeMode mode, bool isWin, int life)
    {
        using var game = Games.Start("fight", file, $"{mode}", $"{isWin}");
        var (moment, promised) = ("before the end", 0L);
        while (game.StandardOutput.ReadLine() is { } line)
        {
            // This has to test moment and promised before the lines below change them: after "runs
            // 350" the moment is "in a run", so a later "decided" sets no second timer.
            if (moment == "before the end" && line is "decided" || line.StartsWith("runs", StringComparison.Ordinal) && promised == 0)
                _ = Task.Delay(life).ContinueWith(_ => game.Kill());
            if (line.StartsWith("runs", StringComparison.Ordinal)) (moment, promised) = ("in a run", long.Parse(line[5..]));
            else if (line is "decided") moment = "while the end was told";
            else if (line is "told") moment = "at the result, or on the way home";
            else if (line is "home") moment = "at home";
            else Console.WriteLine(line);
        }
        // The process must be gone before Look opens the same save.
        game.WaitForExit();
        return (moment, promised);
    }

    static string Difference(string expected, string found)
    {
        // With the first difference at 100 each part shows characters 40 to 159; at 10 it starts
        // at 0.
        var place = Enumerable.Range(0, Math.Min(expected.Length, found.Length)).FirstOrDefault(i => expected[i] != found[i]);
        return $"  {Part(expected)}\n  {Part(found)}";

        string Part(string text) => text[Math.Max(0, place - 60)..Math.Min(text.Length, place + 60)];
    }
}
