namespace Game;

/// What a fighter is worth at one level: a hero, a monster or a pet.
public class DataLevel(float nextExp, float attack, float def, float hpMax, float crit, float critRate, float speedAttack, float speed, Vector2 coinDrop, float reduceMagic)
{
    /// For a monster: the experience that it gives.
    public readonly float NextExp = nextExp;
    public readonly float HpMax = hpMax;
    public readonly float Attack = attack;
    public readonly float Def = def;
    public readonly float Speed = speed;
    public readonly float SpeedAttack = speedAttack;
    public readonly float Crit = crit;
    public readonly float CritRate = critRate;
    public readonly Vector2 coinDrop = coinDrop;
    public readonly float reduceMagic = reduceMagic;
    public readonly float power = attack * 40 + def * 20 + hpMax;
}
