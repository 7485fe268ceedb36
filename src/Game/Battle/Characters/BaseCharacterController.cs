namespace Game;

/// What every fighter of a battle has: heroes, monsters and pets.
public abstract partial class BaseCharacterController : Component
{
    public TypeCharacter typePlayer;
    public TypeAttack typeAttack;
    /// The hero's, monster's or pet's id.
    public int id;

    /// Where numbers and drops appear.
    public SceneObject? posShowLostHp;

    /// The damage of the running skill.
    public float attackMagic = 1;
    /// Its hits knock monsters down.
    public bool isDamageFall;

    public bool isAttack, isDead, isControl, isStun;

    /// What buffs add to attack, defence and the two speeds.
    public float bonusAttack, bonusDef, bonusSpeed, bonusSpeedAtk;

    /// Factors on the damage it deals: of the current attack, and of a curse.
    public float reduceDamage = 1, redureAttack = 1;

    /// Replaced whenever the fighter's data is loaded; the old set ends then.
    public StatController stat
    {
        get;
        set
        {
            if (field != value) field?.End();
            field = value;
        }
    } = null!;

    public virtual bool CanHurt { get; set; }

    /// Loads the fighter's stats.
    public abstract void UpdateInfo();

    /// One frame of the battle.
    public abstract void UpdateCharacter(float deltaTime);

    /// The only way into death.
    public virtual void OnDead() => isDead = true;
}
