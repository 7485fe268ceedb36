namespace Game;

/// A hero in battle, steered by the player or by itself.
public partial class PlayerController : BaseCharacterController
{
    /// The opponent in a fight of heroes.
    public bool isEnemy;

    /// How near a target must be, and how near is too near, for the automatic play.
    public float rangeAttack = 20, innerRangeAttack = 0.55f;

    /// The trees by which it plays itself: against monsters, and those to draw from against heroes.
    public Kelvo.AI.AIState? startStatePVE;
    public List<Kelvo.AI.AIState> startStatePVPs = [];

    /// The foot point of the ground check.
    public SceneObject? checkGround;
    /// Follows the body, which a dash carries ahead of the hero.
    public SceneObject transformPosAnim = null!;
    /// The chest, which pets and some effects follow.
    public SceneObject? heart;
    /// Marks the player's own hero in fights of heroes.
    public SceneObject? playerTag;
    /// Appears with the hero.
    public SceneObject? effectStart;

    /// What skills send out, by the number that the skill names.
    public List<SceneObject> listObjectSkill = [];
    /// Attacks during which the hero doesn't turn.
    public List<string> animLockFlip = [];

    /// The battle runs for this hero.
    public bool isPlaying;
    /// A skill plays; one that goes on for a while is steered meanwhile.
    public bool isSkill, isSkillLoop;
    public int skillIndexUsed;
    public bool isFreeze;

    /// Flat damage that a skill grants.
    public float bonusAttackFromSkill;

    /// Told where the hero has turned: true is left.
    public readonly Notice<bool> onFlipPlayer = new();

    public StatPlayerController statPlayer => (StatPlayerController)stat;
    public PlayerSkeletonController? playerSkeletonController => (PlayerSkeletonController?)skeletonController;
    public PlayerSoundController? playerSoundController => soundController as PlayerSoundController;
    public InputHandler inputHandler => field ??= new(this);
    public AutoPlayerController autoController => field ??= AutoPlayerController.GetInstance(this);
    public SkillController skillController => field ??= SkillController.GetInstance(this);
    public PlayerBuffController buffController => field ??= new(this);
    public SkinPlayer? SkinController => Get<SkinPlayer>();

    /// The images that a fast hero leaves behind.
    public Ghost? skeletonGhost => skeletonAnimation?.Ghost;
    public Colour ghostDashColor = Colour.White;

    public void StartGhost(Colour colour)
    {
        if (skeletonGhost is { } ghost) (ghost.On, ghost.Colour) = (true, colour);
    }

    /// A hero who is quickened keeps its images.
    public void EndGhost()
    {
        if (skeletonGhost is not { } ghost) return;
        if (bonusSpeed > 0 || bonusSpeedAtk > 0) ghost.Colour = ghostSpeedColor;
        else ghost.On = false;
    }

    public Vector2 Velocity
    {
        get => rigitBody?.Velocity ?? default;
        set { if (rigitBody != null) rigitBody.Velocity = value; }
    }

    /// The sound of the current attack.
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
        this.RegisterListener(EventID.PlayerAttackNormalEnemy, (_, monster) => OnPlayerAttackNormalEnemy((EnemyController)monster!));
        this.RegisterListener(EventID.KillEnemy, (_, _) => OnKillEnemy());
    }
}
