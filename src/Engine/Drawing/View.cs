using System.Numerics;

namespace Engine;

/// <summary>How places in the scene lie on the screen, for one size of the picture.</summary>
readonly struct View
{
    /// <summary>Half the height of the interface in its units; half the screen's height is 1 in its scene positions.</summary>
    public const float InterfaceUnits = Viewport.UnitsHigh / 2;
    /// <summary>Pixels of art in one unit of the world.</summary>
    const float ArtPerUnit = 100;

    /// <summary>What goes farther in one step, in parts of the picture's height, has jumped.</summary>
    const float Jump = 1 / 8f;

    readonly Matrix3x2 world, face;

    public readonly Vector2 Size;
    /// <summary>The world camera sees nothing that is nearer.</summary>
    public readonly float Nearest;

    /// <summary>Where the picture lies between the last two steps: 1 is the last one.</summary>
    public readonly float Share;

    public View(Viewport port, Cameras cameras, float share = 1)
    {
        Share = share;
        Size = new(port.Width, port.Height);
        Nearest = cameras.World?.Object.ScenePlace.Z ?? Camera.UsualDepth;
        world = Seen(cameras.World, Camera.UsualHalfHeight, port.Scale);
        face = Seen(cameras.Interface, 1, port.Scale);
    }

    /// <summary>As on the player's screen, whether it is drawn or not.</summary>
    public static View Now => new(new(0, 0, (int)Screen.Size.X, (int)Screen.Size.Y), Application.State<Cameras>());

    Matrix3x2 Seen(Camera? camera, float halfHeight, float scale)
    {
        var (middle, half) = camera?.At(Share) ?? (default, halfHeight);
        scale *= InterfaceUnits / half;
        return new(scale, 0, 0, -scale, Size.X / 2 - middle.X * scale, Size.Y / 2 + middle.Y * scale);
    }

    /// <summary>The length of a pixel of art in the object's own space.</summary>
    public static float ArtUnit(bool inInterface) => inInterface ? 1 : 1 / ArtPerUnit;

    public Matrix3x2 OfScene(bool inInterface) => inInterface ? face : world;

    /// <summary>From pixels of art in the object's own space to the screen.</summary>
    public Matrix3x2 Of(SceneObject target, bool inInterface) => Of(Flat(target.ToScene), inInterface);

    public Matrix3x2 Of(Drawable drawable, bool inInterface) => Of(drawable.At(Share, Jump * Size.Y / OfScene(inInterface).M11), inInterface);

    Matrix3x2 Of(in Matrix3x2 toScene, bool inInterface) => Matrix3x2.CreateScale(ArtUnit(inInterface)) * toScene * OfScene(inInterface);

    /// <summary>Without depth.</summary>
    public static Matrix3x2 Flat(in Matrix4x4 m) => new(m.M11, m.M12, m.M21, m.M22, m.M41, m.M42);

    public bool Shows((Vector2 Low, Vector2 High)? box, in Matrix3x2 toScreen)
    {
        if (box is not var (low, high)) return true;
        (low, high) = Around(low, high, toScreen);
        return high.X > 0 && high.Y > 0 && low.X < Size.X && low.Y < Size.Y;
    }

    /// <summary>The corners on the screen of what holds a box.</summary>
    public static (Vector2 Low, Vector2 High) Around(Vector2 low, Vector2 high, in Matrix3x2 toScreen)
    {
        var middle = Vector2.Transform((low + high) / 2, toScreen);
        var half = (high - low) / 2;
        var reach = new Vector2(
            MathF.Abs(half.X * toScreen.M11) + MathF.Abs(half.Y * toScreen.M21),
            MathF.Abs(half.X * toScreen.M12) + MathF.Abs(half.Y * toScreen.M22));
        return (middle - reach, middle + reach);
    }
}
