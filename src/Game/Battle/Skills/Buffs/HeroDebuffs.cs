/*
 * Holds what harms a hero: confusion, a fruit that turns bitter, and a curse on his blows. They
 * run on the timer of Buff, but the fruit uses its end as a beginning: Remove starts a second
 * routine that bites.
 */
namespace Game;

/// <summary>Left is right and right is left.</summary>
public class PlayerDebuffStuning : BuffStuning
{
    static readonly Vector3 AboveHead = new(0, 2, 0);

    protected override float Bonus => 0;

    public override void Add(float bonus)
    {
        isEffecting = true;
        ShowEffect(AboveHead);
    }

    public override void Remove() => ClearEffect();

    public override void ClearEffect()
    {
        // IsConfused reads this flag, so it falls together with the picture.
        isEffecting = false;
        base.ClearEffect();
    }
}

/// <summary>A sweet fruit: it heals at once, and takes more afterwards. It never kills.</summary>
public class PlayerBuffPoison : BuffPoison
{
    const float Sweetness = 0.3f, UntilBitter = 1, Bite = 0.05f, Beat = 1;
    /// <summary>
    /// Eight bites of 0.05 make 0.4, against the 0.3 healed at first.
    /// </summary>
    const int Bites = 8;

    Routine? bites;

    protected override float Bonus => Sweetness;

    protected override float Lasts => UntilBitter;

    public override void Add(float bonus)
    {
        ShowEffect();
        control.AddHealth(control.stat.health.GetFinal() * bonus);
    }

    /// <summary>
    /// Called after UntilBitter, or earlier when a new fruit ends the old one.
    /// </summary>
    public override void Remove() => Restart(ref bites, IRemove());

    IEnumerator<Wait> IRemove()
    {
        for (var i = 0; i < Bites && control is { isDead: false } and not PlayerController { isFinished: true }; i++)
        {
            var health = control.stat.health;
            // With 1000 at full health, 50 or less becomes 1 and the biting stops, so a bite can't
            // take the last point.
            if (health.Hp <= health.GetFinal() * Bite)
            {
                health.Hp = 1;
                break;
            }
            control.stat.ReducePercentHealth(Bite, (control.posShowLostHp ?? control.Object).ScenePlace);
            yield return Wait.Seconds(Beat);
        }
        ClearEffect();
    }

    protected override void OnHidden()
    {
        // Must come first: ending a running buff calls Remove, which starts the bites that the
        // next line stops.
        base.OnHidden();
        bites?.Stop();
        ClearEffect();
    }
}

/// <summary>A curse: the hero's blows do only a part of their damage.</summary>
public class SkillEnemyRedureAtk : Buff
{
    /// <summary>Shows while it lasts, where there is one.</summary>
    public SceneObject? effect;

    protected override float Bonus => percent;

    public override void Add(float bonus)
    {
        control.redureAttack = bonus;
        if (effect != null) effect.On = true;
    }

    public override void Remove()
    {
        // A factor of 1 leaves the damage whole.
        control.redureAttack = 1;
        if (effect != null) effect.On = false;
    }
}
