/// <summary>
/// Checks how a hit box turns its owner's strength into a DamageAttack. A DamageController works
/// the hit out anew in each GetDamage, while a ShooterDamageController hands out the one stored by
/// SetDamage. Box ties the box to its owner, on whose figures the first kind depends.
/// </summary>
public class HitBoxTests
{
    static T Box<T>(T box, BaseCharacterController owner) where T : DamageControllerBase
    {
        box.characterController = owner;
        box.typePlayer = owner.typePlayer;
        owner.Object.Add(new SceneObject("box").With(box));
        return box;
    }

    [Fact]
    public void A_swing_asks_its_fighter_each_time()
    {
        using var battle = new Battlefield();
        var hero = battle.Hero(damage: 100);
        var box = Box(new DamageController { usedReduce = true, reduceDamge = 0.5f, deActiveOneDamage = true }, hero);
        var hit = box.GetDamage();
        // 100 strays from 98 to 101, and half of that is 49 to 50.5. The factor is already in the
        // damage, so the hit carries 1 and isn't halved twice.
        Assert.InRange(hit.damage, 49, 50.5f);
        Assert.Equal((true, hero, 1f, false), (hit.canHurt, hit.characterController, hit.reduceDamage, box.Object.On));
        hero.isSkill = true;
        hero.attackMagic = 300;
        hero.isDamageFall = true;
        // A skill takes attackMagic without straying: 300 * 0.5 = 150.
        Assert.True(box.GetDamage() is { damage: 150, isSkill: true, isFall: true, isCrit: false });
    }

    /// <summary>
    /// Here reduceDamge is a number of boxes to divide by: 100 / 4 = 25. Zero leaves the damage
    /// whole.
    /// </summary>
    [Theory]
    [InlineData(4, 25)]
    [InlineData(0, 100)]
    public void The_boxes_of_one_monster_attack_share_its_damage(float boxes, float damage)
    {
        using var battle = new Battlefield();
        var box = Box(new DamageController { isChilds = true, isSkill = true, reduceDamge = boxes }, battle.Monster(damage: 100));
        var hit = box.GetDamage();
        Assert.InRange(hit.damage, damage - 2, damage + 1);
        Assert.True(hit is { canHurt: true, isSkill: true, reduceDamage: 1 });
    }

    [Fact]
    public void A_shot_carries_one_hit_for_all_whom_it_meets()
    {
        using var battle = new Battlefield();
        var hero = battle.Hero();
        var box = Box(new ShooterDamageController(), hero);
        Assert.False(box.GetDamage().canHurt);
        box.SetDamage(80, 0.5f, isSkillDamage: false, isCrit: true, crit: 2, canFall: true);
        // Weakens the owner after the shot has its numbers, which must not change them. Both
        // monsters lose 80 * 2 * 0.5 = 80.
        hero.stat.physicalDamage.BaseValue = 1;
        for (var i = 0; i < 2; i++)
        {
            var monster = battle.Monster();
            monster.TakeDamageCharacter(box.GetDamage());
            Assert.Equal(920, monster.stat.health.Hp);
        }
    }
}
