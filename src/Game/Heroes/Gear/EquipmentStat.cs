using static Game.UtilityGame;

namespace Game;

/// <summary>A piece of gear that the selected hero wears: its level, what it is worth, and what the next level costs.</summary>
public abstract partial class EquipmentStat
{
    /// <summary>Each fifth level is a new piece, the others polish it.</summary>
    const int EachPiece = 5;

    const int Gold = (int)TypeResourcesValue.Gold, Soul = (int)TypeResourcesValue.Soul;

    protected EquipmentStat(EquipmentType kind, StatType type)
    {
        Kind = kind;
        Type = type;
        LevelEquip.OnLevelChange.Add(OnLevelUp);
        Resources.AddResource(Gold, 0);
        Resources.AddResource(Soul, 0);
    }

    public EquipmentType Kind { get; }
    public StatType Type { get; }
    public LevelBase LevelEquip { get; } = new() { LevelMax = MAX_EQUIPMENT_LEVEL };
    public ResourceCollection Resources { get; } = new();

    /// <summary>What it gives now, and after the next step.</summary>
    public Stat Stat { get; } = new Bonus(0, 0, 0);
    public Stat StatsNext { get; } = new Bonus(0, 0, 0);

    /// <summary>The look at this level.</summary>
    public int IconId { get; private set; }

    /// <summary>Told after each change, when all of it is up to date.</summary>
    public readonly Notice<EquipmentStat> updateUI = new();

    static EquipmentCollection Table => ObjectDataManager.Instance.equipmentCollection;

    /// <summary>One more level is allowed, and can be paid now.</summary>
    public bool CanUpdate() => CanGrow(1);

    public bool IsNewSince(int level) => (LevelEquip.Lv + 1) / EachPiece > (level + 1) / EachPiece;

    /// <summary>What a level gives of this kind.</summary>
    protected abstract float Worth(EquipmentDataLevel row);

    /// <summary>The gear as the hero's record has it, and its level in the list of heroes.</summary>
    protected abstract void Write(DataPlayer hero, DataCreatePlayerInfo slot, int level);

    void OnLevelUp(LevelBase sender, LevelChangeEventArgs args)
    {
        var row = Table.GetDataLevel(args.NewLevel);
        var isLast = args.NewLevel >= MAX_EQUIPMENT_LEVEL;
        Resources.UpdateResource(Gold, isLast ? 0 : row.PriceGold);
        Resources.UpdateResource(Soul, isLast ? 0 : row.PriceSoul);
        Stat.BaseValue = Worth(row);
        StatsNext.BaseValue = Worth(Table.GetDataLevel(LevelAfter(1)));
        IconId = row.IconId;
        if (Hub is { currentDataPlayer: { } hero } hub)
            Write(hero, hub.GetDataCreatePlayerInfo(), args.NewLevel);
        updateUI.Send(this);
    }
}

public sealed class Weapon() : EquipmentStat(EquipmentType.Weapon, StatType.PhysicalDamage)
{
    protected override float Worth(EquipmentDataLevel row) => row.Attack;
    protected override void Write(DataPlayer hero, DataCreatePlayerInfo slot, int level) => slot.LvWeapon = hero.itemWeapon.level = level;
}

public sealed class Armor() : EquipmentStat(EquipmentType.Armor, StatType.PhysicalDefense)
{
    protected override float Worth(EquipmentDataLevel row) => row.Defend;
    protected override void Write(DataPlayer hero, DataCreatePlayerInfo slot, int level) => slot.LvArmor = hero.itemArmor.level = level;
}

public sealed class Ring() : EquipmentStat(EquipmentType.Ring, StatType.Health)
{
    protected override float Worth(EquipmentDataLevel row) => row.Hp;
    protected override void Write(DataPlayer hero, DataCreatePlayerInfo slot, int level) => slot.LvRing = hero.itemRing.level = level;
}

/// <summary>The amulet.</summary>
public sealed class Armulet() : EquipmentStat(EquipmentType.Amulet, StatType.CritRate)
{
    protected override float Worth(EquipmentDataLevel row) => row.Critical;
    protected override void Write(DataPlayer hero, DataCreatePlayerInfo slot, int level) => slot.LvVong = hero.itemVong.level = level;
}
