using SkiaSharp;

namespace Engine;

/// <summary>A shaped piece of text that is never broken, at the size `Fonts.Em`.</summary>
sealed record Word(SKTextBlob? Letters, float Width);
