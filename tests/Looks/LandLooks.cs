/// <summary>The lands as their stages are dressed.</summary>
static class LandLooks
{
    const float Zone = 24;

    /// <summary>All zones of a stage that is played in the light.</summary>
    [Look("land1")]
    static Image Stage1() => Road(0, 0, 6, Zone + 12, 2 * Zone + 17);

    /// <summary>Somebody has put out the lamps.</summary>
    [Look("land1-dark")]
    static Image Stage7() => Road(0, 6, 6, Zone + 12);

    [Look("land1-boss")]
    static Image Stage15() => Road(0, 14, 2 * Zone + 8, 2 * Zone + 17);

    /// <summary>The boss has fallen.</summary>
    [Look("land1-great-lamp")]
    static Image GreatLamp()
    {
        var game = CampaignStage.Enter(0, 14);
        CampaignStage.Go(2 * Zone + 17);
        game.Run(2);
        // The horse first, then the rider.
        for (var part = 0; part < 2; part++)
        {
            ManagerModeBase.Instance.listEnemies[0].OnDead();
            game.Run(part == 0 ? 2.5 : 0);
        }
        return game.Strip(8, 0.15, 2, 960, 540);
    }

    /// <summary>From the start of a stage into its first fight.</summary>
    [Look("land1-run")]
    static Image Run()
    {
        var game = CampaignStage.Enter(0, 0);
        Controls.Hold("Horizontal+");
        game.Run(0.6);
        Controls.Release("Horizontal+");
        return game.Strip(12, 0.5, 3, 960, 540);
    }

    /// <summary>A whole stage, played by itself.</summary>
    [Look("land1-stage")]
    static Image WholeStage()
    {
        var game = CampaignStage.Enter(0, 0);
        CampaignStage.Hero.autoController.CheckAutoPlayer();
        CampaignStage.Hero.autoController.SetAutoPlayer(true);
        return game.Strip(16, 4, 4, 640, 360);
    }

    /// <summary>Views of one stage, from left to right.</summary>
    static Image Road(int map, int stage, params float[] places) => Sheet.Of([.. places.Select(x =>
    {
        var game = CampaignStage.Enter(map, stage);
        Scenes.Find<Camera>()!.Right.On = false;
        CampaignStage.Go(x);
        game.Run(2.5);
        return game.CaptureAndEnd(1280, 720);
    })], 1);
}
