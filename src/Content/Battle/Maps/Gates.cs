namespace Content;

/// <summary>Standing stones between the zones: a gate of their land bars them while a zone is fought in, and they shine as they open.</summary>
public static class Gates
{
    const float Rise = 0.35f, Shine = 2;

    /// <summary>A gate whose foot is at its place.</summary>
    /// <param name="map">The number of the land's drawings.</param>
    public static SceneObject Build(int map, out ZoneGate? gate)
    {
        var wall = new SceneObject("Wall") { Layer = "Wall" }.At(0, 5).With(new BoxShape { Size = new(0.6f, 14) });
        var (bars, shine) = (Bars(map), Drawn("gate_light"));
        var (barred, shining) = (bars.Get<Picture>()!, shine.Get<Picture>()!);
        // It comes out of the ground: what is still below isn't drawn.
        barred.Way = FillWay.FromAbove;
        var deep = -barred.Height / 100;
        var light = new SceneObject("Light", shine, bars);
        var motion = new Motion(
            new MotionState("Close", Rise).Move(bars, (0, 0, deep), (Rise, 0, 0)).Fill(barred, (0, 0), (Rise, 1)).Fade(shining, (0, 0)),
            new MotionState("Open", Shine).Move(bars, (0, 0, 0), (Rise, 0, deep)).Fill(barred, (0, 1), (Rise, 0))
                .Scale(shine, (0, 0.6f), (Rise, 1.2f), (Shine, 1)).Fade(shining, (0, 0), (Rise, 1), (Shine / 2, 1), (Shine, 0)));
        gate = new ZoneGate { wall = wall, light = light, motion = motion, closing = Heard("Close"), opening = Heard("Open") };
        return new SceneObject("Gate", light, Drawn("gate_stone"), wall).With(motion, gate);
    }

    /// <summary>A gate that is always closed.</summary>
    public static SceneObject Closed(int map) => new("Gate", Drawn("gate_stone"), Bars(map));

    /// <summary>Stands before the stone, and behind all who fight.</summary>
    static SceneObject Bars(int map) => Drawn($"gate_{map}", -2);

    static SceneObject Drawn(string sprite, int order = -3)
    {
        var drawn = Assets.Get<Atlas>("Maps/gate")!.Find(sprite)!;
        return new SceneObject(sprite).With(new Picture
        {
            Atlas = drawn.Atlas, Sprite = sprite, Width = drawn.Size.X, Height = drawn.Size.Y, Order = order,
            Pivot = new(drawn.Origin.X / drawn.Size.X, 1 - drawn.Origin.Y / drawn.Size.Y),
        });
    }

    static Sound? Heard(string name) => Assets.Get<Sound>("Sounds/Battle/Gates/" + name);
}
