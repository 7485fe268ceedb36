/*
 * Loads an SVG file, puts in parts borrowed from other drawings, checks its references and draws
 * it whole or one group at a time. Borrowing happens in Read, so that Root holds borrowed parts
 * like its own before CheckIds looks at them. Whole drawings that are only shown stay as
 * references in Root and are put in by Draw, on a copy. Faults in the drawing are raised as
 * BadArtException with a line number.
 */
using System.Globalization;
using System.Xml;
using Svg;
using Svg.Skia;

namespace Bake;

/// <summary>One SVG file, and how to draw a part of it alone.</summary>
sealed class Source
{
    public static readonly XNamespace Svg = "http://www.w3.org/2000/svg";

    readonly string file;

    /// <summary>Where the game finds it: "Figures/hero0".</summary>
    public string Path { get; }
    public string Name => System.IO.Path.GetFileName(Path);
    public XElement Root { get; }
    public IEnumerable<XElement> Groups => Root.Elements(Svg + "g");

    public Source(string folder, string file)
    {
        this.file = file;
        // With the folder "art", "art/Figures/hero0.svg" becomes "Figures/hero0" on every system.
        Path = System.IO.Path.ChangeExtension(System.IO.Path.GetRelativePath(folder, file), null).Replace('\\', '/');
        Root = Read(file);
        CheckIds();
    }

    static XElement Read(string file)
    {
        XElement root;
        try
        {
            // Without line info, Fault would have no line to point at.
            root = XDocument.Load(file, LoadOptions.SetLineInfo).Root!;
        }
        catch (XmlException broken)
        {
            throw new BadArtException(file, broken.LineNumber, broken.Message);
        }
        if (root.Name != Svg + "svg") throw Fault(file, root, "this is not an SVG drawing");
        BorrowParts(file, root);
        return root;
    }

    public SKRect View
    {
        get
        {
            var box = Numbers(Root, "viewBox", 4) ?? throw Fault(Root, "the drawing has no viewBox");
            return SKRect.Create(box[0], box[1], box[2], box[3]);
        }
    }

    /// <summary>
    /// Returns the exception instead of throwing it, so that callers can write "?? throw
    /// Fault(...)".
    /// </summary>
    public BadArtException Fault(XObject at, string text) => Fault(file, at, text);

    static BadArtException Fault(string file, XObject at, string text) => new(file, ((IXmlLineInfo)at).LineNumber, text);

