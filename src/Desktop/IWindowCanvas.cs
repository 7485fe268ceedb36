using SkiaSharp;

namespace Desktop;

/// Where the pictures of a window are drawn.
interface IWindowCanvas : IDisposable
{
    /// A canvas for the next picture, in pixels of the window.
    SKCanvas Begin(int width, int height);

    /// Brings the picture to the screen.
    void Show();
}
