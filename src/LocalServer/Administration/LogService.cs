namespace LocalServer;

/// <summary>Remembers what the server has logged, and writes it to a file when it is told to.</summary>
sealed class LogService : Service
{
    const int Most = 1000;
    const string Name = "server.txt";

    readonly Queue<string> lines = [];

    public override void Open(Server server)
    {
        Log.Written.Add(null, entry =>
        {
            if (lines.Count == Most) lines.Dequeue();
            lines.Enqueue($"{UtilityGame.ConvertTimeToString(Clock.Utc)} {entry.Level}: {entry.Text}");
        });
        server.On(Routes.WriteLog, _ => Write());
    }

    /// <summary>Beside the folder of the copies.</summary>
    Answer Write()
    {
        if (Path.GetDirectoryName(Config.Instance?.HomeFolder) is not { Length: > 0 } folder) return new() { er = (int)ErrorCode.Normal_Error };
        File.WriteAllLines(Path.Combine(folder, Name), lines);
        return new();
    }
}
