namespace Content;

/// <summary>Things beside the road. The drawings "props" belong to a land, "places" to single stages.</summary>
public sealed partial class Land
{
    /// <summary>How far the foot of a thing lies behind the edge of the road.</summary>
    const float Edge = 0.2f;

    /// <summary>The order of things that shine: in front of the darkness.</summary>
    public const int Shining = Backdrops.OnRoad + 2;

    /// <summary>The size and height of the great lamp. Its light stays below the battle's interface.</summary>
    const float GreatSize = 0.8f, GreatHeight = 3.52f;

    const float GreatPlace = Zones * ZoneWide - 5;

    /// <summary>How far the great light rises when it comes.</summary>
    public float LightRises;

    Atlas Props => Assets.Get<Atlas>($"Maps/Map{map}/props")!;

    /// <summary>The upper edge of the view.</summary>
    const float Above = 7.3f;

    /// <summary>Things that aren't dimmed at night.</summary>
    static readonly string[] Shines =
    [
        "nest_lights", "owl_eyes", "thief_lantern", "lanterns", "gold_cart", "gold_heap", "crown_dome", "chandelier", "bad_well", "hoof_stars", "great_web",
    ];

    /// <summary>
    /// Any of the drawings of lands and raids, at this place of the whole road. What is pinned at its feet stands beside it;
    /// what is pinned in its middle lies on it, and at its upper edge it hangs over it.
    /// </summary>
    public static SceneObject Thing(string name, float x)
    {
        var drawn = Drawings.Select(path => Assets.Get<Atlas>(path)!.Find(name)).FirstOrDefault(drawn => drawn != null)
            ?? throw new FormatException($"Nothing is drawn that is called {name}");
        var (hangs, lies) = (drawn.Origin.Y == 0, drawn.Origin.Y == drawn.Size.Y / 2);
        var thing = Prop(drawn.Atlas, name, Shines.Contains(name) ? Shining : lies ? Backdrops.OnRoad : Backdrops.Roadside)
            .At(x, Ground + (hangs ? Above : lies ? -0.1f : Edge));
        return name == "chandelier" ? thing.With(Content.Moving.Chain(thing)) : thing;
    }

    static IEnumerable<string> Drawings =>
        [.. Enumerable.Range(1, 6).SelectMany(map => new[] { $"Maps/Map{map}/places", $"Maps/Map{map}/props" }), "Maps/raids"];

    /// <summary>In the last zone.</summary>
    SceneObject GreatLamp() => Great("great_lamp", Backdrops.Roadside);

    SceneObject Great(string sprite, int order)
    {
        var great = Prop(sprite, order).At(GreatPlace, Ground + Edge);
        great.Scale *= GreatSize;
        return great;
    }

    /// <summary>Comes with a burst, when the boss has fallen.</summary>
    SceneObject GreatLight()
    {
        var light = Great("great_light", Shining);
        light.Place += new Vector3(0, GreatHeight, 0);
        var motion = new MotionState("Light", 6)
            .Scale(light, (0, 0.1f), (0.35f, 1.5f), (0.8f, 0.9f), (1.6f, 1))
            .Move(light, (1.6f, 0, 0), (6, 0, LightRises));
        var all = new SceneObject("Great light", light.With(new Motion(motion) { Begin = "Light" })) { On = false };
        if (Dawn != null) all.Add(InSky(Dawn, 5));
        return all;
    }

    public SceneObject Prop(string sprite, int order) => Prop(Props, sprite, order);

    static SceneObject Prop(Atlas props, string sprite, int order)
    {
        var drawn = props.Find(sprite)!;
        return new SceneObject(sprite) { DrawLayer = DrawLayer.Back, Scale = new(Backdrops.Size) }.With(new Picture
        {
            Atlas = drawn.Atlas, Sprite = sprite, Width = drawn.Size.X, Height = drawn.Size.Y, Order = order,
            Pivot = new(drawn.Origin.X / drawn.Size.X, 1 - drawn.Origin.Y / drawn.Size.Y),
        });
    }
}
