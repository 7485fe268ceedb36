using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Draws with the graphics card.</summary>
sealed unsafe class GlCanvas : IWindowCanvas
{
    const int StencilBits = 8;
    const int PicturesATidying = 300;
    /// <summary>Milliseconds after which the card's memory for unused pictures is freed.</summary>
    const long LongUnused = 20_000;
    const uint Rgba8 = 0x8058, Renderer = 0x1F01;

    /// <summary>Versions of OpenGL, the best first. Not every driver can tell when it was reset, and Skia works with old cards, too.</summary>
    static readonly (int Major, int Minor, bool Tells)[] Versions = [(3, 3, true), (3, 3, false), (2, 1, false)];

    static readonly string[] SoftwareRenderers =
        ["llvmpipe", "softpipe", "swrast", "software", "SwiftShader", "GDI Generic", "Basic Render"];

    readonly SDL_Window* window;
    readonly SDL_GLContextState* context;
    readonly GRContext gpu;
    readonly delegate* unmanaged<uint> askForReset;
    SKSurface? surface;
    long shown;
    (int Width, int Height) size;

    GlCanvas(SDL_Window* window, SDL_GLContextState* context, GRContext gpu)
    {
        this.window = window;
        this.context = context;
        this.gpu = gpu;
        IsLed = SDL_GL_SetSwapInterval(1);
        if (SDL_GL_ExtensionSupported("GL_ARB_robustness"u8)) askForReset = (delegate* unmanaged<uint>)SDL_GL_GetProcAddress("glGetGraphicsResetStatusARB");
    }

    /// <summary>`Show` waits for the screen.</summary>
    public bool IsLed { get; }

    /// <summary>The driver was reset, and nothing reaches the screen any more.</summary>
    public bool IsLost => gpu.IsAbandoned || askForReset != null && askForReset() != 0;

    /// <summary>Settings that have to be made before there is a window.</summary>
    public static void Prepare()
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, StencilBits);
        Wish(Versions[0]);
    }

    static void Wish((int Major, int Minor, bool Tells) version)
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, version.Major);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, version.Minor);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, version.Major > 2 ? SDL_GL_CONTEXT_PROFILE_CORE : 0);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_FLAGS, version.Tells ? SDL_GL_CONTEXT_ROBUST_ACCESS_FLAG : 0);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_RESET_NOTIFICATION, version.Tells ? SDL_GL_CONTEXT_RESET_LOSE_CONTEXT : 0);
    }

    /// <summary>False on machines without a device for it. Asking OpenGL would take 50 MB and a tenth of a second.</summary>
    public static bool MayWork => !OperatingSystem.IsLinux() || Array.Exists(["/dev/dri", "/dev/nvidia0", "/dev/dxg"], Path.Exists);

    /// <summary>OpenGL is emulated by the processor. Our own coarse canvas is faster then.</summary>
    static bool IsSoftware
    {
        get
        {
            var ask = (delegate* unmanaged<uint, byte*>)SDL_GL_GetProcAddress("glGetString");
            var name = ask == null ? "" : Marshal.PtrToStringUTF8((nint)ask(Renderer)) ?? "";
            return Array.Exists(SoftwareRenderers, renderer => name.Contains(renderer, StringComparison.OrdinalIgnoreCase));
        }
    }

    /// <summary>Nothing without a usable OpenGL.</summary>
    public static GlCanvas? On(SDL_Window* window)
    {
        SDL_GLContextState* context = null;
        for (var i = 0; i < Versions.Length && context == null; i++)
        {
            Wish(Versions[i]);
            context = SDL_GL_CreateContext(window);
        }
        if (context == null) return null;
        // Skia would believe that it runs on EGL if it got any address for these names.
        using var gl = GRGlInterface.CreateOpenGl(name => name.StartsWith("egl") ? 0 : SDL_GL_GetProcAddress(name));
        if (gl != null && !IsSoftware && GRContext.CreateGl(gl) is { } gpu) return new(window, context, gpu);
        SDL_GL_DestroyContext(context);
        return null;
    }

    public SKCanvas Begin(int width, int height)
    {
        if (surface == null || size != (width, height))
        {
            surface?.Dispose();
            using var target = new GRBackendRenderTarget(width, height, 0, StencilBits, new GRGlFramebufferInfo(0, Rgba8));
            surface = SKSurface.Create(gpu, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
            size = (width, height);
        }
        return surface.Canvas;
    }

    public void Show()
    {
        surface!.Canvas.Flush();
        gpu.Flush();
        SDL_GL_SwapWindow(window);
        // By itself Skia keeps pictures of old scenes until the card is full.
        if (++shown % PicturesATidying == 0) gpu.PurgeUnusedResources(LongUnused);
    }

    public void Dispose()
    {
        if (IsLost) gpu.AbandonContext(releaseResources: false);
        surface?.Dispose();
        gpu.Dispose();
        SDL_GL_DestroyContext(context);
    }
}
