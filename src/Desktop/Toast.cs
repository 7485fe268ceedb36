using System.Diagnostics;
using SkiaSharp;

namespace Desktop;

/// A short message over the lower part of the picture.
sealed class Toast
{
    const double Seconds = 2.5, FadeSeconds = 0.3;
    const float TextSize = 22, Middle = 260, Margin = 24, HalfHeight = 24;

    readonly Lazy<SKFont> font = new(() =>
        new(SKTypeface.FromFile(Path.Combine(AppContext.BaseDirectory, "Fonts", "OpenSans-SemiBold.ttf")), TextSize));
    readonly SKPaint paint = new() { IsAntialias = true };
    string text = "";
    long since;

    public void Say(string message) => (text, since) = (message, Stopwatch.GetTimestamp());

    public void Draw(SKCanvas canvas, Viewport view)
    {
        if (text == "") return;
        var left = Seconds - Stopwatch.GetElapsedTime(since).TotalSeconds;
        if (left <= 0) { text = ""; return; }
        var alpha = (float)Math.Min(1, left / FadeSeconds);

        canvas.Save();
        canvas.Translate(view.X + view.Width / 2f, view.Y + view.Height / 2f);
        canvas.Scale(view.Scale);
        var half = font.Value.MeasureText(text) / 2 + Margin;
        paint.ColorF = Colour.Of(0x0e1638, 0.85f * alpha).Skia;
        canvas.DrawRoundRect(new(-half, Middle - HalfHeight, half, Middle + HalfHeight), HalfHeight, HalfHeight, paint);
        paint.ColorF = Colour.White.Fade(alpha).Skia;
        canvas.DrawText(text, 0, Middle + TextSize * 0.36f, SKTextAlign.Center, font.Value, paint);
        canvas.Restore();
    }
}
