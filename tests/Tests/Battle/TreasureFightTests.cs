/*
 * Plays short scripted fights twice, once with a treasure's power worn and once without it, and
 * checks how far one measured value has moved. The table of cases feeds the main test, and a
 * second test holds it against the powers a fight knows, so the two must grow together. Fights
 * without the tried power come from a fixture shared by the cases, while the fight with it is
 * played anew for the case. The other tests wear many powers at once, or the drum alone, and look
 * at garbage, at what is left after a death or a finished battle, and at a strike that comes too
 * late.
 */
using System.Collections.Concurrent;
using Power = Game.StatType;

/// <summary>Whatever a treasure says that it does, its hero feels it in a fight.</summary>
public class TreasureFightTests(TreasureFightTests.Others others) : IClassFixture<TreasureFightTests.Others>
{
    /// <summary>Fights without the power that is tried. Many cases want the same one.</summary>
    public sealed class Others
    {
        /// <summary>
        /// GetOrAdd may run its factory twice when two threads ask for the same key, but it stores
        /// one Lazy and hands that one to both. So the fight itself is played once, by whoever asks
        /// first for its value, and the other thread waits for it.
        /// </summary>
        readonly ConcurrentDictionary<string, Lazy<TreasureFight>> fights = [];

        /// <summary>
        /// The key holds all that shapes the fight: hero, script and worn powers in their order.
        /// The same powers in another order make a second fight, which costs time but changes no
        /// result. What comes back is shared between cases, so measure it, but neither play on with
        /// it nor dispose of it.
        /// </summary>
        internal TreasureFight Of(string script, int hero, Power[] worn) =>
            fights.GetOrAdd($"{hero} {script} {string.Join(' ', worn)}", _ => new(() => TreasureFight.Of(script, hero, worn))).Value;
    }

    /// <param name="Kind">What is tried; those of `With` are worn in both fights.</param>
    /// <param name="Felt">What the fight with it has brought, against the same one without.</param>
    sealed record Case(Power Kind, string Script, Func<TreasureFight, TreasureFight, float> Felt, float From, float To, int Hero = 0, Power[]? With = null);

    /// <summary>
    /// Compares by quotient: a factor of 1.24 with the usual spread passes from 1.23 to 1.25. The
    /// value must not be zero in the bare fight, as the division would then give infinity or NaN,
    /// and neither lies in a range. A factor of 0 says that next to nothing of the bare value may
    /// be left.
    /// </summary>
    static Case Times(Power power, string script, Func<TreasureFight, float> what, float factor, float spread = 0.01f, int hero = 0, params Power[] with) =>
        new(power, script, (worn, bare) => what(worn) / what(bare), factor - spread, factor + spread, hero, with);

    /// <summary>
    /// Compares by difference, which also works where the bare fight has nothing to show, such as
    /// dazed frames or fetched potions. The bounds are given outright here, without a spread around
    /// a middle.
    /// </summary>
    static Case Adds(Power power, string script, Func<TreasureFight, float> what, float from, float to, int hero = 0, params Power[] with) =>
        new(power, script, (worn, bare) => what(worn) - what(bare), from, to, hero, with);

    /// <summary>
    /// Cases with the same script, hero and companions in With also share one bare fight, because
    /// the script is part of its key. A small change to one script therefore means another fight to
    /// play.
    /// </summary>
    const string Blows = "+Attack 150", OneBlow = "Attack 30";

