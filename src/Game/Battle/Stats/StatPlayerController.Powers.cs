/*
 * Turns the powers of a hero's treasures and companion into bonuses and settings on its stats and
 * item objects. Apply hands one Power to eight methods, each a switch on its kind; a kind has its
 * case in a single method, and one without a case passes through without effect or error. What is
 * set here works later: Act and OnPlayerAttackNormalEnemy use it at each hit, MeetOpponent when an
 * opponent comes. LoadBaseStats has to run first, because it replaces attributes such as health
 * and attackSpeed, and bonuses put on the old ones would be lost.
 */
namespace Game;

/// <summary>What each power of a treasure or companion does. A power of a new kind is a case in the method that fits it.</summary>
public partial class StatPlayerController
{
    /// <summary>
    /// The grail's power already spends its two values on the count and the gain, so this one is
    /// the same at every level.
    /// </summary>
    const float GrailStackEvery = 10;
    /// <summary>
    /// Stands where other stacking powers pass a count from the table, so it does not change with
    /// the treasure's level.
    /// </summary>
    const int MostPlainBlows = 1000;

    /// <summary>A power as strong as its treasure is now. It has two values, and its kind says what they mean.</summary>
    /// <param name="amount">The first value if the table has it as an amount, else 0.</param>
    /// <param name="share">The first value if the table has it as a share, else 0.</param>
    readonly struct Power(StatType kind, int level, float amount, float share, float second)
    {
        public StatType Kind => kind;
        public int Level => level;

        public float Amount => amount;
        public float Share => share;
        /// <summary>
        /// Takes both readings of the first value, as the unused one is 0: an amount of 20 gives
        /// (20, 0, 0), a share of 0.15 gives (0, 0.15, 0).
        /// </summary>
        public Bonus Gain => new(amount, share, 0);
        /// <summary>
        /// For powers whose table value is a positive size but which take something away: a share
        /// of 0.2 becomes -0.2.
        /// </summary>
        public Bonus Loss => new(-amount, -share, 0);

        /// <summary>
        /// Seconds, SecondShare and Count read the same number; only the power's kind tells which
        /// of them makes sense.
        /// </summary>
        public float Seconds => second;
        public float SecondShare => second;
        /// <summary>
        /// Rounds instead of cutting, so a count stored as 2.9999 is still 3.
        /// </summary>
        public int Count => (int)MathF.Round(second);
    }

    /// <summary>
    /// The order of the calls does not matter, since at most one of them has a case for the kind.
    /// </summary>
    void Apply(in Power power)
    {
        MoveFaster(power);
        HitHarder(power);
        GrowInFight(power);
        Weaken(power);
        Hurt(power);
        Protect(power);
        Heal(power);
        FindMore(power);
    }

    void MoveFaster(in Power power)
    {
        switch (power.Kind)
        {
            case StatType.AttackSpeed: attackSpeed.AddBonus(power.Gain); break;
            case StatType.MoveSpeed: moveSpeed.AddBonus(power.Gain); break;
            // Reads neither value: having the power is enough, and nothing here switches the
            // influence on again.
            case StatType.NotInfluentedWeather: hero.isInfluencedByEnvironment = false; break;
            case StatType.DoubleDash: doubleDash.Time = power.Amount; break;
            case StatType.GriffinFeather: griffinFeather.Learn(rate: power.SecondShare, power.Gain); break;
        }
    }

