namespace Game;

/// <summary>What a hero's items do in a fight, besides raising his attributes. Without its item, an effect rests.</summary>
public partial class StatPlayerController
{
    readonly List<IItemEffect> effects = [];

    /// <summary>He lives, and the battle isn't over for him.</summary>
    public bool IsFighting { get; private set; }

    // Health in a beat.
    public AddHealthLoopTime addHealthLoopTime => field ??= Held(Lived(new AddHealthLoopTime(hero)));
    public PlayerReduceTimeHealthLoop playerReduceTimeHealthLoop => field ??= Held(Lived(new PlayerReduceTimeHealthLoop(hero)));
    public ReduceEnemyHealthLoopTime maskOfSevenSins => field ??= Held(Lived(new ReduceEnemyHealthLoopTime(hero)));
    public CursedDoll cursedDoll => field ??= Held(Lived(new CursedDoll(hero)));
    public BlackAcid blackAcid => field ??= Held(Lived(new BlackAcid(hero)));
    public HpToDamageLoop hpToDamageLoop => field ??= Held(Lived(new PlayerHpToDamageLoop(hero)));

    // What blows put into whoever they strike.
    public TimeBleed katana { get; } = new(hero);
    public AddStatOneTime oneTimeReduceDefensePlayerEnemy { get; } = new();
    public AddStatOneTime oneTimeReduceAttackPlayerEnemy { get; } = new();
    public TimeAddStatStackCount chaosgloves => field ??= Lived(new TimeAddStatStackCount());
    public MaskOfEnvy maskOfEnvy { get; } = new(hero);
    public MaskOfEnvy maskOfLust { get; } = new(hero);
    public RateAttackStun rateAttackStun { get; } = new();
    public OneTimeHealthToDamage excalibur => field ??= Held(new OneTimeHealthToDamage(hero));

    /// <summary>The same once more, which no blow sets off.</summary>
    public OneTimeHealthToDamage brick => field ??= Held(new OneTimeHealthToDamage(hero));

    // What those lose who hit the hero.
    public TimeAddStatStackCount ancientCrown => field ??= Lived(new TimeAddStatStackCount());
    public SnowFlower snowFlower { get; } = new();

    // What blows and time do for the hero.
    public AddAllStatsStackCount maskOfGreed => field ??= Lived(new AddAllStatsStackCount(hero));
    public AddAllStatsStackCount pandoraBox => field ??= Lived(new AddAllStatsStackCount(hero));
    public AddAllStatsStackCountTime trishul => field ??= Lived(new AddAllStatsStackCountTime(hero));
    public HolyGrail holyGrail => field ??= Lived(new HolyGrail(hero));
    public AttackSpeedTime griffinFeather => field ??= Held(new AttackSpeedTime(hero));
    public RatePercentPhysicalDamage crossbow => field ??= Lived(new RatePercentPhysicalDamage(hero));
    public ComboHit comboHit => field ??= Lived(new ComboHit(hero));
    public TheLastBullet theLastBullet => field ??= Held(Lived(new TheLastBullet()));
    public PhilosopherStone philosopherStone => field ??= Held(new PhilosopherStone(hero));
    public DoubleDash doubleDash => field ??= Lived(new DoubleDash(hero));

    // What falls onto the battlefield, and who comes.
    public AddHealthGold addHealthGold => field ??= Held(new AddHealthGold(hero));
    public DropGold dropGold => field ??= Held(new DropGold());
    public DropItem dropItem => field ??= Lived(new DropItem(hero));
    public DropRateMaterial dropRateMaterial { get; } = new();
    public Summoner summoner => field ??= Lived(new Summoner(hero));
    public DongSonDrum? dongSonDrum { get; private set; }

    PlayerPhysicalDamage Strength => (PlayerPhysicalDamage)physicalDamage;
    DodgeAttack Dodge => (DodgeAttack)(dodgeAttack ??= Held(Lived(new DodgeAttack(hero))));
    BlockDamage Block => (BlockDamage)(blockDamage ??= Held(new BlockDamage(hero)));

    T Lived<T>(T effect) where T : IItemEffect
    {
        effects.Add(effect);
        return effect;
    }

    /// <summary>The hero enters the battle, or comes back into it.</summary>
    public override void Reset()
    {
        if (IsFighting) Dead();
        IsFighting = true;
        for (var i = 0; i < effects.Count; i++) effects[i].Begin();
    }

    /// <summary>The hero is dead, or the battle over: what his items had begun ends, on him and around him.</summary>
    public override void Dead()
    {
        base.Dead();
        IsFighting = false;
        Holder.EndAll();
        // Some are made when something asks for them.
        for (var i = 0; i < effects.Count; i++) effects[i].End();
    }

    public void AddToAll(Bonus bonus)
    {
        physicalDamage.AddBonus(bonus);
        physicalDefense.AddBonus(bonus);
        health.AddBonus(bonus);
    }

    public void RemoveFromAll(Bonus bonus)
    {
        physicalDamage.RemoveBonus(bonus);
        physicalDefense.RemoveBonus(bonus);
        health.RemoveBonus(bonus);
    }
}
