namespace Content;

static class Service
{
    /// A service without settings.
    public static SceneObject Of<T>() where T : Component, new() => new SceneObject(typeof(T).Name).With(new T());
}
