/*
 * Gives the hero timed gains in attack, defence, attack speed and health. Execute in Buff stores
 * time and percent, then AddEffect hands Bonus to Add and calls Remove when the time is up. Bonus
 * scales with Boost, and the gain goes into a bonus field of the hero, with an icon to match.
 */
namespace Game;

/// <summary>
/// The gain is set rather than added, so a second Add replaces the first and Remove can simply
/// write 0.
/// </summary>
public class PlayerBuffAttack : BuffAttack
{
    PlayerController player => (PlayerController)control;

    protected override float Bonus => player.stat.physicalDamage.GetFinal() * percent * player.buffController.Boost;

    public override void Add(float bonus)
    {
        player.bonusAttack = bonus;
        ShowEffect();
        player.buffController.ShowIcon(TypeBonusInMap.Atk, true);
    }

    public override void Remove()
    {
        player.bonusAttack = 0;
        player.buffController.ShowIcon(TypeBonusInMap.Atk, false);
        ClearEffect();
    }

    /// <summary>Lasts until the boss takes it back.</summary>
    public void AddBonusItemFromBoss4(float bonus) => Add(player.stat.physicalDamage.GetFinal() * bonus * player.buffController.Boost);
}

public class PlayerBuffDefend : BuffDefend
{
    PlayerController player => (PlayerController)control;

    /// <summary>
    /// What Add really gave. Bonus is worked out anew at each read, so Remove must subtract this
    /// copy, or a change of stat or Boost meanwhile would leave a remainder.
    /// </summary>
    float bonus;

    protected override float Bonus => player.stat.physicalDefense.FinalValue * percent * player.buffController.Boost;

    public override void Add(float bonus)
    {
        ShowEffect();
        player.buffController.ShowIcon(TypeBonusInMap.Def, true);
        this.bonus = bonus;
        // Added, not set, because BuffSpikeArmor puts its own share into the same field.
        player.bonusDef += bonus;
    }

    public override void Remove()
    {
        player.bonusDef -= bonus;
        player.buffController.ShowIcon(TypeBonusInMap.Def, false);
        ClearEffect();
    }
}

/// <summary>Quickens attacks.</summary>
public class PlayerBuffAttackSpeed : BuffSpeed
{
    protected PlayerController player => (PlayerController)control;

    protected override float Bonus => percent * player.buffController.Boost;

    // From a pickup the boost counts twice: strong brews are fast ones.
    public override void Add(float bonus)
    {
        // With percent 0.5 and Boost 1.2, Bonus is 0.6 and the gain 0.6 * 1.2 = 0.72 of the attack
        // speed.
        player.bonusSpeedAtk = player.stat.attackSpeed.GetFinal() * bonus * player.buffController.Boost;
        player.buffController.ShowIcon(TypeBonusInMap.Speed, true);
    }

    public override void Remove() => ClearEffect();

    /// <summary>
    /// Hiding this one also takes the speed away, and ends the ghost that PlayerBuffSpeed starts.
    /// </summary>
    public override void ClearEffect()
    {
        player.bonusSpeed = player.bonusSpeedAtk = 0;
        player.EndGhost();
        player.buffController.ShowIcon(TypeBonusInMap.Speed, false);
    }

    /// <summary>Lasts until the boss takes it back.</summary>
    public void AddBonusItemFromBoss4(float bonus) => Add(bonus);
}

/// <summary>The hero leaves images behind, besides.</summary>
public class PlayerBuffSpeed : PlayerBuffAttackSpeed
{
    public override void Add(float bonus)
    {
        base.Add(bonus);
        player.StartGhost(player.ghostSpeedColor);
    }
}

public class PlayerBuffHealth : BuffHealth
{
    PlayerController player => (PlayerController)control;

    protected override float Bonus => percent * player.buffController.Boost;

    protected override IEnumerator<Wait> AddEffect()
    {
        Add(Bonus);
        // Healing is kept, so there is no time to wait for and Remove stays empty.
        yield break;
    }

    public override void Add(float bonus) => player.AddHealth(player.stat.health.GetFinal() * bonus);

    public override void Remove() { }
}
