namespace Game;

/// <summary>
/// The languages of a folder: "Languages/English" are all files below English there.
/// "German.txt" beside the folder German tells what its lines were translated from.
/// </summary>
public sealed class LanguageLibrary(string root) : IAssetSource
{
    const string Folder = "Languages/", Extension = ".txt";

    public IEnumerable<string> Paths { get; } =
        [.. Directory.EnumerateDirectories(root).Where(static folder => Directory.EnumerateFiles(folder).Any())
            .Select(static folder => Folder + Path.GetFileName(folder)).Order(StringComparer.Ordinal)];

    public object? Load(string path, Type type) =>
        type == typeof(LanguageData) && Paths.Contains(path) ? Shared.Get((root, path), () => Whole(path)) : null;

    /// <summary>What nobody has translated yet is said in English.</summary>
    LanguageData Whole(string path)
    {
        var own = Read(path);
        if (own.language != LanguageType.English) own.FillFrom(Read(Folder + LanguageType.English));
        return own;
    }

    public LanguageData Read(string path)
    {
        var name = path[Folder.Length..];
        var data = new LanguageData { language = Enum.Parse<LanguageType>(name) };
        data.SetData(
            from file in ContentFiles.Below(root, name, Extension)
            select new TextAsset(Folder + file + Extension, File.ReadAllText(Path.Combine(root, file + Extension))));
        var marks = Path.Combine(root, name + Extension);
        if (File.Exists(marks)) data.Marks = new(File.ReadAllText(marks));
        return data;
    }
}
