namespace Game;

/// <summary>Where the hero stands, seen from the interface.</summary>
public sealed partial class ControlUIMainMenu
{
    public Camera cameraMain = null!;
    public SceneObject posShowPlayer = null!;

    /// <summary>Moves the hero's place in the world to where the interface leaves room for him.</summary>
    public void CaculatePosShowPlayer()
    {
        var place = cameraMain.Object.ScenePlace + controlUIPlayer.posShowPlayerUI.ScenePlace * cameraMain.HalfHeight;
        posShowPlayer.ScenePlace = new(place.X, place.Y - Feet, posShowPlayer.ScenePlace.Z);
    }
}