    void HitHarder(in Power power)
    {
        switch (power.Kind)
        {
            // The share goes in as an amount, so it adds points to the rate: 0.1 with a share of
            // 0.05 becomes 0.15, where Gain would raise it by 5 percent of itself.
            case StatType.CritRate: criticalRate.AddBonus(new(power.Share, 0, 0)); break;
            case StatType.CritDamage: critical.AddBonus(power.Gain); break;
            case StatType.Crossbow: crossbow.Init(rate: power.Share, rate2: power.SecondShare); break;
            case StatType.Desolator: desolator.AddBonus(power.Gain); break;
            case StatType.AddDamageMagic: addMagicDamageAccessory.Learn(rate: 1, power.Gain); break;
            // The chance and the multiplier come as two powers that fill the same object, in
            // either order.
            case StatType.RateMultiMagicDamage: rateMultiMagicDamage.Rate = power.Share; break;
            case StatType.MultiMagicDamage: rateMultiMagicDamage.Multiplier = power.Amount; break;
            case StatType.TheLastBullet:
                theLastBullet.Init(every: power.Count, power.Gain);
                Strength.damageSuper = theLastBullet;
                break;
            case StatType.PhilosopherStone:
                // Only half of the stone: the health it gives back at a rebirth comes with
                // RebornPhilosopherStone, in Heal.
                philosopherStone.Init(missing: power.SecondShare, power.Gain);
                Strength.philosopherStone = philosopherStone;
                break;
        }
    }

    void GrowInFight(in Power power)
    {
        switch (power.Kind)
        {
            case StatType.ComboHit:
                comboHit.Percent = power.Share;
                Strength.comboHit = comboHit;
                break;
            case StatType.CriticalRateStackCount:
                // One object in two places: as a bonus it counts towards the rate, and through
                // countDownStack the rate can reach its stack.
                criticalRate.AddBonus(criticalRate.countDownStack = Lived(new CountStackBonus(MostPlainBlows, power.Share, 0)));
                break;
            case StatType.Trishul: trishul.Init(power.Amount, power.Share, power.Count); break;
            case StatType.MaskOfGreed: maskOfGreed.Run(power.Amount, power.Share, power.Count); break;
            case StatType.PandoraBox: pandoraBox.Run(power.Amount, power.Share, power.Count); break;
            case StatType.HolyGrail: holyGrail.Run(GrailStackEvery, power.Count, power.Amount, power.Share); break;
            case StatType.PhysicalDamageStackPlayerEnemy: physicalDamage.AddBonus(EachBlow(power)); break;
            case StatType.PhysicalDefenseStackPlayerEnemy: physicalDefense.AddBonus(EachBlow(power)); break;
            case StatType.HealthStackPlayerEnemy: health.AddBonus(EachBlow(power)); break;
            // The Envy kinds here and in Weaken each set one part of the same mask, which Act
            // calls at every hit.
            case StatType.EnvyTimeAddAttackPlayer: maskOfEnvy.SetTimeAddAttack(power.Seconds, power.Gain); break;
            case StatType.EnvyTimeAddDefensePlayer: maskOfEnvy.SetTimeAddDefense(power.Seconds, power.Gain); break;
            case StatType.EnvyTimeAddHealthPlayer: maskOfEnvy.SetTimeAddHealth(power.Seconds, power.Gain); break;
            case StatType.LustTimeAddAttackPlayer: maskOfLust.SetTimeAddAttack(power.Seconds, power.Gain); break;
        }
    }

    /// <summary>
    /// Makes a new bonus at each call, so damage, defence and health never share a stack, nor do
    /// two treasures of the same kind.
    /// </summary>
    Bonus EachBlow(in Power power) => Lived(new StackBonusPlayerEnemy(power.Count, power.Amount, power.Share));

