using System.Numerics;

namespace Engine;

/// <summary>From the clips' times to the places of the bones.</summary>
public sealed partial class Figure
{
    /// <summary>Seconds in which limbs get from one clip into the next. Acts, on the higher tracks, are too short to wait.</summary>
    const float SlowBlend = 0.1f, QuickBlend = 2 / 60f;
    /// <summary>What was drawn longer ago than this many frames is not blended from.</summary>
    const int Forgotten = 6;
    const long Never = -1000;
    const string Default = "default";

    /// <summary>The clips as they stood when the figure was last posed: drawing shows this moment, whatever happened since.</summary>
    readonly List<(FittedClip Clip, float Time)> moment = [];
    /// <summary>All clips that it has played.</summary>
    readonly Dictionary<Clip, FittedClip> fitted = [];
    /// <summary>The clip "default", if there is one: the pose of all bones that no other clip moves.</summary>
    FittedClip? unmoved;
    float[] pose = [], shown = [], from = [];
    Matrix3x2[] bones = [];
    long shownAt = Never;
    float blending, blendTime;
    bool posed, placed;

    /// <summary>Takes the pose of this moment and brings the pinned objects along.</summary>
    public void Pose()
    {
        moment.Clear();
        foreach (var on in tracks)
            if (on.Now.Source is { } clip)
                moment.Add((on.Now.Fitted ??= Fit(clip), on.Now.ClipTime));
        posed = false;
        placed = false;
        PlacePinned();
    }

    FittedClip Fit(Clip clip) => fitted.TryGetValue(clip, out var known) ? known : fitted[clip] = FittedClip.Of(clip, Rig);

    /// <summary>Back to the pose in which it is drawn, until it moves again.</summary>
    public void ToSetup()
    {
        moment.Clear();
        posed = false;
        placed = false;
        ForgetShown();
    }

    /// <summary>Where a bone is in the scene; "root" is the ground between the feet.</summary>
    public Vector3 PlaceOf(string bone)
    {
        EnsurePose();
        return ToScene(PoseValues.BoneMatrix(pose, Rig, IndexOf(bone)).Translation);
    }

    int IndexOf(string bone) => bone == PoseValues.Root ? 0 : (Rig?.Find(bone) ?? -1) + 1;

    void EnsurePose()
    {
        if (posed) return;
        posed = true;
        var size = PoseValues.Length(Rig);
        if (pose.Length != size)
        {
            pose = new float[size];
            shown = new float[size];
            from = new float[size];
            unmoved = ClipSet?.Find(Default) is { } clip ? Fit(clip) : null;
        }
        PoseValues.Reset(pose);
        unmoved?.Write(pose, 0);
        foreach (var (clip, time) in moment) clip.Write(pose, time);
    }

    /// <summary>The pose to be drawn, limbs blended.</summary>
    void PlaceBones()
    {
        if (placed) return;
        placed = true;
        EnsurePose();
        if (!Held)
        {
            pose.CopyTo(shown, 0);
            if (blending > 0) PoseValues.Blend(shown, from, blending / blendTime);
        }
        var all = Rig!.Bones;
        if (bones.Length != all.Length + 1) bones = new Matrix3x2[all.Length + 1];
        bones[0] = Slid(PoseValues.Matrix(shown, 0, default));
        for (var i = 0; i < all.Length; i++)
            bones[i + 1] = Swung(i + 1, PoseValues.Matrix(shown, i + 1, all[i].Place)) * bones[all[i].Parent + 1];
        shownAt = Clock.Frame;
    }

    void BeginBlend()
    {
        if (Held) holdUntil = 0;
        if (Clock.Frame - shownAt > Forgotten) return;
        shown.CopyTo(from, 0);
        blending = blendTime = Acts ? QuickBlend : SlowBlend;
    }

    void MoveBlend(float time) => blending = Math.Max(0, blending - time);

    void ForgetShown() => (shownAt, blending, holdUntil, sliding) = (Never, 0, 0, 0);

    void Refit()
    {
        foreach (var on in tracks) on.Now.Fitted = null;
        posed = false;
        placed = false;
        (bones, parts, loose, pose) = ([], [], null, []);
        fitted.Clear();
        moment.Clear();
        ForgetShown();
    }
}
