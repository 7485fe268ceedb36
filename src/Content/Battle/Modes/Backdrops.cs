namespace Content;

/// The painted layers of the maps.
public static class Backdrops
{
    /// The height of the road on the layers, from their upper edge, and their size: 80 of their pixels are a unit of the world.
    const float Road = 7.25f, Size = 1.25f;

    /// Far ones first, with their share of the camera's way.
    static readonly (string Name, float Speed)[] Layers =
        [("1-sky", 0.05f), ("2-far", 0.15f), ("3-mid", 0.4f), ("4-near", 0.75f), ("5-ground", 1)];

    /// Where the fire of the camp burns, seen from the middle of its road.
    static readonly Vector2 Fireplace = new(1.05f, 0.42f);

    public static SceneObject Of(int map, float ground) => new("Backdrop",
        [.. Layers.Select((layer, i) => Layer($"Map{map}/{layer.Name}", i, ground, layer.Speed))]);

    /// The heroes' camp on the road of map 1. It doesn't scroll.
    public static SceneObject Camp(float ground)
    {
        var flame = new Picture { Atlas = Assets.Get<Atlas>("Effects/bursts"), Sprite = "flame_0", Width = 84, Height = 115, Pivot = new(0.5f, 0), Order = 4 };
        var fire = new SceneObject("Fire") { DrawLayer = DrawLayer.Back }.At(Fireplace.X, ground + Fireplace.Y)
            .With(flame, new Motion(new MotionState("Burn", 0.4f, loop: true).Frames(flame, 10, "flame_0", "flame_1", "flame_2", "flame_3")) { Begin = "Burn" });
        return new("Backdrop", Layer("Map1/1-sky", 0, ground), Layer("Map1/2-far", 1, ground), Layer("Camp/3-ruin", 2, ground),
            Layer("Camp/4-tents", 3, ground), fire, Layer("Map1/5-ground", 5, ground));
    }

    /// Layers that stand still have their middle in the middle of the screen.
    static SceneObject Layer(string path, int order, float ground, float speed = 0)
    {
        var atlas = Assets.Get<Atlas>("Maps/" + path)!;
        return new SceneObject(atlas.Regions[0].Name) { DrawLayer = DrawLayer.Back, Scale = new(Size) }.At(0, ground + Road)
            .With(new Backdrop { Atlas = atlas, Sprite = atlas.Regions[0].Name, Speed = speed, Order = order, Offset = new(speed == 0 ? 0.5f : 0, 0) });
    }
}
