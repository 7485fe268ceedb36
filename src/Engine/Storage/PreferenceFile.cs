namespace Engine;

/// <summary>
/// One file of blocks: first the whole store, then the changes of one frame each. A killed program leaves at worst half
/// a last block, which its checksum tells. The first save of a run, and one that finds the file long or old, write a new file
/// beside it and swap it in; the old one stays as the previous one. The game never waits for the disk: what is written
/// gets there in the background, so a power cut costs the last seconds.
/// </summary>
sealed partial class PreferenceFile : IDisposable
{
    const long Growth = 2 * 1024 * 1024;

    /// <summary>Seconds until there is a second whole file: damage at the beginning of the first costs what came later.</summary>
    const double Old = 600, OldWhenAlone = 60;
    static readonly TimeSpan WriteThroughDelay = TimeSpan.FromSeconds(2);

    readonly string path, previous;
    readonly PreferenceBlock block = new();
    readonly HashSet<string> damaged = [];
    readonly List<SaveTrouble> troubles = [];
    readonly Lock disk = new();
    readonly Timer writeThrough;
    volatile bool writeThroughDue;
    FileStream? claim, file;
    long length, limit;
    double oldAt;

    public PreferenceFile(string name)
    {
        path = Path.GetFullPath(name);
        previous = path + ".previous";
        writeThrough = new(_ => WriteThrough());
    }

    /// <summary>The first that the player hasn't heard of.</summary>
    public SaveTrouble Trouble => troubles.FirstOrDefault();

    public void TroubleTold() => troubles.RemoveAt(0);

    /// <summary>The last save was refused.</summary>
    public bool Failing { get; private set; }

    public bool Save(Dictionary<string, object> values, IReadOnlyCollection<string> changed)
    {
        try
        {
            if (file != null && length < limit && Clock.Real < oldAt) Append(block.Of(values, changed, all: false));
            else Rewrite(block.Of(values, values.Keys, all: true));
            foreach (var value in values.Values)
                if (value is RecordText record) record.Saved();
            Failing = false;
            troubles.Remove(SaveTrouble.Unsaved);
            return true;
        }
        catch (Exception error) when (IsRefusal(error))
        {
            if (!Failing)
            {
                Log.Error($"Preferences can't be saved for now: {error.Message}");
                troubles.Add(SaveTrouble.Unsaved);
            }
            Failing = true;
            return false;
        }
    }

    public void Dispose()
    {
        writeThrough.Dispose();
        if (writeThroughDue) WriteThrough();
        Close();
        claim?.Dispose();
    }

    void Append(ReadOnlySpan<byte> bytes)
    {
        try
        {
            RandomAccess.Write(file!.SafeFileHandle, bytes, length);
        }
        catch (IOException)
        {
            file!.SetLength(length);
            throw;
        }
        length += bytes.Length;
        WriteThroughIn(WriteThroughDelay);
    }

    void Rewrite(ReadOnlySpan<byte> bytes)
    {
        Claim();
        var next = path + ".next";
        using (var young = File.Create(next))
        {
            young.Write(PreferenceBlock.Version);
            young.Write(bytes);
        }
        Close();
        // One that can't even be read can still be renamed.
        foreach (var name in damaged) File.Move(name, Aside(name));
        damaged.Clear();
        if (File.Exists(path)) File.Replace(next, path, previous);
        else File.Move(next, path);
        file = new(path, FileMode.Open, FileAccess.ReadWrite, FileShare.Read, bufferSize: 0);
        length = file.Length;
        limit = length + Growth;
        oldAt = Clock.Real + (File.Exists(previous) ? Old : OldWhenAlone);
        WriteThroughIn(TimeSpan.Zero);
    }

    void WriteThroughIn(TimeSpan delay)
    {
        if (writeThroughDue) return;
        writeThroughDue = true;
        writeThrough.Change(delay, Timeout.InfiniteTimeSpan);
    }

    void WriteThrough()
    {
        lock (disk)
        {
            writeThroughDue = false;
            try
            {
                if (file != null) RandomAccess.FlushToDisk(file.SafeFileHandle);
            }
            catch (IOException error)
            {
                Log.Error($"{path} doesn't reach the disk: {error.Message}");
            }
        }
    }

    void Close()
    {
        lock (disk)
        {
            file?.Dispose();
            file = null;
        }
    }

    /// <summary>Two may be damaged within a second.</summary>
    static string Aside(string name)
    {
        var aside = $"{name}.damaged-{DateTime.Now:yyyyMMdd-HHmmss}";
        return File.Exists(aside) ? $"{aside}-{Guid.NewGuid():N}" : aside;
    }

    static bool IsRefusal(Exception error) => error is IOException or UnauthorizedAccessException;
}
