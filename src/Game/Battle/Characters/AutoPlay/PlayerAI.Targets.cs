namespace Game;

/// <summary>When another target is looked for.</summary>
public abstract partial class PlayerAI
{
    /// <summary>Seconds since the last search or blow.</summary>
    protected float timeCheckEnemy;

    public bool IsEnemyOutOfGate => !IsInGates(eController!);

    public bool IsAllEnemyOutOfGate
    {
        get
        {
            foreach (var enemy in listEnemies)
                if (IsThere(enemy)) return false;
            return true;
        }
    }

    public override bool NeedFindEnemy => !eController.IsAlive() || eController!.isDead || IsEnemyOutOfGate && !IsAllEnemyOutOfGate;
}
