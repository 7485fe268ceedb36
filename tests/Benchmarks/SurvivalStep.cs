/// <summary>One logic step of a survival run that is about to end: as many monsters as there may be, all around the hero.</summary>
static class SurvivalStep
{
    const int Steps = 10_000, WarmUp = 10_000, Monsters = 75;
    const float Endless = 1e9f;

    /// <summary>Those that don't blow themselves up.</summary>
    static readonly int[] Kinds = [0, 1, 2, 3, 4, 5, 10, 11, 13];

    public static double Milliseconds()
    {
        using var game = Fight();
        return Median.Of(Steps, () => game.Application.Step());
    }

    /// <summary>Bytes of an ordinary step.</summary>
    public static double Bytes()
    {
        using var game = Fight();
        return Garbage.Usual(Steps, _ => game.Application.Step());
    }

    static Headless Fight()
    {
        var game = StageStart.Enter();
        MapLevelManager.Instance.StartSurvival([]);
        game.RunUntil(() => Scenes.Current == nameof(NameScene.gameplayServivalMode)
            && ManagerModeBase.Instance is { mController.isControl: true }, 10);
        var battle = (ManagerSurvivalMode)ManagerModeBase.Instance;
        battle.enemyOverNumber = int.MaxValue;
        battle.listEnemiesData.Clear();
        StageStep.Strengthen(battle.mController!);
        battle.mController!.autoController.SetAutoPlayer(true);
        for (var i = battle.CountEnemiesInMap; i < Monsters; i++)
            StageStep.Strengthen(ManagerSpawnEnemyBase.controls!.SpawnEnemy(Kinds[i % Kinds.Length], 1, false));
        for (var i = 0; i < WarmUp; i++) game.Application.Step();
        return game;
    }
}
