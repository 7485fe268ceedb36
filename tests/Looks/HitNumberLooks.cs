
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
                t => t.ShowHP(-316, false), t => t.ShowHP(-1284, true), t => t.ShowHPGain(75), t => t.ShowMultiDamage(2.5f), t => t.ShowDodge(), t => t.ShowHP(0, false),
            ];
            for (var i = 0; i < kinds.Length; i++) kinds[i](SmartPool.Spawn(template, new(x, 3 - i * 1.4f, 0)).Get<TextHPLost>()!);
        }
        game.Frames(age);
        return game;
    }

    /// <summary>A flurry: two fighters take eight blows a second, every fourth one critical.</summary>
    [Look("hit-numbers-flurry")]
    static Headless Flurry()
    {
        var game = Show.Scene(() => Stage.Build("Map", MapLooks.Backdrop(1, 0), []));
        var template = Assets.Get<SceneObject>("Battle/HitNumber")!;
        for (var i = 0; i < 20; i++)
        {
            foreach (var x in (float[])[-3, 3]) SmartPool.Spawn(template, new(x, 0, 0)).Get<TextHPLost>()!.ShowHP(-90 - 7 * i, i % 4 == 2);
            game.Frames(i % 2 == 0 ? 7 : 8);
        }
        return game;
    }
}
