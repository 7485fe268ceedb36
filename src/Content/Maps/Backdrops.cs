namespace Content;

/// The painted layers of the maps.
static class Backdrops
{
    /// The height of the road on the layers, from their upper edge, and their size: 80 of their pixels are a unit of the world.
    const float Road = 7.25f, Size = 1.25f;

    /// Far ones first, with their share of the camera's way.
    static readonly (string Name, float Speed)[] Layers =
        [("1-sky", 0.05f), ("2-far", 0.15f), ("3-mid", 0.4f), ("4-near", 0.75f), ("5-ground", 1)];

    public static SceneObject Of(int map, float ground) => new("Backdrop",
        [.. Layers.Select((layer, i) =>
        {
            var atlas = Assets.Get<Atlas>($"Maps/Map{map}/{layer.Name}")!;
            return new SceneObject(layer.Name) { DrawLayer = DrawLayer.Back, Scale = new(Size) }.At(0, ground + Road)
                .With(new Backdrop { Atlas = atlas, Sprite = atlas.Regions[0].Name, Speed = layer.Speed, Order = i });
        })]);
}
