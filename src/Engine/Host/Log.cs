using System.Collections.Concurrent;

namespace Engine;

public enum LogLevel { Info, Warning, Error, Exception }

public readonly record struct LogEntry(LogLevel Level, string Text, string Trace);

/// <summary>What the game writes down, from any thread. Equal lines in a row are counted, not repeated.</summary>
public sealed class Log
{
    const int MostEarly = 50;

    readonly ConcurrentQueue<LogEntry> untold = new();
    readonly Lock writing = new();
    LogEntry last;
    int repeats;

    /// <summary>Errors from before there was an output: above all that the save is damaged.</summary>
    readonly List<string> early = [];

    /// <summary>Receives each line as it is written, on the thread that wrote it.</summary>
    public Action<string>? Output
    {
        get;
        set
        {
            lock (writing)
            {
                field = value;
                if (value != null) early.ForEach(value);
                early.Clear();
            }
        }
    }

    /// <summary>Told on the game's thread at the start of the next frame.</summary>
    public static Notice<LogEntry> Written => Application.Current.Log.written;
    readonly Notice<LogEntry> written = new();

    public static void Info(string text) => Write(new(LogLevel.Info, text, ""));
    public static void Warning(string text) => Write(new(LogLevel.Warning, text, ""));
    public static void Error(string text) => Write(new(LogLevel.Error, text, ""));
    public static void Exception(Exception error) =>
        Write(new(LogLevel.Exception, $"{error.GetType().Name}: {error.Message}", error.StackTrace ?? ""));

    static void Write(LogEntry entry)
    {
        if (Application.Served is { } game) game.Log.Take(entry);
        else Console.Error.WriteLine(entry.Text);
    }

    public void Take(LogEntry entry)
    {
        lock (writing)
        {
            if (entry == last) { repeats++; return; }
            if (repeats > 0) Output?.Invoke($"  ({repeats} more)");
            last = entry;
            repeats = 0;
            var trace = entry.Trace == "" ? "" : "\n" + entry.Trace;
            var line = $"{entry.Level}: {entry.Text}{trace}";
            if (Output != null) Output(line);
            else if (entry.Level >= LogLevel.Error && early.Count < MostEarly) early.Add(line);
        }
        untold.Enqueue(entry);
    }

    internal void TellWritten()
    {
        // What listeners write themselves waits for the next frame.
        for (var left = untold.Count; left > 0 && untold.TryDequeue(out var entry); left--) written.Send(entry);
    }
}
