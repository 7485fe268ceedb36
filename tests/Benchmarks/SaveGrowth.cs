/// <summary>By how much the save grows while somebody plays, or leaves the menu open. A record that changes with each frame would show.</summary>
static class SaveGrowth
{
    const int Second = 60, Minute = 60 * Second;

    public static double Fighting() => Kilobytes(static game =>
    {
        MapLevelManager.Instance.StartSurvival([]);
        while (ManagerModeBase.Instance is not ManagerSurvivalMode { mController.isControl: true }) game.Step();
        var hero = ManagerModeBase.Instance.mController!;
        StageStep.Strengthen(hero);
        hero.stat.physicalDamage.BaseValue = 1000;
        hero.autoController.SetAutoPlayer(true);
    });

    public static double Resting() => Kilobytes(static _ => { });

    /// <summary>In a minute.</summary>
    static double Kilobytes(Action<Application> begin)
    {
        var folder = Directory.CreateTempSubdirectory("growth");
        try
        {
            var file = Path.Combine(folder.FullName, "save");
            using var game = new Application(new Host { Content = GameContent.Sources, SaveFile = file });
            SceneLoadData.BringUpServices();
            FullAccount.Make();
            Scenes.Load(nameof(NameScene.mainMenu));
            for (var i = 0; i < 2 * Minute; i++) game.Step();
            begin(game);
            // The first change after a minute writes a second file, once.
            for (var i = 0; i < 10 * Second; i++) game.Step();
            var before = new FileInfo(file).Length;
            for (var i = 0; i < Minute; i++) game.Step();
            return (new FileInfo(file).Length - before) / 1000.0;
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }
}
