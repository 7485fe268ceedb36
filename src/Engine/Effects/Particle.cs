using System.Numerics;

namespace Engine;

/// One spark. Its place, speed and pull are in units of the scene, so it stays behind when its source moves on.
public struct Particle
{
    public Vector2 Place, Speed;
    /// In degrees, and degrees a second.
    public float Turn, Spin;
    /// Width at birth, in pixels of art.
    public float Size;
    public float Age, Life;
}

/// Something between two values, drawn anew each time.
public readonly record struct Between(float Least, float Most)
{
    public static implicit operator Between(float value) => new(value, value);

    internal float Pick(Random random) => Least + (Most - Least) * random.NextSingle();
}
