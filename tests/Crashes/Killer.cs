/*
 * Starts the game again and again on one save file and kills it each time, while this side
 * remembers the number of the last save it was told. The next start reports the number it found,
 * and Run compares the two before it sets the next kill. One more than told is also good, for the
 * kill can fall between writing and telling. Anything else, or no report, counts as bad.
 */
using System.Globalization;

/// <summary>Starts the game, kills it at some moment, and looks what the next start finds.</summary>
public static class Killer
{
    const int LongestLife = 400;

    /// <summary>Answers with the number of bad starts.</summary>
    public static int Run(int rounds) => Games.InFolder(folder => Run(rounds, Path.Combine(folder, "save")));

    static int Run(int rounds, string file)
    {
        var (random, saved, last, next, bad) = (new Random(), 0, 0, 0, 0);
        // One start more than there are kills to judge, since round 0 has nothing before it to
        // compare.
        for (var round = 0; round <= rounds; round++)
        {
            using var game = Games.Start("play", file);
            string? line;
            while ((line = game.StandardOutput.ReadLine()) != null && !line.StartsWith("found", StringComparison.Ordinal))
                Console.WriteLine(line);
            if (round > 0)
            {
                if (line == $"found {saved}") last++;
                else if (line == $"found {saved + 1}")
                {
                    next++;
                    // It may be killed again before it tells anything.
                    saved++;
                }
                else
                {
                    bad++;
                    Console.WriteLine($"Killed after {saved}, but {line ?? "it didn't start"}");
                }
            }
            // Set only after the report was read, so the kill comes 1 to 399 milliseconds later
            // and doesn't cut off the start.
            _ = Task.Delay(random.Next(1, LongestLife)).ContinueWith(_ => game.Kill());
            while ((line = game.StandardOutput.ReadLine()) != null)
                if (line.StartsWith("saved ", StringComparison.Ordinal)
                    && int.TryParse(line[6..], CultureInfo.InvariantCulture, out var number))
                    saved = number;
                else Console.WriteLine(line);
            game.WaitForExit();
        }
        Console.WriteLine($"{rounds} kills, {saved} saves: "
            + $"{last} starts found the last save that was told, {next} the one being told, {bad} neither");
        return bad;
    }
}
