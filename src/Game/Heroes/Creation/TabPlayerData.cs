namespace Game;

/// <summary>A tab of the creation screen, and what it shows. Only the plain camp has it.</summary>
public sealed class TabPlayerData
{
    public SceneObject objTab = null!, selectionActiveup = null!;
}
