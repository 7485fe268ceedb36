namespace Content;

/// <summary>Standing stones between the zones: a grille of red light bars them while a zone is fought in, and they shine as they open.</summary>
public static class Gates
{
    const float Rise = 0.35f, Shine = 2;

    /// <summary>A gate whose foot is at its place.</summary>
    public static SceneObject Build(out ZoneGate? gate)
    {
        var wall = new SceneObject("Wall") { Layer = "Wall" }.At(0, 5).With(new BoxShape { Size = new(0.6f, 14) });
        var (bars, shine) = (Stone("gate_bars"), Stone("gate_light"));
        var (barred, shining) = (bars.Get<Picture>()!, shine.Get<Picture>()!);
        var light = new SceneObject("Light", bars, shine);
        var motion = new Motion(
            new MotionState("Close", Rise).Scale(bars, (0, 0.3f), (Rise * 0.6f, 1.15f), (Rise, 1)).Fade(barred, (0, 0), (Rise, 1)).Fade(shining, (0, 0)),
            new MotionState("Open", Shine).Fade(barred, (0, 1), (Rise, 0))
                .Scale(shine, (0, 0.6f), (Rise, 1.2f), (Shine, 1)).Fade(shining, (0, 0), (Rise, 1), (Shine / 2, 1), (Shine, 0)));
        gate = new ZoneGate { wall = wall, light = light, motion = motion, closing = Heard("Close"), opening = Heard("Open") };
        return new SceneObject("Gate", light, Stone("gate_stone"), wall).With(motion, gate);
    }

    /// <summary>A gate that is always closed.</summary>
    public static SceneObject Closed() => new("Gate", Stone("gate_bars"), Stone("gate_stone"));

    static SceneObject Stone(string sprite)
    {
        var drawn = Assets.Get<Atlas>("Maps/gate")!.Find(sprite)!;
        return new SceneObject(sprite).With(new Picture
        {
            Atlas = drawn.Atlas, Sprite = sprite, Width = drawn.Size.X, Height = drawn.Size.Y, Order = -2,
            Pivot = new(drawn.Origin.X / drawn.Size.X, 1 - drawn.Origin.Y / drawn.Size.Y),
        });
    }

    static Sound? Heard(string name) => Assets.Get<Sound>("Sounds/Battle/Gates/" + name);
}
