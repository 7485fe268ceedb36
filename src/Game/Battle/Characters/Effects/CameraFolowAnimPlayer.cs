namespace Game;

/// <summary>Some clips carry the body away from the hero: meanwhile the camera follows the body.</summary>
public class CameraFolowAnimPlayer : Component
{
    public PlayerController playerController = null!;

    /// <summary>Clips whose start, and whose end, change whom it follows.</summary>
    public List<string> animStart = [], animEnd = [];

    protected override void OnStarted()
    {
        // In the menu a hero only shows his skills.
        if (ManagerStateCamera.IsNull) return;
        playerController.skeletonAnimation?.Began.Add(this, Follow);
        playerController.skeletonAnimation?.Ended.Add(this, Return);
    }

    void Follow(TrackEntry entry)
    {
        if (animStart.Contains(entry.Clip)) ManagerStateCamera.Instance.SetTarget(playerController.transformPosAnim);
    }

    void Return(TrackEntry entry)
    {
        if (animEnd.Contains(entry.Clip)) ManagerStateCamera.Instance.SetPlayerTarget();
    }
}
