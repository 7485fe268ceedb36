namespace Game;

/// <summary>A hero in battle, steered by the player or by itself.</summary>
public partial class PlayerController : BaseCharacterController
{
    /// <summary>The opponent in a fight of heroes.</summary>
    public bool isEnemy;

    /// <summary>How near a target must be, and how near is too near, for the automatic play.</summary>
    public float rangeAttack = 20, innerRangeAttack = 0.55f;

    /// <summary>The trees by which it plays itself: against monsters, and those to draw from against heroes.</summary>
    public Kelvo.AI.AIState? startStatePVE;
    public List<Kelvo.AI.AIState> startStatePVPs = [];

    /// <summary>The foot point of the ground check.</summary>
    public SceneObject? checkGround;
    /// <summary>Follows the body, which a dash carries ahead of the hero.</summary>
    public SceneObject transformPosAnim = null!;
    /// <summary>The chest, which pets and some effects follow.</summary>
    public SceneObject? heart;
    /// <summary>Appears with the hero.</summary>
    public SceneObject? effectStart;

    /// <summary>What skills send out, by the number that the skill names.</summary>
    public List<SceneObject> listObjectSkill = [];
    /// <summary>Attacks during which the hero doesn't turn.</summary>
    public List<string> animLockFlip = [];

    /// <summary>The battle runs for this hero.</summary>
    public bool isPlaying;
    /// <summary>A skill plays; one that goes on for a while is steered meanwhile.</summary>
    public bool isSkill, isSkillLoop;
    public int skillIndexUsed;
    public bool isFreeze;

    /// <summary>What a skill grants, beside the potions: damage, and quicker attacks.</summary>
    public float bonusAttackFromSkill, bonusSpeedFromSkill;

    public float QuickerAttacks => bonusSpeedAtk + bonusSpeedFromSkill;

    /// <summary>Told where the hero has turned: true is left.</summary>
    public readonly Notice<bool> onFlipPlayer = new();

    public StatPlayerController statPlayer => (StatPlayerController)stat;
    public PlayerSkeletonController? playerSkeletonController => (PlayerSkeletonController?)skeletonController;
    public PlayerSoundController? playerSoundController => soundController as PlayerSoundController;
    public InputHandler inputHandler => field ??= new(this);
    public AutoPlayerController autoController => field ??= AutoPlayerController.GetInstance(this);
    public SkillController skillController => field ??= SkillController.GetInstance(this);
    public PlayerBuffController buffController => field ??= new(this);
    public SkinPlayer? SkinController => Get<SkinPlayer>();

    /// <summary>The images that a fast hero leaves behind.</summary>
    public Ghost? skeletonGhost => skeletonAnimation?.Ghost;
    public Colour ghostDashColor = Colour.White;

    public void StartGhost(Colour colour)
    {
        if (skeletonGhost is { } ghost) (ghost.On, ghost.Colour) = (true, InSide(colour));
    }

    /// <summary>A hero who is quickened keeps its images.</summary>
    public void EndGhost()
    {
        if (skeletonGhost is not { } ghost) return;
        if (bonusSpeed > 0 || QuickerAttacks > 0) ghost.Colour = InSide(ghostSpeedColor);
        else ghost.On = false;
    }

    public Vector2 Velocity
    {
        get => rigitBody?.Velocity ?? default;
        set { if (rigitBody != null) rigitBody.Velocity = value; }
    }

    /// <summary>The sound of the current attack.</summary>
    public void PlayActionSound(Sound? sound) => soundController?.PlayAudioFileGeneral(sound, false);

    protected override void OnCreated()
    {
        isInfluencedByEnvironment = true;
        ClearColorObject();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        ShowHitBox(false);
        this.When<EnemyController>(EventID.PlayerAttackNormalEnemy, OnPlayerAttackNormalEnemy);
        this.When(EventID.KillEnemy, OnKillEnemy);
    }
}
