namespace Game;

/// <summary>What a fighter is worth at one level: a hero, a monster or a pet.</summary>
public class DataLevel(
    float nextExp, float attack, float def, float hpMax, float crit, float critRate,
    float speedAttack, float speed, Vector2 coinDrop, float reduceMagic)
{
    const float AttackWeight = 40, DefenceWeight = 20;

    /// <summary>For a monster: the experience that it gives.</summary>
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
    public readonly float power = attack * AttackWeight + def * DefenceWeight + hpMax;

    /// <summary>The power of a monster on a difficulty.</summary>
    public float GetPower(bool isSpecial, TypeLevelMap difficulty, ObjectDataManager data)
    {
        var factors = data.listDataGameDifficult[UtilityGame.GetTypeMapId(difficulty)];
        var special = data.dataSpecialEnemy;
        var (attack, defence, health) = isSpecial ? (special.specialAttack, special.specialDef, special.specialHp) : (1, 1, 1);
        return Attack * AttackWeight * attack * factors.damage + Def * DefenceWeight * defence * factors.def + HpMax * health * factors.hp;
    }
}
