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
        var (w, h) = (Math.Max(1, width / Coarseness), Math.Max(1, height / Coarseness));
        if (surface == null || (pixels->w, pixels->h) != (w, h))
        {
            Dispose();
            pixels = SDL_CreateSurface(w, h, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888);
            surface = SKSurface.Create(new SKImageInfo(w, h, SKColorType.Bgra8888, SKAlphaType.Opaque), pixels->pixels, pixels->pitch);
        }
        surface.Canvas.ResetMatrix();
        surface.Canvas.Scale(1f / Coarseness);
        return surface.Canvas;
    }

    public void Show()
    {
        SDL_BlitSurfaceScaled(pixels, null, SDL_GetWindowSurface(window), null, SDL_ScaleMode.SDL_SCALEMODE_LINEAR);
        SDL_UpdateWindowSurface(window);
    }

    public void Dispose()
    {
        surface?.Dispose();
        if (pixels != null) SDL_DestroySurface(pixels);
    }
}
