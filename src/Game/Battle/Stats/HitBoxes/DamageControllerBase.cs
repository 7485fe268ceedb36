namespace Game;

/// Makes the shape on its object a hit box: whoever is touched by it asks for the hit.
public abstract class DamageControllerBase : Component
{
    public TypeCharacter typePlayer;

    /// Who strikes.
    public BaseCharacterController? characterController;

    /// The hit, new for each victim.
    public abstract DamageAttack GetDamage();
}
