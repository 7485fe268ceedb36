namespace Content;

/// <summary>Lets a place where monsters appear follow the view: else whoever has run ahead waits for them on an empty road.</summary>
sealed class KeepingUp : Component
{
    /// <summary>How far inside of the view's left edge it stays at least; below 0 outside.</summary>
    public float Inside;

    float first;

    protected override void OnStarted() => first = Object.ScenePlace.X;

    protected override void OnFrame(float dt) =>
        Object.ScenePlace = Object.ScenePlace with { X = Math.Max(first, ManagerStateCamera.Instance.LeftOfView + Inside) };
}
