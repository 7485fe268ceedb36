namespace Game;

/// A monster or boss in battle.
public partial class EnemyController : BaseCharacterController
{
    public bool isBoss, isSpecial;

    /// A part of a bigger monster, which takes its hits while it lives.
    public bool isChild;
    public EnemyController? controlerParent;

    /// Hits arrive at its parts.
    public bool useColliderChild;

    /// A strengthened one leaves images behind.
    public bool isUseGhost;

    /// Counts the hits, because it changes its ways after some.
    public bool conToChangeMode2;
    public int countHit;

    /// Sheds something when it is hit.
    public bool useChildSpawn;

    public override void UpdateInfo() { }

    public override void UpdateCharacter(float deltaTime) { }
}
