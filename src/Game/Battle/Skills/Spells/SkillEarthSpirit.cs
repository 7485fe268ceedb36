/*
 * Two spells that strike with the box which StrikingSpell opens and loads with damage in Init. The
 * earth spirit also listens for touches while it is shown and stuns those it meets; the other adds
 * only its own damage.
 */
namespace Game;

/// <summary>Rises from the ground under them, and leaves them dazed.</summary>
public class SkillEarthSpirit : StrikingSpell
{
    Subscription? triggerEnter;

    protected override SkillDamageMagic Damage => mage.mageSkills.damageSkillEarthSpirit;

    protected override void OnShown() => triggerEnter = reach.Touched.Add(Daze);

    protected override void OnHidden() => triggerEnter?.Dispose();

    void Daze(Shape own, Shape other)
    {
        // Bosses and pets are not stunned.
        if (FighterOf(other) is { } fighter && fighter != mage && fighter is not (PetController or EnemyController { isBoss: true }))
            fighter.Stun(ObjectDataManager.Instance.statsSkillEarthSpirit.timeStun);
    }
}

/// <summary>All spirits at once.</summary>
public class SkillChaos : StrikingSpell
{
    protected override SkillDamageMagic Damage => mage.mageSkills.damageSkillChaos;
}
