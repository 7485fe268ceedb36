using SkiaSharp;
namespace Desktop;

static class StandIn
{
    extension(Application app)
    {
        public void Draw(SKCanvas c, int width, int height)
        {
            var scale = Math.Min(width / 1280f, height / 720f);
            c.Clear(new SKColor(0x27, 0x2a, 0x63));
            c.Translate(width / 2f, height / 2f); c.Scale(scale);
            using var p = new SKPaint { Color = SKColors.Gold, IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 4 };
            c.DrawRect(-638, -358, 1276, 716, p);
            p.Style = SKPaintStyle.Fill;
            using var face = SKTypeface.FromFile(Path.Combine(AppContext.BaseDirectory, "Fonts/OpenSans-Bold.ttf"));
            using var font = new SKFont(face, 32);
            var y = -200;
            foreach (var n in new[] { "Attack", "Jump", "Dash", "Skill1", "Back" }) c.DrawText($"{n}: {Controls.Held(n)}", -300, y += 40, SKTextAlign.Left, font, p);
            c.DrawText($"Horizontal: {Controls.Axis("Horizontal")}  frame {Clock.Frame}  {app.Input.Pointer.Place} {app.Input.Pointer.Down}", -300, y += 40, SKTextAlign.Left, font, p);
            if (Controls.Pressed("Back")) app.Host.Toast("Không tìm thấy máy chủ – Saved to the cloud");
            c.DrawCircle(app.Input.Pointer.Place.X, -app.Input.Pointer.Place.Y, 10, p);
        }
    }
    static float t;
    public static void Mix(Span<float> s) { for (var i = 0; i < s.Length; i += 2) s[i] = s[i + 1] = 0.1f * MathF.Sin(t += 0.05f); }
}
