namespace Engine;

/// <summary>Pictures that were drawn in one file: the parts of a figure, a family of icons, the pieces of the interface.</summary>
[Asset]
public sealed class Atlas
{
    readonly Page page;
    readonly Dictionary<string, Region> byName = [];

    public string Name { get; }
    public Region[] Regions { get; }

    /// <summary>Decoded by whoever draws it first. Atlases that lie on one page have the same image.</summary>
    public Image Image => page.Image;

    internal Atlas(string name, Page page, Func<Atlas, Region[]> read)
    {
        Name = name;
        this.page = page;
        Regions = read(this);
        foreach (var region in Regions) byName.Add(region.Name, region);
    }

    public Region? Find(string name) => byName.GetValueOrDefault(name);
}
