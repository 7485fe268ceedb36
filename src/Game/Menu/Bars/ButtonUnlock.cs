namespace Game;

/// <summary>A button that waits until the campaign opens its feature.</summary>
public sealed class ButtonUnlock : Component
{
    /// <summary>The feature's number in the table of unlocks.</summary>
    public int id;
    public SceneObject objButton = null!;

    /// <summary>Shown only once, at the first look after its feature has opened.</summary>
    public bool isShowOneTime;
}
