/// <summary>What players may expect of every ordinary monster.</summary>
public class MonsterTests
{
    public static IEnumerable<TheoryDataRow<int>> Ordinary => Enumerable.Range(0, 7).Select(id => new TheoryDataRow<int>(id));

    [Theory, MemberData(nameof(Ordinary))]
    public void It_shows_its_blow_and_then_hits_whoever_stands_there(int id)
    {
        using var fight = new MonsterFight();
        var monster = MonsterFight.Come(id, 5);
        var health = fight.Health;
        var told = 0;

        fight.Until(() =>
        {
            told = monster.skeletonAnimation!.Current(1).Clip is { Length: > 0 } clip && clip != "idle" ? told + 1 : told;
            return fight.Health < health;
        }, 12, "It never hits.");

        Assert.InRange(told, 24, 600);
    }

    [Theory, MemberData(nameof(Ordinary))]
    public void It_dies_once_and_comes_back_as_new(int id)
    {
        using var fight = new MonsterFight();
        var killed = 0;
        fight.Hero.RegisterListener(EventID.KillEnemy, (_, _) => killed++);
        var monster = MonsterFight.Come(id, 3, isSpecial: true);
        fight.Play("90");

        monster.stat.ReduceHealth(1e9f, default, false);
        fight.Until(() => !monster.Object.On, 4, "The body stays.");
        Assert.Equal(1, killed);
        Assert.Empty(ManagerModeBase.Instance.listEnemies);

        var next = MonsterFight.Come(id, -3);
        fight.Play("2");
        Assert.Same(monster, next);
        Assert.True(next is { isDead: false, isFall: false, isStun: false, CanHurt: true, isSpecial: false, speedEffect: 1 });
        Assert.Equal(Vector3.One, next.Object.Scale);
        Assert.Equal(next.stat.health.GetFinal(), next.stat.health.Hp);
        fight.Until(() => next.isAttack, 8, "It stands about.");
    }
}
