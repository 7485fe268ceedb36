/// <summary>Loadouts, damage and passive extras, on a hero without a figure.</summary>
public class SkillRuleTests
{
    static DataSkillLevel Row(float attack = 0, float hits = 1, float cooldown = 0) =>
        new(0, attack, 0, 0, 0, 0, 0, 0, cooldown, 0, 0, 0, 0, hits, 0, 0, 0, 0, 0);

    /// <summary>
    /// Numbers come in pairs of id and level, and the id divided by 100 is the node: 400 is
    /// SlashHit, and 1999 still belongs to node 19. An id below zero or without a skill is passed
    /// over, and so is a last number without a partner. The level is taken as it stands, even -7.
    /// </summary>
    [Theory]
    [InlineData("100 3 400 2 500 1 1900 1", "SwordQuake:3 SlashHit:2 RollingBlade:1 GodOfDestruction:1", "")]
    [InlineData("500 1 0 4 100 1", "RollingBlade:1 SwordQuake:1", "BasicAttackNV1")]
    [InlineData("1999 1 2000 5", "GodOfDestruction:1", "")]
    [InlineData("100 99", "SwordQuake:99", "")]
    [InlineData("100", "", "")]
    [InlineData("-100 1 100 2 -2147483648 1 400 -7", "SwordQuake:2 SlashHit:-7", "")]
    public void A_loadout_is_read_in_its_order(string pairs, string actives, string passives)
    {
        using var battle = new Battlefield();
        var skills = battle.Hero().skillController;
        // Reading the loadout twice shows that SetSkill replaces the old lists. If it added to
        // them, each skill would appear double.
        for (var again = 0; again < 2; again++) skills.SetSkill([.. pairs.Split(' ').Select(int.Parse)]);
        Assert.Equal(actives, string.Join(' ', skills.ListSkillActive.Select(skill => $"{skill.TypeName}:{skill.Level}")));
        Assert.Equal(passives, string.Join(' ', skills.ListSkillPassive.Select(skill => skill.TypeName)));
        // Levels such as 99 or -7 still have to lead to a row of the skill's own table.
        Assert.All(skills.ListSkillActive, skill => Assert.Contains(skill.DataLevel, skill.SkillBase!.DataLevel));
    }

    [Fact]
    public void A_cast_keeps_its_damage_and_counts_as_used()
    {
        using var battle = new Battlefield();
        var hero = battle.Hero(damage: 100);
        hero.grounded = true;
        // Id 500 is node 5, which is the key "5" under which the use is counted below.
        hero.skillController.SetSkill([500, 0]);
        var row = hero.skillController.GetSkill(0)!.DataLevel;
        hero.statPlayer.magicDamage.Learn(1, new(10, 0.5f, 0));
        hero.statPlayer.rebirthSkillDamage = 0.2f;
        hero.bonusAttack = 40;
        battle.Game.Frames(1);
        hero.skillController.UseSkillIndex(0);
        // The attack is 100 + 40 = 140, so the learned magic adds 10 + 0.5 * 140 = 80 to the row.
        // The sum is divided by the ratio of the row and raised by the 20 percent from rebirth.
        Assert.Equal((row.Attack + 10 + 0.5f * 140) / row.RatioDivisionDamage * 1.2f, hero.attackMagic, 0.01f);
        // The damage is changed after the cast. The hit must still carry what was worked out when
        // the skill was used.
        hero.stat.physicalDamage.BaseValue = 1;
        Assert.True(hero.GetDamage(0) is { isSkill: true, canHurt: true } hit && hit.damage == hero.attackMagic);
        Assert.Equal(1, GameCounter.Instance.dailyUsedSkillsTime["5"]);
    }

    [Theory]
    [InlineData(TypeMode.PVEMode, 120)]
    [InlineData(TypeMode.PVPMode, 20)]
    public void Skill_hits_carry_magic_that_heroes_spare_each_other(TypeMode mode, float magic)
    {
        using var battle = new Battlefield(mode);
        var hero = battle.Hero(damage: 100);
        hero.statPlayer.magicDamage.Learn(1, new(0, 1, 0));
        hero.statPlayer.skillDamage.AddBonus(new(20, 1, 0));
        DamageAttack hit = new() { isSkill = true, damage = 50 };
        hero.skillController.GetDamageSkillPassive(ref hit);
        // Against monsters the hit carries 120 magic, against a hero just the flat 20. Its own 50
        // damage stays as it was in both modes.
        Assert.Equal((magic, 50), (hit.damageMagic, hit.damage));
    }

