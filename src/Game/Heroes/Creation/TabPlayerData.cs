namespace Game;

/// <summary>A tab of the creation screen, and what it shows.</summary>
public sealed class TabPlayerData
{
    public SceneObject objTab = null!, selectionActiveup = null!;
}
