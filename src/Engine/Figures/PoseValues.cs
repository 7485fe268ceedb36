using System.Numerics;

namespace Engine;

/// <summary>
/// The values of all bones at one moment, as they differ from the drawing. The first bone is the whole body,
/// standing between its feet; those of the rig follow.
/// </summary>
static class PoseValues
{
    public const string Root = "root";
    const int Kinds = 6;

    public static int At(int bone, BoneValue kind) => bone * Kinds + (int)kind;

    public static float Drawn(BoneValue kind) => kind is BoneValue.Size or BoneValue.Stretch or BoneValue.Alpha ? 1 : 0;

    public static int Length(Rig? rig) => ((rig?.Bones.Length ?? 0) + 1) * Kinds;

    public static void Reset(float[] pose)
    {
        for (var i = 0; i < pose.Length; i++) pose[i] = Drawn((BoneValue)(i % Kinds));
    }

    /// <summary>Leads from the bone's own space to that of what it hangs on.</summary>
    public static Matrix3x2 Matrix(float[] pose, int bone, Vector2 place)
    {
        var v = pose.AsSpan(bone * Kinds, Kinds);
        var (sin, cos) = MathF.SinCos(v[0] * Geometry.Degree);
        var (wide, tall) = (v[3] / v[4], v[3] * v[4]);
        return new(cos * wide, sin * wide, -sin * tall, cos * tall, place.X + v[1], place.Y + v[2]);
    }

    /// <summary>The whole way up from one bone. Exact: nothing is blended.</summary>
    public static Matrix3x2 BoneMatrix(float[] pose, Rig? rig, int bone)
    {
        if (bone == 0) return Matrix(pose, 0, default);
        var own = rig!.Bones[bone - 1];
        return Matrix(pose, bone, own.Place) * BoneMatrix(pose, rig, own.Parent + 1);
    }

    /// <summary>Beyond this a limb has gone round, and comes back the short way.</summary>
    const float Round = 330;

    /// <summary>
    /// Leads limbs from one pose over to another, turning as the clips count their angles: a blade that trails behind at
    /// 290 degrees comes over the head, one at -70 from below. Body and first bone stay exact.
    /// </summary>
    public static void Blend(float[] pose, float[] from, float share)
    {
        for (var i = 2 * Kinds; i < pose.Length; i++)
        {
            var way = from[i] - pose[i];
            if (i % Kinds == (int)BoneValue.Turn && MathF.Abs(way) > Round) way = MathF.IEEERemainder(way, 360);
            pose[i] += way * share;
        }
    }
}
