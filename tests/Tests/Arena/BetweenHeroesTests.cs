/// <summary>What heroes do to each other is measured alike, whether it is a blow or the work of what they wear.</summary>
public class BetweenHeroesTests
{
    static PlayerController Own => HeroFight.Own;
    static PlayerController Other => HeroFight.Other;

    static HeroFight Still(int own = 0)
    {
        var fight = new HeroFight(TypeMode.PVPMode, own, 0);
        Own.autoController.RemoveAI();
        Other.autoController.RemoveAI();
        return fight;
    }

    /// <summary>Shares of health are those of the health that he has elsewhere.</summary>
    [Fact]
    public void Treasures_take_no_more_from_a_hero_than_blows_do()
    {
        using var fight = Still();
        var felt = ObjectDataManager.Instance.managerPvpData.listBlowsOnHeroes[Own.id];
        var elsewhere = Other.stat.health.FinalValue;

        var knife = Own.statPlayer.excalibur;
        knife.Rate = 1;
        knife.AddBonus(new(0, 0.5f, 0));
        Assert.Equal(0.5f * elsewhere * felt, Lost(() => knife.HealthToDamagePure(Other)), 1f);

        Own.stat.gungnir.Damage = 300;
        Assert.Equal(300 * felt, Lost(() =>
        {
            Other.stat.gungnir.Run(Own);
            fight.Game.Run(1.5);
            Other.stat.gungnir.Reset();
        }), 1f);

        static float Lost(Action what)
        {
            var before = Other.stat.health.Hp;
            what();
            return before - Other.stat.health.Hp;
        }
    }

    /// <summary>His best fire isn't for the empty half. What strikes all around is kept until the other is near.</summary>
    [Theory]
    [InlineData(0, 10, 5, true)]
    [InlineData(0, 10, 11, false)]
    [InlineData(1, 1, 1.5f, true)]
    [InlineData(1, 1, 6, false)]
    [InlineData(2, 11, 1.5f, true)]
    public void A_skill_goes_to_where_the_other_stands(int hero, int skill, float away, bool casts)
    {
        using var fight = new HeroFight(TypeMode.PVPMode, hero, 0);
        Own.autoController.SetAutoPlayer(true);
        Own.skillController.SetSkill([skill * 100, 1]);
        Own.SetPosition(Own.Object.ScenePlace with { X = 6 });
        Other.SetPosition(Other.Object.ScenePlace with { X = 6 - away });
        Own.FlipPlayer(false);
        var auto = Own.autoController.aiBase!;
        auto.FindEnemy();
        auto.Reset();

        Assert.True(auto.CanUseSkill());
        auto.UseSkill();

        Assert.Equal(casts, auto.skillInput == 0);
        if (casts) Assert.True(Own.flipChar);
    }
}
