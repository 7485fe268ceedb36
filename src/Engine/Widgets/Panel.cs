using System.Numerics;

namespace Engine;

/// <summary>Is drawn as one piece, at its `Depth` among its neighbours.</summary>
public class Panel : Widget
{
    [Stored] Vector2 offset;

    /// <summary>Cuts off what reaches out of its box.</summary>
    public bool Clips;

    /// <summary>How round the corners of a cut are; half the size makes a circle.</summary>
    public float Corner;

    /// <summary>Told after every change of `Clip`.</summary>
    public readonly Notice<Panel> ClipMoved = new();

    public ClipBox Clip
    {
        get
        {
            var size = new Vector2(Width, Height);
            return new((new Vector2(0.5f) - Pivot) * size, size, offset);
        }
        set
        {
            var now = Clip;
            if (value == now) return;
            if (value with { Offset = now.Offset } != now)
            {
                Pivot = new Vector2(0.5f) - value.Centre / Vector2.Max(value.Size, Vector2.One);
                Width = value.Size.X;
                Height = value.Size.Y;
            }
            offset = value.Offset;
            ClipMoved.Send(this);
        }
    }

    public override (Vector2 Low, Vector2 High) Box => base.Box is var (low, high) ? (low + offset, high + offset) : default;

    protected override void OnResized()
    {
        if (!Created) return;
        ClipMoved.Send(this);
        Get<ScrollArea>()?.ContentChanged();
    }
}
