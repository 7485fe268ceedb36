using static Game.ResourcesFolderPath;

namespace Game;

public partial class ObjectDataManager
{
    public SkillCollection skillCollection => Table(ref field, static from => from.LoadSkillCollection());
    public StatsSkillBigBang statsSkillBigBang => Table(ref field, static from => from.LoadStatsSkillBigBang());
    public StatsSkillComboShoot statsSkillComboShoot => Table(ref field, static from => from.LoadStatsSkillComboShoot());
    public StatsSkillMegaBomb statsSkillMegaBomb => Table(ref field, static from => from.LoadStatsSkillMegaBomb());
    public StatsSkillFlameThrower statsSkillFlameThrower => Table(ref field, static from => from.LoadStatsSkillFlameThrower());
    public StatsSkillArrowRain statsSkillArrowRain => Table(ref field, static from => from.LoadStatsSkillArrowRain());
    public StatsSkillChargeShot statsSkillChargeShot => Table(ref field, static from => from.LoadStatsSkillChargeShot());
    public StatsSkillMultiShot statsSkillMultiShot { get; } = new();
    public StatsSkillSlideCombo statsSkillSlideCombo { get; } = new();
    public StatsSkillFireSpirit statsSkillFireSpirit => Table(ref field, static from => from.LoadStatsSkillFireSpirit());
    public StatsSkillEarthSpirit statsSkillEarthSpirit => Table(ref field, static from => from.LoadStatsSkillEarthSpirit());
    public StatsSkillBlackHole statsSkillBlackHole => Table(ref field, static from => from.LoadStatsSkillBlackHole());
    public StatsSkillWindSpirit statsSkillWindSpirit => Table(ref field, static from => from.LoadStatsSkillWindSpirit());
}

public sealed partial class LoadResourceController
{
    public StatsSkillBigBang? LoadStatsSkillBigBang() => Load<StatsSkillBigBang>(FORDER_PLAYER, "SkillNv3/Nv3-BigBang");
    public StatsSkillComboShoot? LoadStatsSkillComboShoot() => Load<StatsSkillComboShoot>(FORDER_PLAYER, "SkillNv3/Nv3-ComboShoot");
    public StatsSkillMegaBomb? LoadStatsSkillMegaBomb() => Load<StatsSkillMegaBomb>(FORDER_PLAYER, "SkillNv3/Nv3-MegaBomb");
    public StatsSkillFlameThrower? LoadStatsSkillFlameThrower() => Load<StatsSkillFlameThrower>(FORDER_PLAYER, "SkillNv3/Nv3-FlameThrower");
    public StatsSkillArrowRain? LoadStatsSkillArrowRain() => Load<StatsSkillArrowRain>(FORDER_PLAYER, "SkillNv4/Nv4-ArrowRain");
    public StatsSkillChargeShot? LoadStatsSkillChargeShot() => Load<StatsSkillChargeShot>(FORDER_PLAYER, "SkillNv4/Nv4-ChargeShot");
    public StatsSkillTyphoonBlow? LoadStatsSkillTyphoonBlow() => Load<StatsSkillTyphoonBlow>(FORDER_PLAYER, "SkillNv4/Nv4-TyphoonBlow");
    public StatsSkillFireSpirit? LoadStatsSkillFireSpirit() => Load<StatsSkillFireSpirit>(FORDER_PLAYER, "SkillNv5/Nv5-FireSpirit");
    public StatsSkillEarthSpirit? LoadStatsSkillEarthSpirit() => Load<StatsSkillEarthSpirit>(FORDER_PLAYER, "SkillNv5/Nv5-EarthSpirit");
    public StatsSkillBlackHole? LoadStatsSkillBlackHole() => Load<StatsSkillBlackHole>(FORDER_PLAYER, "SkillNv5/Nv5-BlackHole");
    public StatsSkillWindSpirit? LoadStatsSkillWindSpirit() => Load<StatsSkillWindSpirit>(FORDER_PLAYER, "SkillNv5/Nv5-WindSpirit");
    public SkillCollection? LoadSkillCollection() => Load<SkillCollection>(FORDER_SKILL, "SkillCollection");
}
