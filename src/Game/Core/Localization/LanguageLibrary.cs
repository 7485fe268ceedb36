namespace Game;

/// The languages of a folder: "Languages/English" is the file English.txt there.
public sealed class LanguageLibrary(string root) : IAssetSource
{
    const string Folder = "Languages/", Extension = ".txt";

    public IEnumerable<string> Paths { get; } = [.. ContentFiles.Below(root, "", Extension).Select(name => Folder + name)];

    public object? Load(string path, Type type) =>
        type == typeof(LanguageData) && Paths.Contains(path) ? Shared.Get((root, path), () => Read(path)) : null;

    public LanguageData Read(string path)
    {
        var name = path[Folder.Length..];
        var data = new LanguageData { language = Enum.Parse<LanguageType>(name) };
        data.SetData(new(path, File.ReadAllText(Path.Combine(root, name + Extension))));
        return data;
    }
}
