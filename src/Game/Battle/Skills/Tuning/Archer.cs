namespace Game;

[Table("Player/SkillNv4/Nv4-ChargeShot")]
public sealed class StatsSkillChargeShot : StatsSkill
{
    [field: Column("distancePushBack")] public float DistancePushBack { get; private set; }
}

public sealed class StatsSkillMultiShot
{
    public int NumberBullet => 7;
}

public sealed class StatsSkillSlideCombo
{
    /// <summary>Share of the damage that the last shot deals.</summary>
    public float RateLastShot => 0.75f;
    /// <summary>Divides the damage of the slide.</summary>
    public float SlideDamage => 2;
}
