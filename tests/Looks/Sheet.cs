using SkiaSharp;

/// <summary>Several pictures on one sheet, from left to right and then down.</summary>
static class Sheet
{
    public static Image Of(IReadOnlyList<Image> pictures, int columns)
    {
        var width = pictures.Max(p => p.Width);
        var rows = pictures.Chunk(columns).ToList();
        using var surface = SKSurface.Create(new SKImageInfo(width * columns, rows.Sum(row => row.Max(p => p.Height))));
        var y = 0;
        foreach (var row in rows)
        {
            for (var i = 0; i < row.Length; i++) surface.Canvas.DrawImage(row[i].Pixels, i * width, y, new SKSamplingOptions());
            y += row.Max(p => p.Height);
        }
        return new(surface.Snapshot());
    }

    /// <summary>What happens from now on: a small picture every so many seconds.</summary>
    public static Image Strip(this Headless game, int pictures, double every, int columns = 4, int width = 480, int height = 270)
    {
        using (game)
        {
            var taken = new List<Image>();
            for (var i = 0; i < pictures; i++)
            {
                taken.Add(game.Application.Told().Capture(width, height));
                game.Run(every);
            }
            return Of(taken, columns);
        }
    }
}
