namespace Game;

/// A design table. Once loaded it never changes: all running games share it.
public interface ITable
{
    void Load(TableTexts texts);
}

/// The texts of one table: the file at its path, and those in the folder of that name.
public readonly struct TableTexts(TableLibrary library, string path)
{
    public TextAsset Main => library.Open(path);

    public TextAsset this[string name] => library.Open($"{path}/{name}");

    /// Nothing when there is none of that name.
    public TextAsset? Find(string name) => library.Has($"{path}/{name}") ? this[name] : null;

    /// Those called 0, 1, 2 and so on, behind a common beginning.
    public IEnumerable<TextAsset> Numbered(string name = "")
    {
        for (var i = 0; library.Has($"{path}/{name}{i}"); i++) yield return library.Open($"{path}/{name}{i}");
    }
}
