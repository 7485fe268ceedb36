namespace Engine;

/// <summary>
/// Which keys, buttons and sticks work which control: a table with a line for each control, its name first.
/// "Name-" and "Name+" are the sides of an axis, "#" begins a remark. A later line for a control replaces the earlier one.
/// </summary>
public sealed partial class Bindings
{
    readonly Dictionary<string, string[]> keysOf = new(StringComparer.OrdinalIgnoreCase);
    readonly Dictionary<string, List<string>> controls = new(StringComparer.OrdinalIgnoreCase);

    public Bindings(string table)
        : this(from line in table.Split('\n') let words = Words(line) where words.Length > 0 select (words[0], words[1..]), []) { }

    Bindings(IEnumerable<(string Control, string[] Keys)> lines, IReadOnlyList<string> faults)
    {
        Faults = faults;
        foreach (var (control, keys) in lines) keysOf[control] = keys;
        foreach (var (control, keys) in keysOf)
            foreach (var key in keys)
                if (controls.TryGetValue(key, out var known)) known.Add(control);
                else controls[key] = [control];
    }

    static string[] Words(string line) =>
        line.TrimStart().StartsWith('#') ? [] : line.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);

    IEnumerable<(string Control, string[] Keys)> Lines => keysOf.Select(static line => (line.Key, line.Value));

    /// <summary>The controls that this key works.</summary>
    public List<string>? Of(string key) => controls.GetValueOrDefault(key);

    /// <summary>The first key that works this control, or the first button of the pad; "" when none does.</summary>
    public string KeyOf(string control, bool onPad = false) =>
        Array.Find(keysOf.GetValueOrDefault(control, []), key => IsPad(key) == onPad) ?? "";

    static bool IsPad(string key) => key.StartsWith(Input.PadKeys, StringComparison.Ordinal);
}
