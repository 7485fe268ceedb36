using SkiaSharp;

/// <summary>The pictures of the README and of `docs`: small enough to load at once.</summary>
static class Showcase
{
    const int Quality = 87, Crowd = 2;
    const float Reach = 3;
    const double UntilTheBlow = 0.62;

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
        var game = CampaignStage.Enter(0, 13, level: 12, skills: [100, 1, 400, 1, 500, 1]);
        CampaignStage.Go(14);
        game.RunUntil(() => Near() >= Crowd, 20);
        Controls.Tap("Skill1");
        game.Run(UntilTheBlow);
        return game;

        static int Near() => ManagerModeBase.Instance.listEnemies.Count(monster => MathF.Abs(monster.positionX - CampaignStage.Hero.positionX) < Reach);
    }
}
