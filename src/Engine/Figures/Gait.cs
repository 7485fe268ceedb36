using System.Numerics;

namespace Engine;

/// <summary>How fast a figure walks in a clip: as fast as the feet that stand on the ground go back.</summary>
static class Gait
{
    const int Samples = 48;

    /// <summary>What is so near to the lowest point stands on the ground, in pixels of art.</summary>
    const float Near = 2;

    public static float Of(FittedClip clip, Rig rig, float length)
    {
        var feet = Enumerable.Range(0, rig.Bones.Length).Where(bone => rig.Bones[bone].Name.StartsWith("foot", StringComparison.Ordinal) && Foot.Is(rig, bone)).ToList();
        if (feet.Count == 0) return 0;
        var pose = new float[PoseValues.Length(rig)];
        var places = new Vector2[Samples + 1, feet.Count];
        var ground = float.MaxValue;
        for (var i = 0; i <= Samples; i++)
        {
            PoseValues.Reset(pose);
            clip.Write(pose, i == Samples ? 0 : length * i / Samples);
            for (var foot = 0; foot < feet.Count; foot++)
            {
                places[i, foot] = PoseValues.BoneMatrix(pose, rig, feet[foot] + 1).Translation;
                ground = Math.Min(ground, places[i, foot].Y);
            }
        }
        var (way, count) = (0f, 0);
        for (var i = 0; i < Samples; i++)
            for (var foot = 0; foot < feet.Count; foot++)
                if (Math.Max(places[i, foot].Y, places[i + 1, foot].Y) < ground + Near)
                {
                    way += places[i, foot].X - places[i + 1, foot].X;
                    count++;
                }
        return count == 0 ? 0 : Math.Max(0, way / count * Samples / length);
    }
}
