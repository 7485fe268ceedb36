/*
 * Compares the places of the followed targets with a flat box around its object, and sends a
 * notice only when the box turns from empty to occupied or back.
 */
using System.Numerics;

namespace Engine;

/// <summary>A box in the world that tells when what the camera follows comes in or leaves.</summary>
public class CameraZone : Component
{
    public float Width = 1, Height = 1;

    public readonly Notice<SceneObject> Entered = new(), Left = new();

    SceneObject? inside;

    protected internal override void OnShown() => Application.State<Cameras>().Zones.Add(this);

    protected internal override void OnHidden()
    {
        Application.State<Cameras>().Zones.Remove(this);
        inside = null;
    }

    internal void Look(List<Camera.Followed> targets)
    {
        SceneObject? now = null;
        foreach (var one in targets)
            if (one.Target.IsAlive() && Holds(one.Target.ScenePlace)) { now = one.Target; break; }
        // While the box stays occupied nothing is sent, even if another target has taken the first
        // one's place; `inside` then keeps the first.
        if (now == null == (inside == null)) return;
        var (who, notice) = now != null ? (now, Entered) : (inside!, Left);
        // Set before sending, so a listener that hides the zone isn't overruled.
        inside = now;
        notice.Send(who);
    }

    bool Holds(Vector3 place)
    {
        var way = Vector3.Abs(place - Object.ScenePlace);
        return way.X <= Width / 2 && way.Y <= Height / 2;
    }
}
