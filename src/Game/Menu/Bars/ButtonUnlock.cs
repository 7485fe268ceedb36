namespace Game;

/// <summary>A button that waits until the campaign opens its feature.</summary>
public sealed class ButtonUnlock : Component
{
    /// <summary>The feature's number in the table of unlocks.</summary>
    public int id;
    public SceneObject objButton = null!;

    /// <summary>Only on the day it opens.</summary>
    public bool isShowOneTime;
}
