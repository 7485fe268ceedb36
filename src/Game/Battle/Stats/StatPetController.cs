namespace Game;

/// <summary>A summoned pet's stats. It has no health to lose, and strikes with a share of its hero's damage.</summary>
public class StatPetController : StatController
{
    readonly PlayerController hero;

    public StatPetController(BaseCharacterController pet, PlayerController hero) : base(pet)
    {
        this.hero = hero;
        health = new(pet, 0, 0);
        physicalDefense = new(0, 0);
        magicResistance = new(0);
    }

    public void InitStats(DataLevel row, float rate)
    {
        moveSpeed = new(row.Speed * rate, 0);
        physicalDamage = new(row.Attack * rate * hero.stat.physicalDamage.GetFinal(), 0);
        critical = new(row.Crit * rate, 0);
        criticalRate = new(row.CritRate * rate);
        attackSpeed = new(row.SpeedAttack * rate, 0);
    }
}
