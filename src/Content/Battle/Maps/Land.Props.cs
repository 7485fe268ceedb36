namespace Content;

/// <summary>What stands beside the road: the family "props" among the land's drawings.</summary>
public sealed partial class Land
{
    /// <summary>The foot of a thing lies behind the edge of the road.</summary>
    const float Edge = 0.2f;

    /// <summary>In front of the darkness.</summary>
    public const int Shining = Backdrops.OnRoad + 2;

    /// <summary>Its light stays below the battle's screen.</summary>
    const float GreatSize = 0.8f;

    Atlas Props => Assets.Get<Atlas>($"Maps/Map{map}/props")!;

    public SceneObject Stand(string sprite, float x) => Prop(sprite, Backdrops.Roadside).At(x, Ground + Edge);

    public SceneObject Shine(string sprite, float x) => Prop(sprite, Shining).At(x, Ground + Edge);

    /// <summary>Flat on the road, so far from its middle.</summary>
    public SceneObject Lie(string sprite, float x, float below) => Prop(sprite, Backdrops.OnRoad).At(x, Ground - below);

    /// <summary>Its light is a thing of its own, and comes with a burst.</summary>
    SceneObject GreatLamp(float x, out SceneObject light)
    {
        light = Prop("great_light", Backdrops.Roadside + 1);
        light.Scale = Vector3.One;
        light.At(0, 3.52f).On = false;
        var lamp = Stand("great_lamp", x);
        lamp.Scale *= GreatSize;
        lamp.Add(light.With(new Motion(
            new MotionState("Light", 1.6f).Scale(light, (0, 0.1f), (0.35f, 1.5f), (0.8f, 0.9f), (1.6f, 1))) { Begin = "Light" }));
        return lamp;
    }

    public SceneObject Prop(string sprite, int order)
    {
        var drawn = Props.Find(sprite)!;
        return new SceneObject(sprite) { DrawLayer = DrawLayer.Back, Scale = new(Backdrops.Size) }.With(new Picture
        {
            Atlas = drawn.Atlas, Sprite = sprite, Width = drawn.Size.X, Height = drawn.Size.Y, Order = order,
            Pivot = new(drawn.Origin.X / drawn.Size.X, 1 - drawn.Origin.Y / drawn.Size.Y),
        });
    }
}
