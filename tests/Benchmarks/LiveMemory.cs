/// <summary>What stays in memory when a player has gone to and fro between the menu and fights for long.</summary>
static class LiveMemory
{
    const int Changes = 400;

    public static double Megabytes()
    {
        using var game = StageStart.Enter();
        for (var i = 1; i < Changes; i++)
        {
            Scenes.Load(i % 2 == 0 ? nameof(NameScene.gameplayPVEMode) : nameof(NameScene.mainMenu));
            game.Run(1);
        }
        return GC.GetTotalMemory(forceFullCollection: true) / 1e6;
    }
}
