/// <summary>
/// Reads the names of the figures out of the packed art itself, so a new one appears here without
/// being listed. Each is drawn in a scene of its own, which ends before the next is built.
/// </summary>
static class RestLook
{
    const int Columns = 4;

    /// <summary>Every figure as it is drawn, with its name.</summary>
    [Look("figures")]
    static Image Figures()
    {
        // Sorting keeps the cells in a fixed order from run to run.
        var names = ArtLibrary.Open(Path.Combine(AppContext.BaseDirectory, "Art.pack")).Paths.Where(path => path.StartsWith("Figures/")).Order().ToList();
        return Sheet.Of([.. names.Select(name => Alone(name).CaptureAndEnd(480, 270))], Columns);
    }

    static Headless Alone(string path) => Show.Scene(() => Stage.Build("Rest",
    [
        new SceneObject("Ground") { DrawLayer = DrawLayer.Back }.With(new Picture { Image = Image.White, Width = 2000, Height = 2000, Colour = Colour.Of(0x7f7aa3) }),
        new SceneObject("Figure").At(0, -1.4f).With(new Figure { Art = path }),
        new SceneObject("Name").At(0, -1.68f).With(new Label { Text = path, Size = 30, Edge = 3 }),
    ], [], new Camera { HalfHeight = 1.95f }));
}
