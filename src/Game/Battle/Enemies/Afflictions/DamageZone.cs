/*
 * Calls Hurt on the hero in beats of one second while he stays in contact. OnTouch remembers him
 * and starts the beat; leaving the zone or hiding it forgets him and stops it. Subclasses decide
 * the harm in Hurt and take the damage from Hit, since GetDamage yields nothing here.
 */
namespace Game;

/// <summary>Does something to the hero each second that he stands in it.</summary>
public abstract class DamageZone : DamageController
{
    const float Beat = 1;

    PlayerController? inside;

    protected override void OnTouch(Shape own, Shape other)
    {
        if (other.Tag != PlayerController.TagPlayer || other.Object.Get<PlayerController>() is not { } hero) return;
        inside = hero;
        // Cancelled first, so that a second touch restarts the beat instead of adding another.
        Cancel(GiveDamagePlayer);
        Every(0, Beat, GiveDamagePlayer);
    }

    protected override void OnTouchEnd(Shape own, Shape other)
    {
        if (other.Tag == PlayerController.TagPlayer) Leave();
    }

    protected override void OnHidden() => Leave();

    void Leave()
    {
        inside = null;
        Cancel(GiveDamagePlayer);
    }

    void GiveDamagePlayer()
    {
        if (inside.IsAlive() && !inside.isDead) Hurt(inside);
    }

    protected abstract void Hurt(PlayerController hero);

    /// <summary>Touching it is no hit yet.</summary>
    public override DamageAttack GetDamage() => default;

    protected DamageAttack Hit() => base.GetDamage();
}

/// <summary>A swamp: it poisons him anew.</summary>
public class VenomSwampDamageController : DamageZone
{
    const float Lasts = 5;

    protected override void Hurt(PlayerController hero)
    {
        var hit = Hit();
        hit.isSkill = true;
        // Poison that already runs is only set back to 5 seconds and keeps the damage of its first
        // hit.
        Affliction.Of<SkillVenomSwamp>(hero).StartGiveDamage(hit, Lasts);
    }
}

/// <summary>A breath: it strikes him.</summary>
public class FireBoss5DamageController : DamageZone
{
    protected override void Hurt(PlayerController hero)
    {
        if (hero.CanHurt) hero.TakeDamageCharacter(Hit());
    }
}
