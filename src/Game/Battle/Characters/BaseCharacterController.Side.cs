namespace Game;

/// <summary>Whose he is, where heroes fight each other.</summary>
public partial class BaseCharacterController
{
    /// <summary>Shown on those who fight for the player, and on those against him.</summary>
    public SceneObject? playerTag, rivalTag;

    protected void ShowSide(bool isRival)
    {
        var isTold = ModeManager.Instance.IsFightingMode;
        playerTag?.On = isTold && !isRival;
        rivalTag?.On = isTold && isRival;
    }

    protected void HideSide()
    {
        playerTag?.On = false;
        rivalTag?.On = false;
    }
}
