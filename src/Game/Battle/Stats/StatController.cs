namespace Game;

/// <summary>What a fighter fights with. Each kind of fighter has its own set, which fills all attributes.</summary>
public abstract class StatController(BaseCharacterController fighter)
{
    /// <summary>Runs the timers of the set.</summary>
    public StatHolder Holder { get; } =
        SceneObject.Make(new SceneObject("Stats").With(new StatHolder()), fighter.Object).Get<StatHolder>()!;

    public PhysicalDamage physicalDamage { get; set => field = Held(value); } = null!;
    public PhysicalDefense physicalDefense { get; set => field = Held(value); } = null!;
    public AttackSpeed attackSpeed { get; set => field = Held(value); } = null!;
    public MoveSpeed moveSpeed { get; set => field = Held(value); } = null!;
    public Critical critical { get; set => field = Held(value); } = null!;
    public CriticalRate criticalRate { get; set => field = Held(value); } = null!;
    public Health health { get; set => field = Held(value); } = null!;
    public MagicResistance magicResistance { get; set => field = Held(value); } = null!;

    /// <summary>Lets the attribute's bonuses run out.</summary>
    protected T Held<T>(T attribute) where T : Attribute
    {
        attribute.Holder = Holder;
        return attribute;
    }

    /// <summary>Ends all that the set has started.</summary>
    public virtual void End() => Holder.Object.Destroy();

    /// <summary>Back to the start of a life, and its end.</summary>
    public virtual void Reset() => gungnir.Reset();
    public virtual void Dead() => gungnir.Reset();

    /// <summary>Splinters of heroes' blows, in this fighter and from it.</summary>
    public Gungnir gungnir => field ??= new(fighter, Holder);

    /// <summary>Its hit on a hero has been resolved: the hero's crown takes a share of all its strength.</summary>
    public void OnAttackToPlayerController(PlayerController hero)
    {
        if (hero.statPlayer.ancientCrown is not { Enable: true } crown) return;
        crown.AddTo(physicalDamage);
        crown.AddTo(physicalDefense);
        crown.AddTo(health);
        crown.IncreaseStack();
    }

    /// <summary>Tells of its last hit, and perhaps of another fighter's by now.</summary>
    public TextHPLost? lostText;

    public void SetFullHp() => health.Hp = health.GetFinal();

    /// <summary>The numbers show at the anchor, also when the health can't change any more.</summary>
    public void ReduceHealth(float value, Vector3 anchor, bool isCrit, bool isBlow = true)
    {
        health.Minus(value);
        ManagerModeBase.Instance?.SetHpLostInMap(anchor, -value, isCrit, isOwn: fighter is PlayerController { isEnemy: false }, this, isBlow);
    }

    public void AddHealth(float value, Vector3 anchor)
    {
        health.Add(value);
        ManagerModeBase.Instance?.SetHpGainInMap(anchor, value);
    }

    public void ReducePercentHealth(float share, Vector3 anchor) => ReduceHealth(health.GetFinal() * share, anchor, false);
}
