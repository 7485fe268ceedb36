namespace Engine;

/// Which keys, buttons and sticks work which control, as a table that players may rewrite:
/// a line for each control, its name first. "+" and "-" are the two sides of an axis.
public sealed class Bindings
{
    public const string Standard = """
        Horizontal-  Left A PadLeft
        Horizontal+  Right D PadRight
        Horizontal   PadLeftX
        Attack       J MouseLeft PadWest
        Jump         Space W Up PadSouth
        Dash         K MouseRight PadEast
        Skill1       1 U PadLeftShoulder PadNorth
        Skill2       2 I PadRightShoulder
        Skill3       3 O PadLeftTrigger
        Skill4       4 P PadRightTrigger
        Back         Escape PadBack PadStart

        """;

    readonly Dictionary<string, List<string>> controls = new(StringComparer.OrdinalIgnoreCase);

    /// The standard table with the player's own lines, each in place of the standard one for that control.
    public Bindings(string own = "")
    {
        var lines = new Dictionary<string, string[]>();
        foreach (var line in (Standard + own).Split('\n'))
            if (line.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries) is [var control, .. var keys] && control[0] != '#')
                lines[control] = keys;
        foreach (var (control, keys) in lines)
            foreach (var key in keys)
                if (controls.TryGetValue(key, out var known)) known.Add(control);
                else controls[key] = [control];
    }

    /// The controls that this key works.
    public List<string>? Of(string key) => controls.GetValueOrDefault(key);
}
