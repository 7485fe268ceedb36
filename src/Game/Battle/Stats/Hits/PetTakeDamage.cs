namespace Game;

/// Nothing hurts a battle pet.
public class PetTakeDamage(BaseCharacterController pet) : TakeDamage(pet)
{
    protected override void DoAction(DamageAttack hit) { }
}
