namespace Game;

/// <summary>A change to a fighter that lasts for a while. It sits on the fighter's own object, and a new one ends the old.</summary>
public abstract class Buff : Component
{
    /// <summary>Seconds and strength of the present run.</summary>
    protected float time, percent;

    Routine? addEffect;

    protected BaseCharacterController control => field ??= Get<BaseCharacterController>()!;

    public void Execute(float time, float percent)
    {
        this.time = time;
        this.percent = percent;
        NewBuff();
    }

    public void NewBuff()
    {
        End();
        addEffect = Run(AddEffect());
    }

    public abstract void Add(float bonus);
    public abstract void Remove();

    /// <summary>How strong it is now.</summary>
    protected abstract float Bonus { get; }

    protected virtual float Lasts => time;

    protected virtual IEnumerator<Wait> AddEffect()
    {
        Add(Bonus);
        yield return Wait.Seconds(Lasts);
        addEffect = null;
        Remove();
    }

    /// <summary>A fighter that leaves the battle loses its buffs.</summary>
    protected override void OnHidden() => End();

    void End()
    {
        if (addEffect is not { } running) return;
        addEffect = null;
        running.Stop();
        Remove();
    }
}

/// <summary>One that shows on the fighter.</summary>
public abstract class ShownBuff : Buff
{
    static readonly Vector3 AtBody = new(0, 1, 0);

    public AnimatorEffect effect = new();

    protected void ShowEffect() => ShowEffect(AtBody);

    protected void ShowEffect(Vector3 place) => effect.Play((control as PlayerController)?.transformPosAnim ?? control.Object, place);

    public virtual void ClearEffect() => effect.Disable();
}
