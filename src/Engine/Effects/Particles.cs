using System.Numerics;

namespace Engine;

/// <summary>Many small pictures that fly, fall and fade. A look only: no rule waits for it.</summary>
public partial class Particles : Drawable
{
    public Atlas? Atlas;
    /// <summary>Without a picture they are soft spots.</summary>
    public string Sprite = "";

    /// <summary>How many are born a second, and how many at once with `Play`.</summary>
    public float Rate;
    public int Burst;
    /// <summary>Seconds until no more are born; 0 is endless.</summary>
    public float Length;
    public bool AutoPlay = true;

    public Between Life = 1, Size = 16, Speed = 100, Turn = 0, Spin = 0;
    /// <summary>Where they fly, in degrees from the right, and how far they stray from it.</summary>
    public float Direction = 90, Spread = 30;
    /// <summary>The box in which they are born.</summary>
    public Vector2 Area;
    /// <summary>What pulls them, in pixels of art a second, each second.</summary>
    public Vector2 Pull;

    /// <summary>What they have become at the end of their life.</summary>
    public float EndSize = 1;
    public Colour EndColour = Colour.Clear;

    public bool? RealTime;

    // Chance that only looks use: the game's own stays untouched.
    readonly Random random = new(1);
    Particle[] all = [];
    int count;
    float time, due, lastStep;

    public bool Playing { get; private set; }

    /// <summary>Those that live now; they may be changed.</summary>
    public Span<Particle> Living => all.AsSpan(0, count);

    /// <summary>Starts anew, with those below it.</summary>
    public void Play() => All(Object, static one => one.Begin());

    /// <summary>No more are born, here and below; the living ones fade as they would.</summary>
    public void Stop() => All(Object, static one => one.Playing = false);

    static void All(SceneObject from, Action<Particles> call)
    {
        if (from.Get<Particles>() is { } own) call(own);
        foreach (var child in from.children) All(child, call);
    }

    void Begin()
    {
        Playing = true;
        time = 0;
        due = 0;
        for (var i = 0; i < Burst; i++) Bear();
    }

    protected internal override void OnShown()
    {
        if (AutoPlay) Begin();
    }

    protected internal override void OnHidden() => (Playing, count) = (false, 0);

    protected internal override void OnMove() => Advance(Pace.Step(Object, RealTime));

    public void Advance(float dt)
    {
        lastStep = dt;
        if (Playing) BearDue(dt);
        var pull = Pull * ArtInScene * dt;
        for (var i = count - 1; i >= 0; i--)
        {
            ref var one = ref all[i];
            one.Age += dt;
            if (one.Age >= one.Life) { one = all[--count]; continue; }
            one.Speed += pull;
            one.Place += one.Speed * dt;
            one.Turn += one.Spin * dt;
        }
    }

    void BearDue(float dt)
    {
        time += dt;
        if (Length > 0 && time >= Length) Playing = false;
        for (due += Rate * dt; due >= 1; due--) Bear();
    }

    void Bear()
    {
        if (count == all.Length) Array.Resize(ref all, Math.Max(16, count * 2));
        var born = new Vector2(random.NextSingle() - 0.5f, random.NextSingle() - 0.5f) * Area;
        var way = (Direction + (random.NextSingle() * 2 - 1) * Spread) * Geometry.Degree;
        var speed = new Vector2(MathF.Cos(way), MathF.Sin(way)) * Speed.Pick(random);
        ref readonly var own = ref Object.ToScene;
        var art = View.ArtUnit(Object.InInterface);
        var place = Vector3.Transform(new(born * art, 0), own).Flat();
        var flight = Vector3.TransformNormal(new(speed * art, 0), own).Flat();
        all[count++] = new()
        {
            Place = place, Speed = flight,
            Turn = Turn.Pick(random), Spin = Spin.Pick(random), Size = Size.Pick(random), Life = Life.Pick(random),
        };
    }
}
