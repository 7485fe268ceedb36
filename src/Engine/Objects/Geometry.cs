using System.Numerics;

namespace Engine;

public static class Geometry
{
    /// <summary>Turns degrees into radians.</summary>
    internal const float Degree = MathF.PI / 180;

    /// <summary>A place without its depth.</summary>
    public static Vector2 Flat(this Vector3 place) => new(place.X, place.Y);
}
