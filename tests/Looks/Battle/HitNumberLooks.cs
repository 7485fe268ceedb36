
static class HitNumberLooks
{
    const float Frame = 1 / 60f;

    /// <summary>One column for each moment of a text's life, one row for each kind, over a map and over white.</summary>
    [Look("hit-numbers")]
    static Headless Moments()
    {
        var game = Show.Scene(() => Stage.Build("Map",
        [
            .. MapLooks.Backdrop(1, 0),
            new SceneObject("White") { DrawLayer = DrawLayer.Back }.At(4, 0, -1).With(new Picture { Image = Image.White, Width = 800, Height = 900, Order = 9, Colour = Colour.Of(0xfff6dc) }),
        ], []));
        var template = Assets.Get<SceneObject>("Battle/HitNumber")!;
        int[] frames = [1, 3, 6, 10, 18, 26, 33];
        var age = frames[^1];
        // The oldest are shown first, so that all reach their moment together.
        foreach (var moment in frames.Reverse())
        {
            var x = -6.6f + Array.IndexOf(frames, moment) * 2.15f;
            while (age > moment) { game.Frames(1); age--; }
            Action<TextHPLost>[] kinds =
            [
                t => t.ShowHP(-316, false), t => t.ShowHP(-1284, true), t => t.ShowHP(-10, false, isBlow: false), t => t.ShowHP(-69, false, isOwn: true), t => t.ShowHP(-316, true, isOwn: true), t => t.ShowHPGain(75), t => t.ShowMultiDamage(2.5f), t => t.ShowDodge(), t => t.ShowHP(0, false),
            ];
            for (var i = 0; i < kinds.Length; i++) kinds[i](SmartPool.Spawn(template, new(x, 3.4f - i * 0.95f, 0)).Get<TextHPLost>()!);
        }
        game.Frames(age);
        return game;
    }

    /// <summary>In each land what the hero deals, to the left, and what he takes: plain, critical. Then what poison does.</summary>
    [Look("hit-numbers-lands")]
    static Image Lands() => Sheet.Of([.. Enumerable.Range(1, 6).Select(land =>
    {
        using var game = Show.Scene(() => Stage.Build("Map", MapLooks.Backdrop(land, 0), []));
        var template = Assets.Get<SceneObject>("Battle/HitNumber")!;
        foreach (var y in (float[])[2.4f, -0.8f])
            for (var i = 0; i < 5; i++)
                SmartPool.Spawn(template, new(-5.2f + 2.6f * i, y - 1, 0)).Get<TextHPLost>()!.ShowHP(-316, i % 2 == 1, isOwn: i is 2 or 3, isBlow: i < 4);
        game.Frames(14);
        return game.Application.Told().Capture(960, 540);
    })], 2);

    /// <summary>A flurry: two fighters take eight blows a second, every fourth one critical.</summary>
    [Look("hit-numbers-flurry")]
    static Headless Flurry()
    {
        var game = Show.Scene(() => Stage.Build("Map", MapLooks.Backdrop(1, 0), []));
        var template = Assets.Get<SceneObject>("Battle/HitNumber")!;
        for (var i = 0; i < 20; i++)
        {
            foreach (var x in (float[])[-3, 3]) SmartPool.Spawn(template, new(x, 0, 0)).Get<TextHPLost>()!.ShowHP(-90 - 7 * i, i % 4 == 2, isOwn: x < 0);
            game.Frames(i % 2 == 0 ? 7 : 8);
        }
        return game;
    }
}
