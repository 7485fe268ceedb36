namespace Engine;

/// <summary>The clip sets in the content's folder "Clips", one text file each. They are read once for all games.</summary>
public sealed class ClipLibrary(string root) : IAssetSource
{
    const string Folder = "Clips/", Extension = ".txt";

    public IEnumerable<string> Paths { get; } = ContentFiles.Below(root, Folder, Extension);

    public object? Load(string path, Type type)
    {
        if (type != typeof(ClipSet) || !Paths.Contains(path)) return null;
        var set = Find(path[Folder.Length..]);
        set?.Faults.ForEach(Log.Error);
        return set;
    }

    ClipSet? Find(string name)
    {
        var file = Path.Combine(root, Folder + name + Extension);
        return Shared.Get(file, () => File.Exists(file) ? ClipReader.Read(name, File.ReadAllLines(file), Find) : null);
    }
}
