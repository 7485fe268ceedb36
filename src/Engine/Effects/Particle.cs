using System.Numerics;

namespace Engine;

/// <summary>One spark. Its place, speed and pull are in units of the scene, so it stays behind when its source moves on.</summary>
public struct Particle
{
    public Vector2 Place, Speed;
    /// <summary>In degrees, and degrees a second.</summary>
    public float Turn, Spin;
    /// <summary>Width at birth, in pixels of art.</summary>
    public float Size;
    public float Age, Life;
}

/// <summary>Something between two values, drawn anew each time.</summary>
public readonly record struct Between(float Least, float Most)
{
    public static implicit operator Between(float value) => new(value, value);

    internal float Pick(Random random) => Least + (Most - Least) * random.NextSingle();
}
