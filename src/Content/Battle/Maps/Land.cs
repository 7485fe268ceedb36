namespace Content;

/// <summary>A land of the campaign: three zones on a road. Each land says what it shows and what lurks there.</summary>
/// <param name="map">The number of its drawings: "Maps/Map1".</param>
public sealed partial class Land(int map)
{
    public const float Ground = -0.8f;

    const int Zones = 3;
    const float ZoneWide = 24, Start = 3, Deep = 2;

    /// <summary>How far the road goes on beyond the first and the last gate.</summary>
    const float Beyond = 8, Soil = 1.75f;

    /// <summary>A layer of the sky that shines as long as the lamps do.</summary>
    public string? Moon;

    public bool Mist;

    /// <summary>What comes up in the road from the seventh stage on.</summary>
    public List<string> Traps = [];

    public TypeGround Kind;

    public Wildlife? Wildlife;

    /// <summary>What only the last stage has, between the gates of the last zone.</summary>
    public Func<Land, SceneObject>? LastStage;

    public float End => Zones * ZoneWide;

    /// <summary>Where the last zone begins.</summary>
    public float LastZone => End - ZoneWide;

    public SceneObject Build()
    {
        var start = new SceneObject("Start").At(Start, Ground);
        var backdrop = Backdrops.Of(Ground, Backdrops.Map(map, Mist).AsSpan());
        var lights = backdrop.Child(Backdrops.Lights)!;
        lights.Add(Flicker(lights.Get<Backdrop>()!));
        if (Moon != null) lights.Add(Rising(Backdrops.Picture(new($"Map{map}/{Moon}", 0.05f), 0)));
        var rules = new ManagerMapPVE { groundY = Ground, typeGround = Kind, posStartPlayer = start, partical = Dust(out var dust) };
        var dresser = new Dresser { lampLight = lights, darkness = Darkness(), traps = Traps.ConvertAll(name => Assets.Get<SceneObject>("Trap/" + name)!), lampSound = Assets.Get<Sound>("Sounds/Battle/Gates/Lamp") };
        var land = new SceneObject($"Map{map - 1}", backdrop, dresser.darkness, start, dust, Floor(), Wall(-Deep / 2), Wall(End + Beyond), GreatLamp(End - 5, out dresser.greatLight));
        for (var zone = 0; zone < Zones; zone++) land.Add(Zone(zone, rules));
        if (Wildlife != null) land.Add(Wildlife.In(this));
        if (LastStage != null) land.Add(dresser.lastStage = LastStage(this));
        return land.With(rules, dresser);
    }

    SceneObject Floor() => new SceneObject("Ground") { Tag = "ground", Layer = "Ground" }.At(End / 2, Ground - Deep / 2)
        .With(new BoxShape { Size = new(End + 8 * Beyond, Deep) });

    static SceneObject Wall(float x) => new SceneObject("Wall") { Layer = "Block" }.At(x, Ground + 5).With(new BoxShape { Size = new(Deep, 14) });

    /// <summary>Falls from above the view when the ground shakes.</summary>
    static Particles Dust(out SceneObject dust)
    {
        var falling = new Particles
        {
            AutoPlay = false, Rate = 60, Area = new(1700, 40), Size = new(5, 16), Life = new(0.8f, 1.6f), Speed = new(60, 200), Direction = -90, Spread = 12,
            Pull = new(0, -500), Colour = Colour.Of(0xd9b8b0, 0.8f),
        };
        dust = new SceneObject("Dust").At(0, 0, -1).With(falling);
        return falling;
    }

    /// <summary>Behind all who fight.</summary>
    SceneObject Darkness() => new SceneObject("Darkness") { DrawLayer = DrawLayer.Back }.At(End / 2, 0).With(new Picture
    {
        Image = Image.White, Width = (End + 8 * Beyond) * 100, Height = 3000, Colour = Colour.Of(0x1a1446, 0.3f), Order = Shining - 1,
    });

    static Motion Flicker(Backdrop lights) => new(
        new MotionState("Light", 0.8f).Fade(lights, (0, 0), (0.1f, 0.9f), (0.2f, 0.25f), (0.45f, 1), (0.6f, 0.8f), (0.8f, 1))) { Begin = "Light" };

    SceneObject Rising(Backdrop moon) => new SceneObject(moon.Sprite) { DrawLayer = DrawLayer.Back }
        .With(moon, new Motion(new MotionState("Rise", 1.5f).Fade(moon, (0, 0), (1.5f, 1))) { Begin = "Rise" });

    /// <summary>The camera that looks at it.</summary>
    public static Camera Eye() => new()
    {
        Bottom = new(Ground - Soil), Left = new(-Deep), Right = new(ZoneWide + Deep), Lag = new(0.1f, 0.45f), Ahead = 1.3f,
        Shakes = [new(0.16f, 0.4f), new(0.07f, 0.2f, 14)],
    };
}
