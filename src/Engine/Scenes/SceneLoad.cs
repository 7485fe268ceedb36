namespace Engine;

/// A scene on its way: its pictures and sounds come first.
public sealed class SceneLoad : IWaitable
{
    internal SceneLoad(string name)
    {
        Scenes.Load(name);
    }

    public float Progress => 1;
    public bool IsDone => true;
}
