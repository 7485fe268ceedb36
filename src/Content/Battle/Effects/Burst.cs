namespace Content;

/// <summary>
/// An effect put together from drawings and sparks. Each comes in its time, grows, drifts and fades; in the end the
/// whole goes back to its pool. One that loops stays until somebody takes it back.
/// </summary>
sealed class Burst(string name, float loop = 0)
{
    const string State = "Effect";

    readonly List<SceneObject> parts = [];
    readonly List<Action<MotionState>> lines = [];
    float end;

    /// <summary>
    /// A drawing. Places are in units from the effect's own; `from`, 1 and `to` are its sizes at the start, the height and
    /// the end.
    /// </summary>
    /// <param name="strength">Its alpha: what lasts behind the fighters is weaker than the blow itself.</param>
    public Burst Add(string sprite, float width, float at = 0, float lasts = 0.3f, float x = 0, float y = 0,
        float from = 0.5f, float to = 1.1f, float goX = 0, float goY = 0, float turn = 0, bool mirrored = false, int order = 1,
        float strength = 1)
    {
        var look = Effects.Look(sprite, width).At(x, y);
        look.Scale = new(mirrored ? -1 : 1, 1, 1);
        look.Turn = new(0, 0, turn);
        var picture = look.Get<Picture>()!;
        picture.Order = order;
        parts.Add(look);
        var (full, over) = (at + lasts * 0.35f, at + lasts);
        lines.Add(motion =>
        {
            motion.Scale(look, (at, from), (full, 1), (over, to));
            if (goX != 0 || goY != 0) motion.Move(look, (at, 0, 0), (over, goX, goY));
            motion.Fade(picture, (Math.Max(0, at - 0.002f), at > 0 ? 0 : strength), (at, strength), (at + lasts * 0.7f, strength),
                (over, 0));
        });
        end = Math.Max(end, over);
        return this;
    }

    /// <summary>Sparks that fly up and fall, or small drawings instead of them.</summary>
    /// <param name="sheet">Where such a drawing stands; its size is in pixels of art.</param>
    public Burst Sparks(int many, int colour, float at = 0, float x = 0, float y = 0, float wide = 1, float high = 500, float spread = 60,
        string sheet = "", string sprite = "", float size = 0)
    {
        var sparks = new Particles
        {
            AutoPlay = false, Burst = many, Area = new(wide * 100, 10), Size = new(7, 20), EndSize = 0.3f, Life = new(0.3f, 0.75f),
            Speed = new(high * 0.3f, high), Spread = spread, Pull = new(0, -900), Colour = Colour.Of(colour), Order = 2,
        };
        if (sprite != "")
        {
            sparks.Atlas = Assets.Get<Atlas>("Effects/" + sheet);
            sparks.Sprite = sprite;
            sparks.Size = new(size * 0.8f, size);
            sparks.EndSize = 1;
            sparks.Spin = new(-700, 700);
        }
        parts.Add(new SceneObject("Sparks").At(x, y).With(sparks));
        lines.Add(motion => motion.Call(at, sparks.Play));
        end = Math.Max(end, at + 0.75f);
        return this;
    }

    /// <summary>A mark on the ground that closes in until the blow comes.</summary>
    public Burst Mark(string sprite, float width, float until, float x = 0)
    {
        var mark = Effects.Look(sprite, width).At(x, 0);
        var picture = mark.Get<Picture>()!;
        picture.Order = -1;
        return With(mark, motion => motion
            .Scale(mark, (0, 0.3f), (0.12f, 1.15f), (until, 0.95f), (until + 0.2f, 1.3f))
            .Fade(picture, (0, 1), (until * 0.3f, 0.7f), (until * 0.5f, 1), (until * 0.7f, 0.7f), (until, 1), (until + 0.2f, 0)));
    }

    /// <summary>Any other part, with its own motion, and how long the effect must last for it.</summary>
    public Burst With(SceneObject part, Action<MotionState> line, float until = 0)
    {
        end = Math.Max(end, until);
        parts.Add(part);
        lines.Add(line);
        return this;
    }

    public SceneObject Make()
    {
        var motion = new MotionState(State, loop > 0 ? loop : end, loop > 0);
        foreach (var line in lines) line(motion);
        var effect = new SceneObject(name, [.. parts]).With(new Motion(motion) { Begin = State });
        return loop > 0 ? effect : effect.With(new DestroyObjectInTime { time = end });
    }
}
