using System.Security.Cryptography;

namespace Game;

/// <summary>A message that must reach the server, even if that is away for days. Its field names stand in saves.</summary>
public sealed class Letter
{
    /// <summary>The form field of the mark.</summary>
    public const string MarkField = "mk";

    public sealed class Field
    {
        public string name = "", value = "";
    }

    public string path = "";
    public List<Field> form = [];

    /// <summary>The first field is sent with the protected header.</summary>
    public bool isShielded;

    /// <summary>Names what it is about, such as a hero's standing. It replaces an older letter about the same.</summary>
    public string standingOf = "";

    /// <summary>Tells the server that it has got this letter before.</summary>
    public string mark = "";

    public Letter() { }

    public Letter(Route<Answer> route, params ReadOnlySpan<(string Name, string Value)> fields)
    {
        path = route.Path;
        mark = RandomNumberGenerator.GetHexString(16, lowercase: true);
        foreach (var (name, value) in fields) form.Add(new() { name = name, value = value });
    }

    public IEnumerable<KeyValuePair<string, string>> Fields =>
        form.Select(static part => new KeyValuePair<string, string>(part.name, part.value)).Append(new(MarkField, mark));

    public string? Shielded => isShielded ? form[0].value : null;
}

/// <summary>The letters that the server hasn't answered yet, the oldest first.</summary>
public sealed class Outbox
{
    public const string Key = "Outbox";
    const int Most = 50;

    public List<Letter> letters = [];

    public void Add(Letter letter)
    {
        if (letter.standingOf != "") letters.RemoveAll(old => (old.path, old.standingOf) == (letter.path, letter.standingOf));
        // Boards can do without a result, a hero can't do without a victory.
        if (letters.Count >= Most) letters.RemoveAt(Math.Max(0, letters.FindIndex(static old => old.path == Routes.RankingResult.Path)));
        letters.Add(letter);
    }
}
