/*
 * Draws the strength of each pitch over time into a bitmap, then the name and four pitch lines on
 * top. Of takes one Fourier window for each column, Bin finds the tones that belong to a row, and
 * Heat turns loudness into colour. Bin and the pitch lines share one logarithmic scale, so they
 * must change together.
 */
using SkiaSharp;

/// <summary>A sound as a picture: time goes right, pitch goes up (60 Hz to 16 kHz), loud is bright.</summary>
static class Spectrogram
{
    const int Height = 180, Title = 20;
    const double Lowest = 60, Highest = 16000, Softest = -80, Loudest = -22;

    public static Image Of(string name, short[] samples, int width, double seconds)
    {
        using var bitmap = new SKBitmap(width, Height + Title);
        bitmap.Erase(new(0xff10142c));
        // Two samples count as one moment. At 240 pixels for one second, half a second fills 120
        // columns; the rest stays background.
        var columns = (int)Math.Min(width - 2, samples.Length / 2.0 / Sound.Rate / seconds * width);
        Parallel.For(0, columns, x =>
        {
            var middle = (int)(x * seconds * Sound.Rate / width);
            var tones = Fourier.At(samples, middle);
            for (var y = 0; y < Height; y++)
            {
                // Low rows can share a bin, so the range is kept at least one wide; Max would
                // throw on an empty one.
                var (low, high) = (Bin(y), Math.Max(Bin(y) + 1, Bin(y + 1)));
                // The tiny addend keeps silence finite, at -180.
                var loud = 20 * Math.Log10(tones[low..high].Max(tone => tone.Magnitude) * 4 / Fourier.Window + 1e-9);
                bitmap.SetPixel(x, Title + Height - 1 - y, Heat((loud - Softest) / (Loudest - Softest)));
            }
        });
        using var canvas = new SKCanvas(bitmap);
        using var font = new SKFont(SKTypeface.FromFile(Path.Combine(AppContext.BaseDirectory, "Fonts", "OpenSans_Condensed-ExtraBold.ttf")), 13);
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        canvas.DrawText(name, 4, 14, SKTextAlign.Left, font, paint);
        paint.Color = new(0x50ffffff);
        foreach (var hertz in (double[])[150, 400, 1000, 6000])
        {
            var y = Title + Height * (float)(1 - Math.Log(hertz / Lowest) / Math.Log(Highest / Lowest));
            canvas.DrawLine(0, y, width, y, paint);
        }
        return new(SKImage.FromBitmap(bitmap));
    }

    static int Bin(int y) => (int)(Lowest * Math.Pow(Highest / Lowest, (double)y / Height) * Fourier.Window / Sound.Rate);

    static SKColor Heat(double share)
    {
        // Softer or louder values are clamped: -51 gives 0.5, and silence gives dark blue.
        var x = Math.Clamp(share, 0, 1);
        return new((byte)(255 * Math.Min(1, x * 1.6)), (byte)(255 * x * x), (byte)(255 * (0.15 + 0.5 * Math.Sin(x * Math.PI))));
    }
}
