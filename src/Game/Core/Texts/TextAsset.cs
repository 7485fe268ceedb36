namespace Game;

/// <summary>A text file of the content, known by its resource path.</summary>
[Asset]
public sealed record TextAsset(string Name, string Text);
