using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Draws with the processor, on machines without a graphics card. It draws fewer pixels, so that the game can still be played.</summary>
sealed unsafe class SoftwareCanvas : IWindowCanvas
{
    public const int Coarseness = 2;
    /// <summary>How many bytes Skia may use for smaller copies of pictures.</summary>
    const long MostCopies = 8 << 20;

    readonly SDL_Window* window;
    SDL_Surface* pixels;
    SKSurface? surface;

    public SoftwareCanvas(SDL_Window* window)
    {
        this.window = window;
        SKGraphics.SetResourceCacheTotalByteLimit(MostCopies);
    }

    public SKCanvas Begin(int width, int height)
    {
        (width, height) = ((width + 1) / Coarseness, (height + 1) / Coarseness);
        if (surface == null || (pixels->w, pixels->h) != (width + Doubling.Step, height))
        {
            Dispose();
            pixels = SDL_CreateSurface(width + Doubling.Step, height, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888);
            surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque), pixels->pixels, pixels->pitch);
        }
        surface.Canvas.ResetMatrix();
        surface.Canvas.Scale(1f / Coarseness);
        return surface.Canvas;
    }

    public void Show()
    {
        var screen = SDL_GetWindowSurface(window);
        if (screen == null) return;
        Doubling.Show(pixels, screen);
        SDL_UpdateWindowSurface(window);
    }

    public void Dispose()
    {
        surface?.Dispose();
        if (pixels != null) SDL_DestroySurface(pixels);
    }
}
