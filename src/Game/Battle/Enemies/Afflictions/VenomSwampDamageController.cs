/*
 * Poisons the hero in beats of one second from his touch until he leaves or the swamp is hidden.
 * Each beat renews SkillVenomSwamp, which does the actual harm and outlasts his stay.
 */
namespace Game;

/// <summary>Whoever stands in a swamp is poisoned anew each second.</summary>
public class VenomSwampDamageController : DamageController
{
    const float Lasts = 5, Beat = 1;

    PlayerController? inside;

    protected override void OnTouch(Shape own, Shape other)
    {
        if (other.Tag != "Player" || other.Object.Get<PlayerController>() is not { } hero) return;
        inside = hero;
        // Without this a repeated touch would leave two beats running.
        Cancel(GiveDamagePlayer);
        Every(0, Beat, GiveDamagePlayer);
    }

    protected override void OnTouchEnd(Shape own, Shape other)
    {
        if (other.Tag == "Player") Leave();
    }

    protected override void OnHidden() => Leave();

    void Leave()
    {
        inside = null;
        Cancel(GiveDamagePlayer);
    }

    void GiveDamagePlayer()
    {
        if (!inside.IsAlive() || inside.isDead) return;
        var hit = GetDamage();
        hit.isSkill = true;
        // Renewing sets the time left to 5 seconds again; it doesn't add to it.
        GiveDamageOnTime.Of<SkillVenomSwamp>(inside).StartGiveDamage(hit, Lasts);
    }
}
