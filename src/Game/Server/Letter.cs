using System.Security.Cryptography;

namespace Game;

/// <summary>Something that has happened, and that the server must hear. Players have these names on disk.</summary>
public sealed class Letter
{
    /// <summary>The field in which the mark travels.</summary>
    public const string MarkField = "mk";

    public sealed class Field
    {
        public string name = "", value = "";
    }

    public string path = "";
    public List<Field> form = [];

    /// <summary>The protected header closes over the first field.</summary>
    public bool isShielded;

    /// <summary>Tells how somebody stands now: an older one about him is out of date.</summary>
    public string standingOf = "";

    /// <summary>By which the server knows a letter that comes again.</summary>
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

/// <summary>Those that the server hasn't answered, the oldest first.</summary>
public sealed class Outbox
{
    public const string Key = "Outbox";
    const int Most = 50;

    public List<Letter> letters = [];

    public void Add(Letter letter)
    {
        if (letter.standingOf != "") letters.RemoveAll(old => (old.path, old.standingOf) == (letter.path, letter.standingOf));
        if (letters.Count >= Most) letters.RemoveAt(0);
        letters.Add(letter);
    }
}
