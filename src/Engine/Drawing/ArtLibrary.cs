using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>The pictures and figures that the build packed into one file. Opening it reads only their descriptions.</summary>
public sealed class ArtLibrary : IAssetSource
{
    /// <summary>Changes whenever the build writes the file in another way.</summary>
    const int Format = 3;

    /// <summary>Pixels that the screen has for one unit of the interface. Pictures with far more open at a half or a quarter, in a quarter or a sixteenth of the memory.</summary>
    public float Density { get; set; } = float.PositiveInfinity;

    readonly Page[] pages;
    readonly Dictionary<string, Atlas> atlases;
    readonly Dictionary<string, Rig> rigs = [];

    public IEnumerable<string> Paths => atlases.Keys;

    public static ArtLibrary Open(string file) => Shared.Get(file, () => new ArtLibrary(file));

    public object? Load(string path, Type type) =>
        type == typeof(Atlas) ? atlases.GetValueOrDefault(path) : type == typeof(Rig) ? rigs.GetValueOrDefault(path) : null;

    ArtLibrary(string file)
    {
        using var head = new BinaryReader(File.OpenRead(file));
        if (head.ReadInt32() != Format) throw new InvalidDataException($"{file} was packed by another version; build again");
        using var from = new BinaryReader(new MemoryStream(head.ReadBytes(head.ReadInt32())));
        var start = head.BaseStream.Position;
        pages = new Page[from.ReadInt32()];
        for (var i = 0; i < pages.Length; i++)
            pages[i] = new(this, file, from.ReadInt32(), from.ReadInt32(), from.ReadInt32(), Strips(from, ref start));
        var count = from.ReadInt32();
        atlases = new(count);
        for (var i = 0; i < count; i++)
        {
            var path = from.ReadString();
            var page = pages[from.ReadInt32()];
            page.Density = from.ReadSingle();
            var atlas = new Atlas(path, page, own => Regions(from, own, page.Density));
            atlases.Add(path, atlas);
            if (from.ReadBoolean()) rigs.Add(path, new(atlas, from));
        }
    }

    /// <summary>A scene of this game ends. Answers with the images that it hasn't shown for long: it lets them go.</summary>
    internal IEnumerable<Image> Age(Application game) => pages.Select(page => page.Age(game)).OfType<Image>();

    /// <summary>Where the strips of a page begin in the file.</summary>
    static long[] Strips(BinaryReader from, ref long start)
    {
        var strips = new long[from.ReadInt32()];
        for (var i = 0; i < strips.Length; i++)
        {
            strips[i] = start;
            start += from.ReadInt32();
        }
        return strips;
    }

    static Region[] Regions(BinaryReader from, Atlas atlas, float scale)
    {
        var regions = new Region[from.ReadInt32()];
        for (var i = 0; i < regions.Length; i++)
            regions[i] = new(atlas, from.ReadString(),
                SKRectI.Create(from.ReadInt32(), from.ReadInt32(), from.ReadInt32(), from.ReadInt32()), scale,
                from.ReadPoint(), from.ReadPoint(), new(from.ReadSingle(), from.ReadSingle(), from.ReadSingle(), from.ReadSingle()));
        return regions;
    }
}

static class BinaryReading
{
    public static Vector2 ReadPoint(this BinaryReader from) => new(from.ReadSingle(), from.ReadSingle());
}
