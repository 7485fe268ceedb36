namespace Game;

/// <summary>Where the hero stands, seen from the interface.</summary>
public sealed partial class ControlUIMainMenu
{
    public Camera cameraMain = null!;
    public SceneObject posShowPlayer = null!;

    /// <summary>Puts the place in the world below the one that the interface keeps for him.</summary>
    public void CaculatePosShowPlayer()
    {
        var place = cameraMain.Object.ScenePlace + controlUIPlayer.posShowPlayerUI.ScenePlace * cameraMain.HalfHeight;
        posShowPlayer.ScenePlace = new(place.X, place.Y - Feet, posShowPlayer.ScenePlace.Z);
    }
}
