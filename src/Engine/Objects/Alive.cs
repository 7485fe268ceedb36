using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>A destroyed object is still there as a reference: these tell.</summary>
public static class Alive
{
    public static bool IsAlive([NotNullWhen(true)] this SceneObject? target) => target is { Gone: false };

    public static bool IsAlive([NotNullWhen(true)] this Component? target) => target is { Gone: false };
}
