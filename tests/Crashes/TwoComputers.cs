/// <summary>Plays ten evenings at two computers in turn, with one stick. Whatever was done at one must be at the other, however it ended.</summary>
static class TwoComputers
{
    /// <summary>
    /// LongestLife is in milliseconds and is itself never reached: a doomed game gets 0 to 7999.
    /// </summary>
    const int Evenings = 10, LongestLife = 8000;

    static readonly string[] moments = ["menu", "minutes", "result"];

    /// <summary>What didn't get onto the stick in time, and the computer that still has it.</summary>
    sealed record Late(int Computer, string Heroes);

    /// <summary>Answers with the number of evenings that are gone.</summary>
    public static int Run(int rounds)
    {
        // Play captures these, so they add up over all rounds.
        var (arrived, late, lost, chests, closings) = (0, 0, 0, 0, new List<int>());
        // Each round has its own folder and its number as seed, so the same moments and endings
        // are drawn in every run. How far a game gets before it is killed still depends on the
        // machine.
        for (var seed = 1; seed <= rounds; seed++) Games.InFolder(folder => Play(folder, new(seed)));
        Console.WriteLine($"{rounds * Evenings} evenings: {arrived} were there at the other computer, {late} came late and were kept, {lost} lost");
        Console.WriteLine($"The free chest opened on {chests} of {rounds * (Evenings + 2)} evenings");
        // The middle one of the sorted times: of seven, the fourth. Without any closing both
        // numbers are 0.
        Console.WriteLine($"Closing took {closings.Order().ElementAtOrDefault(closings.Count / 2)} ms, at most {closings.DefaultIfEmpty().Max()}");
        return lost;

        int Play(string folder, Random random)
        {
            var (stick, done, end, waiting) = (Directory.CreateDirectory(Path.Combine(folder, "stick")).FullName, "", "", new List<Late>());
            // Two more visits show what came late.
            for (var evening = 1; evening <= Evenings + 2; evening++)
            {
                // Odd evenings are played at computer 1, even ones at computer 0.
                var (computer, moment, isKilled) = (evening % 2, moments[random.Next(moments.Length)], random.Next(2) == 0);
                var home = Directory.CreateDirectory(Path.Combine(folder, $"{computer}")).FullName;
                using var game = Games.Start("evening", home, stick, $"{evening}", moment, $"{isKilled}");
                var heard = game.Hear("heard");
                var (before, found) = (game.Hear("before") ?? "", game.Hear("found") ?? "it didn't start");
                // A late evening is judged only when its own computer has its turn again. FindAll
                // makes a new list, so removing from the old one is allowed in the loop.
                foreach (var missed in waiting.FindAll(missed => missed.Computer == computer))
                {
                    waiting.Remove(missed);
                    if ($"{before} {found}".Contains(missed.Heroes)) late++;
                    else
                    {
                        lost++;
                        Console.WriteLine($"{missed.Heroes} is gone: there are {found}, and from before {before}");
                    }
                }
                // Evenings 2 to 11 look for evenings 1 to 10. The twelfth only settles what
                // evening 10 left waiting at computer 0.
                if (evening > 1 && evening <= Evenings + 1)
                {
                    if (found == done) arrived++;
                    else
                    {
                        Console.WriteLine($"{done} wasn't there in time, {end}: {heard}, {found}");
                        // The other computer played the evening before. The space at the end keeps
                        // "Evening 1 " from being found in "Evening 10 ".
                        waiting.Add(new(1 - computer, $"Evening {evening - 1} "));
                    }
                }
                if (game.Hear("chest") == "True") chests++;
                // Differs from the words for a game that didn't start, so two failures in a row
                // don't count as an arrival.
                done = game.Hear("did") ?? "it ended";
                if (isKilled)
                {
                    var life = random.Next(LongestLife);
                    Thread.Sleep(life);
                    game.Kill();
                    end = $"killed after {life} ms";
                }
                else
                {
                    closings.Add(int.Parse(game.Hear("closed") ?? "-1"));
                    end = "closed";
                }
                // The process must be gone before the next one uses the same stick.
                game.WaitForExit();
            }
            return 0;
        }
    }
}
