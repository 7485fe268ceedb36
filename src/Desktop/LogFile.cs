using System.Globalization;

namespace Desktop;

/// <summary>The logs of this run and of the last one, beside the saved game.</summary>
sealed class LogFile(string folder) : IDisposable
{
    const string Name = "log.txt", Last = "log.previous.txt";

    /// <summary>The most characters: an error in each frame mustn't fill the disk.</summary>
    const int Most = 4_000_000;

    readonly Lock writing = new();
    StreamWriter? file;
    int written;

    public string Path { get; } = System.IO.Path.Combine(folder, Name);

    /// <summary>Begins once the save is this program's own, as another running game writes its log here, too.</summary>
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

    /// <summary>May be called from any thread.</summary>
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
