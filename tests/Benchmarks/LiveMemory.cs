/// <summary>What stays in memory when a player has gone to and fro between the menu and fights for long.</summary>
static class LiveMemory
{
    const int Changes = 400;

    public static double Megabytes()
    {
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        // Services that come up before any scene would live in none.
        game.Load(nameof(NameScene.loadingMenu));
        SceneLoadData.BringUpServices();
        Hub.CreateHero(0, "Alden");
        Hub.SelectPlayerStartGame(0);
        MapLevelManager.Instance.StartMapLevel(TypeLevelMap.Normal, 0, 0, []);
        for (var i = 0; i < Changes; i++)
        {
            Scenes.Load(i % 2 == 0 ? nameof(NameScene.mainMenu) : nameof(NameScene.gameplayPVEMode));
            game.Run(1);
        }
        return GC.GetTotalMemory(forceFullCollection: true) / 1e6;
    }
}
