namespace Game;

/// The camera of the battle.
public partial class ManagerStateCamera : SingletonMono<ManagerStateCamera>
{
    /// A light shake, for a heavy blow.
    public void AttackShake() { }
}
