namespace Content;

/// <summary>The key on the pause button. During a lesson the same key skips it.</summary>
public sealed class PauseKey : Component
{
    public SceneObject cap = null!;

    protected override void OnFrame(float dt) => cap.On = TutorialUiManager.Instance is not { isPlaying: true };
}
