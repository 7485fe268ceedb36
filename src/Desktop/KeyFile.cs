namespace Desktop;

/// The player's own keys: a text file beside the saved game.
static class KeyFile
{
    const string Name = "controls.txt";
    const string Hint = "# To choose your own keys, take the # away from a line and change it.\n";

    public static Bindings Read(string folder)
    {
        var path = Path.Combine(folder, Name);
        try
        {
            if (File.Exists(path)) return new(File.ReadAllText(path));
            Directory.CreateDirectory(folder);
            File.WriteAllText(path, Hint + "# " + Bindings.Standard.Trim().Replace("\n", "\n# ") + "\n");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{path}: {error.Message}");
        }
        return new();
    }
}
