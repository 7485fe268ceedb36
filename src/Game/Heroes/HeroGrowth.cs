using static Game.UtilityGame;

namespace Game;

/// <summary>What the selected hero can raise, as his record has it: his gear and his skill tree.</summary>
public sealed class HeroGrowth
{
    public HeroGrowth()
    {
        Skills = new SkillPlayer[MAX_SKILL];
        for (var index = 0; index < MAX_SKILL; index++) Skills[index] = new(index, Skills);
        ReadGear();
        ReadSkills();
    }

    public Dictionary<EquipmentType, EquipmentStat> Gear { get; } = new()
    {
        [EquipmentType.Weapon] = new Weapon(),
        [EquipmentType.Armor] = new Armor(),
        [EquipmentType.Ring] = new Ring(),
        [EquipmentType.Amulet] = new Armulet(),
    };

    /// <summary>By skill index.</summary>
    public SkillPlayer[] Skills { get; }

    static DataPlayer? Hero => Hub.currentDataPlayer;

    /// <summary>Something can be raised with the gold that the player has. Heroes on trial have no record.</summary>
    public bool CanRaiseGear => Hero != null && Gear.Values.Any(item => item.CanUpdate());
    public bool CanRaiseSkill => Hero != null && Array.Exists(Skills, static skill => skill is { IsAllowed: true, CanPayInGold: true });

    public void ReadGear()
    {
        if (Hero is not { } hero) return;
        Set(EquipmentType.Weapon, hero.itemWeapon);
        Set(EquipmentType.Armor, hero.itemArmor);
        Set(EquipmentType.Ring, hero.itemRing);
        Set(EquipmentType.Amulet, hero.itemVong);

        void Set(EquipmentType type, DataItemEUEquip item) => Gear[type].LevelEquip.SetLevel(item.level);
    }

    /// <summary>Reads the skills anew. Their objects stay, and so do the listeners.</summary>
    public void ReadSkills()
    {
        foreach (var skill in Skills) skill.Forget();
        if (Hero is not { } hero) return;
        foreach (var record in hero.skillData.Where(record => record.isEquip && record.indexSkill < MAX_SKILL).ToArray())
            Skills[record.indexSkill].UpdateInfo(true, record.IsSelectIndex, record.indexSelectLineSkill, record.level);
    }
}
