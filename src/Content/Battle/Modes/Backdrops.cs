using System.Collections.Immutable;

namespace Content;

/// <summary>A painted layer of a map.</summary>
/// <param name="Path">Its drawing, in `Maps`.</param>
/// <param name="Speed">Its share of the camera's way: 0 is as far as the sky, 1 is the road.</param>
/// <param name="Drift">How many widths of the drawing it moves by itself in a second.</param>
public sealed record LayerBg(string Path, float Speed = 0, float Drift = 0);

public static class Backdrops
{
    /// <summary>
    /// The height of the road on the layers, from their upper edge,
    /// and their size: 80 of their pixels are a unit of the world.
    /// </summary>
    const float Road = 7.25f;
    public const float Size = 1.25f;

    /// <summary>The order of what stands between the layers and the road, and of what lies on the road.</summary>
    public const int Roadside = 8, OnRoad = 10;
    const int RoadOrder = 9;

    /// <summary>The place of the camp's fire, from the middle of its road.</summary>
    static readonly Vector2 Fireplace = new(1.05f, 0.42f);

    /// <summary>The layer with the lights of the lamps.</summary>
    public const string Lights = "4b-lights";

    public static readonly ImmutableArray<LayerBg> DuskRoad = Map(1);

    /// <summary>The layers of a land, from the furthest to the road. Mist drifts through some.</summary>
    public static ImmutableArray<LayerBg> Map(int map, bool mist = false) =>
    [
        new($"Map{map}/1-sky", 0.05f), new($"Map{map}/1b-clouds", 0.08f, 0.004f), new($"Map{map}/2-far", 0.15f),
        .. mist ? [new LayerBg($"Map{map}/2b-mist", 0.25f, 0.007f)] : ImmutableArray<LayerBg>.Empty,
        new($"Map{map}/3-mid", 0.4f), new($"Map{map}/4-near", 0.75f), new($"Map{map}/{Lights}", 0.75f), new($"Map{map}/5-ground", 1),
    ];

    /// <summary>Paints layers, listed from the furthest to the road.</summary>
    public static SceneObject Of(float ground, params ReadOnlySpan<LayerBg> layers)
    {
        var backdrop = new SceneObject("Backdrop");
        for (var i = 0; i < layers.Length; i++) backdrop.Add(Paint(layers[i], i == layers.Length - 1 ? RoadOrder : i, ground));
        return backdrop;
    }

    /// <summary>The heroes' camp on the road of map 1. It doesn't scroll.</summary>
    public static SceneObject Camp(float ground)
    {
        var flame = new Picture
        {
            Atlas = Assets.Get<Atlas>("Effects/bursts"), Sprite = "flame_0",
            Width = 84, Height = 115, Pivot = new(0.5f, 0), Order = Roadside,
        };
        var burn = new MotionState("Burn", 0.4f, loop: true).Frames(flame, 10, "flame_0", "flame_1", "flame_2", "flame_3");
        var fire = new SceneObject("Fire") { DrawLayer = DrawLayer.Back }.At(Fireplace.X, ground + Fireplace.Y)
            .With(flame, new Motion(burn) { Begin = "Burn" });
        var backdrop = Of(
            ground,
            new("Map1/1-sky"),
            DuskRoad[1] with { Speed = 0 },
            new("Map1/2-far"),
            new("Camp/3-ruin"),
            new("Camp/4-tents"),
            new("Map1/5-ground"));
        backdrop.Add(fire);
        return backdrop;
    }

    /// <summary>A layer that doesn't move has its middle in the middle of the screen.</summary>
    public static SceneObject Paint(LayerBg layer, int order, float ground)
    {
        var atlas = Assets.Get<Atlas>("Maps/" + layer.Path)!;
        var picture = new Backdrop
        {
            Atlas = atlas, Sprite = atlas.Regions[0].Name, Speed = layer.Speed, Order = order, Offset = new(layer.Speed == 0 ? 0.5f : 0, 0),
        };
        var painted = new SceneObject(picture.Sprite) { DrawLayer = DrawLayer.Back, Scale = new(Size) }.At(0, ground + Road).With(picture);
        return layer.Drift == 0 ? painted : painted.With(new Drift { Pace = layer.Drift });
    }
}
