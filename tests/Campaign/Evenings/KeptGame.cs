/// <summary>A player's game on disk, as the program finds it in its folder: his own file, and the server's.</summary>
static class KeptGame
{
    const string OfServer = "server/", Newest = "99.0.0";

    /// <summary>How much later than all others somebody begins whose last evening is yesterday.</summary>
    public static TimeSpan Before(int days)
    {
        using var game = Headless.Start();
        return DateTime.UtcNow.Date.AddDays(-days) - Clock.Utc.Date;
    }

    /// <summary>The game that runs ends with it.</summary>
    public static void Write(string folder)
    {
        Preferences.WriteClocks();
        var entries = Preferences.Keys("").ToLookup(static key => key.StartsWith(OfServer, StringComparison.Ordinal), Copy);
        Write(Path.Combine(folder, "save"), entries[false]);
        Write(Path.Combine(folder, "server"), entries[true]);
    }

    /// <summary>What makes a new game this one. The program may have it open, or be newer.</summary>
    public static IReadOnlyList<Action> Read(string folder)
    {
        var copy = Path.GetTempFileName();
        File.Copy(Path.Combine(folder, "save"), copy, overwrite: true);
        using var game = new Application(new Host { SaveFile = copy, Version = Newest });
        return [.. Preferences.Keys("").Select(Copy)];
    }

    static void Write(string file, IEnumerable<Action> entries)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        foreach (var old in new[] { file, file + ".previous" }) File.Delete(old);
        using var game = new Application(new Host { SaveFile = file });
        foreach (var set in entries) set();
    }

    /// <summary>What is read as another kind than it was written gives the fallback.</summary>
    static Action Copy(string key)
    {
        var (text, whole, real) = (Preferences.Text(key), Preferences.Whole(key), Preferences.Real(key));
        return Preferences.Text(key, "-") == text ? () => Preferences.Set(key, text)
            : Preferences.Whole(key, 1) == whole ? () => Preferences.Set(key, whole)
            : () => Preferences.Set(key, real);
    }
}
