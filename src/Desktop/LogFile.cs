using System.Globalization;

namespace Desktop;

/// <summary>What this run and the last one had to tell, beside the saved game: for whoever looks for a fault.</summary>
sealed class LogFile(string folder) : IDisposable
{
    const string Name = "log.txt", Last = "log.previous.txt";

    /// <summary>Characters; a fault that comes in each frame mustn't fill the disk.</summary>
    const int Most = 4_000_000;

    readonly Lock writing = new();
    StreamWriter? file;
    int written;

    public string Path { get; } = System.IO.Path.Combine(folder, Name);

    /// <summary>Not before the saved game is this program's: another one that runs writes here, too.</summary>
    public void Begin(string about)
    {
        try
        {
            Directory.CreateDirectory(folder);
            if (File.Exists(Path)) File.Move(Path, System.IO.Path.Combine(folder, Last), overwrite: true);
            file = new(new FileStream(Path, FileMode.Create, FileAccess.Write, FileShare.ReadWrite)) { AutoFlush = true };
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Write($"No log is kept: {error.Message}"); }
        Write(about);
    }

    /// <summary>From any thread.</summary>
    public void Write(string line)
    {
        Console.Error.WriteLine(line);
        lock (writing)
        {
            if (file == null || written > Most) return;
            written += line.Length;
            try { file.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{DateTime.Now:yyyy-MM-dd HH:mm:ss} {line}")); }
            catch (IOException) { file = null; }     // the disk is full
        }
    }

    public void Dispose()
    {
        lock (writing)
        {
            try { file?.Dispose(); }
            catch (IOException) { }
            file = null;
        }
    }
}
