namespace Game;

/// <summary>What sets the pace of a fighter's clips.</summary>
public enum SpeedType { DefaultSpeed, NormalSpeed, AttackSpeed }

public enum TypeMove { Idle, Walk, Run, Truot, None }

/// <summary>The pace of a fighter's clips.</summary>
public class SpeedCharacter(BaseCharacterController fighter)
{
    /// <summary>However slow it is made, what it has begun must end.</summary>
    const float Slowest = 0.2f;

    float speed = 1;

    public float GetSpeed() => speed;

    /// <summary>Attacks play at the fighter's attack speed and a bonus, skills at the speed given.</summary>
    public float SetSpeed(SpeedType type, float value) => speed = Math.Max(Slowest, type switch
    {
        SpeedType.NormalSpeed => value,
        SpeedType.AttackSpeed => fighter.stat.attackSpeed.GetFinal() + value,
        _ => 1,
    });
}
