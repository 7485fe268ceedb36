namespace Game;

/// <summary>Slows whoever hits the hero.</summary>
public sealed class SnowFlower
{
    TimeAddStat? reduceAttackSpeed, reduceMoveSpeed;

    // The first item of each kind counts.
    public void SetReduceAttackSpeed(float time, Bonus bonus) => reduceAttackSpeed ??= new() { Time = time, rawBonus = bonus };
    public void SetReduceMoveSpeed(float time, Bonus bonus) => reduceMoveSpeed ??= new() { Time = time, rawBonus = bonus };

    public void Run(BaseCharacterController attacker)
    {
        reduceAttackSpeed?.AddTo(attacker.stat.attackSpeed);
        reduceMoveSpeed?.AddTo(attacker.stat.moveSpeed);
    }
}
