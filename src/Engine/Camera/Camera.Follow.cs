using System.Numerics;

namespace Engine;

public partial class Camera
{
    /// <summary>Seconds in which it makes up two thirds of its way, sideways and upwards.</summary>
    public Vector2 Lag = new(0.08f, 0.16f);

    /// <summary>
    /// How far it looks ahead of whoever runs, sideways.
    /// It turns round only with a run the other way, so steps in a fight don't sway it.
    /// </summary>
    public float Ahead;

    /// <summary>From this pace on it is a run, in units a second; and seconds in which the view makes up two thirds of its turn.</summary>
    const float Running = 2.5f, TurnLag = 0.45f;

    /// <summary>How far the view may reach. Each side is switched alone.</summary>
    public Limit Left, Right, Bottom, Top;

    readonly List<Followed> followed = [], before = [];
    long changedIn = -1;
    bool arrived;
    float ahead, wantedAhead, lastAim;

    /// <summary>Follows one more target. A changed list counts from the next frame, one that was empty before at once.</summary>
    /// <param name="share">How much it counts beside the others, sideways and upwards.</param>
    /// <param name="transition">Seconds until it counts fully.</param>
    public void Follow(SceneObject target, Vector2 share, float transition = 0, Vector2 offset = default)
    {
        Change();
        followed.Add(new() { Target = target, Share = share, Transition = transition, Offset = offset });
    }

    public void FollowNobody()
    {
        Change();
        followed.Clear();
    }

    /// <summary>Keeps the list as it was when the frame began.</summary>
    void Change()
    {
        if (changedIn == Clock.Frame) return;
        changedIn = Clock.Frame;
        before.Clear();
        before.AddRange(followed);
    }

    internal List<Followed> Targets => changedIn == Clock.Frame && before.Count > 0 ? before : followed;

    void Go(float dt)
    {
        var place = Place;
        if (!Aim(Targets, dt, out var aim, place)) return;
        aim.X += LookAhead(aim.X, dt);
        var to = new Vector2(Within(aim.X, HalfView.X, Left, Right), Within(aim.Y, HalfView.Y, Bottom, Top));
        if (arrived) to = new(Near(place.X, to.X, Lag.X, dt), Near(place.Y, to.Y, Lag.Y, dt));
        arrived = true;
        Object.ScenePlace = new(to, Object.ScenePlace.Z);
    }

    float LookAhead(float aim, float dt)
    {
        if (arrived && dt > 0 && Math.Abs(aim - lastAim) > Running * dt) wantedAhead = Math.Sign(aim - lastAim) * Ahead;
        lastAim = aim;
        return ahead = Near(ahead, wantedAhead, TurnLag, dt);
    }

    /// <summary>The middle of all targets, by their shares. Where none has a share it stays.</summary>
    static bool Aim(List<Followed> targets, float dt, out Vector2 aim, Vector2 place)
    {
        Vector2 sum = default, shares = default;
        foreach (var one in targets)
        {
            if (!one.Target.IsAlive()) continue;
            one.Age += dt;
            var share = one.Transition > 0 ? one.Share * Math.Min(1, one.Age / one.Transition) : one.Share;
            sum += (one.Target.ScenePlace.Flat() + one.Offset) * share;
            shares += share;
        }
        aim = new(shares.X > 0 ? sum.X / shares.X : place.X, shares.Y > 0 ? sum.Y / shares.Y : place.Y);
        return shares != default;
    }

    /// <summary>Where both limits are nearer than the view is wide, it rests between them.</summary>
    static float Within(float aim, float half, Limit low, Limit high)
    {
        var (least, most) = (low.On ? low.At + half : float.MinValue, high.On ? high.At - half : float.MaxValue);
        return least > most ? (least + most) / 2 : Math.Clamp(aim, least, most);
    }

    static float Near(float from, float to, float lag, float dt) =>
        lag <= 0 ? to : to + (from - to) * MathF.Exp(-dt / lag);

    internal sealed class Followed
    {
        public required SceneObject Target;
        public Vector2 Share, Offset;
        public float Transition, Age;
    }
}

/// <summary>One side of what a camera may show.</summary>
public struct Limit(float at)
{
    public float At = at;
    public bool On = true;
}
