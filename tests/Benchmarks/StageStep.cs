/// <summary>One logic step in the thick of a stage: a hero and 12 monsters who fight, and 60 coins.</summary>
sealed class StageStep(int hero)
{
    const int Steps = 20_000, WarmUp = 20_000, Monsters = 12, Kinds = 6, Coins = 60;
    /// <summary>They lie for eight seconds.</summary>
    const int CoinsEvery = 450;
    const float Endless = 1e9f;

    public double Milliseconds()
    {
        using var game = Fight();
        var step = 0;
        return Median.Of(Steps, () => game.Application.Step(), () => Between(step++));
    }

    /// <summary>Bytes of an ordinary step.</summary>
    public double Bytes()
    {
        using var game = Fight();
        return Garbage.Usual(Steps, _ => game.Application.Step(), Between);
    }

    static ManagerModeBase Battle => ManagerModeBase.Instance;

    Headless Fight()
    {
        var game = StageStart.Enter(hero);
        Battle.timeToFinish = int.MaxValue;
        Strengthen(Battle.mController!);
        for (var i = 0; i < Monsters; i++) Strengthen(ManagerSpawnEnemyBase.controls!.SpawnEnemy(i % Kinds, 0, false));
        for (var i = 0; i < WarmUp; i++)
        {
            Between(i);
            game.Application.Step();
        }
        return game;
    }

    /// <summary>Nobody falls.</summary>
    public static void Strengthen(BaseCharacterController fighter)
    {
        fighter.stat.health.BaseValue = Endless;
        fighter.stat.SetFullHp();
    }

    /// <summary>New coins when the old ones are gone; the hero goes to and fro and strikes half of the time.</summary>
    static void Between(int step)
    {
        if (step % CoinsEvery == 0) Battle.DropGold(Coins, new(Coins), Battle.mController!.Object.ScenePlace);
        switch (step % 240)
        {
            case 0: Controls.Release("Horizontal-"); Controls.Hold("Horizontal+"); break;
            case 40: Controls.Hold("Attack"); break;
            case 100: Controls.Release("Attack"); break;
            case 120: Controls.Release("Horizontal+"); Controls.Hold("Horizontal-"); break;
            case 160: Controls.Hold("Attack"); break;
            case 220: Controls.Release("Attack"); break;
        }
    }
}
