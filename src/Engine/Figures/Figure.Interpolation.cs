/*
 * Remember copies the bones, and BonesAt mixes that copy with the present ones by the share it is
 * given.
 */
using System.Numerics;

namespace Engine;

/// <summary>How its limbs lie in pictures between two steps.</summary>
public sealed partial class Figure
{
    Matrix3x2[] before = [], between = [];

    internal override void Remember()
    {
        base.Remember();
        if (before.Length != bones.Length) (before, between) = (new Matrix3x2[bones.Length], new Matrix3x2[bones.Length]);
        bones.CopyTo(before, 0);
    }

    Matrix3x2[] BonesAt(float share)
    {
        // Copies of another length belong to other bones and can't be paired by index.
        if (share >= 1 || !Remembers || before.Length != bones.Length) return bones;
        for (var i = 0; i < bones.Length; i++) between[i] = Interpolation.At(share, before[i], bones[i], Rig!.Reach / 2);
        return between;
    }
}
