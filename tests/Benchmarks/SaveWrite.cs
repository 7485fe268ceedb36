/// <summary>200 changed preferences of 60 KB together, on their way to the disk.</summary>
static class SaveWrite
{
    const int Keys = 200, Length = 300;

    public static double Milliseconds()
    {
        var folder = Directory.CreateTempSubdirectory("save");
        try
        {
            using var game = new Application(new Host { SaveFile = Path.Combine(folder.FullName, "preferences") });
            var run = 0;
            // The counter goes up with each run, so no run writes what the one before it wrote.
            return Median.Of(200, () => Write(game, run++));
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    static void Write(Application game, int run)
    {
        // All keys get the run's letter: run 0 writes "a", run 25 "z", run 26 "a" again.
        // Neighbouring runs differ in each key.
        for (var i = 0; i < Keys; i++) Preferences.Set($"key{i}", new string((char)('a' + run % 26), Length));
        game.Preferences.Flush();
    }
}
