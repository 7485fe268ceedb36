using System.Numerics;

namespace Engine;

public static class Geometry
{
    /// Turns degrees into radians.
    internal const float Degree = MathF.PI / 180;

    /// A place without its depth.
    public static Vector2 Flat(this Vector3 place) => new(place.X, place.Y);
}