    void Weaken(in Power power)
    {
        switch (power.Kind)
        {
            case StatType.EnvyTimeReduceAttackEnemy: maskOfEnvy.SetTimeReduceAttack(power.Seconds, power.Loss); break;
            case StatType.EnvyTimeReduceDefenseEnemy: maskOfEnvy.SetTimeReduceDefense(power.Seconds, power.Loss); break;
            case StatType.EnvyTimeReduceHealthEnemy: maskOfEnvy.SetTimeReduceHealth(power.Seconds, power.Loss); break;
            // The table has this one below 0 already.
            case StatType.LustTimeReduceDefenseEnemy: maskOfLust.SetTimeReduceDefense(power.Seconds, power.Gain); break;
            // Assigned, not added: a later power of this kind takes the place of the former. Only
            // OnPlayerAttackNormalEnemy puts it on a target, so it works on monsters and not on
            // heroes.
            case StatType.OneTimeReduceDefensePlayerEnemy: oneTimeReduceDefensePlayerEnemy.rawBonus = power.Loss; break;
            case StatType.OneTimeReduceAttackPlayerEnemy: oneTimeReduceAttackPlayerEnemy.rawBonus = power.Loss; break;
            // Here the first value is the count and the second the share, the reverse of the crown
            // below: 5 and 0.04 give a count of 5 with a share of -0.04.
            case StatType.ChaosGloves: chaosgloves.rawBonus = new CountStackBonus((int)power.Amount, 0, -power.SecondShare); break;
            case StatType.AncientCrown: ancientCrown.rawBonus = new CountStackBonus(power.Count, -power.Amount, -power.Share); break;
            case StatType.ReduceAttackSpeedEnemyTime: snowFlower.SetReduceAttackSpeed(power.Seconds, power.Loss); break;
            case StatType.ReduceMoveSpeedEnemyTime: snowFlower.SetReduceMoveSpeed(power.Seconds, power.Loss); break;
            // Changes nothing on this hero. The opponent's MeetOpponent reads it and weakens his
            // own attribute, so it must be set before the two meet.
            case StatType.ReduceAttackEnemyInit: reduceAttackEnemyInit.AddBonus(power.Loss); break;
            case StatType.ReduceDefenseEnemyInit: reduceDefenseEnemyInit.AddBonus(power.Loss); break;
            case StatType.ReduceHealthEnemyInit: reduceHealthEnemyInit.AddBonus(power.Loss); break;
            case StatType.RateStun: rateAttackStun.Rate = power.Share; break;
            case StatType.DurationStun: rateAttackStun.Duration = power.Amount; break;
        }
    }

    void Hurt(in Power power)
    {
        switch (power.Kind)
        {
            case StatType.Katana: katana.SetBleed(power.Seconds, damage: power.Amount); break;
            case StatType.BlackAcid: blackAcid.Init(power.Seconds, damage: power.Amount); break;
            // Adds up over several powers. Act asks this hero's gungnir whether it is enabled, but
            // runs the one in the struck character's stats.
            case StatType.Gungnir: gungnir.Damage += power.Amount; break;
            case StatType.MaskOfSevenSins: maskOfSevenSins.Init(power.Seconds, power.Gain); break;
            case StatType.CursedDoll: cursedDoll.Init(power.Seconds, power.Gain); break;
            case StatType.HealthToDamageLoop: hpToDamageLoop.Init(power.Seconds, power.Gain); break;
            // Chance and damage are separate powers on one object. Act leaves it out when a hero
            // strikes a boss monster.
            case StatType.ExcaliburRate: excalibur.Rate = power.Share; break;
            case StatType.ExcaliburHealthToDamage: excalibur.AddBonus(power.Gain); break;
            case StatType.BrickRate: brick.Rate = power.Share; break;
            case StatType.BrickHealthToDamage: brick.AddBonus(power.Gain); break;
            case StatType.SpikeArmor: spikeArmor.Learn(rate: power.SecondShare, power.Gain); break;
            // Kept in a SpikeArmor of its own, so it does not overwrite the rate and gain that
            // spikeArmor has learned.
            case StatType.AddDamageSpikeArmor: addDamageSpikeArmorAccessory.Learn(rate: 0, power.Gain); break;
            case StatType.DongSonDrum: Drum(power.Seconds, power.Gain); break;
            // The only kind that reads the treasure's level itself, besides its two values.
            case StatType.Summoner:
                (summoner.Level, summoner.Duration, summoner.TimeSpawn) = (power.Level, power.Amount, power.Seconds);
                break;
        }
    }

