/// <summary>A stage from its first monster to its result, played by the hero himself.</summary>
static class StageLooks
{
    static ManagerPVEMode Battle => (ManagerPVEMode)ManagerModeBase.Instance;

    [Look("stage")]
    static Image Stage()
    {
        using var game = CampaignStage.Enter(0, 5, 12);
        game.Run(1);
        Battle.mController!.autoController.SetAutoPlayer(true);
        List<Image> seen = [];
        for (var i = 0; i < 8; i++)
        {
            game.Run(3.4);
            See();
        }
        game.RunUntil(() => Battle.isWinGame);
        game.Run(1);
        See();
        game.RunUntil(() => Battle.canBackToMenu);
        game.Run(0.5);
        See();
        return Sheet.Of(seen, 2);

        void See() => seen.Add(game.Application.Told().Capture(1280, 720));
    }

    [Look("stage-level-up")]
    static Image LevelUp()
    {
        var game = CampaignStage.Enter(0, 0);
        game.Run(1);
        Battle.AddExpToPlayer(1e5f, true);
        return game.Strip(8, 0.15, 4, 640, 360);
    }
}
