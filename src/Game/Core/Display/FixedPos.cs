namespace Game;

/// <summary>Puts its object into the world where an anchor of the interface lies on the screen. Nothing uses it yet.</summary>
public sealed class FixedPos : Component
{
    const float UntilLaidOut = 0.2f;

    public Camera cameraUI = null!, cameraMain = null!;
    public SceneObject posShowPlayerUI = null!;

    protected override void OnStarted() => After(UntilLaidOut, Fix);

    void Fix()
    {
        var place = cameraMain.ToWorld(cameraUI.ToScreen(posShowPlayerUI.ScenePlace));
        Object.ScenePlace = new(place, Object.ScenePlace.Z);
    }
}
