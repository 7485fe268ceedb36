/*
 * Init makes the given fighter the characterController of each venom box; LeftBehind handles
 * appearing, staying and leaving.
 */
namespace Game;

/// <summary>Acid on the ground.</summary>
public class EffectAxitBoss6 : LeftBehind
{
    protected override float timeEnd => 3;

    public List<VenomSwampDamageController> venomSwampDamageController = [];

    public void Init(EnemyController fighter)
    {
        foreach (var box in venomSwampDamageController) box.characterController = fighter;
    }
}
