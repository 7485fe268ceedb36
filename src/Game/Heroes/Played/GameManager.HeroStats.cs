/*
 * Works out a hero's damage, defence and health from his level, gear, passive skills, pet,
 * accessories and rebirths. The GetHeroStat overloads narrow down to one that packs a record with
 * StrengthOf, and GetStatsByDataPlayerInGame does the sum. It gathers bonuses in one Worth for
 * each stat, first from skills, then from pet and accessories, and at the end applies each to the
 * level row plus the gear. A missing slot or record gives null.
 */
namespace Game;

/// <summary>What a hero is worth in battle.</summary>
public partial class GameManager
{
    /// <summary>Of the hero that is played.</summary>
    public Dictionary<StatType, int>? GetHeroStat() =>
        GetHeroStat(selectedHeroId, currentDataPlayer, GetAccessoryIdAndLevelEquipped(selectedSlotIndex));

    /// <summary>Of the hero at this place in the camp.</summary>
    public Dictionary<StatType, int>? GetHeroStat(int place) =>
        SlotAt(place) is { } slot ? GetHeroStat(slot.idPlayer, GetDataPlayer(place), GetAccessoryIdAndLevelEquipped(place)) : null;

    /// <summary>Accessories as pairs of id and level.</summary>
    public Dictionary<StatType, int>? GetHeroStat(int heroId, DataPlayer? dataPlayer, List<int> listAccessories) =>
        dataPlayer == null ? null : GetStatsByDataPlayerInGame(StrengthOf(heroId, dataPlayer, listAccessories));

    /// <summary>Damage, defence and health with all that the hero has on, in whole numbers.</summary>
    /// <param name="betweenHeroes">As they hold in a fight against another hero.</param>
    public Dictionary<StatType, int> GetStatsByDataPlayerInGame(DataPlayerInGamePlay data, bool betweenHeroes = false)
    {
        var design = ObjectDataManager.Instance;
        var row = design.GetHeroDataLevel(data.h, data.l);
        var gear = design.equipmentCollection;
        Worth attack = new(), defence = new(), health = new();
        // The list holds pairs of skill id and level; a last number without a partner is passed
        // over.
        for (var i = 0; i + 1 < data.sl.Count; i += 2)
        {
            // The id without its last two digits is the place in the hero's tree: 305 gives 3. A
            // skill that isn't passive or has no levels adds nothing.
            if (design.GetSkill<SkillPassive>(data.h, data.sl[i] / 100) is not { DataLevel.Count: > 0 } skill) continue;
            // A level beyond the table counts as its last: with five rows, 9 reads row 4.
            var level = skill.DataLevel[Math.Clamp(data.sl[i + 1], 0, skill.DataLevel.Count - 1)];
            attack.Learn(level.Attack, level.AttackPer);
            defence.Learn(level.Def, level.DefPer);
            health.Learn(level.Heath, level.HeathPer);
        }
        // A pet's properties are read at level 0. The place serves only the log, and -1 marks the
        // pet.
        if (data.ps > 0) Wear(design.GetPetSuportData(data.ps)?.listIdsPropertype ?? [], level: 0, place: -1);
        for (var i = 0; i + 1 < data.al.Count; i += 2)
            if (data.al[i] >= 0) Wear(AccessoriesHelper.GetAccessoryData(data.al[i]).listIdsPropertype, data.al[i + 1], i + 1);

        // Rebirths raise level and gear alone, not the flat amounts: a share of 0.25 makes the
        // factor 1.25.
        var rebirth = 1 + design.rebirthData.GetShare(data.lr, GodPassiveId.StatBonus);
        return new()
        {
            [StatType.PhysicalDamage] = attack.Of(rebirth * (row.Attack + gear.GetDataLevel(data.w).Attack)),
            [StatType.PhysicalDefense] = defence.Of(rebirth * (row.Def + gear.GetDataLevel(data.a).Defend)),
            [StatType.Health] = health.Of(rebirth * (row.HpMax + gear.GetDataLevel(data.r).Hp)),
        };

        void Wear(List<int> properties, int level, int place)
        {
            foreach (var id in properties)
            {
                var property = AccessoriesHelper.GetPropertyData(id);
                var measure = betweenHeroes ? property.betweenHeroes : 1;
                if (property.statType == StatType.PhysicalDamage) attack.Wear(property, level, place, measure);
                if (property.statType == StatType.PhysicalDefense) defence.Wear(property, level, place, measure);
                if (property.statType == StatType.Health) health.Wear(property, level, place, measure);
            }
        }
    }

    /// <summary>What skills and items make of one stat: an amount on top, and factors on level and gear.</summary>
    struct Worth()
    {
        /// <summary>
        /// Both factors start at 1 and shares are added to them, so two of 0.25 make 1.5, not
        /// 1.5625. Create it with new(): a default value would have factors of 0 and lose level and
        /// gear.
        /// </summary>
        float flat, skills = 1, items = 1;

        public void Learn(float amount, float share) => (flat, skills) = (flat + amount, skills + share);

        public void Wear(PropertyData property, int level, int place, float measure)
        {
            var value = property.value;
            if (property.valuePerLevel is { Count: > 0 } values)
            {
                var known = (uint)level < (uint)values.Count;
                if (!known) Log.Error($"Level is over: {place}");
                // A table of values by level replaces the plain value; a level outside it is
                // logged and counts as 0.
                value = known ? values[level] : 0;
            }
            if (property.isNormal) flat += value * measure;
            else items += value * measure;
        }

        /// <summary>
        /// Flat 10, skills 1.25, items 1.5 and a base of 100 make 197.5, and the cast cuts it to
        /// 197.
        /// </summary>
        public readonly int Of(float levelAndGear) => (int)(flat + skills * items * levelAndGear);
    }
}
