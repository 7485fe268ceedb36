namespace Game;

/// <summary>Resolves the hits on one fighter.</summary>
public abstract class TakeDamage(BaseCharacterController control)
{
    protected const float LeastDamage = 1;

    /// <summary>The last hit, as it came.</summary>
    public DamageAttack value { get; private set; }

    public static TakeDamage GetInstance(BaseCharacterController fighter) => fighter switch
    {
        PlayerController hero => new PlayerTakeDamage(hero),
        EnemyController monster => new EnemyTakeDamage(monster),
        _ => new PetTakeDamage(fighter),
    };

    public void Execute(in DamageAttack hit)
    {
        value = hit;
        DoAction(hit);
    }

    /// <summary>The end of every hit: health falls, then both sides hear of it.</summary>
    protected virtual void DoAction(DamageAttack hit)
    {
        control.ReduceHealth(Math.Max(LeastDamage, hit.damage), hit.isCrit);
        control.StopForHit(hit);
        OnTakeAttack();
        hit.characterController?.takeDamage.OnGetAttack();
    }

    /// <summary>This fighter was hit.</summary>
    protected virtual void OnTakeAttack() { }

    /// <summary>A hit of this fighter has landed.</summary>
    public virtual void OnGetAttack() { }
}
