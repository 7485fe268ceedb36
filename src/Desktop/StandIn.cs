/*
 * Draws a plain picture that shows the state of the controls, the frame number and the pointer. It
 * works in units of the interface with the origin in the middle, inside a Save and Restore that
 * give the canvas back unchanged.
 */
using SkiaSharp;
namespace Desktop;

static class StandIn
{
    extension(Application app)
    {
        public void Draw(SKCanvas c, int width, int height)
        {
            var view = Viewport.In(width, height);
            c.Save();
            c.ClipRect(SKRect.Create(view.X, view.Y, view.Width, view.Height));
            c.Clear(new SKColor(0x27, 0x2a, 0x63));
            c.Translate(width / 2f, height / 2f); c.Scale(view.Scale);
            using var p = new SKPaint { Color = SKColors.Gold, IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 4 };
            // Half of the line's width of 4 lies outside the rectangle, so the frame reaches from
            // -640 to 640 and from -360 to 360.
            c.DrawRect(-638, -358, 1276, 716, p);
            p.Style = SKPaintStyle.Fill;
            using var face = SKTypeface.FromFile(Path.Combine(AppContext.BaseDirectory, "Fonts/OpenSans-Bold.ttf"));
            using var font = new SKFont(face, 32);
            var y = -200;
            // y grows before each line is drawn: the five names stand at -160 to 0, the next line
            // at 40.
            foreach (var n in new[] { "Attack", "Jump", "Dash", "Skill1", "Back" }) c.DrawText($"{n}: {Controls.Held(n)}", -300, y += 40, SKTextAlign.Left, font, p);
            c.DrawText($"Horizontal: {Controls.Axis("Horizontal")}  frame {Clock.Frame}  {app.Input.Pointer.Place} {app.Input.Pointer.Down}", -300, y += 40, SKTextAlign.Left, font, p);
            if (Controls.Pressed("Back")) app.Host.Toast("Không tìm thấy máy chủ – Saved to the cloud");
            // The pointer's y grows upwards, the canvas's downwards.
            c.DrawCircle(app.Input.Pointer.Place.X, -app.Input.Pointer.Place.Y, 10, p);
            c.Restore();
        }
    }
}
