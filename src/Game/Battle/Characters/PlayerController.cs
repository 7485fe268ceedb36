namespace Game;

/// A hero in battle, steered by the player or by itself.
public partial class PlayerController : BaseCharacterController
{
    /// The opponent in a fight of heroes.
    public bool isEnemy;
    public bool isSkill;

    /// At the chest: pets and auras follow it.
    public SceneObject? heart;

    /// Flat damage that a skill grants.
    public float bonusAttackFromSkill;

    public StatPlayerController statPlayer => (StatPlayerController)stat;

    public override void UpdateInfo() => stat = new StatPlayerController(this);

    public override void UpdateCharacter(float deltaTime) { }
}
