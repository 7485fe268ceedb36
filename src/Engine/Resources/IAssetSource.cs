namespace Engine;

/// A place where resources come from: templates, pictures, sounds, texts.
public interface IAssetSource
{
    IEnumerable<string> Paths { get; }

    /// Nothing when it has no such path or holds another kind there.
    object? Load(string path, Type type);
}
