/*
 * Turns a clip's lines into courses that write straight into a pose array, with amounts converted
 * to one rig's proportions and drawn angles. The constructor fits the keys, lets planted feet
 * replace their curves by turns of the leg, then measures the walking speed from the finished
 * curves. Afterwards Write only samples them.
 */
namespace Engine;

/// <summary>A clip measured for one figure.</summary>
[Asset]
sealed class FittedClip
{
    readonly Course[] curves;

    /// <summary>How fast its feet push the ground back, in pixels of art a second; 0 if they don't.</summary>
    public readonly float Steps;

    FittedClip(Clip clip, Rig? rig)
    {
        var found = new List<Course>();
        foreach (var (bone, kind, keys) in clip.Lines)
        {
            // Pose index 0 is the whole body, so rig bones shift up by one; a bone the rig lacks
            // gives -1 + 1 = 0, and its line is skipped.
            var index = bone == PoseValues.Root ? 0 : (rig?.Find(bone) ?? -1) + 1;
            if (index == 0 && bone != PoseValues.Root) continue;
            var fitted = keys.ConvertAll(key => new Point(key.Time, Fit(key.Amount, kind, index, rig), key.Ease));
            found.Add(new(PoseValues.At(index, kind), fitted, clip.Loops ? clip.Length : 0));
        }
        // Runs after the loop because Plant samples every curve found so far. X and Y lines name
        // the same foot; without Distinct a second Plant would miss the X and Y curves that the
        // first removed.
        foreach (var bone in clip.Lines.Where(l => l.Kind is BoneValue.X or BoneValue.Y).Select(l => rig?.Find(l.Bone) ?? -1).Distinct())
            if (rig != null && Foot.Is(rig, bone)) new Foot(rig, bone).Plant(found, clip.Length, clip.Loops);
        curves = [.. found];
        // Gait calls Write on this object, so the curves must be set before.
        if (rig != null && clip.Loops) Steps = Gait.Of(this, rig, clip.Length);
    }

    public static FittedClip Of(Clip clip, Rig? rig) =>
        Shared.Get((clip, rig), static key => { var (clip, rig) = ((Clip, Rig?))key; return new FittedClip(clip, rig); });

    public void Write(float[] pose, float time)
    {
        foreach (ref readonly var curve in curves.AsSpan()) pose[curve.Value] = curve.At(time);
    }

    /// <summary>Poses hold what differs from the drawing.</summary>
    static float Fit(Amount amount, BoneValue kind, int index, Rig? rig)
    {
        var (value, drawn) = amount;
        if (kind > BoneValue.Y) return drawn ? value + 1 : value;
        if (rig == null) return value;
        var bone = index - 1;
        // A clip angle of 30 on a bending bone drawn at 10 is stored as 20.
        if (kind == BoneValue.Turn) return drawn || index == 0 || !rig.Bones[bone].Bends ? value : value - rig.Bones[bone].Drawn;
        return value * rig.Stride + (kind == BoneValue.X && !drawn && Foot.Is(rig, bone) ? new Foot(rig, bone).ToHip : 0);
    }
}
