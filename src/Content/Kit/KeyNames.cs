/*
 * Turns the name of a key or pad button into its short label, choosing pad labels by the current
 * lettering and asking the host about other keys.
 */
namespace Content;

/// <summary>Keys and buttons as players read them.</summary>
public static class KeyNames
{
    /// <summary>
    /// Nothing is cached: after the pad's lettering changes, callers must ask again.
    /// </summary>
    public static string Of(string key)
    {
        // A pad button without its own case only loses its prefix: "PadUp" would read "Up".
        return key switch
        {
            "Return" => "Enter",
            "Escape" => "Esc",
            "Delete" => "Del",
            "PadSouth" => OnPad("A", "B", "×"),
            "PadEast" => OnPad("B", "A", "○"),
            "PadWest" => OnPad("X", "Y", "□"),
            "PadNorth" => OnPad("Y", "X", "△"),
            "PadLeftShoulder" => OnPad("LB", "L", "L1"),
            "PadRightShoulder" => OnPad("RB", "R", "R1"),
            "PadLeftTrigger" => OnPad("LT", "ZL", "L2"),
            "PadRightTrigger" => OnPad("RT", "ZR", "R2"),
            "PadStart" => OnPad("Start", "+", "Options"),
            "PadBack" => OnPad("Back", "-", "Create"),
            _ => key.StartsWith("Pad") ? key[3..] : Application.Current.Host.Printed(key),
        };

        // Any lettering but these two gets the usual label.
        static string OnPad(string usual, string swapped, string shapes) => Application.Current.Input.PadLetters switch
        {
            PadLetters.Swapped => swapped,
            PadLetters.Shapes => shapes,
            _ => usual,
        };
    }
}
