namespace Game;

/// <summary>What the archer shoots now.</summary>
public enum ArcherSkillType
{
    None, Normal, AttackA, AttackC, AttackD,
    ArrowRain, ChargeShot, MultiShot, SlideCombo, TyphoonBlow, GodOfWind, ShootPower, SlideComboEnd,
}

/// <summary>The hero with the bow. The clips say by their marks when she shoots, and by their names how many arrows.</summary>
public partial class ArcherController : PlayerController
{
    /// <summary>Where single arrows leave, and a point in front of it. Both turn with the bow.</summary>
    public SceneObject posToShotNormal = null!, targetPosition = null!;
    /// <summary>Of volleys, in pairs: where an arrow leaves, and where it aims.</summary>
    public List<SceneObject> listPosShootCombo = [];
    /// <summary>One object for all her flashes and smoke: an <see cref="ArrowEffectController"/>.</summary>
    public SceneObject effectBullet = null!;
    public SceneObject normalBullet = null!, chargeShotArrow = null!, multiShotController = null!;
    /// <summary>They belong to her, and hide again when their clips are over.</summary>
    public ArrowEffectController effectTransformWeaponPower = null!, effectTransformWeaponExpo = null!, effectSlideComboStart = null!,
        effectSlideComboMiddle = null!;

    public ArcherSkillType typeShoot { get; set; } = ArcherSkillType.Normal;

    public ArcherSkillController archerSkills => (ArcherSkillController)skillController;
    public ArcherSkeletonController? archerSkeletonController => (ArcherSkeletonController?)skeletonController;
    public ArcherSoundController? archerSoundController => (ArcherSoundController?)soundController;

    protected internal override SkillController MakeSkills() => new ArcherSkillController();
    protected internal override PlayerSkeletonController MakeSkeleton(Figure figure, PlayerSkeletonView view) =>
        new ArcherSkeletonController(this, figure, (ArcherSkeletonView)view);

    /// <summary>Her arrows ask for the passive skills themselves, each time they hit.</summary>
    protected override void UpdateDamagePassive(ref DamageAttack hit) => hit.canHurt = !inputHandler.isDash;
}
