namespace Engine;

/// <summary>Parts that a figure wears in place of those it is drawn with, by the name of their place.</summary>
[Asset]
public sealed class Skin(string name)
{
    readonly Dictionary<string, Region> parts = [];

    public string Name => name;

    /// <summary>Takes over all parts of another skin; they win over its own.</summary>
    public Skin Add(Skin other)
    {
        foreach (var (place, part) in other.parts) parts[place] = part;
        return this;
    }

    public Region? Find(string place) => parts.GetValueOrDefault(place);

    internal static Skin? Of(string name, Atlas? atlas)
    {
        if (atlas == null) return null;
        var skin = new Skin(name);
        foreach (var part in atlas.Regions) skin.parts[part.Name] = part;
        return skin;
    }
}
