namespace Game;

/// <summary>A monster's stats: its level row, scaled by the difficulty of the battle.</summary>
public class StatEnemyController(EnemyController monster) : StatController(monster)
{
    /// <summary>Monsters of one kind don't walk in step.</summary>
    const float SpeedSpread = 0.2f;

    readonly EnemyHpToDamageLoop hpToDamageLoop = new(monster);

    public void InitStats(DataLevel row, DataGameDifficult difficulty)
    {
        Fill(
            health: row.HpMax * difficulty.hp,
            damage: row.Attack * difficulty.damage,
            defence: row.Def * difficulty.def,
            move: Dice.Between(row.Speed - SpeedSpread, row.Speed + SpeedSpread) + difficulty.moveSpeed,
            attack: row.SpeedAttack * difficulty.attackSpeed,
            crit: row.Crit * difficulty.critDamage,
            critChance: row.CritRate * difficulty.critRate,
            magic: row.reduceMagic);
        if (monster.isSpecial) Strengthen(ObjectDataManager.Instance.dataSpecialEnemy);
    }

    /// <summary>A part of a bigger monster starts with what that one has now.</summary>
    public void InitStats(StatController parent) => Fill(
        health: parent.health.GetFinal(),
        damage: parent.physicalDamage.FinalValue,
        defence: parent.physicalDefense.FinalValue,
        move: parent.moveSpeed.FinalValue,
        attack: parent.attackSpeed.FinalValue,
        crit: parent.critical.FinalValue,
        critChance: parent.criticalRate.FinalValue,
        magic: parent.magicResistance.FinalValue);

    void Fill(float health, float damage, float defence, float move, float attack, float crit, float critChance, float magic)
    {
        // Bonuses of an earlier life are gone, and so are the timers that would take them off.
        Holder.EndAll();
        Reset();
        physicalDamage?.Forget();
        physicalDefense?.Forget();
        this.health?.Forget();
        Held(hpToDamageLoop).Begin();
        this.health = new EnemyHealth(monster, health);
        physicalDamage = new(damage, 0);
        physicalDefense = new(defence, 0);
        moveSpeed = new(move, 0);
        attackSpeed = new(attack, 0);
        critical = new(crit, 0);
        criticalRate = new(critChance);
        magicResistance = new(magic);
        if (ManagerModeBase.Instance?.GetPlayer()?.statPlayer is not { } hero) return;
        hero.reduceAttackEnemyInit.Weaken(physicalDamage);
        hero.reduceDefenseEnemyInit.Weaken(physicalDefense);
    }

    void Strengthen(CSVDataSpecialEnemy factors)
    {
        health.BaseValue *= factors.specialHp;
        physicalDamage.BaseValue *= factors.specialAttack;
        physicalDefense.BaseValue *= factors.specialDef;
        moveSpeed.BaseValue *= factors.specialMoveSpeed;
        attackSpeed.BaseValue *= factors.specialAttackSpeed;
        critical.BaseValue *= factors.specialCritDamage;
        criticalRate = new(criticalRate.FinalValue * factors.specialCritRate);
    }

    /// <summary>Strengthens the monster by a share, or weakens it.</summary>
    public void NeftStats(float multiplier)
    {
        var bonus = new Bonus(0, multiplier, 0);
        health.AddBonus(bonus);
        physicalDamage.AddBonus(bonus);
        physicalDefense.AddBonus(bonus);
    }

    /// <summary>The longer a hero survives, the tougher the monsters that come.</summary>
    public void UpdateSurvivalInfo(float atkIncrease, float defIncrease, float hpIncrease, float ratio)
    {
        physicalDamage.BaseValue += atkIncrease * ratio;
        physicalDefense.BaseValue += defIncrease * ratio;
        health.BaseValue += hpIncrease * ratio;
        SetFullHp();
    }
}