    /// <summary>
    /// A case is looked up by its power and the first match wins, so a second row for the same
    /// power would not be tried. Some powers stand in pairs: the partner goes into With and is worn
    /// in both fights, so that the measured change comes from the tried one. Large sums are scaled
    /// down: 0.47 to 0.49 of `Dealt / 1e5f` means 47000 to 49000 more damage than in the bare
    /// fight.
    /// </summary>
    static readonly IReadOnlyList<Case> Cases =
    [
        Times(Power.Health, "1", it => it.Health, 1.24f),
        Times(Power.PhysicalDamage, "1", it => it.Attack, 1.12f),
        Times(Power.PhysicalDefense, "1", it => it.Defence, 1.45f, 0.03f),
        Adds(Power.AttackSpeed, "+Attack 900", it => it.Blows, 1, 9),
        Times(Power.MoveSpeed, "+Horizontal- 60", it => it.Way, 1.15f, 0.03f),
        Times(Power.NotInfluentedWeather, "Wind +Horizontal- 60", it => it.Way, 2, 0.1f),
        Adds(Power.DoubleDash, "Dash 40 Dash 40 Dash 30", it => it.Dashes, 1, 1),

        Adds(Power.CritRate, "1", it => it.CritChance, 0.149f, 0.151f),
        Times(Power.CritDamage, "Lucky " + OneBlow, it => it.MostAtOnce, 1.6f, 0.1f),
        Adds(Power.CriticalRateStackCount, Blows, it => it.CritChance, 0.1f, 0.4f),
        Times(Power.Trishul, "Lucky " + Blows, it => it.Attack, 1.24f, 0.01f),
        Times(Power.Crossbow, Blows, it => it.Attack, 3),
        Times(Power.TheLastBullet, "+Attack 300", it => it.MostAtOnce, 2.5f, 0.1f, hero: 2),

        Adds(Power.ComboHit, Blows, it => it.Attack, 0.5f, 50),
        Adds(Power.MaskOfGreed, Blows, it => it.Attack, 0.5f, 50),
        Adds(Power.PandoraBox, Blows, it => it.Defence, 0.5f, 50),
        Times(Power.HolyGrail, "1150", it => it.Attack, 1.24f),
        Times(Power.GriffinFeather, Blows, it => it.Haste, 1.5f, with: Power.Crossbow),
        Adds(Power.PhysicalDamageStackPlayerEnemy, Blows, it => it.Attack, 0.5f, 50),
        Adds(Power.PhysicalDefenseStackPlayerEnemy, Blows, it => it.Defence, 0.5f, 50),
        Adds(Power.HealthStackPlayerEnemy, Blows, it => it.Health, 0.5f, 500),
        Times(Power.EnvyTimeAddAttackPlayer, OneBlow, it => it.Attack, 1.25f),
        Times(Power.EnvyTimeAddDefensePlayer, OneBlow, it => it.Defence, 1.6f),
        Times(Power.EnvyTimeAddHealthPlayer, OneBlow, it => it.Health, 1.03f),
        Times(Power.LustTimeAddAttackPlayer, OneBlow, it => it.Attack, 1.2f),

        Times(Power.EnvyTimeReduceAttackEnemy, OneBlow, it => it.FoeStrength, 0.75f),
        Times(Power.EnvyTimeReduceDefenseEnemy, OneBlow, it => it.FoeDefence, 0.6f),
        Times(Power.EnvyTimeReduceHealthEnemy, OneBlow, it => it.FoeHealth, 0.75f),
        Times(Power.LustTimeReduceDefenseEnemy, OneBlow, it => it.FoeDefence, 0.7f),
        Times(Power.OneTimeReduceDefensePlayerEnemy, Blows, it => it.FoeDefence, 0.4f),
        Times(Power.OneTimeReduceAttackPlayerEnemy, Blows, it => it.FoeStrength, 0.85f),
        Times(Power.ChaosGloves, "+Attack 900", it => it.FoeDefence, 0.55f),
        Times(Power.AncientCrown, "Hit 5 Hit 5 Hit 5", it => it.FoeStrength, 0.85f),
        Times(Power.ReduceAttackSpeedEnemyTime, "Hit 5", it => it.FoeHaste, 0.75f),
        Times(Power.ReduceMoveSpeedEnemyTime, "Hit 5", it => it.FoePace, 0.65f, 0.1f),
        Times(Power.ReduceAttackEnemyInit, "1", it => it.FoeStrength, 0.75f),
        Times(Power.ReduceDefenseEnemyInit, "1", it => it.FoeDefence, 0.6f),

        Adds(Power.Katana, OneBlow + " 180", it => it.Dealt, 440, 460),
        Adds(Power.BlackAcid, "300", it => it.Dealt, 800, 1200),
        Adds(Power.Gungnir, OneBlow + " 150", it => it.Dealt, 1190, 1810),
        Adds(Power.MaskOfSevenSins, "310", it => it.Dealt / 1e5f, 0.47f, 0.49f),
        Adds(Power.CursedDoll, "190", it => it.Dealt / 1e5f, 0.23f, 0.25f),
        Adds(Power.HealthToDamageLoop, "310", it => it.Dealt / 1e5f, 0.07f, 0.09f),
        Adds(Power.RateStun, OneBlow + " 120", it => it.DazedFrames, 60, 150, with: Power.DurationStun),
        Adds(Power.DurationStun, OneBlow + " 120", it => it.DazedFrames, 60, 150, with: Power.RateStun),
        Adds(Power.ExcaliburRate, OneBlow, it => it.Dealt / 1e5f, 0.49f, 0.51f, with: Power.ExcaliburHealthToDamage),
        Adds(Power.ExcaliburHealthToDamage, OneBlow, it => it.Dealt / 1e5f, 0.49f, 0.51f, with: Power.ExcaliburRate),
        Times(Power.Desolator, "Learned " + OneBlow, it => it.Dealt, 1.3f, 0.1f),
        Adds(Power.AddDamageMagic, "Skill1 120", it => it.Dealt, 50, 5000),
        Times(Power.RateMultiMagicDamage, "Skill1 120", it => it.Dealt, 2.5f, 0.1f, hero: 5, with: Power.MultiMagicDamage),
        Times(Power.MultiMagicDamage, "Skill1 120", it => it.Dealt, 2.5f, 0.1f, hero: 5, with: Power.RateMultiMagicDamage),
        Adds(Power.SpikeArmor, "Hit 3", it => it.Dealt / it.Attack, 2.9f, 3.1f),
        Adds(Power.AddDamageSpikeArmor, "Hit 3", it => it.Dealt / it.Attack, 1.4f, 1.6f, with: Power.SpikeArmor),
        Adds(Power.Summoner, "1500", it => it.Dealt / it.Attack, 2, 40),
        Adds(Power.DongSonDrum, "110", it => it.Dealt / it.Attack, 2.9f, 3.1f),

        Times(Power.MagicResistance, "Magic 1", it => it.Lost, 0.85f),
        Times(Power.PhysicalResistance, "Hit 1", it => it.Lost, 0.91f),
        Times(Power.RangerResistance, "Shot 1", it => it.Lost, 0.85f),
        Times(Power.CritResistance, "HardHit 1", it => it.Lost, 0.85f),
        Times(Power.DodgeAttack, "Hit 1", it => it.Lost, 0.4f),
        Times(Power.DodgeAttackLoopTime, "900 Touch 3", it => it.Lost, 0),
        Times(Power.BlockDamage, "Hit 1", it => it.Lost, 0, 0.5f),
        Times(Power.HealthInvincialTime, "Weak 2 Hit 5 Hit 5", it => it.Lost, 0, 0.1f, hero: 1),
        Times(Power.AddDamageInvincialTime, "Weak 5", it => it.Attack, 1.9f, hero: 1, with: Power.HealthInvincialTime),

        Adds(Power.AddHealthLoopTime, "310", it => it.Healed / it.Health, 0.0079f, 0.0081f),
        Adds(Power.PlayerReduceTimeHealthLoop, "310", it => it.Lost / it.Health, 0.0049f, 0.0051f),
        Adds(Power.AddHealthAttack, Blows, it => it.Healed, 1, 50),
        Adds(Power.AddHealthBeAttacked, "Hit 3", it => -it.Lost, 1, 50),
        Adds(Power.AddHealthKilledEnemy, "Kill 3", it => it.Healed / it.Health, 0.014f, 0.016f),
        Adds(Power.AddHealthGold, "Coin 200", it => it.Healed, 39, 41),
        Adds(Power.LifeSteal, "Learned " + OneBlow, it => it.Healed / it.Attack, 0.04f, 0.08f),
        Adds(Power.MagicArmorRate, "Hit 1", it => -it.Lost, 69, 71, with: Power.MagicArmorDamageToHp),
        Adds(Power.MagicArmorDamageToHp, "Hit 1", it => -it.Lost, 69, 71, with: Power.MagicArmorRate),
        Times(Power.ChaosStaff, "Potion 3", it => it.Healed, 1.8f),
        Times(Power.PhilosopherStone, "1", it => it.Attack, 1.75f),
        Adds(Power.RebornPhilosopherStone, "Die 10", it => it.Lives ? it.Bar : 0, 0.4f, 0.6f, with: Power.PhilosopherStone),

        Times(Power.AddGoldDrop, "Coin 200", it => it.Gold, 2),
        Times(Power.AddExpReceive, "Experience 1", it => it.Experience, 1.2f),
        Adds(Power.DropGold, "Attack 200 Won 60", it => it.Gold, 11, 13),
        Adds(Power.DropRateNoel, "Loot", it => it.Lights, 0.3f, 0.9f),
        Adds(Power.DropBonusItem, "1210", it => it.Potions, 1, 1),
    ];

