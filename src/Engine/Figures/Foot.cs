using System.Numerics;

namespace Engine;

/// <summary>A foot that a clip puts on a spot of the ground: both bones of the leg follow, however long they are in this figure.</summary>
readonly struct Foot
{
    const int SamplesASecond = 30;
    /// <summary>Degrees in the drawing from which a joint is one that bends forward, as in the hind legs of a horse.</summary>
    const float BentForward = 20;

    readonly Rig rig;
    readonly int foot, lower, upper;
    readonly Vector2 drawnAt;

    /// <summary>From the drawn place to right below the hip.</summary>
    public readonly float ToHip;

    /// <param name="foot">Its number in the rig.</param>
    public Foot(Rig rig, int foot)
    {
        this.rig = rig;
        this.foot = foot;
        lower = rig.Bones[foot].Parent;
        upper = rig.Bones[lower].Parent;
        for (var i = foot; i >= 0; i = rig.Bones[i].Parent) drawnAt += rig.Bones[i].Place;
        ToHip = -(rig.Bones[foot].Place + rig.Bones[lower].Place).X;
    }

    public static bool Is(Rig rig, int bone) => Bends(rig, ParentOf(rig, bone)) && Bends(rig, ParentOf(rig, ParentOf(rig, bone)));

    static int ParentOf(Rig rig, int bone) => bone < 0 ? -1 : rig.Bones[bone].Parent;

    static bool Bends(Rig rig, int bone) => bone > 0 && rig.Bones[bone].Bends;

    /// <summary>Replaces the foot's own curves by such that move the whole leg.</summary>
    public void Plant(List<Course> curves, float length, bool loops)
    {
        var pose = new float[PoseValues.Length(rig)];
        var count = Math.Max(1, (int)MathF.Ceiling(length * SamplesASecond));
        List<Point> thigh = [], knee = [], ankle = [];
        for (var i = 0; i <= count; i++)
        {
            if (loops && i == count) break;
            var time = length * i / count;
            PoseValues.Reset(pose);
            foreach (var curve in curves) pose[curve.Value] = curve.At(time);
            var (a, b, c) = Reach(pose);
            thigh.Add(new(time, a, Ease.Smooth));
            knee.Add(new(time, b, Ease.Smooth));
            ankle.Add(new(time, c, Ease.Smooth));
        }
        var own = new[] { PoseValues.At(upper + 1, BoneValue.Turn), PoseValues.At(lower + 1, BoneValue.Turn),
            PoseValues.At(foot + 1, BoneValue.Turn), PoseValues.At(foot + 1, BoneValue.X), PoseValues.At(foot + 1, BoneValue.Y) };
        curves.RemoveAll(c => own.Contains(c.Value));
        var again = loops ? length : 0;
        curves.AddRange([new(own[0], thigh, again), new(own[1], knee, again), new(own[2], ankle, again)]);
    }

    /// <summary>
    /// Turns of thigh, knee and ankle away from the drawing.
    /// Shins bend backwards, unless they are clearly drawn the other way.
    /// </summary>
    (float, float, float) Reach(float[] pose)
    {
        var body = PoseValues.BoneMatrix(pose, rig, rig.Bones[upper].Parent + 1);
        Matrix3x2.Invert(body, out var toBody);
        var goal = drawnAt + new Vector2(pose[PoseValues.At(foot + 1, BoneValue.X)], pose[PoseValues.At(foot + 1, BoneValue.Y)]);
        var way = Vector2.Transform(goal, toBody) - rig.Bones[upper].Place;
        var (a, b) = (rig.Bones[upper].Tip.Length(), rig.Bones[lower].Tip.Length());
        var far = Math.Clamp(way.Length(), MathF.Abs(a - b) + 0.1f, a + b - 0.1f);

        var side = rig.Bones[lower].Drawn > BentForward ? -1 : 1;
        var bend = side * MathF.Acos((far * far - a * a - b * b) / (2 * a * b)) / Geometry.Degree;
        var lead = side * MathF.Acos((a * a + far * far - b * b) / (2 * a * far)) / Geometry.Degree;
        var thigh = MathF.Atan2(way.X, -way.Y) / Geometry.Degree + lead - rig.Bones[upper].Drawn;
        var knee = -bend - rig.Bones[lower].Drawn;
        var leaning = MathF.Atan2(body.M12, body.M11) / Geometry.Degree;
        return (thigh, knee, pose[PoseValues.At(foot + 1, BoneValue.Turn)] - leaning - thigh - knee);
    }
}
