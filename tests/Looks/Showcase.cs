using SkiaSharp;

/// <summary>The pictures of the README and of `docs`: small enough to load at once.</summary>
static class Showcase
{
    const int Quality = 87, Crowd = 2, Tracks = 6;
    const float Reach = 4;
    const double UntilTheBlow = 0.6;

    public static readonly string[] Looks = ["main-menu", "fight", "campaign-map", "skill-worth"];

    public static byte[] ToFile(Image picture)
    {
        using var data = picture.Pixels.Encode(SKEncodedImageFormat.Jpeg, Quality);
        return data.ToArray();
    }

    /// <summary>In the middle of a crowd, with a skill of fire.</summary>
    [Look("fight")]
    static Headless Fight()
    {
        var game = CampaignStage.Enter(0, 10, level: 12, skills: [100, 1, 400, 1, 500, 1]);
        CampaignStage.Hero.autoController.CheckAutoPlayer();
        CampaignStage.Hero.autoController.SetAutoPlayer(true);
        game.Run(5);
        game.RunUntil(() => Plays("skill_quake") && Near() >= Crowd, 100);
        game.Run(UntilTheBlow);
        return game;

        static bool Plays(string clip) => Enumerable.Range(0, Tracks).Any(track => CampaignStage.Hero.skeletonAnimation!.Current(track).Clip == clip);

        static int Near() => ManagerModeBase.Instance.listEnemies.Count(monster => MathF.Abs(monster.positionX - CampaignStage.Hero.positionX) < Reach);
    }
}
