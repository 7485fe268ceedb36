namespace Game;

/// <summary>Shots that come down in a row before the hero.</summary>
public abstract class StatsSkillVolley : StatsSkill
{
    [field: Column("numberBullet")] public int NumberBullet { get; private set; }
    /// <summary>How many places a shot may come down at.</summary>
    [field: Column("skillArea")] public int SkillArea { get; private set; }
    [field: Column("posBulletRain")] public float PosBulletRain { get; private set; }
    /// <summary>From the hero to the first place, then from place to place.</summary>
    [field: Column("distanceHero")] public float DistanceHero { get; private set; }
    [field: Column("stepDistance")] public float StepDistance { get; private set; }
    [field: Column("timeFirstShoot")] public float TimeFirstShoot { get; private set; }
    [field: Column("timeStepShoot")] public float TimeStepShoot { get; private set; }
}

[Table("Player/SkillNv4/Nv4-ArrowRain")]
public sealed class StatsSkillArrowRain : StatsSkillVolley
{
    public int NumberTurn => 3;
}

/// <summary>Nothing uses it yet.</summary>
[Table("Player/SkillNv4/Nv4-TyphoonBlow")]
public sealed class StatsSkillTyphoonBlow : StatsSkillVolley
{
    public int NumberTurn => 3;
}

[Table("Player/SkillNv3/Nv3-BigBang")]
public sealed class StatsSkillBigBang : StatsSkillVolley
{
    [field: Column("slow")] public float RatioSpeed { get; private set; }
    [field: Column("slowDuration")] public float DurationSlow { get; private set; }
}
