/*
 * Draws the window's icon with Skia, straight into the memory of an SDL surface.
 */
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Desktop;

sealed unsafe partial class Window
{
    const string Icon = "Ui/window-icon";
    const int IconSize = 128;

    /// <summary>Sets the icon in task bar and title bar.</summary>
    public void ShowIcon()
    {
        // Without the picture the window keeps the icon it has.
        if (Assets.Get<Atlas>(Icon)?.Regions[0] is not { } drawing) return;
        var pixels = SDL_CreateSurface(IconSize, IconSize, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888);
        if (pixels == null) return;
        // SDL names the channels from the highest bits down, Skia in the order of bytes, so on
        // little-endian machines both formats are the same.
        var format = new SKImageInfo(IconSize, IconSize, SKColorType.Bgra8888, SKAlphaType.Unpremul);
        using (var surface = SKSurface.Create(format, pixels->pixels, pixels->pitch))
            surface.Canvas.DrawImage(drawing.Atlas.Image.Pixels, drawing.Atlas.Image.Stored(drawing.Pixels), SKRect.Create(IconSize, IconSize),
                new SKSamplingOptions(SKCubicResampler.Mitchell));
        SDL_SetWindowIcon(handle, pixels);
        // SDL has made its own copy by now.
        SDL_DestroySurface(pixels);
    }
}
