namespace Game;

/// <summary>A level as a row of pips. The next one to come glows.</summary>
public sealed class ProgressNode : Component
{
    /// <summary>Holds the pips, in order.</summary>
    public SceneObject uiLevel = null!;
    public SceneObject bgLight = null!;

    public void SetProgress(int index)
    {
        var pips = uiLevel.Children;
        for (var i = 0; i < pips.Count; i++) pips[i].On = i < index;
        bgLight.On = index < pips.Count;
        if (bgLight.On) bgLight.ScenePlace = pips[index].ScenePlace;
    }
}
