using SkiaSharp;

/// <summary>The pictures of the README: small enough to load at once.</summary>
static class Showcase
{
    const int Quality = 87;

    public static readonly string[] Looks = ["main-menu", "fight", "campaign-map"];

    public static byte[] ToFile(Image picture)
    {
        using var data = picture.Pixels.Encode(SKEncodedImageFormat.Jpeg, Quality);
        return data.ToArray();
    }

    /// <summary>In the middle of a crowd, with a skill of fire.</summary>
    [Look("fight")]
    static Headless Fight()
    {
        var game = CampaignStage.Enter(0, 5, level: 6, skills: [100, 1, 400, 1, 500, 1]);
        CampaignStage.Hero.autoController.CheckAutoPlayer();
        CampaignStage.Hero.autoController.SetAutoPlayer(true);
        game.Run(33.6);
        return game;
    }
}
