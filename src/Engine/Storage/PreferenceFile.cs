namespace Engine;

/// <summary>
/// One file of blocks: first the whole store, then the changes of one frame each. A killed program leaves at worst half
/// a last block, which its checksum tells. The first save of a run, and one that finds the file long or old, write a new file
/// beside it and swap it in; the old one stays as the previous one. So does one that finds its file replaced or removed. The game
/// never waits for the disk: what is written gets there in the background, so a power cut costs the last seconds.
/// </summary>
sealed partial class PreferenceFile : IDisposable
{
    const long Growth = 2 * 1024 * 1024;

    /// <summary>Seconds until there is a second whole file: damage at the beginning of the first costs what came later.</summary>
    const double Old = 600, OldWhenAlone = 60;
    static readonly TimeSpan WriteThroughDelay = TimeSpan.FromSeconds(2);

    readonly string path, previous;
    readonly PreferenceBlock block;
    readonly HashSet<string> damaged = [];
    readonly List<SaveTrouble> troubles = [];
    readonly Lock disk = new();
    readonly Timer writeThrough;
    volatile bool writeThroughDue;
    FileStream? claim, file;

    /// <summary>Before the first save: that of a whole file which the last run has left.</summary>
    long length;
    long limit;
    double oldAt;

    public PreferenceFile(string name, Release release)
    {
        block = new(release);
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
            if (file != null && IsThere && length < limit && Clock.Real < oldAt) Append(block.Of(values, changed, all: false));
            else Renew(values, changed);
            // What was written to a file without a name is lost when the game ends.
            if (!IsThere) Rewrite(block.Of(values, values.Keys, all: true));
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

    /// <summary>Another program may have replaced, removed or overwritten the file. Windows lets none do it.</summary>
    public bool IsThere =>
        file == null || OperatingSystem.IsWindows()
        || RandomAccess.GetLength(file.SafeFileHandle) == length
        && File.GetLastWriteTimeUtc(path) == File.GetLastWriteTimeUtc(file.SafeFileHandle);

    public void Dispose()
    {
        writeThrough.Dispose();
        if (writeThroughDue) WriteThrough();
        Close();
        claim?.Dispose();
    }

    /// <summary>Where there is no room for a second whole file, there may be some for the changes.</summary>
    void Renew(Dictionary<string, object> values, IReadOnlyCollection<string> changed)
    {
        Claim();
        try
        {
            Rewrite(block.Of(values, values.Keys, all: true));
        }
        catch (Exception error) when (IsRefusal(error))     // Windows denies access when another program reads the previous one
        {
            File.Delete(Next);
            if (!CanGrow()) throw;
            Append(block.Of(values, changed, all: false));
            (limit, oldAt) = (length + Growth, Clock.Real + OldWhenAlone);
        }
    }

    /// <summary>That of the last run does, too.</summary>
    bool CanGrow()
    {
        if (file == null && length > 0 && File.Exists(path))
        {
            Open();
            RandomAccess.Write(file!.SafeFileHandle, block.Head, 0);
        }
        return file != null && IsThere;
    }

    string Next => path + ".next";

    void Open() => file = new(path, FileMode.Open, FileAccess.ReadWrite, FileShare.Read, bufferSize: 0);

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
        using (var young = File.Create(Next))
        {
            young.Write(block.Head);
            young.Write(bytes);
        }
        Close();
        // One that can't even be read can still be renamed.
        foreach (var name in damaged) File.Move(name, Aside(name));
        damaged.Clear();
        if (File.Exists(path)) File.Replace(Next, path, previous);
        else File.Move(Next, path);
        Open();
        length = file!.Length;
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
