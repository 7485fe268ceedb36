using SkiaSharp;

/// One frame of a full battle, as the window draws it: four layers, 300 sprites, 60 numbers that change all the time.
static class EngineDraw
{
    const int Sprites = 300, Texts = 60, WarmUp = 300, Frames = 1000;
    const int Width = 1280, Height = 720;

    static readonly string[] Layers = ["1-sky", "2-far", "3-mid", "5-ground"];
    static readonly string[] Numbers = [.. Enumerable.Range(0, 1000).Select(n => (n * 37 + 100).ToString())];

    public static double Milliseconds()
    {
        using var recorder = new SKPictureRecorder();
        return Run(draw => Median.Of(Frames, () =>
        {
            draw(recorder.BeginRecording(new(0, 0, Width, Height)));
            recorder.EndRecording().Dispose();
        }));
    }

    public static double Garbage()
    {
        using var canvas = new SKNoDrawCanvas(Width, Height);
        return Run(draw =>
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            for (var i = 0; i < Frames; i++) draw(canvas);
            return (GC.GetAllocatedBytesForCurrentThread() - before) / (double)Frames;
        });
    }

    static double Run(Func<Action<SKCanvas>, double> take)
    {
        using var game = Headless.Start(1, ArtLibrary.Open(Path.Combine(AppContext.BaseDirectory, "Art.pack")), new Battle());
        game.Load("battle");
        var labels = Scenes.FindAll<Label>();
        var frame = 0;
        using var nowhere = new SKNoDrawCanvas(Width, Height);
        for (var i = 0; i < WarmUp; i++) Draw(nowhere);
        return take(Draw);

        void Draw(SKCanvas canvas)
        {
            frame++;
            for (var i = 0; i < labels.Count; i++) labels[i].Text = Numbers[(frame + i * 7) % Numbers.Length];
            game.Application.Draw(canvas, Width, Height);
        }
    }

    sealed class Battle : IAssetSource
    {
        public IEnumerable<string> Paths => ["Scenes/battle"];

        public object? Load(string path, Type type)
        {
            if (type != typeof(SceneObject) || path != "Scenes/battle") return null;
            var parts = Assets.Get<Atlas>("Figures/hero0")!;
            return Stage.Build("battle",
            [
                .. Layers.Select(name => Assets.Get<Atlas>("Maps/Map1/" + name)!).Select((layer, i) =>
                    new SceneObject { DrawLayer = DrawLayer.Back }.At(0, 4.5f).With(new Backdrop { Atlas = layer, Sprite = layer.Regions[0].Name, Order = i })),
                .. Enumerable.Range(0, Sprites).Select(i =>
                    new SceneObject().At(i % 20 * 0.7f - 7, i / 20 * 0.5f - 4).With(new Picture { Atlas = parts, Sprite = parts.Regions[i % parts.Regions.Length].Name })),
                .. Enumerable.Range(0, Texts).Select(i =>
                    new SceneObject().At(i % 10 * 1.4f - 7, i / 10 - 3).With(new Label { Text = "0", Size = 40, Font = Fonts.Wide, Edge = 4, Order = 1 })),
            ], []);
        }
    }
}