    /// <summary>
    /// Case is private and holds a delegate, so a public row carries the power alone, and the test
    /// finds its case by it.
    /// </summary>
    public static IEnumerable<TheoryDataRow<Power>> Powers => Cases.Select(it => new TheoryDataRow<Power>(it.Kind));

    [Theory]
    [MemberData(nameof(Powers))]
    public void Every_power_is_felt(Power power)
    {
        var it = Cases.First(known => known.Kind == power);
        // The tried power is worn on top of those in With, and the bare fight has With alone. Hero
        // and script must be the same in both, or the comparison would measure more than the
        // power.
        var worn = TreasureFight.Of(it.Script, it.Hero, [power, .. it.With ?? []]);
        var bare = others.Of(it.Script, it.Hero, it.With ?? []);
        // Both bounds belong to the range. DoubleDash has 1 for both and so asks for exactly one
        // dash more than without it.
        Assert.InRange(it.Felt(worn, bare), it.From, it.To);
    }

    /// <summary>
    /// A power added to TreasureFight.Powers fails here until it gets a case or a place among the
    /// exceptions. The other direction isn't checked: a case whose power is missing from that list
    /// passes this test.
    /// </summary>
    [Fact]
    public void No_power_is_left_out()
    {
        // Only heroes who fight heroes know it.
        Power[] elsewhere = [Power.ReduceHealthEnemyInit];
        Assert.Empty(TreasureFight.Powers.Select(known => known.statType).Except(Cases.Select(it => it.Kind)).Except(elsewhere));
    }

