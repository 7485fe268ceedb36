namespace Game;

/// <summary>The lever waits beyond the picture: arrows lead back to it.</summary>
public sealed class LeverWay : Component
{
    public SceneObject left = null!, right = null!;

    protected override void OnFrame(float dt)
    {
        var (lever, view) = (((ManagerTrickMode)ManagerModeBase.Instance).boxSpinMap, ManagerStateCamera.Instance);
        Reveal.Switch(left, lever.IsActive && lever.GetPosition().X < view.LeftOfView);
        Reveal.Switch(right, lever.IsActive && lever.GetPosition().X > view.RightOfView);
    }
}
