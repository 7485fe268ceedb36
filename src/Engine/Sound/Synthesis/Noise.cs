namespace Engine;

/// <summary>White noise, the same for the same seed.</summary>
struct Noise(uint seed)
{
    uint state = seed * 2654435761 | 1;

    public float Next()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (int)state * (1f / int.MaxValue);
    }
}
