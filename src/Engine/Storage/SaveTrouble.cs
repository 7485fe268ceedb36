namespace Engine;

/// <summary>What the player should hear about his saved game.</summary>
public enum SaveTrouble
{
    None,

    /// <summary>Changes can't be written for now; the game goes on trying.</summary>
    Unsaved,

    /// <summary>The file was damaged: what was good of it serves, or the one before.</summary>
    Restored,

    /// <summary>The file was damaged, and there is none before.</summary>
    Lost,
}

/// <summary>Another running game saves there.</summary>
public sealed class SaveInUseException(string file) : IOException($"{file} belongs to another running game.");

/// <summary>Another program has the file for itself, such as one that looks for viruses or keeps copies.</summary>
public sealed class SaveHeldException(string file) : IOException(file);

/// <summary>A later release has written the file; it stays as it is.</summary>
public sealed class NewerSaveException(string message) : IOException(message);
