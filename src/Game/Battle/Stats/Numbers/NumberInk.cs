namespace Game;

/// <summary>The colours of a floating text: letters from top to foot, and the edge that parts them from any ground.</summary>
public readonly record struct NumberInk(Colour Top, Colour Foot, Colour Edge);
