/*
 * Switches two particle objects: ChangeWind turns one on and the other off, StopWind turns both
 * off.
 */
namespace Game;

/// <summary>What one sees of the wind.</summary>
public class ControlWindInGame : Component
{
    public SceneObject particleLeft = null!, particleRight = null!;

    public void ChangeWind(bool isLeft) => (particleLeft.On, particleRight.On) = (isLeft, !isLeft);

    public void StopWind() => particleLeft.On = particleRight.On = false;
}
