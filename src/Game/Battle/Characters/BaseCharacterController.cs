namespace Game;

/// What every fighter of a battle has: heroes, monsters and pets.
public abstract partial class BaseCharacterController : Component
{
    public TypeCharacter typePlayer;
    public TypeAttack typeAttack;
    /// The hero's, monster's or pet's id.
    public int id;
    public string nameChar = "";

    /// Clips that every fighter has; without one for being dazed it just stands.
    public string a_idle = "", a_run = "", a_die = "", a_stun = "";

    /// The mark of a clip that shakes the ground.
    public string e_equake = "";

    /// Where numbers and drops appear.
    public SceneObject? posShowLostHp;
    /// Where the stars of a dazed fighter circle.
    public SceneObject? posStun;
    /// What attackers aim at.
    public List<SceneObject> posAttacks = [];

    /// Its hit box, on while an attack sets the pace of its clips.
    public SceneObject? rootCollider;

    /// The overlay of a hit, with the state "Hurt".
    public Motion? animGetHurt;
    public PlayEffectByFrame? playEffectByFrame;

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

    /// The drawing and its clips. Monsters have theirs on a child, turned around.
    public Figure? skeletonAnimation => field ??= Object.Below<Figure>(hidden: true);
    public Body? rigitBody => field ??= Get<Body>();
    public SkeletonController? skeletonController => field ??= SkeletonController.GetInstance(this);
    public CharacterSoundController? soundController => field ??= Get<CharacterSoundController>();

    public virtual bool CanHurt { get; set; }

    /// The same, had it not just been hurt.
    public virtual bool CanHurtNoInvicialTime => CanHurt;

    public float positionX => Object?.ScenePlace.X ?? 1;
    public float positionY => Object?.ScenePlace.Y ?? 1;

    /// What an attacker aims at now, and where it is.
    public SceneObject AimedAt => posAttacks.Count > 0 ? posAttacks[RandNumber.Random(0, posAttacks.Count)] : animGetHurt?.Object ?? posShowLostHp ?? Object;
    public Vector3 PosTargetAttack => AimedAt.ScenePlace;

    public CharacterLevel Level => field ??= InitLevel();

    /// What the fighter is worth at each level, in each of its states.
    public DataLevelConfig? dataLevelConfig;

    /// The rows of its first state, until they are set.
    public virtual List<DataLevel> dataLevel
    {
        get => field.Count > 0 ? field : dataLevelConfig?.dataState[0].dataLevel ?? [];
        set;
    } = [];

    protected virtual CharacterLevel InitLevel() => new() { ListDataLevel = dataLevel };

    /// Loads the fighter's stats.
    public abstract void UpdateInfo();

    /// One frame of the battle.
    public abstract void UpdateCharacter(float deltaTime);
}
