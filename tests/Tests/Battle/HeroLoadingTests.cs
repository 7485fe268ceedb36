/// <summary>
/// Checks how a hero's stats are put together from level, gear, rebirths, passive skills and
/// power-ups, and what heroes take from each other in a duel. Load gives a hero a fresh
/// StatPlayerController with the fixed Row and equal gear. The tests then add to it in the order of
/// a real start, base stats first, and compare the final values. Effects that come later in a fight
/// need battle.Game.Run.
/// </summary>
public class HeroLoadingTests
{
    const int Gear = 3;

    static readonly DataLevel Row = new(0, 70, 20, 900, crit: 1.5f, critRate: 0.05f, speedAttack: 1, speed: 4, default, reduceMagic: 0);

    static StatPlayerController Load(Battlefield battle, PlayerController? hero = null)
    {
        // Without a hero given, a new one is made. His stat is replaced, so the values he got from
        // Battlefield no longer count.
        hero ??= battle.Hero();
        var stat = new StatPlayerController(hero);
        hero.stat = stat;
        stat.LoadBaseStats(Row, new() { w = Gear, a = Gear, r = Gear, v = Gear });
        return stat;
    }

    /// <summary>A level of a passive skill with only these numbers.</summary>
    static DataSkillLevel Skill(float amount = 0, float share = 0, float rate = 0, float speed = 0) =>
        new(0, 0, 0, 0, 0, 0, 0, speed, 0, amount, share, rate, 0, 0, 0, 0, 0, 0, 0);

    [Fact]
    public void Level_and_gear_make_the_base_stats()
    {
        using var battle = new Battlefield();
        var stat = Load(battle);
        var design = ObjectDataManager.Instance;
        var (level, gear) = (design.GetHeroDataLevel(0, 0), design.equipmentCollection.GetDataLevel(Gear));
        // Level and gear are added first and then cut to a whole number, not each on its own. The
        // level's part is expected from the hero table, while the 1.5 below is the critical of
        // Row.
        Assert.Equal((int)(level.Attack + gear.Attack), stat.physicalDamage.GetFinal());
        Assert.Equal((int)(level.Def + gear.Defend), stat.physicalDefense.FinalValue);
        Assert.Equal((int)(level.HpMax + gear.Hp), stat.health.Hp);
        Assert.Equal(1.5f + gear.Critical, stat.critical.FinalValue, 5);
        Assert.False(stat.lifeSteal.Enable || stat.magicArmor.Enable || stat.spikeArmor.Enable);
    }

    [Fact]
    public void Rebirths_strengthen_the_base_stats_and_the_skills()
    {
        using var battle = new Battlefield();
        // Two heroes are loaded alike, so that the first stays as the measure without rebirths.
        var (before, stat) = (Load(battle), Load(battle));
        var rebirths = ObjectDataManager.Instance.rebirthData;
        // Loading again replaces the base stats. If it added to them, health would be far above
        // the expected 1 + share.
        stat.LoadBaseStats(Row, new() { w = Gear, a = Gear, r = Gear, v = Gear, lr = rebirths.levelMax });
        stat.LoadRebirthPassive(rebirths.levelMax);
        var share = rebirths.GetShare(rebirths.levelMax, GodPassiveId.StatBonus);
        Assert.True(share > 0 && stat.rebirthSkillDamage > 0);
        Assert.Equal(before.health.GetFinal() * (1 + share), stat.health.GetFinal(), 2f);
    }

    [Fact]
    public void Passive_skills_add_to_their_stat_and_all_to_the_attack_speed()
    {
        using var battle = new Battlefield();
        var stat = Load(battle);
        stat.SetPassSkillType(SkillTypeName.MoveSpeed, Skill(share: 0.25f, speed: 0.1f));
        stat.SetPassSkillType(SkillTypeName.CriticalRate, Skill(0.1f, speed: 0.05f));
        stat.SetPassSkillType(SkillTypeName.LifeSteal, Skill(5, 0.1f, rate: 1));
        // Speed 4 and a quarter more make 5, and a critical rate of 0.05 and 0.1 makes 0.15.
        Assert.Equal((5, 0.15f), (stat.moveSpeed.GetFinal(), MathF.Round(stat.criticalRate.FinalValue, 4)));
        // The speed of each skill counts here, whatever its own stat is: 1 + 0.1 + 0.05.
        Assert.Equal(1.15f, stat.attackSpeed.GetFinal(), 5);
        // A fixed 5 and a tenth of the 100 damage.
        Assert.Equal(15, stat.lifeSteal.GetFinalHealth(100), 4);
    }

