namespace Engine;

public sealed partial class SceneObject
{
    /// <summary>A living copy under a parent (none: the running scene). `setup` runs before its first hook.</summary>
    public static SceneObject Make(SceneObject template, SceneObject? parent = null, Action<SceneObject>? setup = null)
    {
        var copy = Copying.Of(template);
        setup?.Invoke(copy);
        copy.MoveTo(parent, keepPlace: false);
        return copy;
    }

    /// <summary>The same, answering with a component of the copy.</summary>
    public static T Make<T>(T template, SceneObject? parent = null, Action<T>? setup = null) where T : Component =>
        Make(template.Object, parent, setup == null ? null : copy => setup(copy.Get<T>()!)).Get<T>()!;

    internal void TakeFrom(SceneObject source) =>
        (on, Tag, Layer, DrawLayer, place, turn, scale) = (source.on, source.Tag, source.Layer, source.DrawLayer,
            source.place, source.turn, source.scale);
}
