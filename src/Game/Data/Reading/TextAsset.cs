namespace Game;

/// A text file of the content, known by its resource path.
[Asset]
public sealed record TextAsset(string Name, string Text);
