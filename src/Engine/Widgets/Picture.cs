using System.Numerics;

namespace Engine;

public enum FillWay { Whole, FromLeft, FromRight, FromBelow, FromAbove, Clockwise, CounterClockwise }

/// <summary>A picture of an atlas, or one from memory.</summary>
public partial class Picture : Widget
{
    /// <summary>Where its sprite is looked for first, before the icons and pieces of the interface.</summary>
    public Atlas? Atlas;
    /// <summary>Its name in the atlas; "" shows nothing.</summary>
    public string Sprite = "";
    /// <summary>Shown instead of a sprite.</summary>
    public Image? Image;

    /// <summary>What keeps its size when the picture is stretched; none: as it was drawn.</summary>
    public Borders? Borders;

    /// <summary>How much of it is there, and from where it grows. Dials begin at the top.</summary>
    public FillWay Way;
    public float Share = 1;

    Region? region;
    (Atlas?, string) found;

    /// <summary>The atlas has no picture of this name. The name is shown in a box.</summary>
    public bool Missing => Image == null && Sprite != "" && Region == null;

    /// <summary>The drawing that is shown.</summary>
    public Region? Region
    {
        get
        {
            if (found != (Atlas, Sprite)) (found, region) = ((Atlas, Sprite), Find());
            return region;
        }
    }

    internal override IEnumerable<Atlas> Atlases => Region is { } shown ? [shown.Atlas] : [];

    Region? Find()
    {
        if (Sprite == "") return null;
        var name = Application.State<Replaced>().Names.GetValueOrDefault(Sprite, Sprite);
        return Atlas?.Find(name) ?? Application.State<Lettering>().Picture(name);
    }

    sealed class Replaced
    {
        public IReadOnlyDictionary<string, string> Names = new Dictionary<string, string>();
    }

    /// <summary>For whoever tries out drawings: all pictures keep their names, but show others. None shows them as they are.</summary>
    public static void Replace(IReadOnlyDictionary<string, string> names)
    {
        Application.State<Replaced>().Names = names;
        foreach (var picture in Scenes.FindAll<Picture>(hidden: true)) picture.found = default;
    }

    /// <summary>Its pivot becomes the point that its drawing names.</summary>
    public void PinAsDrawn()
    {
        if (Region is { } drawn) Pivot = new(drawn.Origin.X / drawn.Size.X, 1 - drawn.Origin.Y / drawn.Size.Y);
    }

    /// <summary>Gives it the size that it was drawn in.</summary>
    public void NaturalSize()
    {
        if (Image != null) (Width, Height) = (Image.Width, Image.Height);
        else if (Region is { } drawn) (Width, Height) = (drawn.Size.X, drawn.Size.Y);
    }
}
