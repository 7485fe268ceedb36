namespace Game;

/// <summary>What all that one skill sends out deals, as it was last cast.</summary>
public class SkillDamageMagic
{
    public float MagicDamage { get; set; }
}
