using System.Collections.Concurrent;

/// <summary>
/// Fortnights at two computers, with one stick and all that can go wrong between them. Whatever he buys must stay with the
/// heroes of one of the computers, or with those from before.
/// </summary>
static class Fortnights
{
    /// <summary>He plays before work and in the evening.</summary>
    const int Visits = 28, HoursBetween = 12;

    const int LongestSlip = 400, OneWrongDate = 8, OneStaysThere = 5, AtOnce = 4;

    /// <summary>Answers with the number of visits of which something is gone.</summary>
    public static int Run(int rounds)
    {
        var (lost, ends, watch) = (0, new ConcurrentBag<string>(), System.Diagnostics.Stopwatch.StartNew());
        Parallel.For(1, rounds + 1, new() { MaxDegreeOfParallelism = AtOnce }, seed => Interlocked.Add(ref lost, Games.InFolder(folder => Play(folder, seed, ends))));
        Console.WriteLine($"{rounds * Visits} visits, {string.Join(", ", ends.CountBy(end => end).OrderBy(end => end.Key).Select(end => $"{end.Value} {end.Key}"))}: "
            + $"{lost} lost ({watch.Elapsed.TotalMinutes:0} minutes)");
        return lost;
    }

    static int Play(string folder, int seed, ConcurrentBag<string> ends)
    {
        var (random, stick, bought, story, place) = (new Random(seed), new Stick(Path.Combine(folder, "stick")), new HashSet<int>(), new List<string>(), 0);
        string[] homes = [Path.Combine(folder, "desk"), Path.Combine(folder, "laptop")];
        foreach (var home in homes) Directory.CreateDirectory(home);
        var trust = random.NextDouble();
        for (var visit = 0; visit < Visits; visit++)
        {
            // The first one at each is quiet: there he begins his profile, and types its numbers.
            var isRough = visit > 1;
            if (!isRough || random.Next(OneStaysThere) > 0) place = 1 - place;
            var mishap = isRough ? stick.Suffer(random) : "";
            var slip = isRough && random.Next(OneWrongDate) == 0 ? random.Next(-LongestSlip, LongestSlip) : 0;
            var now = new DateTime(2026, 1, 5, 7, 0, 0).AddHours(HoursBetween * visit).AddDays(slip);
            using var game = new RoughVisit(homes[place], stick.Folder, now, random) { IsRough = isRough, Trust = trust };
            var end = game.Play(visit, bought);
            ends.Add(end);
            story.Add($"  {visit} {Path.GetFileName(homes[place])}{(slip == 0 ? "" : $", {slip} days off")}{(mishap == "" ? "" : $", stick {mishap}")}: {string.Join(", ", game.Deeds)}, {end}");
        }
        stick.Recover();
        var kept = homes.SelectMany(RoughVisit.FindAll).ToHashSet();
        var gone = bought.Except(kept).Select(RoughVisit.Of).Distinct().ToList();
        if (gone.Count > 0) Console.WriteLine($"Fortnight {seed}: visits {string.Join(", ", gone)} are gone\n{string.Join('\n', story)}");
        return gone.Count;
    }
}

/// <summary>The stick that he carries along. It heals before the next visit.</summary>
sealed class Stick(string folder)
{
    const string AlwaysFull = "/dev/full", Copies = "*.copy";
    const int HalfOfThemFine = 2;

    readonly List<(string File, string Text)> old = [];

    public string Folder { get; } = Directory.CreateDirectory(folder).FullName;

    string Pocket => Folder + ".pocket";

    /// <summary>Tells what is wrong with it this time.</summary>
    public string Suffer(Random random)
    {
        Recover();
        var copies = Directory.GetFiles(Folder, Copies);
        old.AddRange(copies.Select(static file => (file, File.ReadAllText(file))));
        if (random.Next(HalfOfThemFine) == 0 || copies.Length == 0) return "";
        switch (random.Next(5))
        {
            case 0: Directory.Move(Folder, Pocket); return "missing";
            // What is written beside the copy ends on a disk without room.
            case 1 when File.Exists(AlwaysFull): File.CreateSymbolicLink(copies[0] + ".next", AlwaysFull); return "full";
            case 1 or 2: Directory.CreateDirectory(copies[0] + ".next"); return "write-protected";
            case 3: File.WriteAllText(copies[0], File.ReadAllText(copies[0])[..random.Next(2000)]); return "with half a copy";
            default:
                var (file, text) = old[random.Next(old.Count)];
                File.WriteAllText(file, text);
                return "with an old copy";
        }
    }

    public void Recover()
    {
        if (Directory.Exists(Pocket)) Directory.Move(Pocket, Folder);
        foreach (var next in Directory.GetFileSystemEntries(Folder, Copies + ".next"))
            if (Directory.Exists(next)) Directory.Delete(next);
            else File.Delete(next);
    }
}
