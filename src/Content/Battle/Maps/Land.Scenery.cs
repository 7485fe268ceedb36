using System.Collections.Immutable;

namespace Content;

/// <summary>The landscape behind the road, and what is in the air.</summary>
public sealed partial class Land
{
    const string Middle = "3-mid";

    /// <summary>`Moon` shines as long as the lamps do; `Dawn` comes with the great light.</summary>
    public string? Moon, Dawn;

    /// <summary>Mist drifts before the middle layer.</summary>
    public bool Mist;

    /// <summary>Things that move on the middle layer.</summary>
    public ImmutableArray<Moving> Moving = [];

    public Func<SceneObject>? Weather;

    /// <summary>The weather after it has changed, and its colour over the land.</summary>
    public Func<SceneObject>? LaterWeather;
    public int LaterLight;

    /// <summary>Only what is seen, for fights between heroes.</summary>
    public SceneObject Arena() =>
        new("Arena", Scenery(out _), Gates.Closed(map).At(-RingGate, Ground), Gates.Closed(map).At(RingGate, Ground));

    SceneObject Scenery(out SceneObject lights) => Scenery(out lights, out _);

    SceneObject Scenery(out SceneObject lights, out SceneObject laterSky)
    {
        var scenery = Backdrops.Of(Ground, Backdrops.Map(map, Mist).AsSpan());
        lights = scenery.Child(Backdrops.Lights)!;
        lights.Add(Flicker(lights.Get<Backdrop>()!));
        scenery.Add(laterSky = LaterSky());
        if (Moon != null) lights = Together(lights, InSky(Moon, 1.5f));
        scenery.Add(lights);
        var middle = scenery.Child(Middle)!;
        foreach (var piece in Moving) middle.Add(Standing(piece, middle.Get<Backdrop>()!));
        if (Weather != null) scenery.Add(Weather());
        return scenery;
    }

    /// <summary>The sky after the weather has changed.</summary>
    SceneObject LaterSky()
    {
        const float seconds = 4;
        var sky = Backdrops.Paint(new($"Map{map}/1a-later", 0.05f), 0, Ground);
        var light = Veil(Colour.Of(LaterLight, 0.16f));
        var turn = new MotionState("Turn", seconds)
            .Fade(sky.Get<Backdrop>()!, (0, 0), (seconds, 1))
            .Fade(light.Get<Picture>()!, (0, 0), (seconds, 1));
        var later = new SceneObject("Later", sky, light) { On = false };
        if (LaterWeather != null) later.Add(LaterWeather());
        return later.With(new Motion(turn));
    }

    static SceneObject Together(params ReadOnlySpan<SceneObject> lights)
    {
        var all = new SceneObject("Lights");
        foreach (var light in lights) all.Add(light);
        return all;
    }

    static Motion Flicker(Backdrop lights) => new(
        new MotionState("Light", 0.8f)
            .Fade(lights, (0, 0), (0.1f, 0.9f), (0.2f, 0.25f), (0.45f, 1), (0.6f, 0.8f), (0.8f, 1))) { Begin = "Light" };

    /// <summary>A layer of the sky that comes up in so many seconds.</summary>
    SceneObject InSky(string layer, float seconds)
    {
        var sky = Backdrops.Paint(new($"Map{map}/{layer}", 0.05f), 0, Ground);
        return sky.With(new Motion(new MotionState("Rise", seconds).Fade(sky.Get<Backdrop>()!, (0, 0), (seconds, 1))) { Begin = "Rise" });
    }

    SceneObject Standing(Moving piece, Backdrop layer)
    {
        var look = Prop(piece.Sprite, layer.Order);
        look.Scale = Vector3.One;
        var standing = new SceneObject(piece.Sprite, look.With(piece.Mover(look)));
        return standing.With(new OnLayer { Layer = layer, Spot = new(piece.X, piece.Y) });
    }

    SceneObject Darkness() => Veil(Colour.Of(0x1a1446, 0.3f));

    /// <summary>A colour over the whole land, behind all who fight.</summary>
    SceneObject Veil(Colour colour) => new SceneObject("Veil") { DrawLayer = DrawLayer.Back }.At(End / 2, 0).With(new Picture
    {
        Image = Image.White, Width = (End + 8 * Beyond) * 100, Height = 3000, Colour = colour, Order = Shining - 1,
    });

    /// <summary>
    /// Tints the land with this light. It takes from each colour as much as the light lacks, and gives back
    /// the brightness of an ordinary evening: a plain veil would turn the land grey.
    /// </summary>
    public SceneObject Hour(Colour light)
    {
        const float ordinary = 0.55f;
        var least = MathF.Min(light.R, MathF.Min(light.G, light.B));
        var taken = 1 - least;
        return Veil(new((light.R - least) / taken * ordinary, (light.G - least) / taken * ordinary, (light.B - least) / taken * ordinary, taken));
    }

    /// <summary>Dust that falls when the ground shakes.</summary>
    static Particles Dust(out SceneObject dust)
    {
        var falling = new Particles
        {
            AutoPlay = false,
            Rate = 60,
            Area = new(1700, 40),
            Size = new(5, 16),
            Life = new(0.8f, 1.6f),
            Speed = new(60, 200),
            Direction = -90,
            Spread = 12,
            Pull = new(0, -500), Colour = Colour.Of(0xd9b8b0, 0.8f),
        };
        dust = new SceneObject("Dust").At(0, 0, -1).With(falling);
        return falling;
    }

    SceneObject Wind(out ControlWindInGame? wind)
    {
        wind = new() { particleLeft = Gust(180), particleRight = Gust(0) };
        return new SceneObject("Wind", wind.particleLeft, wind.particleRight).With(wind);

        SceneObject Gust(float direction) => Content.Weather.Gust(Props, direction, ManagerMapPVE.GustTime);
    }
}
