/*
 * Gives the battle code its skill tables through properties of ObjectDataManager. Most of them go
 * through Table, which gets a place to keep the result and a way to load it. The loading methods
 * are in LoadResourceController below, each a call of Load with the type of its table. A new
 * loaded table therefore needs two members, one in each class.
 */
namespace Game;

public partial class ObjectDataManager
{
    /// <summary>
    /// Here field is the property's own hidden store, handed over by reference so that Table can
    /// fill it. The static lambda captures nothing; it gets the loader as its argument.
    /// </summary>
    public SkillCollection skillCollection => Table(ref field, static from => from.LoadSkillCollection());
    public StatsSkillBigBang statsSkillBigBang => Table(ref field, static from => from.LoadStatsSkillBigBang());
    public StatsSkillComboShoot statsSkillComboShoot => Table(ref field, static from => from.LoadStatsSkillComboShoot());
    public StatsSkillMegaBomb statsSkillMegaBomb => Table(ref field, static from => from.LoadStatsSkillMegaBomb());
    public StatsSkillFlameThrower statsSkillFlameThrower => Table(ref field, static from => from.LoadStatsSkillFlameThrower());
    public StatsSkillArrowRain statsSkillArrowRain => Table(ref field, static from => from.LoadStatsSkillArrowRain());
    public StatsSkillChargeShot statsSkillChargeShot => Table(ref field, static from => from.LoadStatsSkillChargeShot());
    /// <summary>
    /// This and the next come from no resource: they are made with the manager and hold whatever
    /// their classes set by default. To tune them, change the class.
    /// </summary>
    public StatsSkillMultiShot statsSkillMultiShot { get; } = new();
    public StatsSkillSlideCombo statsSkillSlideCombo { get; } = new();
    public StatsSkillFireSpirit statsSkillFireSpirit => Table(ref field, static from => from.LoadStatsSkillFireSpirit());
    public StatsSkillEarthSpirit statsSkillEarthSpirit => Table(ref field, static from => from.LoadStatsSkillEarthSpirit());
    public StatsSkillBlackHole statsSkillBlackHole => Table(ref field, static from => from.LoadStatsSkillBlackHole());
    public StatsSkillWindSpirit statsSkillWindSpirit => Table(ref field, static from => from.LoadStatsSkillWindSpirit());
}

public sealed partial class LoadResourceController
{
    /// <summary>
    /// No path or name is given, so the type argument alone tells Load what is wanted. The result
    /// may be null, while the properties above promise a value, so Table stands between the two.
    /// </summary>
    public StatsSkillBigBang? LoadStatsSkillBigBang() => Load<StatsSkillBigBang>();
    public StatsSkillComboShoot? LoadStatsSkillComboShoot() => Load<StatsSkillComboShoot>();
    public StatsSkillMegaBomb? LoadStatsSkillMegaBomb() => Load<StatsSkillMegaBomb>();
    public StatsSkillFlameThrower? LoadStatsSkillFlameThrower() => Load<StatsSkillFlameThrower>();
    public StatsSkillArrowRain? LoadStatsSkillArrowRain() => Load<StatsSkillArrowRain>();
    public StatsSkillChargeShot? LoadStatsSkillChargeShot() => Load<StatsSkillChargeShot>();
    public StatsSkillTyphoonBlow? LoadStatsSkillTyphoonBlow() => Load<StatsSkillTyphoonBlow>();
    public StatsSkillFireSpirit? LoadStatsSkillFireSpirit() => Load<StatsSkillFireSpirit>();
    public StatsSkillEarthSpirit? LoadStatsSkillEarthSpirit() => Load<StatsSkillEarthSpirit>();
    public StatsSkillBlackHole? LoadStatsSkillBlackHole() => Load<StatsSkillBlackHole>();
    public StatsSkillWindSpirit? LoadStatsSkillWindSpirit() => Load<StatsSkillWindSpirit>();
    /// <summary>
    /// Holds the definitions in which SetSkill looks up each learned skill by its type name.
    /// </summary>
    public SkillCollection? LoadSkillCollection() => Load<SkillCollection>();
}
