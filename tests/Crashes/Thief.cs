/// <summary>
/// Another program removes the save of a running game, or puts an older one in its place, or the disk has no room for a second file.
/// Killed a moment later, the next start has all that was saved.
/// </summary>
static class Thief
{
    const int Saves = 100, SavesAfterwards = 20;
    const string AlwaysFull = "/dev/full";

    /// <summary>Answers with the number of losses.</summary>
    public static int Run(int rounds) => Games.InFolder(folder =>
    {
        var (random, lost, saved, file) = (new Random(), 0, 0, Path.Combine(folder, "save"));
        Action[] deeds = [() => File.Delete(file), () => PutBack(file), () => FillDisk(file)];
        for (var round = 0; round <= rounds; round++)
        {
            if (round > 0) File.Copy(file, file + ".old", overwrite: true);
            if (round > 0 && random.Next(2) == 0) FillDisk(file);
            using var game = Games.Start("play", file);
            var found = game.Hear("found");
            if (round > 0 && found != $"{saved}" && found != $"{saved + 1}")
            {
                lost++;
                Console.WriteLine($"Saved {saved}, found {found}");
            }
            Wait(random.Next(1, Saves));
            if (round > 0) Try(deeds[round % deeds.Length]);
            Wait(SavesAfterwards);
            game.Kill();
            while (Wait(1)) { }
            game.WaitForExit();

            bool Wait(int times)
            {
                for (; times > 0; times--)
                    if (game.Hear("saved") is { } number) saved = int.Parse(number, System.Globalization.CultureInfo.InvariantCulture);
                    else return false;
                return true;
            }
        }
        Console.WriteLine($"{rounds} saves removed, replaced by older ones or without room beside them: {lost} lost something");
        return lost;
    });

    /// <summary>Windows lets nobody take the file of a running game.</summary>
    static void Try(Action deed)
    {
        try { deed(); }
        catch (Exception error) when (OperatingSystem.IsWindows() && error is IOException or UnauthorizedAccessException) { }
    }

    static void PutBack(string file)
    {
        File.Copy(file + ".old", file + ".other", overwrite: true);
        File.Move(file + ".other", file, overwrite: true);
    }

    /// <summary>Whatever is written beside the save ends on a disk that has no room.</summary>
    static void FillDisk(string file)
    {
        if (File.Exists(AlwaysFull) && !File.Exists(file + ".next")) File.CreateSymbolicLink(file + ".next", AlwaysFull);
    }
}
