using System.Numerics;

namespace Engine;

/// <summary>Objects that follow a bone.</summary>
public sealed partial class Figure
{
    [Stored] List<Pinned> pins = [];

    /// <summary>Holds an object at a bone, or at the far end of it; "root" is the ground between the feet.</summary>
    /// <param name="turns">It also turns with the bone.</param>
    public Figure Pin(SceneObject target, string bone, bool turns = false, bool tip = false)
    {
        Unpin(target);
        pins.Add(new() { Target = target, Bone = bone, Turns = turns, Tip = tip });
        return this;
    }

    public void Unpin(SceneObject target) => pins.RemoveAll(p => p.Target == target);

    void PlacePinned()
    {
        if (pins.Count == 0) return;
        EnsurePose();
        for (var i = pins.Count - 1; i >= 0; i--)
        {
            var pin = pins[i];
            if (!pin.Target.IsAlive()) { pins.RemoveAt(i); continue; }
            var bone = IndexOf(pin.Bone);
            var at = PoseValues.BoneMatrix(pose, Rig, bone);
            var place = ToScene(pin.Tip && bone > 0 ? Vector2.Transform(Rig!.Bones[bone - 1].Tip, at) : at.Translation);
            pin.Target.ScenePlace = place with { Z = pin.Target.ScenePlace.Z };
            if (pin.Turns) pin.Target.SceneTurn = Object.SceneTurn + new Vector3(0, 0, MathF.Atan2(at.M12, at.M11) / Geometry.Degree);
        }
    }

    Vector3 ToScene(Vector2 drawn) => Vector3.Transform(new Vector3(drawn / PixelsPerUnit, 0), Object.ToScene);

    sealed class Pinned
    {
        public SceneObject Target = null!;
        public string Bone = "";
        public bool Turns, Tip;
    }
}
