namespace Game;

[Table("Player/SkillNv5/Nv5-FireSpirit")]
public sealed class StatsSkillFireSpirit : StatsSkill
{
    public float duration = 5;
    public float distance = 8;
    /// <summary>Seconds between its shots.</summary>
    public float timeStep = 1;
    /// <summary>The share of passive magic damage that it adds.</summary>
    public float reduceDamage = 0.1f;
    /// <summary>Seconds between the sparks of one shot, from and to.</summary>
    public Vector2 deltaTime => new(0.03f, 0.07f);
}

[Table("Player/SkillNv5/Nv5-EarthSpirit")]
public sealed class StatsSkillEarthSpirit : StatsSkill
{
    public float timeStun = 3;
}

[Table("Player/SkillNv5/Nv5-WindSpirit")]
public sealed class StatsSkillWindSpirit : StatsSkill
{
    public float duration = 5;
    [Column("bonusSpeed")] public float bonusMoveSpeed = 0.3f;
    [Column("timeBonus")] public float timeBonusSpeed = 10;
    public float slow = 0.5f;
    /// <summary>Seconds between two blows.</summary>
    [Column("timeStep")] public float timeCoolDownGiveDamage = 0.5f;
    /// <summary>The share of passive magic damage that it adds.</summary>
    public float reduceDamage = 0.3f;
}

[Table("Player/SkillNv5/Nv5-BlackHole")]
public sealed class StatsSkillBlackHole : StatsSkill
{
    public float speedPull, duration;
    /// <summary>Seconds between two blows.</summary>
    [Column("timeStep")] public float timeCoolDownGiveDamage = 0.5f;
    /// <summary>The share of passive magic damage that it adds.</summary>
    public float reduceDamage = 0.2f;
}