    /// <summary>
    /// A tenth of the hit is stolen, so 100 gives 10, while a hit of 10 is expected to give
    /// nothing. An opponent in the middle of a skill gives nothing in PVP, and in PVE his state
    /// doesn't matter.
    /// </summary>
    [Theory]
    [InlineData(TypeMode.PVEMode, 100, true, 10)]
    [InlineData(TypeMode.PVEMode, 10, true, 0)]
    [InlineData(TypeMode.PVPMode, 100, false, 10)]
    [InlineData(TypeMode.PVPMode, 100, true, 0)]
    public void Plain_hits_steal_life_but_not_from_whoever_cannot_be_hurt(TypeMode mode, float damage, bool opponentInSkill, float stolen)
    {
        using var battle = new Battlefield(mode);
        var hero = battle.Hero();
        battle.Manager.Opponent = battle.Hero();
        battle.Manager.Opponent.isSkill = opponentInSkill;
        hero.stat.health.Hp = 500;
        hero.statPlayer.lifeSteal.Learn(1, new(0, 0.1f, 0));
        hero.statPlayer.desolator.Learn(1, new(5, 0.2f, 0));
        DamageAttack hit = new() { damage = damage };
        hero.skillController.GetDamageSkillPassive(ref hit);
        // The healing is scaled by Felt, so the expected value uses the same factor.
        Assert.Equal(500 + stolen * PlayerTakeDamage.Felt(hero), hero.stat.health.Hp, 0.01f);
        // This part is 5 plus a fifth of the damage in each of the rows, also where no life is
        // stolen.
        Assert.Equal(5 + damage * 0.2f, hit.desolatorValue, 0.001f);
    }

    [Fact]
    public void Spikes_answer_whoever_strikes_but_no_pet()
    {
        using var battle = new Battlefield();
        var (hero, monster) = (battle.Hero(damage: 100), battle.Monster());
        hero.statPlayer.spikeArmor.Learn(1, new(10, 0.5f, 0));
        hero.statPlayer.addDamageSpikeArmorAccessory.AddBonus(new(0, 0.4f, 0));
        hero.OnPlayerBeAttacked(monster);
        // The armour answers with 10 + 0.5 * 100 = 60 and the accessory adds 0.4 * 100 = 40. The
        // 100 together leave the monster 900.
        Assert.Equal(900, monster.stat.health.Hp);
        monster.typePlayer = TypeCharacter.Pet;
        hero.OnPlayerBeAttacked(monster);
        // The same attacker, now a pet, comes again, and unchanged health proves that no second
        // answer was given.
        Assert.Equal(900, monster.stat.health.Hp);
    }

    /// <summary>
    /// Three pieces lie 120 degrees apart, beginning at the top: 90, 210, 330, or with the clock
    /// 90, -30, -150.
    /// </summary>
    [Theory]
    [InlineData(false, new[] { 90, 210, 330 })]
    [InlineData(true, new[] { 90, -30, -150 })]
    public void A_ring_lies_around_its_first_piece(bool withTheClock, int[] angles)
    {
        using var game = Inline.Scene();
        var ring = new FixedPositionSkill { radian = 2, scale = 0.5f, deriction = withTheClock };
        var all = new SceneObject("Ring", new("Middle"), new("A"), new("B"), new("C")).With(ring);
        ring.Fix();
        // The first child keeps the middle and its full size. The circle and the scale of 0.5 are
        // for those after it.
        Assert.Equal((default, new(1)), (all.Children[0].Place, all.Children[0].Scale));
        Assert.All(all.Children.Skip(1).Zip(angles), piece =>
        {
            var (sin, cos) = MathF.SinCos(piece.Second * MathF.PI / 180);
            // The field named radian serves as the distance from the middle, here 2.
            Assert.Equal(0, Vector3.Distance(new(2 * cos, 2 * sin, 0), piece.First.Place), 0.001f);
            Assert.Equal(new(0.5f), piece.First.Scale);
        });
    }
}
