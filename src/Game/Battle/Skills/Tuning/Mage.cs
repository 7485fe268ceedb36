namespace Game;

public sealed class StatsSkillFireSpirit : StatsSkill
{
    public float duration = 5;
    public float distance = 8;
    /// Seconds between its shots.
    public float timeStep = 1;
    /// The share of passive magic damage that it adds.
    public float reduceDamage = 0.1f;
    /// Seconds between the sparks of one shot, from and to.
    public Vector2 deltaTime => new(0.03f, 0.07f);
}

public sealed class StatsSkillEarthSpirit : StatsSkill
{
    public float timeStun = 3;
}

public sealed class StatsSkillWindSpirit : StatsSkill
{
    public float duration = 5;
    [Column("bonusSpeed")] public float bonusMoveSpeed = 0.3f;
    [Column("timeBonus")] public float timeBonusSpeed = 10;
    public float slow = 0.5f;
    /// Seconds between two blows.
    [Column("timeStep")] public float timeCoolDownGiveDamage = 0.5f;
    /// The share of passive magic damage that it adds.
    public float reduceDamage = 0.3f;
}

public sealed class StatsSkillBlackHole : StatsSkill
{
    public float speedPull, duration;
    /// Seconds between two blows.
    [Column("timeStep")] public float timeCoolDownGiveDamage = 0.5f;
    /// The share of passive magic damage that it adds.
    public float reduceDamage = 0.2f;
}