    /// <summary>
    /// Null means that the attribute is missing, which leaves the default to the caller. One that
    /// is there must hold exactly count numbers, parted by spaces or commas, or it is a fault.
    /// </summary>
    public float[]? Numbers(XElement of, string attribute, int count)
    {
        if (of.Attribute(attribute) is not { } text) return null;
        var parts = text.Value.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);
        var numbers = new float[count];
        for (var i = 0; i < count; i++)
            if (parts.Length != count || !float.TryParse(parts[i], CultureInfo.InvariantCulture, out numbers[i]))
                throw Fault(of, $"{attribute} needs {count} numbers, not \"{text.Value}\"");
        return numbers;
    }

    /// <summary>Draws one group (or everything) as it looks in the view, in pixels.</summary>
    public SKBitmap Draw(XElement? group, SKRect view, float scale)
    {
        // Root's other children, such as styles and definitions, stay in, because the group may
        // refer to them.
        var alone = group is null ? Root : new XElement(Root.Name, Root.Attributes(), Root.Elements().Where(e => e.Name != Svg + "g"), group);
        // Without a group, alone is Root itself; the copy keeps the changes below out of it for
        // later calls.
        alone = new(alone);
        ShowOthers(alone);
        alone.SetAttributeValue("viewBox", FormattableString.Invariant($"{view.Left} {view.Top} {view.Width} {view.Height}"));
        // Width and height equal the view's, so one unit is one pixel until the canvas scales it.
        alone.SetAttributeValue("width", view.Width);
        alone.SetAttributeValue("height", view.Height);
        using var svg = new SKSvg();
        // FromSvg would do the same in twice the time.
        var picture = svg.FromSvgDocument(SvgDocument.FromSvg<SvgDocument>(alone.ToString(SaveOptions.DisableFormatting))) ?? throw Fault(group ?? Root, "this can't be drawn");
        // Rounded up so that no part of a pixel is cut off: 33.3 units at 1.5 give 50 pixels.
        // Cutter and Page count on four bytes per pixel. The caller owns the bitmap.
        var pixels = new SKBitmap(new SKImageInfo((int)MathF.Ceiling(view.Width * scale), (int)MathF.Ceiling(view.Height * scale), SKColorType.Bgra8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(pixels);
        canvas.Scale(scale);
        canvas.DrawPicture(picture);
        return pixels;
    }

    /// <summary>Puts in parts of other drawings, dyed by the colours that this one gives their materials: &lt;use href="../hero0.svg#torso"/>.</summary>
    static void BorrowParts(string file, XElement root)
    {
        // Listed first, since the loop changes the tree that it walks.
        foreach (var use in root.Descendants(Svg + "use").ToList())
        {
            // "../hero0.svg#torso" gives "../hero0" and "torso". References within the drawing or
            // to a whole one don't split in two and are passed over.
            if (use.Attribute("href")?.Value.Split(".svg#") is not [var name, var id]) continue;
            var other = Beside(file, name + ".svg");
            if (!File.Exists(other)) throw Fault(file, use, $"there is no drawing \"{name}.svg\"");
            // Read has already put in what the lender borrows itself, so a part may come through
            // several drawings.
            var lender = Read(other);
            var part = lender.Descendants().FirstOrDefault(e => e.Attribute("id")?.Value == id) ?? throw Fault(file, use, $"\"{name}.svg\" has no \"{id}\"");
            // Otherwise borrowing the same part twice would put its id there twice, which CheckIds
            // refuses.
            part.SetAttributeValue("id", null);
            Replace(use, part);
            var known = root.Elements(Svg + "style").Select(style => style.Value).ToHashSet();
            // Lent styles go in front: between equally specific rules the later one wins, so this
            // drawing's colours dye the part. A style with the same text isn't added again.
            root.AddFirst(lender.Elements(Svg + "style").Where(style => !known.Contains(style.Value)));
        }
    }

    /// <summary>
    /// What the use element says replaces the part's own attribute and isn't combined with it: a
    /// transform on both leaves only that of the use.
    /// </summary>
    static void Replace(XElement use, XElement drawn)
    {
        foreach (var attribute in use.Attributes().Where(a => a.Name != "href")) drawn.SetAttributeValue(attribute.Name, attribute.Value);
        use.ReplaceWith(drawn);
    }

    static string Beside(string file, string name) => System.IO.Path.Combine(System.IO.Path.GetDirectoryName(file)!, name);

    /// <summary>Puts in the drawings that this one shows: &lt;use href="../Figures/hero0.svg"/>.</summary>
    void ShowOthers(XElement drawn)
    {
        foreach (var use in drawn.Descendants(Svg + "use").Where(use => Other(use.Attribute("href")) is not null).ToList())
        {
            var other = Read(Other(use.Attribute("href"))!);
            // As a group it ignores its viewBox, width and height, so its units are those of the
            // drawing around it.
            other.Name = Svg + "g";
            Replace(use, other);
        }
    }

    /// <summary>The file that a reference names, if it isn't an id.</summary>
    string? Other(XAttribute? href) => href?.Value.EndsWith(".svg") == true ? Beside(file, href.Value) : null;

    /// <summary>A reference to nothing would leave out a shape without a word.</summary>
    void CheckIds()
    {
        // Ids are collected in full before references are checked, because a reference may stand
        // ahead of its target.
        var ids = new HashSet<string>();
        foreach (var id in Root.Descendants().Attributes("id"))
            if (!ids.Add(id.Value)) throw Fault(id, $"the id \"{id.Value}\" is there twice");
        foreach (var attribute in Root.Descendants().Attributes())
        {
            // Comparing the local name takes in xlink:href too. "url(#shade)" is cut to "#shade";
            // other values become empty and pass.
            var named = attribute.Name.LocalName == "href" ? attribute.Value : attribute.Value.StartsWith("url(") ? attribute.Value[4..^1] : "";
            if (named.StartsWith('#') && !ids.Contains(named[1..])) throw Fault(attribute, $"nothing has the id \"{named[1..]}\"");
            if (Other(attribute) is { } other && !File.Exists(other)) throw Fault(attribute, $"there is no drawing \"{attribute.Value}\"");
        }
    }
}
