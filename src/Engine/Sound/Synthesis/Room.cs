using System.Numerics;

namespace Engine;

/// <summary>
/// Reverberation: eight echoes of odd lengths that feed each other.
/// It swallows the highest tones, so it gets by with half the sample rate.
/// </summary>
sealed class Room
{
    const float Keep = 0.84f, Damping = 0.25f;
    static ReadOnlySpan<int> Lengths => [593, 683, 773, 887, 1009, 1151, 1297, 1451];

    readonly float[][] lines = Array.ConvertAll(Lengths.ToArray(), length => new float[length]);
    readonly float[] dull = new float[Lengths.Length];
    readonly int[] at = new int[Lengths.Length];

    /// <summary>Left and right.</summary>
    public Vector2 Now { get; private set; }

    public Vector2 Next(float sample)
    {
        float left = 0, right = 0;
        for (var i = 0; i < dull.Length; i += 2)
        {
            left += dull[i] += (lines[i][at[i]] - dull[i]) * (1 - Damping);
            right += dull[i + 1] += (lines[i + 1][at[i + 1]] - dull[i + 1]) * (1 - Damping);
        }
        var shared = (left + right) * 2 / dull.Length;
        for (var i = 0; i < dull.Length; i++)
        {
            var line = lines[i];
            line[at[i]] = sample + (dull[i] - shared) * Keep;
            if (++at[i] == line.Length) at[i] = 0;
        }
        return Now = new Vector2(left, right) / 2;
    }
}
