using SkiaSharp;

/// <summary>The way from one clip to the next, frame by frame: a limb that turns the wrong way shows only here.</summary>
static class BetweenLooks
{
    const int Frames = 10, Width = 200, Height = 230;

    [Look("fight-between")]
    static Image Between() => Film(0, ["Attack", "+Horizontal+", "+Horizontal+ 40 -Horizontal+", "Jump 40", "Dash", "Attack 19"]);

    [Look("fight-between-more")]
    static Image More() => Film(0, ["Dash 19", "+Horizontal+ 30 Attack", "+Attack 26", "+Attack 46", "Jump 15 Attack", "Jump 15 Attack 17"]);

    [Look("fight-between-hammer")]
    static Image Hammer() => Film(1, ["Attack", "+Horizontal+", "+Horizontal+ 40 -Horizontal+", "Jump 40", "Dash", "Attack 19"]);

    /// <summary>How a blow lands: both stand still for a moment, and the white fades from the pose of the hit.</summary>
    [Look("fight-hit")]
    static Image Hit() => Film(0, ["+Horizontal+ 29 -Horizontal+ 10 +Attack 4", "+Horizontal+ 29 -Horizontal+ 10 +Attack 13", "+Horizontal+ 29 -Horizontal+ 10 +Attack 51", "+Horizontal+ 29 -Horizontal+ 10 +Attack 60", "+Horizontal+ 29 -Horizontal+ 10 +Attack 69"]);

    /// <summary>A row for each script: what the hero does in the frames after it.</summary>
    static Image Film(int hero, string[] scripts) => Sheet.Of([.. scripts.SelectMany(script => Row(hero, script))], Frames);

    static List<Image> Row(int hero, string script)
    {
        using var game = Headless.Start(1, PracticeGround.Sources);
        DataSceneManager.Instance.heroId = hero;
        game.Load(PracticeGround.Name);
        game.Run(1.5);
        Take();
        foreach (var word in script.Split(' '))
            if (int.TryParse(word, out var frames)) game.Frames(frames);
            else if (word[0] == '+') Controls.Hold(word[1..]);
            else if (word[0] == '-') Controls.Release(word[1..]);
            else Controls.Tap(word);
        // Only what has been drawn is blended from.
        Take();
        return [.. Enumerable.Range(0, Frames).Select(_ =>
        {
            game.Frames(1);
            return Take();
        })];

        Image Take()
        {
            var whole = game.Application.Told().Capture(1280, 720).Pixels;
            var body = ManagerModeBase.Instance.mController!.transformPosAnim.ScenePlace;
            var seen = Scenes.Find<Camera>()!.ToScreen(body);
            return new(whole.Subset(SKRectI.Create((int)Math.Clamp(seen.X + 640 - Width * 0.42f, 0, 1280 - Width), (int)Math.Clamp(360 - seen.Y - Height * 0.86f, 0, 720 - Height), Width, Height)));
        }
    }
}
