/// <summary>What the road says about its monsters.</summary>
static class FoeLooks
{
    [Look("first-meeting")]
    static Image Meeting() => Sheet.Of([.. new[] { (0, 5, 5), (1, 1, 12), (2, 4, 20), (3, 14, 34) }.Select(static stage =>
    {
        using var game = CampaignStage.Enter(stage.Item1, stage.Item2, stage.Item3);
        Controls.Hold("Horizontal+");
        game.RunUntil(static () => Scenes.Find<FirstMeetings>()!.line.Shown);
        game.Run(1.5);
        return game.Application.Capture(1280, 720);
    })], 1);

    /// <summary>At a closed gate whoever fights there is still seen whole.</summary>
    [Look("gate")]
    static Image Gate() => Sheet.Of([.. new[] { "Horizontal-", "Horizontal+" }.Select(static way =>
    {
        using var game = CampaignStage.Enter(0, 1, 6);
        Controls.Hold("Horizontal+");
        game.RunUntil(static () => ManagerModeBase.Instance.listEnemies.Count > 0);
        Controls.Release("Horizontal+");
        Controls.Hold(way);
        game.Run(4);
        return game.Application.Capture(1280, 720);
    })], 1);
}
