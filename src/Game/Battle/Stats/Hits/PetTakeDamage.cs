namespace Game;

/// <summary>Nothing hurts a battle pet.</summary>
public class PetTakeDamage(BaseCharacterController pet) : TakeDamage(pet)
{
    protected override void DoAction(DamageAttack hit) { }
}
