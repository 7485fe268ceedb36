namespace Game;

/// A short-lived fighter that a hero has summoned.
public partial class PetController : BaseCharacterController
{
    public PlayerController? playerController;

    /// The damage factor of its current attack.
    public float reduceDamge;

    /// The factor counts for one hit, and never weakens.
    public override DamageAttack GetDamage(float bonusDamage)
    {
        var hit = base.GetDamage(bonusAttack);
        hit.characterController = this;
        hit.reduceDamage = Math.Max(1, reduceDamge);
        reduceDamge = 0;
        return hit;
    }

    public override void UpdateInfo() { }

    public override void UpdateCharacter(float deltaTime) { }
}
