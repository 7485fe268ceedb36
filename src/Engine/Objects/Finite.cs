using System.Numerics;

namespace Engine;

/// <summary>Numbers that aren't finite are refused and logged: one of them would spread through the whole field.</summary>
static class Finite
{
    public static bool Accepts(SceneObject? target, string what, Vector3 value)
    {
        if (float.IsFinite(value.X + value.Y + value.Z)) return true;
        Log.Error($"{target}: refused {value} as {what}.");
        return false;
    }

    public static bool Accepts(Component target, string what, Vector2 value) => Accepts(target.Object, what, new(value, 0));

    public static bool Accepts(Component target, string what, float value) => Accepts(target.Object, what, new(value, 0, 0));
}
