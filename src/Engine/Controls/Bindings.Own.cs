namespace Engine;

/// <summary>The keys that a player likes better than the usual ones.</summary>
public partial class Bindings
{
    /// <summary>The player's lines that aren't understood.</summary>
    public IReadOnlyList<string> Faults { get; }

    /// <summary>These bindings, changed by the lines that the player has written. One that names no control or no key changes nothing.</summary>
    /// <param name="keys">All that there are, as the devices spell them.</param>
    public Bindings With(string own, IReadOnlySet<string> keys)
    {
        List<string> faults = [];
        var lines = Lines.ToList();
        foreach (var line in own.Split('\n'))
        {
            if (Words(line) is not [var control, .. var named]) continue;
            string[] known = keysOf.ContainsKey(control) ? [.. named.Select(Known).OfType<string>()] : [];
            if (known.Length == 0 || known.Length < named.Length) faults.Add(line.Trim());
            if (known.Length > 0) lines.Add((control, known));
        }
        return new(lines, faults);

        string? Known(string name) => keys.FirstOrDefault(key => key.Equals(name, StringComparison.OrdinalIgnoreCase));
    }

    /// <summary>
    /// Puts the key in place of the one that is shown for this control. Other controls that had it lose it,
    /// and get the old key in return if it was the one shown for them.
    /// </summary>
    public Bindings Choose(string control, string key, IEnumerable<string> others)
    {
        var old = KeyOf(control, IsPad(key));
        var given = others.Where(other => keysOf.GetValueOrDefault(other, []).Contains(key))
            .Select(other => (other, Put(other, key, KeyOf(other, IsPad(key)) == key ? old : "")));
        string[] own = old == ""
            ? [key, .. keysOf.GetValueOrDefault(control, [])]
            : [.. keysOf[control].Where(held => held == old || held != key).Select(held => held == old ? key : held)];
        return new([.. Lines, .. given, (control, own)], Faults);
    }

    string[] Put(string control, string from, string to) =>
        [.. keysOf[control].Select(key => key == from ? to : key).Where(static key => key != "")];

    /// <summary>What differs from the usual keys, as he would write it.</summary>
    public IEnumerable<string> Beyond(Bindings usual) =>
        from line in Lines
        where !line.Keys.SequenceEqual(usual.keysOf.GetValueOrDefault(line.Control, []))
        select string.Join(' ', line.Keys.Prepend(line.Control));

    /// <summary>Whether a line sets keys that this table knows of.</summary>
    public bool Sets(string line) => Words(line) is [var control, _, ..] && keysOf.ContainsKey(control);
}
