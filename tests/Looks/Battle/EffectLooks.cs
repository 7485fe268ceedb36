/// <summary>
/// Pictures the effects in two ways: as moving particles and a trail on a map backdrop, and as
/// still pieces laid out in a row. For the still ones, Drawn lists the art paths and Row builds one
/// scene for each, which is captured and then ended. Circling keeps the star moving, so that its
/// trail has a path to draw.
/// </summary>
static class EffectLooks
{
    /// <summary>Dust, sparks, falling leaves and a star with its tail.</summary>
    [Look("effects")]
    static Image Effects() =>
        Show.Scene(() => Stage.Build("Effects",
        [
            .. MapLooks.Backdrop(1, 0),
            new SceneObject("Dust").At(-5, -2.5f).With(new Particles
            {
                Atlas = Assets.Get<Atlas>("Effects/hits"), Sprite = "hit", Burst = 12, Rate = 0, Life = new(0.5f, 1), Size = new(20, 50), Speed = new(100, 300), Spread = 60, Pull = new(0, -300),
            }),
            new SceneObject("Snow").At(0, 4.5f).With(new Particles
            {
                Rate = 60, Life = new(3, 5), Size = new(8, 20), Speed = new(150, 250), Direction = 250, Spread = 10, Area = new(1600, 0), EndColour = new(1, 1, 1, 0.5f),
            }),
            new SceneObject("Star").At(0, 1).With(new Trail { Width = 40, Seconds = 0.5f, Colour = Colour.Of(0xffd95e) }, new Circling(), new Picture { Atlas = Assets.Get<Atlas>("Ui/kit"), Sprite = "star_full", Width = 60, Height = 60 }),
        ], [])).Strip(8, 0.4, 4, 640, 360);

    /// <summary>Every piece of the effects as it stands on the dusk road.</summary>
    [Look("effect-pieces")]
    static Image Pieces() => Sheet.Of([.. Drawn().Select(Row)], 2);

    static IEnumerable<string> Drawn() =>
        ArtLibrary.Open(Path.Combine(AppContext.BaseDirectory, "Art.pack")).Paths.Where(path => path.StartsWith("Effects/")).Order();

    static Image Row(string path) => Show.Scene(() =>
    {
        var atlas = Assets.Get<Atlas>(path)!;
        // Wide rows shrink to 1500 pixels, or 15 units from -7.5: widths and gaps of 3000 give
        // 0.5, while short rows stay at 1.
        var (x, scale) = (0f, Math.Min(1, 1500 / atlas.Regions.Sum(piece => piece.Size.X + 10)));
        return Stage.Build("Pieces",
        [
            .. MapLooks.Backdrop(1, 0),
            .. atlas.Regions.Select(piece =>
            {
                // x is the right edge reached so far, so order matters: at scale 1, widths 40 and
                // 60 centre on 30 and 90.
                x += (piece.Size.X + 10) * scale;
                return new SceneObject(piece.Name) { DrawLayer = DrawLayer.Front }.At((x - piece.Size.X * scale / 2) / 100 - 7.5f, 0)
                    .With(new Picture { Atlas = atlas, Sprite = piece.Name, Width = piece.Size.X * scale, Height = piece.Size.Y * scale });
            }),
        ], []);
    }).CaptureAndEnd(960, 540);

    sealed class Circling : Component
    {
        protected override void OnFrame(float dt)
        {
            // The angle comes from the clock, not from dt, so one round takes 2π / 5, about 1.26
            // s, at any frame length.
            var (sin, cos) = MathF.SinCos((float)Clock.Game * 5);
            Object.Place = new(4 + cos * 2, sin * 2, 0);
        }
    }
}
