namespace Content;

/// <summary>What stands beside the road: the family "props" among the land's drawings.</summary>
public sealed partial class Land
{
    /// <summary>The foot of a thing lies behind the edge of the road.</summary>
    public const float Edge = 0.2f;

    /// <summary>In front of the darkness.</summary>
    public const int Shining = Backdrops.OnRoad + 2;

    /// <summary>Its light stays below the battle's screen.</summary>
    const float GreatSize = 0.8f, GreatHeight = 3.52f;

    const float GreatPlace = ZoneWide - 5;

    /// <summary>Once it shines, it rises so far.</summary>
    public float LightRises;

    Atlas Props => Assets.Get<Atlas>($"Maps/Map{map}/props")!;

    /// <summary>These lie on the road; these shine in the dark.</summary>
    static readonly string[] Lying = ["hoofprint", "feather", "shell", "scratch", "silk", "lake", "coins", "chalk_ring", "runner", "velvet_rope"],
        Shines = ["nest_lights", "thief_lantern", "gold_cart", "gold_heap", "crown_dome"];

    /// <summary>Any of the drawings of lands and raids, at this place of the whole road.</summary>
    public SceneObject Thing(string name, float x)
    {
        var lies = Lying.Contains(name);
        var order = Shines.Contains(name) ? Shining : lies ? Backdrops.OnRoad : Backdrops.Roadside;
        return Prop(AtlasOf(name), name, order).At(x, Ground + (lies ? -0.1f : Edge));
    }

    static Atlas AtlasOf(string name) =>
        Enumerable.Range(1, 6).Select(map => $"Maps/Map{map}/props").Prepend("Maps/raids").Select(path => Assets.Get<Atlas>(path)!)
            .First(atlas => atlas.Find(name) != null);

    /// <summary>Beside the road of the last zone, so far from its gate.</summary>
    public SceneObject Stand(string sprite, float x) => Beside(sprite, x, Backdrops.Roadside);

    /// <summary>The same, and dark nights don't dim it.</summary>
    public SceneObject Shine(string sprite, float x) => Beside(sprite, x, Shining);

    SceneObject Beside(string sprite, float x, int order) => Prop(sprite, order).At(LastZone + x, Ground + Edge);

    /// <summary>Flat on the road, so far from its middle.</summary>
    public SceneObject Lie(string sprite, float x, float below) => Prop(sprite, Backdrops.OnRoad).At(LastZone + x, Ground - below);

    public SceneObject Strewn(string sprite, int count, float first, float apart) =>
        new(sprite, [.. Enumerable.Range(0, count).Select(i => Lie(sprite, first + i * apart, i * 3 % 4 * 0.08f))]);

    SceneObject GreatLamp()
    {
        var lamp = Stand("great_lamp", GreatPlace);
        lamp.Scale *= GreatSize;
        return lamp;
    }

    /// <summary>Comes with a burst, when the boss has fallen.</summary>
    SceneObject GreatLight()
    {
        var light = Shine("great_light", GreatPlace);
        light.Scale *= GreatSize;
        light.Place += new Vector3(0, GreatHeight, 0);
        var motion = new MotionState("Light", 6)
            .Scale(light, (0, 0.1f), (0.35f, 1.5f), (0.8f, 0.9f), (1.6f, 1))
            .Move(light, (1.6f, 0, 0), (6, 0, LightRises));
        var all = new SceneObject("Great light", light.With(new Motion(motion) { Begin = "Light" })) { On = false };
        if (Dawn != null) all.Add(InSky(Dawn, 5));
        return all;
    }

    public SceneObject Prop(string sprite, int order) => Prop(Props, sprite, order);

    public static SceneObject Prop(Atlas props, string sprite, int order)
    {
        var drawn = props.Find(sprite)!;
        return new SceneObject(sprite) { DrawLayer = DrawLayer.Back, Scale = new(Backdrops.Size) }.With(new Picture
        {
            Atlas = drawn.Atlas, Sprite = sprite, Width = drawn.Size.X, Height = drawn.Size.Y, Order = order,
            Pivot = new(drawn.Origin.X / drawn.Size.X, 1 - drawn.Origin.Y / drawn.Size.Y),
        });
    }
}
