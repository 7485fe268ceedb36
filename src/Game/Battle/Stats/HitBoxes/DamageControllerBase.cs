namespace Game;

/// <summary>Makes the shape on its object a hit box: whoever is touched by it asks for the hit.</summary>
public abstract class DamageControllerBase : Component
{
    public TypeCharacter typePlayer;

    /// <summary>Who strikes.</summary>
    public BaseCharacterController? characterController;

    /// <summary>The hit, new for each victim.</summary>
    public abstract DamageAttack GetDamage();
}
