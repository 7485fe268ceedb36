namespace Desktop;

/// <summary>The keys of the game. The player's own choice stands in a text file beside the saved game.</summary>
sealed class KeyFile(string folder, IReadOnlySet<string> keys)
{
    const string Name = "controls.txt";
    const string Hint = "# To choose your own keys, take the # away from a line and change it.\n";

    /// <summary>A window takes the first control of a key that it knows: the way out and what presses come before what leads through it.</summary>
    const string Usual = """
        Back         Escape ACBack PadStart PadBack
        Confirm      Return KeypadEnter PadSouth
        Leave        PadEast
        Horizontal-  A Left PadLeft
        Horizontal+  D Right PadRight
        Horizontal   PadLeftX
        Vertical-    W Up PadUp
        Vertical+    S Down PadDown
        Vertical     PadLeftY
        Attack       J MouseLeft PadWest
        Jump         Space W Up MouseMiddle PadSouth
        Dash         K MouseRight PadEast
        Skill1       1 U PadLeftShoulder PadNorth
        Skill2       2 I PadRightShoulder
        Skill3       3 O PadLeftTrigger
        Skill4       4 P PadRightTrigger
        Previous     Q PadLeftShoulder
        Next         E PadRightShoulder
        New          N PadNorth
        Remove       Delete Backspace PadWest

        """;

    readonly Bindings usual = new(Usual);

    string Path { get; } = System.IO.Path.GetFullPath(System.IO.Path.Combine(folder, Name));

    public Bindings Read()
    {
        var own = "";
        Try(() =>
        {
            // The file may be empty after a full disk.
            if (File.Exists(Path)) own = File.ReadAllText(Path);
            if (own == "") Write([]);
        });
        var chosen = usual.With(own, keys);
        foreach (var line in chosen.Faults) Log.Warning($"{Path}: this names no control, or a key that there isn't: {line}");
        return chosen;
    }

    /// <summary>Writes the player's keys, and keeps his remarks in the file.</summary>
    public void Keep(Bindings chosen) => Try(() =>
    {
        var lines = File.Exists(Path) ? File.ReadAllLines(Path) : [];
        Write([.. lines.Where(line => !usual.Sets(line)), .. chosen.Beyond(usual)]);
    });

    void Write(string[] lines)
    {
        Directory.CreateDirectory(folder);
        var begin = lines.Length == 0 ? Hint + "# " + Usual.TrimEnd().Replace("\n", "\n# ") + "\n" : "";
        File.WriteAllText(Path, begin + string.Concat(lines.Select(static line => line + "\n")));
    }

    void Try(Action work)
    {
        try { work(); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Log.Warning($"{Path}: {error.Message}"); }
    }
}
