namespace Engine;

/// Sounds written as text in some folders of the content: "Sounds/Click" is the file Sounds/Click.txt.
public sealed class SoundLibrary(string root, params string[] folders) : IAssetSource
{
    const string Extension = ".txt";

    public IEnumerable<string> Paths { get; } = [.. folders.SelectMany(folder => ContentFiles.Below(root, folder, Extension))];

    public object? Load(string path, Type type)
    {
        if (!type.IsAssignableFrom(typeof(Sound)) || !Paths.Contains(path)) return null;
        try
        {
            return Shared.Get(Path.Combine(root, path), () => Open(path));
        }
        catch (FormatException error)
        {
            Log.Error(error.Message);
            return null;
        }
    }

    /// Bad notation is a FormatException that names file and line.
    public Sound Open(string path)
    {
        var score = ScoreReader.Read(path, Read);
        return new Sound(path, score.Length, () => Performance.Of(score));
    }

    string? Read(string path)
    {
        var file = Path.Combine(root, path + Extension);
        return File.Exists(file) ? File.ReadAllText(file) : null;
    }
}
