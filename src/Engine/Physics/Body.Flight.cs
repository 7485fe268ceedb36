using System.Numerics;

namespace Engine;

/// <summary>How a free body falls, lands and slides.</summary>
public sealed partial class Body
{
    /// <summary>Slower springs stay down.</summary>
    const float LeastSpring = 0.5f;
    /// <summary>The ground is what points up at least so much.</summary>
    const float GroundSlope = 0.5f;
    const float Topple = 12;
    const int MostHits = 4;

    /// <summary>The way of a step: a piece of an exact parabola from one hit to the next.</summary>
    Vector2 Fly(float dt, List<Shape> scenery)
    {
        if (Drag > 0)
        {
            var kept = MathF.Exp(-Drag * dt);
            velocity *= kept;
            spin *= kept;
        }
        var pull = Space.Gravity * Gravity;
        FindNear(scenery, (velocity.Length() + pull.Length() * dt) * dt);
        var shift = PushOut();
        var left = dt;
        for (var hits = 0; hits < MostHits; hits++)
        {
            var way = (velocity + pull * (left / 2)) * left;
            var share = Free(shift, way, out var normal);
            shift += way * share;
            velocity += pull * (left * share);
            left *= 1 - share;
            if (share >= 1) break;
            Meet(normal, ref pull, left);
        }
        return shift;
    }

    /// <summary>Springs back, or goes on along the scenery for the rest of the step.</summary>
    void Meet(Vector2 normal, ref Vector2 pull, float left)
    {
        var into = -Vector2.Dot(velocity, normal);
        if (into * Bounce > LeastSpring)
        {
            velocity += normal * into * (1 + Bounce);
            Brake(normal, into);
            return;
        }
        var pressed = Math.Max(0, -Vector2.Dot(pull, normal));
        velocity += normal * Math.Max(0, into);
        pull += normal * pressed;
        if (normal.Y < GroundSlope) return;
        // The slope's own pull counts at once, so that grip can hold against it.
        velocity += pull * left;
        pull = default;
        Brake(normal, Math.Max(0, into) + pressed * left);
        if (spin != 0) Settle(Vector2.Dot(velocity, Along(normal)));
    }

    /// <summary>The ground takes speed in proportion to how hard it is hit.</summary>
    void Brake(Vector2 normal, float into)
    {
        if (normal.Y < GroundSlope) return;
        var speed = Vector2.Dot(velocity, Along(normal));
        velocity -= Along(normal) * Math.Clamp(speed, -Grip * into, Grip * into);
    }

    static Vector2 Along(Vector2 normal) => new(normal.Y, -normal.X);

    /// <summary>On the ground a round thing rolls, a box tips over to its nearest side.</summary>
    void Settle(float speed)
    {
        ref readonly var outline = ref Solids[0].Outline;
        spin = outline.IsRound
            ? -speed / (outline.High.X - outline.Centre.X) / Geometry.Degree
            : -MathF.IEEERemainder(Object.Turn.Z, 90) * Topple;
        if (MathF.Abs(spin) < 1) spin = 0;
    }
}
