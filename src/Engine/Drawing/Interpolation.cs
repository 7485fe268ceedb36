using System.Numerics;

namespace Engine;

/// <summary>Interpolates between two steps, for screens that are faster than the game.</summary>
static class Interpolation
{
    /// <summary>What has jumped or turned round is shown at its new place at once.</summary>
    public static Matrix3x2 At(float share, in Matrix3x2 from, in Matrix3x2 to, float farthest)
    {
        if (share >= 1 || from == to || Vector2.Distance(from.Translation, to.Translation) > farthest) return to;
        var turned = from.M11 * to.M11 + from.M12 * to.M12 < 0 || from.M21 * to.M21 + from.M22 * to.M22 < 0;
        var (a, b) = (turned ? to : from, to);
        return new(At(share, a.M11, b.M11), At(share, a.M12, b.M12), At(share, a.M21, b.M21), At(share, a.M22, b.M22),
            At(share, from.M31, to.M31), At(share, from.M32, to.M32));
    }

    /// <summary>Exactly what it was if both are the same.</summary>
    public static float At(float share, float from, float to) => from + (to - from) * share;

    public static Vector2 At(float share, Vector2 from, Vector2 to) => from + (to - from) * share;
}
