/// <summary>The hero of the practice ground against monsters of the real game.</summary>
sealed class MonsterFight : IDisposable
{
    readonly PracticeFight practice;

    public MonsterFight(int hero = 0)
    {
        practice = PracticeFight.InControl(0, hero);
        foreach (var dummy in Scenes.FindAll<TrainingDummy>()) dummy.Object.Destroy();
        ManagerModeBase.Instance.listEnemies.Clear();
        Hero.stat.health.BaseValue = 1e6f;
        Hero.stat.SetFullHp();
    }

    public PlayerController Hero => practice.Hero;
    public float Health => Hero.stat.health.Hp;
    public string Play(string script) => practice.Play(script);
    public void Expect(string fault) => practice.Game.Expect(fault);
    public void Frames(int count) => practice.Game.Frames(count);
    public void Place(float x) => Hero.SetPosition(Hero.Object.ScenePlace with { X = x });

    /// <summary>The seconds until something is so, or fails.</summary>
    public float Until(Func<bool> test, float seconds, string what)
    {
        for (var frame = 0; frame < seconds * 60; frame++)
        {
            if (test()) return frame / 60f;
            practice.Game.Frames(1);
        }
        Assert.Fail(what);
        return 0;
    }

    public void Dispose() => practice.Dispose();
}

static class MonsterMoods
{
    /// <summary>It does something that isn't just standing and walking.</summary>
    public static bool Tells(this EnemyController monster) =>
        monster.skeletonAnimation!.Current(monster.isDead ? 3 : 1).Clip is { Length: > 0 } clip && clip != "idle";
}
