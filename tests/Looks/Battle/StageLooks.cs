/// <summary>A stage from its first monster to its result, played by the hero himself.</summary>
static class StageLooks
{
    /// <summary>
    /// Holds only while a campaign battle is running; in another mode the cast throws. It is read
    /// anew at each use, so it is not to be called before CampaignStage.Enter.
    /// </summary>
    static ManagerPVEMode Battle => (ManagerPVEMode)ManagerModeBase.Instance;

    [Look("stage")]
    static Image Stage()
    {
        using var game = CampaignStage.Enter(0, 5, 12);
        game.Run(1);
        Battle.mController!.autoController.SetAutoPlayer(true);
        List<Image> seen = [];
        // Eight pictures 3.4 seconds apart: the first comes 4.4 seconds after entering, the last
        // after 28.2. Two more follow for the victory and the result, which makes five rows of
        // two.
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

    /// <summary>Asked whether he stands up again.</summary>
    [Look("revive-fallen")]
    static Headless Fallen()
    {
        var game = CampaignStage.Enter(0, 10, level: 12);
        // Gem slots and souls are handed out before he falls, so that the question finds them when
        // it opens.
        Hub.dataCreatePlayer!.slotReviveGem = 3;
        Ledger.AddResource(TypeResources.Resources, (int)TypeResourcesValue.Soul, 500);
        game.Run(4);
        CampaignStage.Hero.takeDamage.Execute(new() { damage = 1e9f, canHurt = true, reduceDamage = 1 });
        game.RunUntil(() => Battle.controlUI!.controlUIContinue.IsOpened, 10);
        game.Run(1);
        return game;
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