    /// <summary>All at once, between their beats.</summary>
    [Fact]
    public void They_leave_no_garbage()
    {
        using var fight = new TreasureFight(0, TreasureFight.Powers.Select(power => power.statType));
        // What this script allocates isn't counted. The measurement covers the single frame after
        // it, with the powers worn and already stirred by 200 steps of attacking.
        fight.Play("Attack 200");
        Assert.Equal(0, Garbage.Of(() => fight.Game.Frames(1)));
    }

    /// <summary>
    /// Puts six values of a fighter into an array, which Assert compares place by place. They are
    /// rounded to three decimals, because adding and removing float bonuses can leave a tiny
    /// remainder that is no lasting effect.
    /// </summary>
    static float[] State(StatController stat) =>
    [
        .. new[] { stat.physicalDamage.GetFinal(), stat.physicalDefense.FinalValue, stat.health.GetFinal(), stat.attackSpeed.FinalValue, stat.moveSpeed.FinalValue, stat.criticalRate.FinalValue }
            .Select(value => MathF.Round(value, 3)),
    ];

    [Theory]
    [InlineData("Die 10", true)]
    [InlineData("Finish 10", false)]
    public void Nothing_of_them_outlasts_a_life_or_a_battle(string end, bool revives)
    {
        // The stone would bring him back.
        using var fight = new TreasureFight(0, TreasureFight.Powers.Select(power => power.statType).Where(power => power is not (Power.PhilosopherStone or Power.Crossbow)));
        // Read after the powers are put on and before anything is played, so lasting bonuses
        // belong to it, and what builds up during the fight does not.
        var before = State(fight.Hero.stat);
        fight.Play("Lucky +Attack 400 -Attack Hit 20 Hit 20");
        fight.Hero.stat.criticalRate.AddBonus(new(-3, 0, 0));
        // Without this check the test would also pass if the script had stirred nothing, since the
        // state would then be equal at the end anyway.
        Assert.NotEqual(before, State(fight.Hero.stat));
        fight.Play(end);
        Assert.Equal(before, State(fight.Hero.stat));

        // Whoever bleeds does so for a while.
        fight.Play("200");
        foreach (var foe in fight.Foes) foe.UpdateInfo();
        var (dealt, health) = (fight.Dealt, fight.Hero.stat.health.Hp);
        // ToList reads the foes now. A lazy Select would be run during the last comparison, after
        // the 1300 steps, and would compare the later state with itself.
        var foes = fight.Foes.Select(foe => State(foe.stat)).ToList();
        fight.Play("1300");
        // After a finished battle nothing may go on: no damage, no change of health, no potion. A
        // hero who has come back to life is still in a fight, so this doesn't hold for him, while
        // the foes' values have to stay put in both cases.
        if (!revives) Assert.Equal((dealt, health, 0), (fight.Dealt, fight.Hero.stat.health.Hp, fight.Potions));
        Assert.Equal(foes, fight.Foes.Select(foe => State(foe.stat)));
    }

    [Theory]
    [InlineData("Die")]
    [InlineData("Finish")]
    public void A_drum_in_the_air_strikes_for_nobody_when_it_is_over(string end)
    {
        using var fight = new TreasureFight(0, Power.DongSonDrum);
        // The loop goes on in single steps until the drum has left its first animation. The end
        // then comes while the drum is under way, which is the moment that matters here.
        var drum = fight.Hero.statPlayer.dongSonDrum!;
        while (drum.anim.State == drum.anim.Begin) fight.Play("1");
        var dealt = fight.Dealt;
        // The end and the waiting time form one script, such as "Die 60". In those 60 steps the
        // drum has time to come down, and the damage dealt must still be what it was before the
        // end.
        fight.Play(end + " 60");
        Assert.Equal(dealt, fight.Dealt);
    }
}
