namespace Content;

/// The road that the game is named for: the first thing that players see.
static class DuskRoad
{
    /// Far ones first: their share of the camera's way.
    static readonly (string Name, float Speed)[] Layers =
        [("1-sky", 0.05f), ("2-far", 0.15f), ("3-mid", 0.4f), ("4-near", 0.75f), ("5-ground", 1)];

    const float CloudPace = 6, HeroSize = 1.55f;

    /// Where feet stand, in units of the world.
    public const float Ground = -2.75f;

    /// `pace` is the way along the road in pixels a second; the sky drifts by itself.
    public static SceneObject[] Build(float pace = 0) =>
    [
        .. Layers.Select((layer, i) =>
        {
            var atlas = Assets.Get<Atlas>($"Maps/Map1/{layer.Name}")!;
            var picture = atlas.Regions[0];
            var drift = i == 0 ? CloudPace : 0;
            return new SceneObject(layer.Name) { DrawLayer = DrawLayer.Back, Scale = new(1.25f) }.At(0, 4.5f).With(
                new Backdrop { Atlas = atlas, Sprite = picture.Name, Speed = layer.Speed, Order = i },
                new Drift { Pace = (pace * layer.Speed + drift) / picture.Size.X });
        }),
    ];

    public static SceneObject Hero(int id, float x, string clip, bool facesLeft = false)
    {
        var figure = new SceneObject("Figure") { Scale = new(HeroSize), Turn = new(0, facesLeft ? 180 : 0, 0) }
            .With(new Figure { Art = "Figures/hero" + id, Clip = clip, Loop = true });
        var shadow = new SceneObject("Shadow").With(new Picture { Image = Image.Glow, Width = 300, Height = 42, Colour = Colour.Of(0x2e1a24, 0.65f), Order = -1 });
        return new SceneObject("Hero" + id, shadow, figure).At(x, Ground);
    }
}
