namespace Game;

/// Resolves the hits on one fighter.
public abstract class TakeDamage(BaseCharacterController control)
{
    protected const float LeastDamage = 1;

    /// The last hit, as it came.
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

    /// The end of every hit: health falls, then both sides hear of it.
    protected virtual void DoAction(DamageAttack hit)
    {
        control.ReduceHealth(Math.Max(LeastDamage, hit.damage), hit.isCrit);
        control.StopForHit(hit);
        OnTakeAttack();
        hit.characterController?.takeDamage.OnGetAttack();
    }

    /// This fighter was hit.
    protected virtual void OnTakeAttack() { }

    /// A hit of this fighter has landed.
    public virtual void OnGetAttack() { }
}
