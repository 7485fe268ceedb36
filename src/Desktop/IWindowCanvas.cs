using SkiaSharp;

namespace Desktop;

/// <summary>Where the pictures of a window are drawn.</summary>
interface IWindowCanvas : IDisposable
{
    /// <summary>A canvas for the next picture, in pixels of the window.</summary>
    SKCanvas Begin(int width, int height);

    /// <summary>Brings the picture to the screen.</summary>
    void Show();
}
