/*
 * Picks `eController` out of `listEnemies`. `FindEnemy` fetches the opposing side's list while the
 * one it holds is empty, asks `Nearest` for the closest fighter worth striking, falls back on
 * `Anybody`, and leaves in `nonEnemy` whether both came back with nothing. Subclasses call it from
 * their `UpdateAI`.
 */
namespace Game;

/// <summary>The choice of the target: whoever is nearest to the hero and can be hurt.</summary>
public abstract partial class AIBase
{
    protected static bool IsInGates(BaseCharacterController fighter) => ManagerStateCamera.Instance.IsOutOfGate(fighter.positionX) == 0;

    protected static bool IsThere(BaseCharacterController fighter) => fighter.IsAlive() && !fighter.isDead && IsInGates(fighter);

    public float GetDistance(float x) => MathF.Abs(x - X);

    public void FindEnemy()
    {
        if (listEnemies.Count == 0)
            listEnemies = mController!.isEnemy ? ManagerModeBase.Instance.listPlayers : ManagerModeBase.Instance.listEnemies;
        eController = Nearest() ?? Anybody();
        nonEnemy = eController == null;
    }

    BaseCharacterController? Nearest()
    {
        var (nearest, distance) = ((BaseCharacterController?)null, float.PositiveInfinity);
        foreach (var enemy in listEnemies)
        {
            if (!IsThere(enemy) || !enemy.CanHurtNoInvicialTime) continue;
            var own = GetDistance(enemy.positionX);
            // Whoever stands within the inner range is passed over here: with an inner range of 1,
            // enemies at 0.8, 3 and 5 yield the one at 3. At equal distances the earlier in the
            // list wins.
            if (own > mController!.innerRangeAttack && own < distance) (nearest, distance) = (enemy, own);
        }
        return nearest;
    }

    /// <summary>Anybody who is left, but no boss that only passes through.</summary>
    BaseCharacterController? Anybody()
    {
        foreach (var enemy in listEnemies)
        {
            if (!enemy.IsAlive()) return null;
            if (enemy is not EnemyController { OnlyPasses: true }) return enemy;
        }
        return null;
    }
}
