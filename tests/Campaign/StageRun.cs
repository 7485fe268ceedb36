/// One stage, fought by a hero who plays himself.
public sealed record StageRun(bool IsWon, bool IsTimeOut, double Seconds, double Health, double LeastHealth, int Stars, long Gold)
{
    const string Scene = nameof(NameScene.gameplayPVEMode);
    const int LongestEntrance = 20;

    public static StageRun Play(int hero, Loadout loadout, TypeLevelMap difficulty, int map, int stage, int seed)
    {
        using var game = Headless.Start(seed, [.. GameContent.Sources]);
        game.Load("loadingMenu");
        SceneLoadData.BringUpServices();
        loadout.Enter(hero);
        var purse = ResourcesUtil.Instance.GetResourceGold;
        MapLevelManager.Instance.StartMapLevel(difficulty, map, stage, []);
        game.RunUntil(() => Scenes.Current == Scene && ManagerModeBase.Instance is { mController.isControl: true }, LongestEntrance);

        var battle = (ManagerPVEMode)ManagerModeBase.Instance;
        battle.mController!.autoController.SetAutoPlayer(true);
        var (health, least) = (1.0, 1.0);
        while (!battle.isFinishGame && !battle.isWinGame)
        {
            game.Frames(1);
            health = battle.mController.stat.health.GetPercent();
            least = Math.Min(least, health);
        }
        var (isWon, seconds) = (battle.isWinGame, battle.TotalTimePlay);
        if (isWon) game.RunUntil(() => battle.canBackToMenu, LongestEntrance);
        var stars = isWon ? MapLevelManager.Instance.GetMapStar(map, stage, difficulty) : 0;
        return new(isWon, battle.typeGameOver == TypeGameOver.TimeOver, seconds, health, least, stars, ResourcesUtil.Instance.GetResourceGold - purse);
    }
}
