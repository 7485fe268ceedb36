namespace Engine;

/// <summary>
/// Which keys, buttons and sticks work which control: a table with a line for each control, its name first.
/// "Name-" and "Name+" are the sides of an axis, "#" begins a remark. A later line for a control replaces the earlier one.
/// </summary>
public sealed class Bindings
{
    readonly Dictionary<string, List<string>> controls = new(StringComparer.OrdinalIgnoreCase);
    readonly Dictionary<string, string[]> lines = [];

    public Bindings(string table)
    {
        foreach (var line in table.Split('\n'))
            if (line.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries) is [var control, .. var keys] && control[0] != '#')
                lines[control] = keys;
        foreach (var (control, keys) in lines)
            foreach (var key in keys)
                if (controls.TryGetValue(key, out var known)) known.Add(control);
                else controls[key] = [control];
    }

    /// <summary>The controls that this key works.</summary>
    public List<string>? Of(string key) => controls.GetValueOrDefault(key);

    /// <summary>The first key that works this control, or the first button of the pad; "" when none does.</summary>
    public string KeyOf(string control, bool onPad = false) =>
        Array.Find(lines.GetValueOrDefault(control, []), key => key.StartsWith(Input.PadKeys, StringComparison.Ordinal) == onPad) ?? "";
}
