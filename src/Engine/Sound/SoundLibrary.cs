namespace Engine;

/// <summary>
/// Sounds written as text in some folders of the content: "Sounds/Click" is the file Sounds/Click.txt,
/// "Sounds/Dog/Bark" may also be the sound Bark in the file Sounds/Dog.txt.
/// </summary>
public sealed class SoundLibrary(string root, params string[] folders) : IAssetSource
{
    const string Extension = ".txt";

    public IEnumerable<string> Paths { get; } =
        [.. folders.SelectMany(folder => ContentFiles.Below(root, folder, Extension)).SelectMany(file => In(root, file))];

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

    /// <summary>Bad notation is a FormatException that names file and line.</summary>
    public Sound Open(string path)
    {
        var score = ScoreOf(path);
        return new Sound(path, score.Length, () => Performance.Of(score))
        {
            Vary = score.Vary,
            Hush = score.Hush,
            OtherTakes = [.. Enumerable.Range(1, score.Takes - 1).Select(take => new Sound(path, score.Length, () => Performance.Of(score.Take(take))))],
        };
    }

    public Score ScoreOf(string path)
    {
        var end = File.Exists(Path.Combine(root, path + Extension)) ? path.Length : path.LastIndexOf('/');
        return ScoreReader.Read(path[..end], path[end..].TrimStart('/'), Read);
    }

    /// <summary>The sounds of a file: itself, or the several that it holds.</summary>
    static IEnumerable<string> In(string root, string file)
    {
        var sounds = File.ReadLines(Path.Combine(root, file + Extension))
            .Where(line => line.StartsWith(ScoreReader.Several, StringComparison.Ordinal))
            .Select(line => $"{file}/{line[ScoreReader.Several.Length..].Trim()}")
            .ToList();
        return sounds.Count > 0 ? sounds : [file];
    }

    string? Read(string path)
    {
        var file = Path.Combine(root, path + Extension);
        return File.Exists(file) ? File.ReadAllText(file) : null;
    }
}
