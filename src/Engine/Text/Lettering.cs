using SkiaSharp;

namespace Engine;

/// <summary>What all labels of a running game share.</summary>
sealed class Lettering
{
    /// <summary>Where pictures inside texts are looked for.</summary>
    static readonly string[] PictureFolders = ["Icons", "Ui"];

    readonly Dictionary<(string, bool, bool), WordShaper> shapers = [];
    readonly Dictionary<(Colour, Colour), SKShader> gradients = [];
    readonly Dictionary<string, Region?> pictures = [];

    /// <summary>The height of a capital letter, in parts of `Fonts.Em`.</summary>
    public const float Capital = 0.714f * Fonts.Em;

    public string Foreign
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            shapers.Clear();
        }
    } = "";

    public bool ByPhrases { get; set; }

    public WordShaper Shaper(string font, bool bold, bool slanted) =>
        shapers.TryGetValue((font, bold, slanted), out var shaper) ? shaper
        : shapers[(font, bold, slanted)] = new(font, bold, slanted);

    /// <summary>From the top of the capitals to the line they stand on.</summary>
    public SKShader Gradient(Colour top, Colour bottom) =>
        gradients.TryGetValue((top, bottom), out var shader) ? shader
        : gradients[(top, bottom)] = SKShader.CreateLinearGradient(new(0, -Capital), new(0, 0),
            [top.Skia, bottom.Skia], SKColorSpace.CreateSrgb(), null, SKShaderTileMode.Clamp);

    public Region? Picture(ReadOnlySpan<char> name)
    {
        var lookup = pictures.GetAlternateLookup<ReadOnlySpan<char>>();
        if (lookup.TryGetValue(name, out var picture)) return picture;
        var wanted = name.ToString();
        return pictures[wanted] = PictureFolders.SelectMany(Assets.All<Atlas>).Select(atlas => atlas.Find(wanted))
            .FirstOrDefault(found => found != null);
    }
}
