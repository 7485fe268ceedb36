using SkiaSharp;

/// Several pictures on one sheet, from left to right and then down.
static class Sheet
{
    public static Image Of(IReadOnlyList<Image> pictures, int columns)
    {
        var (width, height) = (pictures.Max(p => p.Width), pictures.Max(p => p.Height));
        using var surface = SKSurface.Create(new SKImageInfo(width * columns, height * ((pictures.Count + columns - 1) / columns)));
        for (var i = 0; i < pictures.Count; i++) surface.Canvas.DrawImage(pictures[i].Pixels, i % columns * width, i / columns * height, new SKSamplingOptions());
        return new(surface.Snapshot());
    }

    /// What happens from now on: a small picture every so many seconds.
    public static Image Strip(this Headless game, int pictures, double every, int columns = 4, int width = 480, int height = 270)
    {
        using (game)
        {
            var taken = new List<Image>();
            for (var i = 0; i < pictures; i++)
            {
                taken.Add(game.Application.Capture(width, height));
                game.Run(every);
            }
            return Of(taken, columns);
        }
    }
}
