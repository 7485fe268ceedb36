namespace Content;

/// <summary>Standing stones between the zones: they send up a curtain of light while a zone is fought in.</summary>
public static class Gates
{
    const float Rise = 0.35f, Fall = 0.5f;

    /// <summary>A gate whose foot is at its place.</summary>
    public static SceneObject Build(out ZoneGate? gate)
    {
        var wall = new SceneObject("Wall") { Layer = "Wall" }.At(0, 5).With(new BoxShape { Size = new(0.6f, 14) });
        var light = Stone("gate_light");
        var shine = light.Get<Picture>()!;
        var motion = new Motion(
            new MotionState("Close", Rise).Scale(light, (0, 0.3f), (Rise * 0.6f, 1.15f), (Rise, 1)).Fade(shine, (0, 0), (Rise, 1)),
            new MotionState("Open", Fall).Scale(light, (0, 1), (Fall * 0.3f, 1.2f), (Fall, 0.6f)).Fade(shine, (0, 1), (Fall, 0)));
        gate = new ZoneGate { wall = wall, light = light, motion = motion, closing = Heard("Close"), opening = Heard("Open") };
        return new SceneObject("Gate", Stone("gate_stone"), light, wall).With(motion, gate);
    }

    /// <summary>A gate that is always closed.</summary>
    public static SceneObject Closed() => new("Gate", Stone("gate_stone"), Stone("gate_light"));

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
