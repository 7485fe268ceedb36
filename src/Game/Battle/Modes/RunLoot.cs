/*
 * Listens for kills from its start on, and draws for each whether the base class drops a gem, at
 * the rate its subclass supplies.
 */
namespace Game;

/// <summary>In runs each kill may leave a gem.</summary>
public abstract class RunLoot : FieldLoot
{
    protected static ObjectDataManager Tables => ObjectDataManager.Instance;

    protected abstract float RateDropSoul { get; }

    protected override void OnStarted() => this.When<EnemyController>(EventID.KillEnemy, DropSoul);

    public override void DropSoul(EnemyController monster)
    {
        if (RandNumber.Random01() < RateDropSoul) base.DropSoul(monster);
    }
}
