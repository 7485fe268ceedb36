/*
 * Keeps itself in the battle's listHurtingGround while it is shown, and on a touch by the hero's
 * body deals damage worth a 0.05 share of health, provided he can be hurt then.
 */
namespace Game;

/// <summary>Ground that hurts the hero at each step onto it.</summary>
public class DamageControllerTrapMap5 : Component
{
    const float Share = 0.05f;

    protected override void OnShown() => ManagerModeBase.Instance?.listHurtingGround.Add(this);
    protected override void OnHidden() => ManagerModeBase.Instance?.listHurtingGround.Remove(this);

    protected override void OnTouch(Shape own, Shape other)
    {
        if (other.Tag == PlayerController.TagPlayer && other.Object.Above<PlayerController>() is { CanHurt: true } hero)
            hero.TakeDamageCharacter(DamageAttack.OfHealth(hero, Share));
    }
}
