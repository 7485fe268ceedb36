/*
 * Plants trees level with the golem, in two ways that both go through Grow. Each frame compares
 * its x with lastMovePos and plants a small one after enough way. The mark e_AttackTree plants one
 * at the hero's x, and its damage box gets the golem as its owner.
 */
namespace Game;

/// <summary>Trees grow where it walks, and where the hero stands when it strikes the ground.</summary>
public class GolemTree : Component
{
    const float Stride = 0.4f, Standing = 0.01f, Smallest = 0.3f, Biggest = 0.8f;

    public EnemyController controller = null!;
    public SceneObject treeSmall = null!;
    /// <summary>Has a <see cref="DamageController"/> below it.</summary>
    public SceneObject treeAttack = null!;
    public string e_AttackTree = "";

    public float lastMovePos { get; private set; }

    protected override void OnCreated() => controller.skeletonAnimation!.Marked.Add(this, Strike);

    /// <summary>
    /// Measures from the present place, so a golem shown anew elsewhere grows no tree for the
    /// distance between.
    /// </summary>
    protected override void OnShown() => lastMovePos = controller.positionX;

    protected override void OnFrame(float dt)
    {
        if (controller.isDead || MathF.Abs(controller.positionX - lastMovePos) <= Stride) return;
        // In the air lastMovePos stays as it was, so a leap of 3 units gives one tree on landing,
        // not a row. Without a body the speed counts as 0.
        if (MathF.Abs(controller.rigitBody?.Velocity.Y ?? 0) >= Standing) return;
        lastMovePos = controller.positionX;
        Grow(treeSmall, lastMovePos, RandNumber.Random(Smallest, Biggest));
    }

    void Strike(TrackEntry entry, string mark)
    {
        if (mark != e_AttackTree || ManagerModeBase.Instance?.GetPlayer() is not { } hero) return;
        var tree = Grow(treeAttack, hero.transformPosAnim.ScenePlace.X, 1);
        if (tree.Below<DamageController>(hidden: true) is { } box) box.characterController = controller;
    }

    SceneObject Grow(SceneObject template, float x, float size)
    {
        var tree = SmartPool.Spawn(template, controller.Object.ScenePlace with { X = x }, controller.Object.SceneTurn);
        // Set outright from the golem's scale, so a reused tree doesn't keep its former size.
        tree.Scale = controller.Object.Scale * size;
        return tree;
    }
}
