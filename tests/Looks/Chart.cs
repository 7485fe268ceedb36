/*
 * Collects named rows of numbers and draws them as lines into a part of a canvas. Line copies a
 * row and returns the chart, so that calls can be chained; Draw comes last and takes its scale
 * from all rows together. With byFactor the height goes by ratio, otherwise evenly from 0. Nothing
 * is drawn before Draw, which can be repeated for other boxes.
 */
using SkiaSharp;

/// <summary>Lines over a common range, in a box with a title and labelled steps.</summary>
sealed class Chart(string title, string across, bool byFactor = false)
{
    /// <summary>
    /// Margins between the box and the plotted area: they hold the numbers on the left, the title
    /// and names above, and the steps below.
    /// </summary>
    const float Left = 64, Top = 44, Right = 16, Bottom = 40;
    const int Steps = 5;
    static readonly SKTypeface Face = SKTypeface.FromFile(Path.Combine(AppContext.BaseDirectory, "Fonts", "OpenSans_Condensed-ExtraBold.ttf"));

    readonly List<(string Name, double[] Values, SKColor Colour)> lines = [];

    /// <summary>One value for each step across, beginning with 0.</summary>
    public Chart Line(string name, uint colour, IEnumerable<double> values)
    {
        // Colours are given as 0xRRGGBB, and full opacity is added here. The values are copied, so
        // a lazy sequence runs once and later changes do not reach the chart.
        lines.Add((name, [.. values], new SKColor(0xff000000 | colour)));
        return this;
    }

    public void Draw(SKCanvas canvas, SKRect box)
    {
        // At least one line with at least one value is needed, as Min and Max throw on nothing. By
        // factor, values must be above 0 because of the logarithm. The top gets 30 or 8 per cent
        // of air.
        var low = byFactor ? lines.Min(line => line.Values.Min()) : 0;
        var high = lines.Max(line => line.Values.Max()) * (byFactor ? 1.3 : 1.08);
        var length = lines.Max(line => line.Values.Length);
        var area = new SKRect(box.Left + Left, box.Top + Top, box.Right - Right, box.Bottom - Bottom);
        // With low = 10 and high = 1000, a value of 100 lies halfway up by factor, but only a
        // tenth of the way up otherwise.
        float Y(double value) => area.Bottom - area.Height * (float)(byFactor ? Math.Log(value / low) / Math.Log(high / low) : value / high);

        using var paint = new SKPaint { IsAntialias = true, Color = new(0xff20306a) };
        canvas.DrawRoundRect(box.Left + 4, box.Top + 4, box.Width - 8, box.Height - 8, 12, 12, paint);
        Write(canvas, title, box.Left + 18, box.Top + 29, 18, SKColors.White);
        for (var i = 0; i <= Steps; i++)
        {
            // By factor each grid line is the same multiple of the one below, which keeps the
            // lines evenly spaced.
            var value = byFactor ? low * Math.Pow(high / low, (double)i / Steps) : high * i / Steps;
            paint.Color = new(0x40ffffff);
            canvas.DrawLine(area.Left, Y(value), area.Right, Y(value), paint);
            Write(canvas, Short(value), area.Left - 8, Y(value) + 4, 12, new(0xffb4c4ea), SKTextAlign.Right);
            // Whole division rounds the labels down: a length of 12 gives 0, 2, 4, 7, 9 and 12.
            Write(canvas, $"{length * i / Steps}", area.Left + area.Width * i / Steps, area.Bottom + 17, 12, new(0xffb4c4ea), SKTextAlign.Center);
        }
        Write(canvas, across, area.MidX, area.Bottom + 31, 12, new(0xffb4c4ea), SKTextAlign.Center);
        // The names are set from right to left: each one ends 14 before the start of the last, for
        // which Write returns its width.
        var end = area.Right;
        foreach (var line in lines)
        {
            paint.Color = line.Colour;
            // The shared paint turns to strokes only here, as the box above had to be filled.
            paint.Style = SKPaintStyle.Stroke;
            paint.StrokeWidth = 2.5f;
            using var path = new SKPathBuilder();
            for (var i = 0; i < line.Values.Length; i++)
            {
                // Divided by the length, to agree with the labels: the last of 10 values stands at
                // nine tenths of the width.
                var (x, y) = (area.Left + area.Width * i / length, Y(line.Values[i]));
                if (i == 0) path.MoveTo(x, y); else path.LineTo(x, y);
            }
            using var drawn = path.Detach();
            canvas.DrawPath(drawn, paint);
            end -= Write(canvas, line.Name, end, box.Top + 29, 13, line.Colour, SKTextAlign.Right) + 14;
        }
    }

    /// <summary>
    /// From 100 up to 10000 the number stays whole, so 9500 is written out, while 12000 becomes
    /// 12K.
    /// </summary>
    static string Short(double value) => value switch
    {
        >= 1e6 => $"{value / 1e6:0.#}M",
        >= 1e4 => $"{value / 1e3:0}K",
        >= 100 => $"{value:0}",
        _ => $"{value:0.#}",
    };

    static float Write(SKCanvas canvas, string text, float x, float y, float size, SKColor colour, SKTextAlign align = SKTextAlign.Left)
    {
        using var font = new SKFont(Face, size);
        using var paint = new SKPaint { IsAntialias = true, Color = colour };
        canvas.DrawText(text, x, y, align, font, paint);
        return font.MeasureText(text);
    }
}
