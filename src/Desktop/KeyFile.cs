namespace Desktop;

/// <summary>The keys of the game. Players choose their own in a text file beside the saved game.</summary>
static class KeyFile
{
    const string Name = "controls.txt";
    const string Hint = "# To choose your own keys, take the # away from a line and change it.\n";

    const string Standard = """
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
        Back         Escape ACBack PadStart PadBack
        Confirm      Return KeypadEnter PadSouth
        Leave        PadEast
        Previous     Q PadLeftShoulder
        Next         E PadRightShoulder
        New          N PadNorth
        Remove       Delete PadWest

        """;

    public static string PathIn(string folder) => Path.GetFullPath(Path.Combine(folder, Name));

    public static Bindings Read(string folder)
    {
        var path = PathIn(folder);
        try
        {
            var own = File.Exists(path) ? File.ReadAllText(path) : "";
            // A full disk leaves an empty one.
            if (own != "") return new(Standard + own);
            Directory.CreateDirectory(folder);
            File.WriteAllText(path, Hint + "# " + Standard.TrimEnd().Replace("\n", "\n# ") + "\n");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{path}: {error.Message}");
        }
        return new(Standard);
    }
}
