/// <summary>What lies on the road of single stages.</summary>
static class RoadLooks
{
    /// <summary>All of it, on one road.</summary>
    [Look("obstacles")]
    static Image Obstacles()
    {
        var game = CampaignStage.Enter(0, 0, 8);
        // The place moves on by 1.45 inside the callback of each copy, before it is used. The
        // first thing therefore stands 0.95 ahead of the hero and the eighth 11.1.
        var x = CampaignStage.Hero.Object.ScenePlace.X - 0.5f;
        foreach (var name in (string[])["Hamper", "FirstThorns", "Fire", "Ice", "Puffs", "Drum", "Cauldron", "Horn"])
            SceneObject.Make(Content.Obstacles.Named(name), null, copy => copy.Place = new(x += 1.45f, Content.Land.Ground, 0));
        game.Run(6.8);
        return game.CaptureAndEnd(1600, 900);
    }

    /// <summary>What rolls along it, or lies in wait.</summary>
    [Look("rollers")]
    static Image Rollers() => Sheet.Of([.. new (int Map, string Name)[] { (3, "Wheels"), (4, "Snowballs"), (5, "Web"), (5, "Spears") }
        .AsParallel().AsOrdered().SelectMany(static thing =>
    {
        using var game = CampaignStage.Enter(thing.Map, 0, 8);
        // What lies in wait is put at 5.5, what rolls at 8, which leaves it room to come nearer.
        SceneObject.Make(Content.Obstacles.Named(thing.Name), null, copy => copy.Place = new(thing.Name is "Web" or "Spears" ? 5.5f : 8, Content.Land.Ground, 0));
        game.Run(6.5);
        List<Image> seen = [];
        for (var i = 0; i < 3; i++)
        {
            Controls.Hold("Horizontal+");
            game.Run(0.5);
            seen.Add(game.Application.Capture(800, 450));
        }
        return seen;
    })], 3);

    /// <summary>Stages whose idea lies on the road, played by hand.</summary>
    [Look("played1")]
    static Image Dusk() => Played((0, 1), (0, 4), (0, 6), (0, 7), (0, 8));

    [Look("played2")]
    static Image Moon() => Played((0, 11), (1, 4), (1, 5), (1, 6), (1, 12));

    [Look("played4")]
    static Image Ember() => Played((3, 1), (3, 2), (3, 3), (3, 8), (3, 10), (3, 12));

    [Look("played5")]
    static Image Frost() => Played((4, 1), (4, 2), (4, 7), (4, 9), (4, 10), (4, 12));

    [Look("played6")]
    static Image Citadel() => Played((5, 0), (5, 1), (5, 4), (5, 7), (5, 9), (5, 11));

    static Image Played(params (int Map, int Stage)[] stages) => Sheet.Of([.. stages.AsParallel().AsOrdered().SelectMany(stage =>
    {
        // The level follows the stage: map 3, stage 8 gives 4 + 45 + 8 = 57.
        using var game = CampaignStage.Enter(stage.Map, stage.Stage, 4 + 15 * stage.Map + stage.Stage);
        game.Run(1);
        // The player is bound to the battle of this game, so he is made after Enter and anew for
        // each stage.
        var player = new Fencer(ManagerModeBase.Instance);
        List<Image> seen = [];
        // The pictures come after 2, 5, 9 and 17 seconds of play, four to a row. A second is 60
        // frames, and Play decides before each of them, so that its keys count in that very frame.
        foreach (var seconds in (int[])[2, 3, 4, 8])
        {
            for (var frame = 0; frame < seconds * 60; frame++)
            {
                player.Play();
                game.Frames(1);
            }
            seen.Add(game.Application.Capture(640, 360));
        }
        return seen;
    })], 4);
}
