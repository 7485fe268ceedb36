using System.Numerics;

namespace Engine;

/// <summary>A drawn figure that bones can move. Drawing units, y up, angles in degrees counter-clockwise.</summary>
[Asset]
public sealed class Rig
{
    readonly Dictionary<string, int> byName = [];

    public string Name { get; }
    /// <summary>Body kind: figures of one kind share their clips.</summary>
    public string Body { get; }
    /// <summary>Moves of the whole body are this much longer than in the figure the clips were drawn for.</summary>
    public float Stride { get; }
    /// <summary>Parents before children.</summary>
    public Bone[] Bones { get; }
    /// <summary>The parts as they are drawn, back to front.</summary>
    public Slot[] Slots { get; }
    /// <summary>No part gets farther from between the feet, however the bones turn.</summary>
    public float Reach { get; }
    /// <summary>The corners of the drawing, seen from between the feet.</summary>
    public (Vector2 Low, Vector2 High) Drawing { get; }

    internal Rig(Atlas atlas, BinaryReader from)
    {
        (Name, Body, Stride) = (atlas.Name, from.ReadString(), from.ReadSingle());
        Bones = new Bone[from.ReadInt32()];
        for (var i = 0; i < Bones.Length; i++)
        {
            Bones[i] = new(from.ReadString(), from.ReadInt32(), from.ReadPoint(), from.ReadPoint(), from.ReadBoolean(), from.ReadSingle());
            byName.Add(Bones[i].Name, i);
        }
        Slots = new Slot[atlas.Regions.Length];
        for (var i = 0; i < Slots.Length; i++) Slots[i] = new(Find(atlas.Regions[i].Name), atlas.Regions[i]);
        foreach (var slot in Slots)
        {
            Reach = MathF.Max(Reach, ReachOf(slot));
            var (low, high) = CornersOf(slot);
            Drawing = (Vector2.Min(Drawing.Low, low), Vector2.Max(Drawing.High, high));
        }
    }

    (Vector2, Vector2) CornersOf(Slot slot)
    {
        var (size, origin) = (slot.Picture.Size, slot.Picture.Origin);
        var corner = new Vector2(-origin.X, origin.Y);
        for (var i = slot.Bone; i >= 0; i = Bones[i].Parent) corner += Bones[i].Place;
        return (corner - new Vector2(0, size.Y), corner + new Vector2(size.X, 0));
    }

    float ReachOf(Slot slot)
    {
        var (size, origin) = (slot.Picture.Size, slot.Picture.Origin);
        var far = Vector2.Max(origin, size - origin).Length();
        for (var i = slot.Bone; i >= 0; i = Bones[i].Parent) far += Bones[i].Place.Length();
        return far;
    }

    /// <summary>The bone's index, or -1.</summary>
    public int Find(string bone) => byName.GetValueOrDefault(bone, -1);
}

/// <param name="Parent">Index of the bone it hangs on, or -1.</param>
/// <param name="Place">Where it turns, seen from the parent's own turning point; for the first bone, from between the feet.</param>
/// <param name="Tip">Its far end, seen from its turning point; zero when it points nowhere.</param>
/// <param name="Bends">
/// A clip's angle is its bend against the bone before it, 0 = straight on; otherwise its turn away from the drawing.
/// </param>
/// <param name="Drawn">The bend in the drawing: it turns by the clip's angle less this.</param>
public readonly record struct Bone(string Name, int Parent, Vector2 Place, Vector2 Tip, bool Bends, float Drawn);

/// <summary>A part on its bone: the picture's origin lies where the bone turns.</summary>
public readonly record struct Slot(int Bone, Region Picture);
