namespace Game;

/// What sets the pace of a fighter's clips.
public enum SpeedType { DefaultSpeed, NormalSpeed, AttackSpeed }

public enum TypeMove { Idle, Walk, Run, Truot, None }

/// The pace of a fighter's clips.
public class SpeedCharacter(BaseCharacterController fighter)
{
    /// However slow it is made, what it has begun must end.
    const float Slowest = 0.2f;

    float speed = 1;

    public float GetSpeed() => speed;

    /// Attacks play at the fighter's attack speed and a bonus, skills at the speed given.
    public float SetSpeed(SpeedType type, float value) => speed = Math.Max(Slowest, type switch
    {
        SpeedType.NormalSpeed => value,
        SpeedType.AttackSpeed => fighter.stat.attackSpeed.GetFinal() + value,
        _ => 1,
    });
}
