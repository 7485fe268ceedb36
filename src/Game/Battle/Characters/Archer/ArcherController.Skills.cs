/*
 * Starts the archer's skills and makes the shots that need more than a plain arrow.
 * ArcherSkillController.Play calls one method here for each cast; most go through Begin, whose
 * clip then shoots by its marks through ShootEvent. The rain runs as a coroutine beside its clip.
 * The slide combo has its own track and two parts, the second started when the slide clip
 * completes.
 */
namespace Game;

/// <summary>Her skills, as she plays them.</summary>
public partial class ArcherController
{
    /// <summary>Arrows of a rain come from here, and aim there.</summary>
    const float RainFrom = 10, RainTo = 4;
    static readonly Vector3 Down = new(0, 0, -90);

    public void PlaySkillArrowRain(SkillActive design)
    {
        Begin(ArcherSkillType.ArrowRain, design);
        ShootArrowRain();
    }

    public void ShootArrowRain() => Run(Rain(ObjectDataManager.Instance.statsSkillArrowRain));

    /// <summary>
    /// No arrow leaves yet: ChargeShot runs when the clip's "shoot_normal" mark finds this type
    /// set.
    /// </summary>
    public void PlaySkillChargeShot(SkillActive design) => Begin(ArcherSkillType.ChargeShot, design);

    public void PlaySkillMultiShot(SkillActive design)
    {
        Begin(ArcherSkillType.MultiShot, design);
        // The damage handed over is already the share of a single bullet.
        SceneObject.Make(multiShotController, null,
            copy => (copy.Place, copy.Turn) = (transformPosAnim.ScenePlace with { Z = Depth }, Object.SceneTurn))
            .Get<MultiShotController>()!.PlayMultiShot(this, archerSkills.damageSkillMultiShot.MagicDamage);
    }

    public void PlaySkillTyphoonBlow(SkillActive design) => Begin(ArcherSkillType.TyphoonBlow, design);

    public void PlaySkillSlideComboStart()
    {
        typeShoot = ArcherSkillType.SlideCombo;
        archerSkeletonController?.SetAnimSlide();
    }

    /// <summary>Wherever the slide has brought her, she springs up and shoots.</summary>
    public void PlaySkillSlideComboEnd()
    {
        if (archerSkeletonController is not { } skeleton) return;
        // The order matters: the slide is cleared, the hero is brought to where the clip carried
        // the body, and only then does the leap start from there.
        skeleton.ClearSlide();
        FollowBody();
        skeleton.SetAnimSlideEnd();
    }

    void Begin(ArcherSkillType type, SkillActive design)
    {
        // Set before the clip starts, since the clip's marks are read by it.
        typeShoot = type;
        archerSkeletonController?.SetAnimation(Tracks.Acts, design.NameAnimChar, false);
    }

    IEnumerator<Wait> Rain(StatsSkillArrowRain stats)
    {
        yield return Wait.Seconds(stats.TimeFirstShoot);
        // Place and direction are read once, after the first wait, so a hero who then walks or
        // turns doesn't drag the rain along.
        var from = transformPosAnim.ScenePlace.X;
        var way = flipChar ? -1 : 1;
        var depth = posToShoot!.ScenePlace.Z;
        for (var turn = 0; turn < stats.NumberTurn; turn++)
        {
            for (var i = 0; i < stats.NumberBullet; i++)
            {
                // Facing left from x = 10, with DistanceHero 2, StepDistance 0.5 and a random 4,
                // the arrow falls at 10 - (2 + 2) = 6.
                var x = from + (stats.DistanceHero + stats.StepDistance * RandNumber.Random(0, stats.SkillArea)) * way;
                var arrow = SmartPool.Spawn(normalBullet, new(x, RainFrom, depth), Down).Get<NormalBulletMovement>()!;
                arrow.SetController(this);
                Load(arrow.damageController, archerSkills.damageSkillArrowRain);
                arrow.Move(new(x, RainTo, depth));
                arrow.typeNormalBullet = TypeNormalBullet.ArrowRain;
                // One arrow a frame, so a turn of 6 arrows is spread over 6 frames before the
                // longer pause.
                yield return Wait.Frame;
            }
            yield return Wait.Seconds(stats.TimeStepShoot);
        }
    }

    void ChargeShot(SceneObject target)
    {
        var arrow = SceneObject.Make(chargeShotArrow, null,
            copy => (copy.Place, copy.Turn) = (posToShoot!.ScenePlace with { Z = Depth }, posToShoot.SceneTurn))
            .Get<ChargeShotMovement>()!;
        arrow.SetController(this);
        arrow.Move(target.ScenePlace);
        // The only skill arrow that may fell its target, which isDamageFall decides.
        Load(arrow.damageController, archerSkills.damageSkillChargeShot, isDamageFall);
        arrow.damageController.PushBack(ObjectDataManager.Instance.statsSkillChargeShot.DistancePushBack);
    }
}
