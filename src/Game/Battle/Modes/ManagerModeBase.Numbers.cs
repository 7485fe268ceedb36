namespace Game;

/// What fighters show through the battle manager.
public partial class ManagerModeBase
{
    /// Flashes the screen: the player's hero was hit.
    public void GetHurtPlayer() { }

    public void SetHpLostInMap(Vector3 place, float damage, bool isCrit) { }

    public void SetHpGainInMap(Vector3 place, float heal) { }
}
