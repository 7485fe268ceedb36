namespace Engine;

sealed partial class PreferenceFile
{
    /// <exception cref="SaveInUseException" />
    /// <exception cref="SaveHeldException" />
    /// <exception cref="NewerSaveException" />
    public Dictionary<string, object> Load()
    {
        try
        {
            TryClaim();
            var values = Read(path) ?? Read(previous);
            if (damaged.Count > 0) troubles.Add(values == null ? SaveTrouble.Lost : SaveTrouble.Restored);
            return values ?? [];
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    /// <summary>Held as long as the game runs: no other one saves here.</summary>
    void Claim()
    {
        if (claim != null) return;
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        claim = new(path + ".lock", FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None, bufferSize: 0);
    }

    /// <summary>Where nothing can be written, the game can still be played: the first save will tell.</summary>
    void TryClaim()
    {
        try
        {
            Claim();
        }
        catch (Exception error) when (IsRefusal(error))
        {
            if (IsInUse(error)) throw new SaveInUseException(path);
        }
    }

    /// <summary>What is good of a file; nothing when there is none. The next save sets a damaged one aside.</summary>
    Dictionary<string, object>? Read(string name)
    {
        if (!File.Exists(name)) return null;
        Dictionary<string, object> values = [];
        try
        {
            var bytes = File.ReadAllBytes(name);
            var good = block.ReadAll(bytes, values);
            if (good > 0 && good == bytes.Length)
            {
                if (name == path && PreferenceBlock.HasHead(bytes)) length = good;
                return values;
            }
            Log.Error($"{name} is damaged: {good} of its {bytes.Length} bytes are good.");
        }
        catch (Exception error) when (IsRefusal(error) && error is not NewerSaveException)
        {
            if (IsInUse(error)) throw new SaveHeldException(name);      // no other game: the claim is ours
            Log.Error($"{name} can't be read: {error.Message}");
        }
        damaged.Add(name);
        return values.Count > 0 ? values : null;
    }

    /// <summary>The system's numbers for a file that another program has locked: Windows, Linux, macOS.</summary>
    static bool IsInUse(Exception error) => error.HResult is unchecked((int)0x80070020) or 11 or 35;
}
