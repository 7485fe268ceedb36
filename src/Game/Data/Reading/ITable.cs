namespace Game;

/// <summary>A design table. Once loaded it never changes: all running games share it.</summary>
public interface ITable
{
    void Load(TableTexts texts);
}

/// <summary>The texts of one table: that at its path, and those in the folder of that name.</summary>
/// <param name="find">By the whole path; nothing when there is none.</param>
public readonly struct TableTexts(Func<string, TextAsset?> find, string path)
{
    public TextAsset Main => Open(path);

    public TextAsset this[string name] => Open($"{path}/{name}");

    /// <summary>Nothing when there is none of that name.</summary>
    public TextAsset? Find(string name) => find($"{path}/{name}");

    /// <summary>Those called 0, 1, 2 and so on, behind a common beginning.</summary>
    public IEnumerable<TextAsset> Numbered(string name = "")
    {
        for (var i = 0; Find($"{name}{i}") is { } text; i++) yield return text;
    }

    TextAsset Open(string whole) => find(whole) ?? throw new FormatException($"{whole}: there is no such table");
}
