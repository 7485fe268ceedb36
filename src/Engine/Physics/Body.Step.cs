/*
 * Advances a body by one step: gathered forces become speed, then the object moves, and its spin
 * turns it last.
 */
using System.Numerics;

namespace Engine;

public sealed partial class Body
{
    const float ForceTime = 0.02f;

    /// <summary>Its shown solid shapes, found anew in each step.</summary>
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
            // The fixed time keeps a push independent of dt: force 50 on mass 1 adds 1 unit a
            // second.
            Velocity += force * (ForceTime / mass);
            var inertia = Solids.Count > 0 ? Solids[0].Outline.Inertia : Object.Get<Shape>()?.Outline.Inertia ?? 1;
            Spin += torque * ForceTime / (mass * inertia) / Geometry.Degree;
        }
        // Led bodies drop theirs too, so nothing saved up acts once they are free.
        force = default;
        torque = 0;
    }

    void Shift(Vector2 way)
    {
        if (way == default) return;
        var shift = new Vector3(way, 0);
        var parent = Object.Parent;
        // The way runs along the scene's axes, Place along the parent's.
        if (parent != null && !parent.ToScene.IsIdentity) shift = Vector3.TransformNormal(shift, parent.FromScene);
        Object.Place += shift;
    }
}
