namespace Engine;

/// One file of blocks: first the whole store, then the changes of one frame each. A killed program leaves at worst
/// half a last block, which its checksum tells. When the file has grown long, a new one is written beside it and
/// swapped in; the old one stays as the previous one. The game never waits for the disk itself: a power cut may cost
/// the last seconds, and if it catches a young file before that was written through, the previous one serves.
sealed class PreferenceFile(string name) : IDisposable
{
    const long Growth = 2 * 1024 * 1024;

    readonly string path = Path.GetFullPath(name);
    readonly string previous = Path.GetFullPath(name) + ".previous";
    readonly PreferenceBlock block = new();
    readonly HashSet<string> damaged = [];
    FileStream? file;
    Task writtenThrough = Task.CompletedTask;
    long length, limit;
    bool ours, failing;

    public Dictionary<string, object> Load()
    {
        Dictionary<string, object> values = [];
        ours = File.Exists(path);
        if (ours)
        {
            file = Open();
            if (Read(file, values)) return values;
            Close();
        }
        if (length == 0 && File.Exists(previous))
            using (var old = File.OpenRead(previous)) Read(old, values);
        return values;
    }

    public bool Save(Dictionary<string, object> values, IReadOnlyCollection<string> changed)
    {
        try
        {
            if (file is { CanWrite: true } && length < limit) Append(block.Of(values, changed, all: false));
            else Rewrite(block.Of(values, values.Keys, all: true));
            foreach (var value in values.Values)
                if (value is RecordText record) record.Saved();
            failing = false;
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            if (!failing) Log.Error($"Preferences can't be saved for now: {error.Message}");
            failing = true;
            return false;
        }
    }

    public void Dispose() => Close();

    /// Open as long as the game runs, so that a second one can't write between.
    FileStream Open()
    {
        try
        {
            return new(path, FileMode.Open, FileAccess.ReadWrite, FileShare.None, bufferSize: 0);
        }
        catch (UnauthorizedAccessException)
        {
            return File.OpenRead(path);
        }
    }

    /// Tells whether all of it was good. If not, the good blocks count, and the next save sets the file aside.
    bool Read(FileStream stream, Dictionary<string, object> values)
    {
        var bytes = new byte[stream.Length];
        stream.ReadExactly(bytes);
        while (PreferenceBlock.Read(bytes, (int)length, values) is > 0 and var size)
        {
            if (length == 0) limit = size + Growth;
            length += size;
        }
        if (length > 0 && length == bytes.Length) return true;
        damaged.Add(stream.Name);
        Log.Error($"{stream.Name} is damaged: {length} of its {bytes.Length} bytes are good.");
        return false;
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
    }

    void Rewrite(ReadOnlySpan<byte> bytes)
    {
        if (file == null && File.Exists(path)) ThrowIfForeign();
        var next = path + ".next";
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(next, bytes);
        Close();
        if (File.Exists(path)) File.Replace(next, path, damaged.Contains(path) ? Aside(path) : previous);
        else File.Move(next, path);
        if (damaged.Contains(previous)) File.Move(previous, Aside(previous));
        damaged.Clear();
        ours = true;
        file = Open();
        length = bytes.Length;
        limit = length + Growth;
        var young = file.SafeFileHandle;
        writtenThrough = Task.Run(() => RandomAccess.FlushToDisk(young));
    }

    void ThrowIfForeign()
    {
        if (!ours) throw new IOException("Another game saves there.");
        Open().Dispose();
    }

    static string Aside(string name) => $"{name}.damaged-{DateTime.Now:yyyyMMdd-HHmmss}";

    void Close()
    {
        Task.WaitAny(writtenThrough);
        file?.Dispose();
        file = null;
    }
}
