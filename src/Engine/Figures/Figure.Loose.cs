using System.Numerics;

namespace Engine;

/// <summary>Capes and hair. They are only looks: they swing while the figure is being drawn.</summary>
public sealed partial class Figure
{
    const float LongestSwingStep = 1 / 30f;

    Loose[]? loose;

    void SwingLoose(float time)
    {
        if (Rig is not { } rig || bones.Length == 0) return;
        loose ??= LooseOf(rig);
        if (loose.Length == 0) return;
        var seen = Clock.Frame - shownAt <= Forgotten;
        Matrix4x4 own = Object.ToScene, back = Object.FromScene;
        foreach (var part in loose)
        {
            ref readonly var at = ref bones[part.Bone];
            var place = Vector3.Transform(new Vector3(at.Translation / PixelsPerUnit, 0), own);
            // Directions as the figure sees them, so that capes trail behind whichever way it faces.
            var here = Vector3.TransformNormal(place, back).Flat() * (PixelsPerUnit / 100);
            if (seen) part.Move(here, Side(rig, part.Bone, at), Math.Min(time, LongestSwingStep));
            else part.Rest(here);
        }
    }

    Loose[] LooseOf(Rig rig) =>
        [.. ClipSet?.Loose.Where(l => rig.Find(l.Bone) >= 0).Select(l => new Loose(rig.Find(l.Bone) + 1, l.Share)) ?? []];

    static Vector2 Side(Rig rig, int bone, in Matrix3x2 at)
    {
        foreach (var (on, picture) in rig.Slots)
        {
            if (on != bone - 1) continue;
            var side = Vector2.TransformNormal((picture.Size / 2 - picture.Origin) * new Vector2(1, -1), at);
            if (side != default) return Vector2.Normalize(side);
        }
        return default;
    }

    /// <summary>Turns a bone by its swing, if it is loose.</summary>
    Matrix3x2 Swung(int bone, in Matrix3x2 at)
    {
        if (loose != null)
            foreach (var part in loose)
                if (part.Bone == bone) return Matrix3x2.CreateRotation(part.Angle * Geometry.Degree) * at;
        return at;
    }
}
