namespace Engine;

/// The sounds of a content folder, asked for by path: "Sounds/ClickButton" is written in Sounds/ClickButton.txt.
public sealed class SoundLibrary(string root)
{
    const string Extension = ".txt";

    /// Nothing for an unknown path. Bad notation is a FormatException that names file and line.
    public Sound? Get(string path) =>
        Shared.Get(Path.Combine(root, path), () => Read(path) is null ? null : Open(path));

    /// The paths of a folder's sounds, in order of name.
    public IEnumerable<string> Paths(string folder) =>
        Directory.Exists(Path.Combine(root, folder))
            ? Directory.EnumerateFiles(Path.Combine(root, folder), "*" + Extension)
                .Select(file => $"{folder}/{Path.GetFileNameWithoutExtension(file)}")
                .Order(StringComparer.Ordinal)
            : [];

    Sound Open(string path)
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
