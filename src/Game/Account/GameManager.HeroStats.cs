namespace Game;

public partial class GameManager
{
    /// Damage, defence and health of a hero with its gear, passive skills and rebirths, in whole numbers.
    public Dictionary<StatType, int> GetStatsByDataPlayerInGame(DataPlayerInGamePlay data)
    {
        var design = ObjectDataManager.Instance;
        var row = design.GetHeroDataLevel(data.h, data.l);
        var gear = design.equipmentCollection;
        var (attack, defence, health) = (new Worth(), new Worth(), new Worth());
        for (var i = 0; i + 1 < data.sl.Count; i += 2)
        {
            if (design.GetSkill<SkillPassive>(data.h, data.sl[i] / 100) is not { DataLevel.Count: > 0 } skill) continue;
            var level = skill.DataLevel[Math.Clamp(data.sl[i + 1], 0, skill.DataLevel.Count - 1)];
            attack.Learn(level.Attack, level.AttackPer);
            defence.Learn(level.Def, level.DefPer);
            health.Learn(level.Heath, level.HeathPer);
        }
        var rebirth = 1 + design.rebirthData.GetShare(data.lr, GodPassiveId.StatBonus);
        return new()
        {
            [StatType.PhysicalDamage] = attack.Of(rebirth * (row.Attack + gear.GetDataLevel(data.w).Attack)),
            [StatType.PhysicalDefense] = defence.Of(rebirth * (row.Def + gear.GetDataLevel(data.a).Defend)),
            [StatType.Health] = health.Of(rebirth * (row.HpMax + gear.GetDataLevel(data.r).Hp)),
        };
    }

    /// What skills make of one stat: an amount on top, and a factor on level and gear.
    struct Worth()
    {
        float flat, skills = 1;

        public void Learn(float amount, float share) => (flat, skills) = (flat + amount, skills + share);

        public readonly int Of(float levelAndGear) => (int)(flat + skills * levelAndGear);
    }
}
