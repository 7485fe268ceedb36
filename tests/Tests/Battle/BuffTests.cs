public class BuffTests
{
    static PlayerController Buffed(Battlefield battle, float boost = 0)
    {
        var hero = battle.Hero(health: 1000, damage: 100, defence: 50);
        hero.statPlayer.bonusPercentOfBonusItem = boost;
        hero.Object.Add(new PlayerBuffAttack());
        hero.Object.Add(new PlayerBuffDefend());
        hero.Object.Add(new PlayerBuffSpeed());
        hero.Object.Add(new PlayerBuffHealth());
        return hero;
    }

    static (double Attack, double Defence) Bonuses(PlayerController hero) => (Math.Round(hero.bonusAttack, 3), Math.Round(hero.bonusDef, 3));

    [Fact]
    public void A_new_buff_ends_the_old_one_and_lasts_its_whole_time()
    {
        using var battle = new Battlefield();
        var hero = Buffed(battle);
        var buffs = hero.buffController;
        buffs.buffAttack!.Execute(10, 0.2f);
        buffs.buffDefend!.Execute(10, 0.2f);
        battle.Game.Run(2);
        buffs.buffAttack.Execute(10, 0.3f);
        buffs.buffDefend.Execute(10, 0.4f);
        Assert.Equal((30, 20), Bonuses(hero));
        battle.Game.Run(9.9);
        Assert.Equal((30, 20), Bonuses(hero));
        battle.Game.Run(0.2);
        Assert.Equal((0, 0), Bonuses(hero));
    }

    [Fact]
    public void Strong_brews_work_on_every_pickup()
    {
        using var battle = new Battlefield();
        var hero = Buffed(battle, boost: 0.5f);
        var buffs = hero.buffController;
        hero.stat.health.Hp = 100;
        buffs.buffAttack!.Execute(5, 0.2f);
        buffs.buffSpeed!.Execute(5, 0.2f);
        buffs.buffHealth!.Execute(5, 0.2f);
        Assert.Equal((30, 400), (hero.bonusAttack, hero.stat.health.Hp));
        Assert.Equal(0.45f, hero.bonusSpeedAtk, 5);
        buffs.buffSpeed.AddBonusItemFromBoss4(0.2f);
        Assert.Equal(0.3f, hero.bonusSpeedAtk, 5);
    }

    [Fact]
    public void Whoever_leaves_takes_no_buff_along()
    {
        using var battle = new Battlefield();
        var hero = Buffed(battle);
        hero.buffController.buffDefend!.Execute(10, 0.2f);
        hero.Object.On = false;
        hero.Object.On = true;
        Assert.Equal(0, hero.bonusDef);
        hero.buffController.buffDefend.Execute(1, 0.2f);
        battle.Game.Run(1.1);
        Assert.Equal(0, hero.bonusDef);
    }
}