    [Fact]
    public void Power_ups_count_each_time_and_grow_with_their_passive_skill()
    {
        using var battle = new Battlefield();
        var stat = Load(battle);
        var (damage, health) = (stat.physicalDamage.GetFinal(), stat.health.Hp);
        stat.SetPassSkillType(SkillTypeName.BoostBonus, Skill(share: 0.5f));
        // Power-up 0 counts twice: 2 * 0.2, raised by half, gives 0.6 more damage. Power-up 1
        // gives 0.1 * 1.5 = 0.15 more health, and 7 changes neither.
        stat.LoadPowerUps([0, 1, 0, 7], new() { percentDamage = 0.2f, percentHP = 0.1f });
        Assert.Equal(damage * 1.6f, stat.physicalDamage.GetFinal(), 3);
        Assert.Equal(health * 1.15f, stat.health.Hp, 2);
    }

    [Fact]
    public void A_hero_enters_with_what_was_bought_for_the_stage()
    {
        using var battle = new Battlefield();
        var hero = battle.Hero();
        hero.UpdateInfo();
        var plain = hero.stat.physicalDamage.GetFinal();
        MapLevelManager.Instance.mapIdSelected = 2;
        MapLevelManager.Instance.stageIdSelected = 14;
        battle.Manager.dataPowerUp = [0];
        hero.UpdateInfo();
        // Land 2 and stage 14 lead to row 44, which fits 15 stages to a land: 2 * 15 + 14.
        Assert.Equal(plain * (1 + ObjectDataManager.Instance.GetDataPowerUp(44).percentDamage), hero.stat.physicalDamage.GetFinal(), 3);
    }

    [Fact]
    public void Heroes_who_fight_each_other_lose_what_the_opponents_items_take()
    {
        using var battle = new Battlefield(TypeMode.PVPMode);
        var (hero, rival) = (battle.Hero(), battle.Hero());
        battle.Manager.Opponent = rival;
        // Both sides must know each other before the fight runs, since each one's items work on
        // the other.
        rival.isEnemy = true;
        var (own, theirs) = (Load(battle, hero), Load(battle, rival));
        theirs.reduceDefenseEnemyInit.AddBonus(new(0, -0.5f, 0));
        own.reduceHealthEnemyInit.AddBonus(new(-100, 0, 0));
        var (defence, health) = (own.physicalDefense.FinalValue, theirs.health.GetFinal());
        // The items take effect about 2 seconds into the fight: nothing has changed at 1.9,
        // everything at 2.1.
        battle.Game.Run(1.9);
        Assert.Equal(defence, own.physicalDefense.FinalValue);
        battle.Game.Run(0.2);
        // Half the defence is gone. The flat 100 costs 500, because health counts five times in
        // this mode.
        Assert.Equal((defence / 2, health - 500), (own.physicalDefense.FinalValue, theirs.health.GetFinal()));
    }

    [Fact]
    public void A_drain_takes_its_share_also_from_an_opponent_who_wears_nothing()
    {
        using var battle = new Battlefield(TypeMode.PVPMode);
        var (hero, rival) = (battle.Hero(), battle.Hero());
        battle.Manager.Opponent = rival;
        rival.isEnemy = true;
        Load(battle, hero).hpToDamageLoop.Init(2, new(0, 0.1f, 0));
        Load(battle, rival);
        foreach (var one in new[] { hero, rival }) one.stat.Reset();
        // Read after Reset, so that only what the drain takes is measured.
        var (own, theirs) = (hero.stat.health.Hp, rival.stat.health.Hp);
        battle.Game.Run(5.5);
        Assert.Equal(own, hero.stat.health.Hp);
        // With a drain every 2 seconds, 5.5 seconds hold two of them, at 2 and 4. The next would
        // come at 6.
        Assert.Equal(2 * 0.1f * rival.stat.health.Plain * PlayerTakeDamage.Felt(hero), theirs - rival.stat.health.Hp, 0.1f);
    }
}
