namespace Game;

/// <summary>A blow of the hero that he has only set off: it hits like so many of his own.</summary>
public class LitByHero : Component
{
    public float blows = 12;

    protected override void OnShown()
    {
        if (ManagerModeBase.Instance?.mController is not { } hero || Get<ShooterDamageController>() is not { } box) return;
        box.characterController = hero;
        box.SetDamage(hero.stat.physicalDamage.GetFinal() * blows, 1, isSkillDamage: false, isCrit: false, crit: 1, canFall: true);
    }
}
