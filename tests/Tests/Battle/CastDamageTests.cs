/// <summary>What a cast settles for the hero's own hit box, and for all that the skill sends out.</summary>
public class CastDamageTests
{
    const int A = 1, B = 4, C = 5, D = 10, E = 11;
    /// <summary>
    /// Magic damage that the test teaches the hero before the cast. Whole counts it in and Own
    /// leaves it out, so a wrong share of it shows in the result.
    /// </summary>
    const float Passive = 40;

    /// <summary>
    /// Sent reads what the skills really settled after the cast, and Due works out from the skill's
    /// row what it should be.
    /// </summary>
    public delegate float Sent(SkillController skills);
    public delegate float Due(DataSkillLevel row);

    static float Own(DataSkillLevel row) => row.Attack;
    static float Whole(DataSkillLevel row) => row.Attack + Passive;
    /// <summary>
    /// The cast inside fails unless the hero has this controller, so a row has to pair hero 2 with
    /// Gunner, 3 with Archer and 4 with Mage.
    /// </summary>
    static Sent Gunner(Func<GunnerSkillController, float> sent) => skills => sent((GunnerSkillController)skills);
    static Sent Archer(Func<ArcherSkillController, float> sent) => skills => sent((ArcherSkillController)skills);

    static Sent Mage(Func<MageSkillController, SkillDamageMagic> sent) => skills => sent((MageSkillController)skills).MagicDamage;

    /// <summary>
    /// For hero 5 the second pair of values compares health instead: what he has lost, against
    /// Price, or against 0 for a skill that costs none.
    /// </summary>
    static float Paid(SkillController skills) => skills.control.stat.health is var health ? health.GetFinal() - health.Hp : 0;
    /// <summary>
    /// The cost is a share of full health, so it doesn't depend on how much he has left.
    /// </summary>
    static float Price(DataSkillLevel row) => row.hpCost * ManagerModeBase.Instance.mController!.stat.health.GetFinal();

    /// <summary>Hero, place of the skill in its tree, damage of the hit box, and of what is sent.</summary>
    public static TheoryData<int, int, Due, Sent, Due> Casts => new()
    {
        { 2, A, Own, Gunner(s => s.damageSkillBigBang.MagicDamage), row => Whole(row) / 8 },
        { 2, B, Own, Gunner(s => s.damageSkillComboShoot.MagicDamage), row => Whole(row) / 16 },
        { 2, C, Own, Gunner(s => s.damageSkillUltraTechnology), row => 1 + row.AttackPer },
        { 2, D, Own, Gunner(s => s.damageSkillMegaBomb.MagicDamage), Whole },
        { 2, E, Own, Gunner(s => s.damageSkillFlameThrower.MagicDamage), row => Whole(row) / 8 },
        { 3, A, Own, Archer(s => s.damageSkillArrowRain.MagicDamage), row => Whole(row) / 5 },
        { 3, B, Own, Archer(s => s.damageSkillChargeShot.MagicDamage), Whole },
        { 3, C, Own, Archer(s => s.damageSkillMultiShot.MagicDamage), row => Whole(row) / 7 },
        { 3, D, row => Whole(row) / 2, Archer(s => s.damageSkillSlideCombo.MagicDamage), row => Whole(row) * 0.75f },
        { 3, E, Whole, Archer(s => s.damageSkillTyphoonBlow.MagicDamage), Whole },
        { 4, A, row => row.Attack + Passive * 0.1f, Mage(s => s.damageSkillFireSpirit), row => row.Attack + Passive * 0.1f },
        { 4, B, Whole, Mage(s => s.damageSkillEarthSpirit), Whole },
        { 4, C, row => row.Attack + Passive * 0.3f, Mage(s => s.damageSkillWindSpirit), row => row.Attack + Passive * 0.3f },
        { 4, D, row => row.Attack + Passive * 0.2f, Mage(s => s.damageSkillBlackHole), row => row.Attack + Passive * 0.2f },
        { 4, E, Whole, Mage(s => s.damageSkillChaos), Whole },
        { 5, A, Whole, Paid, _ => 0 },
        { 5, B, Whole, Paid, _ => 0 },
        { 5, C, row => Whole(row) + Price(row), Paid, Price },
        { 5, D, Whole, Paid, _ => 0 },
        { 5, E, row => Whole(row) + Price(row), Paid, Price },
    };

    /// <summary>
    /// The rows hold delegates, which can't be serialized, so they are listed only when the test
    /// runs and not at discovery.
    /// </summary>
    [Theory]
    [MemberData(nameof(Casts), DisableDiscoveryEnumeration = true)]
    public void A_cast_settles_its_damage(int hero, int node, Due own, Sent sent, Due due)
    {
        using var fight = PracticeFight.InControl(-4, hero, node);
        var skills = fight.Hero.skillController;
        var row = skills.GetSkill(0)!.DataLevel;
        // This has to come before the key is pressed, because the cast settles its damage from
        // what he knows by then.
        fight.Hero.statPlayer.magicDamage.Learn(1, new(Passive, 0, 0));
        fight.Play("Skill1 1");
        Assert.Equal(own(row), fight.Hero.attackMagic, 0.01f);
        // With an Attack of 100, the first row expects 100 for the hit box and (100 + 40) / 8 =
        // 17.5 for what is sent.
        Assert.Equal(due(row), sent(skills), 0.01f);
    }
}
