using System.Numerics;

namespace Engine;

public sealed partial class Body
{
    const float Fall = 10;
    /// Slower springs stay down.
    const float LeastSpring = 0.5f;
    /// The ground is what points up at least so much.
    const float GroundSlope = 0.5f;
    const float Topple = 12;
    const int MostHits = 4, MostPushes = 4;
    const float Degrees = 180 / MathF.PI;

    /// Its shown solid shapes, found anew in each step.
    internal readonly List<Shape> Solids = [];

    internal void Step(float dt, List<Shape> scenery)
    {
        TakeForces();
        Shift(Led ? velocity * dt : Fly(dt, scenery));
        if (spin != 0) Object.Turn += new Vector3(0, 0, spin * dt);
    }

    void TakeForces()
    {
        if (!Led && (force != default || torque != 0))
        {
            var mass = Math.Max(Mass, 0.001f);
            Velocity += force * (ForceTime / mass);
            var inertia = Solids.Count > 0 ? Solids[0].Outline.Inertia : Object.Get<Shape>()?.Outline.Inertia ?? 1;
            Spin += torque * ForceTime / (mass * inertia) * Degrees;
        }
        (force, torque) = (default, 0);
    }

    void Shift(Vector2 way)
    {
        if (way == default) return;
        var shift = new Vector3(way, 0);
        var parent = Object.Parent;
        if (parent != null && !parent.ToScene.IsIdentity) shift = Vector3.TransformNormal(shift, parent.FromScene);
        Object.Place += shift;
    }

    /// The way of a step: a piece of an exact parabola from one hit to the next.
    Vector2 Fly(float dt, List<Shape> scenery)
    {
        if (Drag > 0)
        {
            var kept = MathF.Exp(-Drag * dt);
            velocity *= kept;
            spin *= kept;
        }
        var pull = new Vector2(0, -Fall * Gravity);
        var shift = PushOut(scenery);
        var left = dt;
        for (var hits = 0; hits < MostHits; hits++)
        {
            var way = (velocity + pull * (left / 2)) * left;
            var share = Free(scenery, shift, way, out var normal);
            shift += way * share;
            velocity += pull * (left * share);
            left *= 1 - share;
            if (share >= 1) break;
            Meet(normal, ref pull, left);
        }
        return shift;
    }

    /// Out of scenery that code or a moving wall has put it into, by the shortest way.
    Vector2 PushOut(List<Shape> scenery)
    {
        Vector2 shift = default;
        for (var pushes = 0; pushes < MostPushes; pushes++)
        {
            var before = shift;
            foreach (var solid in Solids)
                foreach (var block in scenery)
                    if (IsNear(solid, block, shift, default) && StoppedBy.Contains(block.Object.Layer))
                        shift += solid.Outline.Out(block.Outline, shift);
            if (shift == before) break;
        }
        return shift;
    }

    /// The share of a way that is free of scenery.
    float Free(List<Shape> scenery, Vector2 shift, Vector2 way, out Vector2 normal)
    {
        var free = 1f;
        normal = default;
        foreach (var solid in Solids)
            foreach (var block in scenery)
            {
                if (!IsNear(solid, block, shift, way) || !StoppedBy.Contains(block.Object.Layer)) continue;
                var share = solid.Outline.Free(block.Outline, shift, way, out var here);
                // Of two at once the flatter one counts, so nothing stumbles over a seam in the ground.
                if (share < free || share == free && share < 1 && here.Y > normal.Y) (free, normal) = (share, here);
            }
        return free;
    }

    static bool IsNear(Shape solid, Shape block, Vector2 shift, Vector2 way)
    {
        ref readonly var own = ref solid.Outline;
        ref readonly var other = ref block.Outline;
        var low = own.Low + shift + Vector2.Min(way, default) - new Vector2(Outline.Skin);
        var high = own.High + shift + Vector2.Max(way, default) + new Vector2(Outline.Skin);
        return low.X < other.High.X && low.Y < other.High.Y && high.X > other.Low.X && high.Y > other.Low.Y;
    }

    /// Springs back, or lies against the scenery for the rest of the step.
    void Meet(Vector2 normal, ref Vector2 pull, float left)
    {
        var into = -Vector2.Dot(velocity, normal);
        var springs = into * Bounce > LeastSpring;
        if (!springs)
        {
            velocity += pull * left;
            pull = default;
            into = Math.Max(0, -Vector2.Dot(velocity, normal));
        }
        velocity += normal * (springs ? into * (1 + Bounce) : into);
        if (normal.Y < GroundSlope) return;
        var ground = new Vector2(normal.Y, -normal.X);
        var speed = Vector2.Dot(velocity, ground);
        velocity -= ground * Math.Clamp(speed, -Grip * into, Grip * into);
        if (spin != 0 && !springs) Settle(Vector2.Dot(velocity, ground));
    }

    /// On the ground a round thing rolls, a box tips over to its nearest side.
    void Settle(float speed)
    {
        ref readonly var outline = ref Solids[0].Outline;
        spin = outline.IsRound
            ? -speed / (outline.High.X - outline.Centre.X) * Degrees
            : -MathF.IEEERemainder(Object.Turn.Z, 90) * Topple;
        if (MathF.Abs(spin) < 1) spin = 0;
    }
}
