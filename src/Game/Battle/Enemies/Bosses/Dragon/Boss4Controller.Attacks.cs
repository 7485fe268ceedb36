/*
 * Attack runs every frame but gets through only while canAttack is set, and clears it at once. For
 * bites and the common breath, Together picks the heads and sets canAttack again after a fixed
 * Beat; the smoke breath waits for FinishAttack instead. Each head goes to Rest when its clip
 * ends.
 */
namespace Game;

/// <summary>Several heads attack at once: from afar they breathe, from near they bite.</summary>
public partial class Boss4Controller
{
    const int countRandom = 2, Calm = 3;
    const float Beat = 4.5f;

    /// <summary>Before this point the hero is far.</summary>
    public SceneObject pointRange = null!;

    Boss4Child? currentChildAttack;
    bool canAttack;

    protected override void OnFrame(float dt) => Attack();

    public void Attack()
    {
        if (!canAttack || boss4ChildLife.Count == 0 || player is not { isDead: false } hero) return;
        canAttack = false;
        currentChildAttack = Any(boss4ChildLife);
        if (hero.positionX >= pointRange.ScenePlace.X)
        {
            if (boss4Arm.Count > 0) boss4Arm[RandNumber.Random(0, boss4Arm.Count)].Attack();
            Restart(ref course, MultiAttackBite());
        }
        else if (currentChildAttack != dragonSmoke) Restart(ref course, MultiAttackRange());
        else
        {
            // A head that falls in mid-attack sets canAttack early, so an older Together may still
            // be waiting and would allow another attack during the smoke.
            course?.Stop();
            attackSmokeCollder.On = true;
            dragonSmoke.AttackSmoke(FinishAttack);
        }
    }

    IEnumerator<Wait> MultiAttackRange() =>
        Together(boss4ChildLife.FindAll(head => head != dragonSmoke), head => head.AttackRangle(() => Rest(head)));

    /// <summary>
    /// A copy, because Together removes heads from the list it gets.
    /// </summary>
    IEnumerator<Wait> MultiAttackBite() => Together([.. boss4ChildLife], head => head.AttackBite(() => Rest(head)));

    IEnumerator<Wait> Together(List<Boss4Child> heads, Action<Boss4Child> attack)
    {
        // The upper bound is exclusive: five heads give 2 to 4 attackers, a single head gives 1.
        var many = RandNumber.Random(Math.Min(countRandom, heads.Count), Math.Max(countRandom, heads.Count));
        while (heads.Count > many) heads.Remove(Any(heads));
        heads.ForEach(attack);
        yield return Wait.Seconds(Beat);
        canAttack = true;
    }

    static Boss4Child Any(List<Boss4Child> heads) => heads[RandNumber.Random(0, heads.Count)];

    /// <summary>The smoke is out.</summary>
    public void FinishAttack()
    {
        attackSmokeCollder.On = false;
        if (currentChildAttack != null) Rest(currentChildAttack);
        canAttack = true;
    }

    /// <summary>After its attack a head keeps still, unless few are left.</summary>
    void Rest(Boss4Child head)
    {
        // A fallen head must stay down: Idle or Crazy would clear its death clip.
        if (!boss4ChildLife.Contains(head)) return;
        if (boss4ChildLife.Count < Calm) head.Crazy();
        else head.Idle();
    }
}
