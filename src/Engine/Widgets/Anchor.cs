using System.Numerics;

namespace Engine;

/// <summary>Ties an object to an edge or corner of its parent widget or of the screen.</summary>
public class Anchor : Component
{
    /// <summary>The point that it keeps to: (0, 0) is the lower left corner, (1, 1) the upper right one.</summary>
    public Vector2 Side = new(0.5f, 0.5f);

    /// <summary>Its way from there.</summary>
    public Vector2 Shift;

    public bool ToScreen;

    /// <summary>How much of the parent's width and height its own widget takes; 0 leaves them alone.</summary>
    public Vector2 Stretch;

    /// <summary>Added to a stretched size.</summary>
    public Vector2 Extra;

    // Others may ask for places and sizes as soon as they are created.
    [Order(-100)]
    protected internal override void OnCreated() => Hold();

    /// <summary>Puts it where it belongs. Happens by itself at creation and whenever a size changes.</summary>
    public void Hold()
    {
        if (Object.Parent is not { } parent) return;
        var target = ToScreen ? null : parent.Above<Widget>(hidden: true);
        var (low, high) = target?.Box ?? (-Screen.Size / 2, Screen.Size / 2);
        var place = low + (high - low) * Side;
        if (target?.Object != parent) place = Between(target?.Object, place, parent);
        Object.Place = new(place + Shift + (Get<Reveal>()?.Away ?? default), Object.Place.Z);
        if (Stretch != default) Fit((high - low) * Stretch + Extra);
    }

    void Fit(Vector2 size)
    {
        foreach (var component in Object.Components)
        {
            if (component is not Widget widget) continue;
            if (Stretch.X != 0) widget.Width = size.X;
            if (Stretch.Y != 0) widget.Height = size.Y;
        }
    }

    /// <summary>From a widget's space, or that of the screen, to the space of an object below it.</summary>
    static Vector2 Between(SceneObject? from, Vector2 place, SceneObject to)
    {
        var inScene = from == null ? new Vector3(place * Screen.Unit, 0) : Vector3.Transform(new(place, 0), from.ToScene);
        return Vector3.Transform(inScene, to.FromScene).Flat();
    }

    /// <summary>After a change of size: all that is tied to this object, or to the screen below it.</summary>
    internal static void HoldBelow(SceneObject changed)
    {
        // Those that hear of a new size may change the tree.
        for (var i = 0; i < changed.children.Count; i++)
        {
            var child = changed.children[i];
            if (child.Get<Anchor>() is { Created: true } anchor) anchor.Hold();
            HoldBelow(child);
        }
    }
}
