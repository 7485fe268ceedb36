static class MapLooks
{
    /// <summary>The layers of map 1, far ones first; 80 of their pixels are a unit of the world.</summary>
    static readonly (string Name, float Speed)[] Layers =
        [("1-sky", 0.05f), ("1b-clouds", 0.08f), ("2-far", 0.15f), ("3-mid", 0.4f), ("4-near", 0.75f), ("4b-lights", 0.75f), ("5-ground", 1)];

    [Look("map1")]
    static Headless Map() => Show.Scene(() => Stage.Build("Map", Backdrop(1, 0), []));

    /// <summary>As on a tablet: more sky, more soil.</summary>
    [Look("map1-tall")]
    static Image Tall() => Map().CaptureAndEnd(960, 720);

    public static SceneObject[] Backdrop(int map, float way) =>
    [
        .. Layers.Select((layer, i) =>
        {
            var atlas = Assets.Get<Atlas>($"Maps/Map{map}/{layer.Name}")!;
            return new SceneObject(layer.Name) { DrawLayer = DrawLayer.Back, Scale = new(1.25f) }.At(0, 4.5f).With(
                new Backdrop { Atlas = atlas, Sprite = atlas.Regions[0].Name, Speed = layer.Speed, Order = i, Offset = new((way * layer.Speed + 640) / atlas.Regions[0].Size.X, 0) });
        }),
    ];
}
