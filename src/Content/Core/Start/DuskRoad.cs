namespace Content;

/// <summary>The road that the game is named for: the first thing that players see.</summary>
static class DuskRoad
{
    /// <summary>The height where feet stand, in units of the world.</summary>
    public const float Ground = -2.75f;

    const float HeroSize = 1.55f;

    /// <summary>`pace` is the speed along the road, in pixels a second. The clouds drift even without it.</summary>
    public static SceneObject Build(float pace = 0)
    {
        var road = Backdrops.Of(Ground, Backdrops.DuskRoad.AsSpan());
        foreach (var layer in road.Children)
        {
            var picture = layer.Get<Backdrop>()!;
            var way = pace * picture.Speed / picture.Atlas!.Regions[0].Size.X;
            if (layer.Get<Drift>() is { } drift) drift.Pace += way;
            else layer.With(new Drift { Pace = way });
        }
        return road;
    }

    public static SceneObject Hero(int id, float x, string clip, bool facesLeft = false)
    {
        var figure = new SceneObject("Figure") { Scale = new(HeroSize), Turn = new(0, facesLeft ? 180 : 0, 0) }
            .With(new Figure { Art = "Figures/hero" + id, Clip = clip, Loop = true });
        var shadow = new SceneObject("Shadow").With(
            new Picture { Image = Image.Glow, Width = 300, Height = 42, Colour = Colour.Of(0x2e1a24, 0.65f), Order = -1 });
        return new SceneObject("Hero" + id, shadow, figure).At(x, Ground);
    }

    public static SceneObject Fireflies() => new SceneObject("Fireflies").At(0, Ground, -1).With(new Particles
    {
        Atlas = Assets.Get<Atlas>("Effects/glows"), Sprite = "sparks",
        Rate = 5, Life = new(4, 7), Size = new(10, 26),
        Speed = new(12, 40), Direction = 80, Spread = 50, Area = new(1400, 240), Pull = new(4, 6),
    });
}
