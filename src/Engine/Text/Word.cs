using SkiaSharp;

namespace Engine;

/// A shaped piece of text that is never broken, at the size `Fonts.Em`.
sealed record Word(SKTextBlob? Letters, float Width);
