/*
 * Holds the numbers of three skills, one table each. StatsSkill.LoadData reads the first row of a
 * table and fills the object from it, with the Column attributes naming the source of each
 * property, so callers can read the values but not set them.
 */
namespace Game;

[Table("Player/SkillNv3/Nv3-ComboShoot")]
public sealed class StatsSkillComboShoot : StatsSkill
{
    /// <summary>
    /// The table calls this time, so the string must match the table, not the property.
    /// </summary>
    [field: Column("time")] public float Duration { get; private set; }
    [field: Column("speed")] public float Speed { get; private set; }
    [field: Column("numberBullet")] public int NumberBullet { get; private set; }
}

[Table("Player/SkillNv3/Nv3-FlameThrower")]
public sealed class StatsSkillFlameThrower : StatsSkill
{
    [field: Column("time")] public float Duration { get; private set; }
    [field: Column("speed")] public float Speed { get; private set; }
}

[Table("Player/SkillNv3/Nv3-MegaBomb")]
public sealed class StatsSkillMegaBomb : StatsSkill
{
    [field: Column("timeDelayToFindEnemy")] public float TimeDelayToFindEnemy { get; private set; }
    [field: Column("timeDelayToExplode")] public float TimeDelayToExplode { get; private set; }
    [field: Column("timeMoveToCircle")] public float TimeMoveToCircle { get; private set; }
    [field: Column("timeMoveToTarget")] public float TimeMoveToTarget { get; private set; }
    /// <summary>Degrees a second.</summary>
    [field: Column("circleSpeed")] public float CircleSpeed { get; private set; }
}
