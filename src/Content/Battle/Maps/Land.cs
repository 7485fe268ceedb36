using System.Collections.Immutable;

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

    public TypeGround Kind;

    /// <summary>The traps that some stages have.</summary>
    public ImmutableArray<string> Traps = [];

    public Wildlife? Wildlife;

    public float End => Zones * ZoneWide;

    /// <param name="raid">The number of the raid from 1, or 0 for the campaign.</param>
    public SceneObject Build(int raid = 0)
    {
        var start = new SceneObject("Start").At(Start, Ground);
        var scenery = Scenery(out var lights, out var laterSky);
        var rules = new ManagerMapPVE { groundY = Ground, typeGround = Kind, posStartPlayer = start, partical = Dust(out var dust) };
        var dresser = new Dresser
        {
            stages = StageDresses.Of(this, raid > 0 ? $"Raid{raid}" : $"Map{map}"),
            first = StageDresses.Of(this, "Trial")[0],
            layers = scenery.AllBelow<Backdrop>(hidden: true),
            isRaid = raid > 0,
            lampLight = lights,
            greatLight = GreatLight(),
            darkness = Darkness(),
            laterSky = laterSky,
            lampSound = Assets.Get<Sound>("Sounds/Battle/Gates/Lamp"),
            traps = [.. Traps.Select(name => Assets.Get<SceneObject>("Trap/" + name)!)],
        };
        var land = new SceneObject($"Map{map - 1}",
            scenery, GreatLamp(), dresser.greatLight, dresser.darkness, start, dust, Floor(), Wall(-Deep / 2), Wall(End + Beyond));
        for (var zone = 0; zone < Zones; zone++) land.Add(Zone(zone, rules));
        land.Add(JumpSign.Watch());
        if (Wildlife != null) land.Add(Wildlife.In(this));
        if (Kind == TypeGround.Wind) land.Add(Wind(out rules.controlRain));
        return land.With(rules, dresser);
    }

    SceneObject Floor() => Floor(End / 2, End + 8 * Beyond);

    static SceneObject Floor(float middle, float wide) => new SceneObject("Ground") { Tag = "ground", Layer = "Ground" }
        .At(middle, Ground - Deep / 2)
        .With(new BoxShape { Size = new(wide, Deep) });

    static SceneObject Wall(float x) =>
        new SceneObject("Wall") { Layer = "Wall" }.At(x, Ground + 5).With(new BoxShape { Size = new(Deep, 14) });

    /// <summary>The camera of the battle.</summary>
    public static Camera Eye() => new()
    {
        Bottom = new(Ground - Soil), Left = new(-Deep), Right = new(ZoneWide + Deep), Lag = new(0.1f, 0.45f), Ahead = 1.3f,
        Shakes = [new(0.16f, 0.4f), new(0.07f, 0.2f, 14)],
    };
}
