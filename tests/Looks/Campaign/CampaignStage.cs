/// <summary>Battles of the campaign, for whoever wants to draw one.</summary>
static class CampaignStage
{
    /// <summary>The hero has just come onto the road.</summary>
    public static Headless Enter(int map, int stage, int level = 20, int[]? skills = null, int hero = 0)
    {
        var game = Headless.Start(1, [.. GameContent.Sources]);
        game.Load(nameof(NameScene.loadingMenu));
        game.Frames(60);
        var hub = Hub;
        hub.CreateHero(hero, "Alden");
        hub.SelectPlayerStartGame(0);
        hub.HeroLv.SetLevel(level);
        // Land, stage and skills are handed over before the battle scene loads, so that it is
        // built from them. The half second after the load lets the scene get going before a caller
        // reads or moves anything in it.
        DataSceneManager.Instance.SaveDataPVE(TypeLevelMap.Normal, map, stage, []);
        if (skills != null) DataSceneManager.Instance.dataPlayer.sl = [.. skills];
        game.Load(nameof(NameScene.gameplayPVEMode));
        game.Run(0.5);
        return game;
    }

    public static PlayerController Hero => ManagerModeBase.Instance.mController!;

    /// <summary>
    /// X alone changes. The other coordinates come from where the hero stands at this moment, so he
    /// keeps his height and depth.
    /// </summary>
    public static void Go(float x) => Hero.SetPosition(Hero.Object.ScenePlace with { X = x });
}
