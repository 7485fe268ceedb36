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

    /// <summary>The shut gates of each land. Whoever fights before them is still seen whole.</summary>
    [Look("gate")]
    static Image Gate() => Sheet.Of([.. Enumerable.Range(0, 6).AsParallel().AsOrdered().SelectMany(static map =>
    {
        using var game = AtGate(map);
        var right = game.Application.Capture(1280, 720);
        CampaignStage.Go(2.4f);
        game.Run(1.5);
        return new[] { game.Application.Capture(1280, 720), right };
    })], 2);

    /// <summary>How one sinks, and how it rises again.</summary>
    [Look("gate-moves")]
    static Image GateMoves()
    {
        using var game = AtGate(3);
        var gate = Scenes.FindAll<ZoneGate>().First(static gate => gate.wall.On && gate.Object.ScenePlace.X > 1);
        gate.Open();
        List<Image> seen = [];
        for (var i = 0; i < 16; i++)
        {
            if (i == 8) gate.Close();
            seen.Add(game.Application.Capture(640, 360));
            game.Run(i == 7 ? 1.6 : 0.05);
        }
        return Sheet.Of(seen, 4);
    }

    /// <summary>The hero has just met somebody at the end of the first zone.</summary>
    static Headless AtGate(int map)
    {
        var game = CampaignStage.Enter(map, 1);
        CampaignStage.Go(22.8f);
        game.RunUntil(static () => ManagerModeBase.Instance.listEnemies.Count > 0);
        game.Run(2);
        return game;
    }
}
