namespace Game;

/// <summary>The hero with the guns. What he shoots, and with which gun, goes by `typeShoot`; when, by the marks of his clips.</summary>
public partial class GunnerController : PlayerController
{
    /// <summary>The muzzle, which turns with the gun, and a point in front of it.</summary>
    public SceneObject posToShotNormal = null!, targetPosition = null!;
    public SceneObject normalBullet = null!, jetRocket = null!, slowBullet = null!;
    /// <summary>One object for all his flashes, smoke and blasts: a <see cref="BulletEffectController"/>.</summary>
    public SceneObject effectBullet = null!;

    /// <summary>A swap of guns and a shot of the laser hold him in his place.</summary>
    public bool isCanMove { get; set; } = true;
    public bool isChangeGun { get; set; }

    public AttackType typeShoot { get; set; } = AttackType.Normal;

    public GunnerSkillController gunnerSkills => (GunnerSkillController)skillController;
    public GunnerSkeletonController? gunnerSkeletonController => (GunnerSkeletonController?)skeletonController;
    public GunnerSoundController? gunnerSoundController => (GunnerSoundController?)soundController;

    protected internal override SkillController MakeSkills() => new GunnerSkillController();
    protected internal override PlayerSkeletonController MakeSkeleton(Figure figure, PlayerSkeletonView view) =>
        new GunnerSkeletonController(this, figure, (GunnerSkeletonView)view);
    protected internal override Attack MakeAttack(InputHandler input) => new GunnerAttack(input);
    protected internal override JumpAttack MakeJumpAttack(InputHandler input) => new GunnerJumpAttack(input);
    protected internal override NormalMove MakeNormalMove(InputHandler input) => new GunnerNormalMove(input);
    protected internal override SkillMove MakeSkillMove(InputHandler input) => new GunnerSkillMove(input);

    /// <summary>His shots ask for the passive skills themselves, each time they hit.</summary>
    protected override void UpdateDamagePassive(ref DamageAttack hit) => hit.canHurt = !inputHandler.isDash;
}
