namespace Game;

/// <summary>A design table. Once loaded it never changes: all running games share it.</summary>
public interface ITable
{
    void Load(TableTexts texts);
}

/// <summary>The texts of one table: the file at its path, and those in the folder of that name.</summary>
public readonly struct TableTexts(TableLibrary library, string path)
{
    public TextAsset Main => library.Open(path);

    public TextAsset this[string name] => library.Open($"{path}/{name}");

    /// <summary>Nothing when there is none of that name.</summary>
    public TextAsset? Find(string name) => library.Has($"{path}/{name}") ? this[name] : null;

    /// <summary>Those called 0, 1, 2 and so on, behind a common beginning.</summary>
    public IEnumerable<TextAsset> Numbered(string name = "")
    {
        for (var i = 0; library.Has($"{path}/{name}{i}"); i++) yield return library.Open($"{path}/{name}{i}");
    }
}
