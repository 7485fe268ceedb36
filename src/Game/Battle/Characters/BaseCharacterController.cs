namespace Game;

/// <summary>What every fighter of a battle has: heroes, monsters and pets.</summary>
public abstract partial class BaseCharacterController : Component
{
    public TypeCharacter typePlayer;
    public TypeAttack typeAttack;
    /// <summary>The hero's, monster's or pet's id.</summary>
    public int id;
    public string nameChar = "";

    /// <summary>Clips that every fighter has; without one for being dazed it just stands.</summary>
    public string a_idle = "", a_run = "", a_die = "", a_stun = "";

    /// <summary>The mark of a clip that shakes the ground.</summary>
    public string e_equake = "";

    /// <summary>Where numbers and drops appear.</summary>
    public SceneObject? posShowLostHp;
    /// <summary>Where the stars of a dazed fighter circle.</summary>
    public SceneObject? posStun;
    /// <summary>What attackers aim at.</summary>
    public List<SceneObject> posAttacks = [];

    /// <summary>Its hit box, on while an attack sets the pace of its clips.</summary>
    public SceneObject? rootCollider;

    /// <summary>The overlay of a hit, with the state "Hurt".</summary>
    public Motion? animGetHurt;
    public PlayEffectByFrame? playEffectByFrame;

    /// <summary>The damage of the running skill.</summary>
    public float attackMagic = 1;
    /// <summary>Its hits knock monsters down.</summary>
    public bool isDamageFall;

    public bool isAttack, isDead, isControl, isStun;

    /// <summary>What buffs add to attack, defence and the two speeds.</summary>
    public float bonusAttack, bonusDef, bonusSpeed, bonusSpeedAtk;

    /// <summary>Factors on the damage it deals: of the current attack, and of a curse.</summary>
    public float reduceDamage = 1, redureAttack = 1;

    /// <summary>Replaced whenever the fighter's data is loaded; the old set ends then.</summary>
    public StatController stat
    {
        get;
        set
        {
            if (field != value) field?.End();
            field = value;
        }
    } = null!;

    /// <summary>The drawing and its clips. Monsters have theirs on a child, turned around.</summary>
    public Figure? skeletonAnimation => field ??= Object.Below<Figure>(hidden: true);
    public Body? rigitBody => field ??= Get<Body>();
    public SkeletonController? skeletonController => field ??= SkeletonController.GetInstance(this);
    public CharacterSoundController? soundController => field ??= Get<CharacterSoundController>();

    public virtual bool CanHurt { get; set; }

    /// <summary>Whether it can be hurt, leaving aside a time in which an item protects it.</summary>
    public virtual bool CanHurtNoInvicialTime => CanHurt;

    public float positionX => Object?.ScenePlace.X ?? 1;
    public float positionY => Object?.ScenePlace.Y ?? 1;

    /// <summary>What an attacker aims at now, and where it is.</summary>
    public SceneObject AimedAt =>
        posAttacks.Count > 0 ? posAttacks[RandNumber.Random(0, posAttacks.Count)] : animGetHurt?.Object ?? posShowLostHp ?? Object;
    public Vector3 PosTargetAttack => AimedAt.ScenePlace;

    public CharacterLevel Level => field ??= InitLevel();

    /// <summary>What the fighter is worth at each level, in each of its states.</summary>
    public DataLevelConfig? dataLevelConfig;

    /// <summary>The rows of its first state, until they are set.</summary>
    public virtual List<DataLevel> dataLevel
    {
        get => field.Count > 0 ? field : dataLevelConfig?.dataState[0].dataLevel ?? [];
        set;
    } = [];

    protected virtual CharacterLevel InitLevel() => new() { ListDataLevel = dataLevel };

    /// <summary>Loads the fighter's stats.</summary>
    public abstract void UpdateInfo();

    /// <summary>One frame of the battle.</summary>
    public abstract void UpdateCharacter(float deltaTime);
}
