namespace Game;

/// <summary>The design tables below a folder: "Data/ShopData" is the file Data/ShopData.csv there, or a folder of that name.</summary>
public sealed class TableLibrary(string root) : IAssetSource
{
    const string Extension = ".csv";

    readonly HashSet<string> paths = [.. ContentFiles.Below(root, "", Extension)];

    public IEnumerable<string> Paths => paths;

    public bool Has(string path) => paths.Contains(path);

    public object? Load(string path, Type type)
    {
        if (type == typeof(TextAsset)) return Find(path);
        if (!type.IsAssignableTo(typeof(ITable))) return null;
        if (!Has(path) && !Paths.Any(file => file.StartsWith(path + "/", StringComparison.Ordinal))) return null;
        try
        {
            return Shared.Get((root, path, type), () => Import(path, type));
        }
        catch (FormatException error)
        {
            Log.Error(error.Message);
            return null;
        }
    }

    /// <summary>A bad cell is a FormatException that names file, line and column.</summary>
    public ITable Import(string path, Type type)
    {
        var table = (ITable)Activator.CreateInstance(type)!;
        table.Load(new TableTexts(Find, path));
        return table;
    }

    /// <summary>The line break that closes a file doesn't begin another line.</summary>
    public TextAsset Open(string path) => new(path, File.ReadAllText(Path.Combine(root, path + Extension)).TrimEnd('\r', '\n'));

    TextAsset? Find(string path) => Has(path) ? Open(path) : null;
}
