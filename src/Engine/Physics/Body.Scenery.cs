using System.Numerics;

namespace Engine;

/// <summary>What stands in a free body's way.</summary>
public sealed partial class Body
{
    const int MostPushes = 4;

    /// <summary>Scenery that it could meet in this step.</summary>
    readonly List<Shape> near = [];

    void FindNear(List<Shape> scenery, float reach)
    {
        near.Clear();
        if (Solids.Count == 0) return;
        var (low, high) = (Solids[0].Outline.Low, Solids[0].Outline.High);
        foreach (var solid in Solids)
            (low, high) = (Vector2.Min(low, solid.Outline.Low), Vector2.Max(high, solid.Outline.High));
        // Being pushed out of one block may bring it to the next.
        var room = new Vector2(reach + Outline.Skin) + (high - low);
        low -= room;
        high += room;
        foreach (var block in scenery)
        {
            ref readonly var other = ref block.Outline;
            if (low.X < other.High.X && high.X > other.Low.X && low.Y < other.High.Y && high.Y > other.Low.Y
                && StoppedBy.Contains(block.Object.Layer)) near.Add(block);
        }
    }

    /// <summary>Out of scenery that code or a moving wall has put it into, by the shortest way.</summary>
    Vector2 PushOut()
    {
        Vector2 shift = default;
        for (var pushes = 0; pushes < MostPushes; pushes++)
        {
            var before = shift;
            foreach (var solid in Solids)
                foreach (var block in near)
                    shift += solid.Outline.Out(block.Outline, shift);
            if (shift == before) break;
        }
        return shift;
    }

    /// <summary>The share of a way that is free of scenery.</summary>
    float Free(Vector2 shift, Vector2 way, out Vector2 normal)
    {
        var free = 1f;
        normal = default;
        foreach (var solid in Solids)
            foreach (var block in near)
            {
                var share = solid.Outline.Free(block.Outline, shift, way, out var here);
                // Of two at once the flatter one counts, so nothing stumbles over a seam in the ground.
                if (share < free || share == free && share < 1 && here.Y > normal.Y) (free, normal) = (share, here);
            }
        return free;
    }
}
