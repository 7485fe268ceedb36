/*
 * Turns the marks of the boss's clips into deeds: leaving effects, jumping to the hero, spawning
 * young and switching whether she can be hurt. Admits ties two of her attacks to her health. When
 * she only passes, BeginPassing starts Hang, which plays her time on the thread and then takes her
 * out of the battle, while PassThrough keeps her from being hurt.
 */
namespace Game;

/// <summary>A spider: the worse she fares, the more she weaves.</summary>
public class BossAI6 : RovingBossAI
{
    /// <summary>The shares of health below which she does so.</summary>
    const float conditionHpSpiderSilk = 0.6f, conditionHpSpiderNest = 0.8f;

    /// <summary>How long she hangs there when she only passes, and until she is out of sight.</summary>
    const float Hangs = 5, Leaves = 2;

    const int FewestChildren = 4, MostChildren = 6, NearestChild = 2, FurthestChild = 6;

    /// <summary>On her thread, when she only passes.</summary>
    public string a_isSpeciallStart = "", a_isSpeciallIdle = "", a_isSpeciallEnd = "";
    /// <summary>The marks of her clips.</summary>
    public string e_Axit = "", e_SpiderSilk = "", e_targetPlayer = "", e_spawnChild = "", e_ShowBox = "", e_HideBox = "";

    /// <summary>
    /// At -1 the index matches no attack, so health holds none back.
    /// </summary>
    public int indexSpiderSilk = -1, indexSpiderNest = -1;

    /// <summary>Carry an <see cref="EffectAxitBoss6"/> and an <see cref="EffectSpiderSilk"/>.</summary>
    public SceneObject effectAxit = null!, effectSpiderSilk = null!;

    protected override void HandleEvent(TrackEntry entry, string mark)
    {
        if (mark == e_Axit)
        {
            Log.Info($"e_Axit{entry.Track}");
            Leave(effectAxit).Get<EffectAxitBoss6>()!.Init(controller);
        }
        else if (mark == e_SpiderSilk)
        {
            Log.Info($"e_SpiderSilk{entry.Track}");
            Leave(effectSpiderSilk);
        }
        else if (mark == e_targetPlayer) JumpToHero();
        else if (mark == e_spawnChild) Run(SpawnChild());
        else if (mark == e_HideBox) controller.CanHurt = false;
        else if (mark == e_ShowBox) controller.CanHurt = true;
    }

    /// <summary>
    /// Takes over her place, turn and scale, but doesn't tie the effect to her: it stays where she
    /// was.
    /// </summary>
    SceneObject Leave(SceneObject template)
    {
        var left = SmartPool.Spawn(template, controller.Object.ScenePlace, controller.Object.SceneTurn);
        left.Scale = controller.Object.Scale;
        return left;
    }

    void JumpToHero()
    {
        if (Hero is not { } hero || ManagerStateCamera.IsNull) return;
        var camera = ManagerStateCamera.Instance;
        // Kept between the gates, even if the hero stands beyond them. Only X changes, so she
        // keeps her height and depth.
        var x = Math.Clamp(hero.transformPosAnim.ScenePlace.X, camera.posLeftGate, camera.posRightGate);
        controller.SetPosition(controller.Object.ScenePlace with { X = x });
    }

    /// <summary>Her young appear one after another in front of her.</summary>
    public IEnumerator<Wait> SpawnChild()
    {
        var children = RandNumber.Random(FewestChildren, MostChildren);
        var brood = controller.childSpawn!;
        brood.levelChild = controller.Level.Lv;
        // Young without level data of their own take their mother's.
        if (!ObjectDataManager.Instance.dataLevelConfigPVE.ContainsKey(brood.idChild))
        {
            Log.Error("spider child null data level config");
            brood.dataLevelOfParent = controller.dataLevelConfig;
        }
        // Her death is checked before each one, so no more appear once she is dead.
        for (var i = 0; i < children && !controller.isDead; i++)
        {
            // Unmirrored she faces left, so ahead of her is the negative side.
            var ahead = RandNumber.Random(NearestChild, FurthestChild) * (controller.Object.Mirrored ? 1 : -1);
            controller.SpawnChildEnemy(controller.Object.ScenePlace + new Vector3(ahead, 0, 0));
            // The pauses share out one second: 4 young come 0.25 seconds apart.
            yield return Wait.Seconds(1f / children);
        }
    }

    protected override int Pick(int attacks)
    {
        // The clip that hid her may have been broken off.
        controller.CanHurt = true;
        // Done with each choice of an attack, since a clip broken off after e_HideBox never
        // reaches e_ShowBox and would leave her beyond harm.
        return base.Pick(attacks);
    }

    protected override bool Admits(int attack)
    {
        var health = controller.stat.health.GetPercent();
        // Other attacks pass freely. At 0.7 of her health the nest is admitted and the silk isn't;
        // at 0.5 both are.
        return (attack != indexSpiderSilk || health <= conditionHpSpiderSilk)
            && (attack != indexSpiderNest || health <= conditionHpSpiderNest);
    }

    protected override void BeginPassing() => Run(Hang());

    IEnumerator<Wait> Hang()
    {
        var camera = ManagerStateCamera.Instance;
        var middle = (camera.posLeftGate + camera.posRightGate) / 2 + RandNumber.Random(-1, 1);
        controller.SetPosition(controller.Object.ScenePlace with { X = middle, Y = controller.flyHeight });
        // She hangs in one place, so no walking or running is set.
        controller.typeMoveChar = TypeMove.None;
        figure.Play(0, a_isSpeciallStart);
        figure.Queue(0, a_isSpeciallIdle, loop: true);
        yield return Wait.Seconds(Hangs);
        figure.Play(0, a_isSpeciallEnd);
        yield return Wait.Seconds(Leaves);
        // Reached after 5 + 2 seconds. It has to come last, as it ends her passing in place of the
        // run across the field that RunThrough makes.
        controller.BossDie();
    }

    /// <summary>
    /// Repeated each frame, so that a mark such as e_ShowBox can't leave her open to blows. Hang
    /// does the rest.
    /// </summary>
    protected override void PassThrough() => controller.CanHurt = false;
}