    void Protect(in Power power)
    {
        switch (power.Kind)
        {
            case StatType.MagicResistance: magicResistance.AddBonus(power.Gain); break;
            case StatType.PhysicalResistance: physicalResistance.AddBonus(power.Gain); break;
            case StatType.RangerResistance: physicalResistance.SetRangerResistance(power.Gain); break;
            case StatType.CritResistance: critResistance.AddBonus(power.Gain); break;
            case StatType.DodgeAttack: Dodge.Learn(rate: power.SecondShare, power.Gain); break;
            case StatType.DodgeAttackLoopTime: Dodge.SetDodgeAttackLoopTime(power.Amount); break;
            case StatType.BlockDamage:
                Block.Learn(rate: power.SecondShare, power.Gain);
                // Comes after Learn, so that it starts with this power's rate and gain.
                Block.Run();
                break;
            // Time here and the small time in the next case are two members of one object;
            // mistaking one for the other would still compile.
            case StatType.HealthInvincialTime: healthInvincialTime.Time = power.Amount; break;
            case StatType.AddDamageInvincialTime:
                (healthInvincialTime.addDamage, healthInvincialTime.time) = (power.Gain, power.Seconds);
                break;
        }
    }

    void Heal(in Power power)
    {
        switch (power.Kind)
        {
            // Several of them share the beat of the first.
            case StatType.AddHealthLoopTime:
                // With a first power every 5 seconds and a second every 3, the second also gets 5
                // and its 3 is dropped, so the order of the powers decides the beat.
                addHealthLoopTime.Init(addHealthLoopTime.Enable ? addHealthLoopTime.Time : power.Seconds, power.Gain);
                break;
            // The price of other powers: here the hero loses health.
            case StatType.PlayerReduceTimeHealthLoop: playerReduceTimeHealthLoop.Init(power.Seconds, power.Gain); break;
            // The assignment yields the new value, which then takes the gain; a later power of
            // this kind begins again from an empty one.
            case StatType.AddHealthAttack: (playerHealth.ValueWhenAttack = new()).AddBonus(power.Gain); break;
            case StatType.AddHealthBeAttacked: (playerHealth.ValueWhenBeAttacked = new()).AddBonus(power.Gain); break;
            case StatType.AddHealthKilledEnemy: (playerHealth.ValueWhenKillEnemy = new()).AddBonus(power.Gain); break;
            case StatType.AddHealthGold: addHealthGold.AddBonus(power.Gain); break;
            case StatType.LifeSteal: lifeSteal.AddBonus(power.Gain); break;
            // Apart from magicArmor, which the passive skill teaches, so item and skill keep their
            // own rates.
            case StatType.MagicArmorRate: magicArmorItem.Rate = power.Share; break;
            case StatType.MagicArmorDamageToHp: magicArmorItem.AddBonus(power.Gain); break;
            case StatType.RebornPhilosopherStone: philosopherStone.PercentRebornHp = power.Share; break;
        }
    }

    void FindMore(in Power power)
    {
        switch (power.Kind)
        {
            case StatType.AddGoldDrop: addGoldDrop.AddBonus(power.Gain); break;
            case StatType.AddExpReceive: addExpRecieve.AddBonus(power.Gain); break;
            case StatType.DropGold: dropGold.Init(delta: power.Count, power.Gain); break;
            case StatType.DropBonusItem: dropItem.Time = power.Amount; break;
            // The rate is a tenth of the table's share: 0.5 becomes 0.05.
            case StatType.DropRateNoel: dropRateMaterial.Rate = power.Share / 10; break;
            // One of the two is 0, so the sum is the table's value in either form. The BoostBonus
            // skill assigns this field and must come before; LoadPowerUps reads it and must come
            // after: with 0.5 here, a power-up of 0.2 gives 0.3.
            case StatType.ChaosStaff: bonusPercentOfBonusItem += power.Amount + power.Share; break;
        }
    }
}
