namespace Engine;

/// <summary>A place where resources come from: templates, pictures, sounds, texts.</summary>
public interface IAssetSource
{
    IEnumerable<string> Paths { get; }

    /// <summary>Nothing when it has no such path or holds another kind there.</summary>
    object? Load(string path, Type type);
}
