/// <summary>What the road says about its monsters.</summary>
static class FoeLooks
{
    [Look("first-meeting")]
    static Image Meeting() => Sheet.Of([.. new[] { (0, 5, 5), (2, 4, 20), (3, 14, 34) }.Select(static stage =>
    {
        using var game = CampaignStage.Enter(stage.Item1, stage.Item2, stage.Item3);
        Controls.Hold("Horizontal+");
        game.RunUntil(static () => Scenes.Find<FirstMeetings>()!.line.Object.On);
        game.Run(1.5);
        return game.Application.Capture(1280, 720);
    })], 1);
}
