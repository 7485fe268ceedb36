using System.Globalization;
using System.Xml;
using Svg.Skia;

namespace Bake;

/// One SVG file, and how to draw a part of it alone.
sealed class Source
{
    public static readonly XNamespace Svg = "http://www.w3.org/2000/svg";

    readonly string file;

    /// Where the game finds it: "Figures/hero0".
    public string Path { get; }
    public string Name => System.IO.Path.GetFileName(Path);
    public XElement Root { get; }
    public IEnumerable<XElement> Groups => Root.Elements(Svg + "g");

    public Source(string folder, string file)
    {
        this.file = file;
        Path = System.IO.Path.ChangeExtension(System.IO.Path.GetRelativePath(folder, file), null).Replace('\\', '/');
        try
        {
            Root = XDocument.Load(file, LoadOptions.SetLineInfo).Root!;
        }
        catch (XmlException broken)
        {
            throw new BadArtException(file, broken.LineNumber, broken.Message);
        }
        if (Root.Name != Svg + "svg") throw Fault(Root, "this is not an SVG drawing");
        BorrowParts();
        CheckIds();
    }

    public SKRect View
    {
        get
        {
            var box = Numbers(Root, "viewBox", 4) ?? throw Fault(Root, "the drawing has no viewBox");
            return SKRect.Create(box[0], box[1], box[2], box[3]);
        }
    }

    public BadArtException Fault(XObject at, string text) => new(file, ((IXmlLineInfo)at).LineNumber, text);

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

    /// Draws one group (or everything) as it looks in the view, in pixels.
    public SKBitmap Draw(XElement? group, SKRect view, float scale)
    {
        var alone = group is null ? Root : new XElement(Root.Name, Root.Attributes(), Root.Elements().Where(e => e.Name != Svg + "g"), group);
        alone = new(alone);
        ShowOthers(alone);
        alone.SetAttributeValue("viewBox", FormattableString.Invariant($"{view.Left} {view.Top} {view.Width} {view.Height}"));
        alone.SetAttributeValue("width", view.Width);
        alone.SetAttributeValue("height", view.Height);
        using var svg = new SKSvg();
        var picture = svg.FromSvg(alone.ToString(SaveOptions.DisableFormatting)) ?? throw Fault(group ?? Root, "this can't be drawn");
        var pixels = new SKBitmap(new SKImageInfo((int)MathF.Ceiling(view.Width * scale), (int)MathF.Ceiling(view.Height * scale), SKColorType.Bgra8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(pixels);
        canvas.Scale(scale);
canvas.DrawPicture(picture);
        return pixels;
    }

    /// Puts in parts of other drawings, dyed by the colours that this one gives their materials: <use href="../hero0.svg#torso"/>.
    void BorrowParts()
    {
        foreach (var use in Root.Descendants(Svg + "use").ToList())
        {
            if (use.Attribute("href")?.Value.Split(".svg#") is not [var name, var id]) continue;
            var other = System.IO.Path.Combine(System.IO.Path.GetDirectoryName(file)!, name + ".svg");
            if (!File.Exists(other)) throw Fault(use, $"there is no drawing \"{name}.svg\"");
            var lender = XDocument.Load(other).Root!;
            var part = lender.Descendants().FirstOrDefault(e => e.Attribute("id")?.Value == id) ?? throw Fault(use, $"\"{name}.svg\" has no \"{id}\"");
            part.SetAttributeValue("id", null);
            foreach (var attribute in use.Attributes().Where(a => a.Name != "href")) part.SetAttributeValue(attribute.Name, attribute.Value);
            use.ReplaceWith(part);
            var known = Root.Elements(Svg + "style").Select(style => style.Value).ToHashSet();
            Root.AddFirst(lender.Elements(Svg + "style").Where(style => !known.Contains(style.Value)));
        }
    }

    /// Puts in the drawings that this one shows: <use href="../Figures/hero0.svg"/>.
    void ShowOthers(XElement drawn)
    {
        foreach (var use in drawn.Descendants(Svg + "use").Where(use => Other(use.Attribute("href")) is not null).ToList())
        {
            var other = XDocument.Load(Other(use.Attribute("href"))!).Root!;
            other.Name = Svg + "g";
            foreach (var attribute in use.Attributes().Where(a => a.Name != "href")) other.SetAttributeValue(attribute.Name, attribute.Value);
            use.ReplaceWith(other);
        }
    }

    /// The file that a reference names, if it isn't an id.
    string? Other(XAttribute? href) => href?.Value.EndsWith(".svg") == true ? System.IO.Path.Combine(System.IO.Path.GetDirectoryName(file)!, href.Value) : null;

    /// A reference to nothing would leave out a shape without a word.
    void CheckIds()
    {
        var ids = new HashSet<string>();
        foreach (var id in Root.Descendants().Attributes("id"))
            if (!ids.Add(id.Value)) throw Fault(id, $"the id \"{id.Value}\" is there twice");
        foreach (var attribute in Root.Descendants().Attributes())
        {
            var named = attribute.Name.LocalName == "href" ? attribute.Value : attribute.Value.StartsWith("url(") ? attribute.Value[4..^1] : "";
            if (named.StartsWith('#') && !ids.Contains(named[1..])) throw Fault(attribute, $"nothing has the id \"{named[1..]}\"");
            if (Other(attribute) is { } other && !File.Exists(other)) throw Fault(attribute, $"there is no drawing \"{attribute.Value}\"");
        }
    }
}
