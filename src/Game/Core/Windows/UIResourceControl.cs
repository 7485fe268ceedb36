namespace Game;

/// <summary>Remembers which windows were used last.</summary>
public sealed class UIResourceControl : Component
{
    public int numberPopupMax = 5;

    /// <summary>The latest first.</summary>
    public List<SceneObject> alllUIMainMenu = [];

    /// <summary>These windows are never remembered.</summary>
    public List<SceneObject> objsAlwaysInScene = [];

    public void Add(SceneObject window)
    {
        if (objsAlwaysInScene.Contains(window)) return;
        alllUIMainMenu.Remove(window);
        alllUIMainMenu.Insert(0, window);
    }
}
