using System.Numerics;

namespace Engine;

/// <summary>The window through which the content of a panel is seen; its offset grows while the content is scrolled.</summary>
public readonly record struct ClipBox(Vector2 Centre, Vector2 Size, Vector2 Offset);
