/*
 * Composes the picture in the middle of the stage window. Build makes a StageView with all lands,
 * the hero's look and two monsters, sets them into a scaled scene, and lays the notes and the
 * stage's texts over it. It writes the view, the signs and their labels into the request, whose
 * bestTimes must already exist. Land is open to other callers and gives one backdrop with its
 * road, switched off.
 */
using static Content.Kit;

namespace Content;

/// <summary>The picture of a stage: its land, the hero, and two monsters.</summary>
static class StageScene
{
    const float Height = 248, Ground = -52, FigureSize = 0.62f, FarAway = -130, Size = 1.16f;

    /// <summary>The pieces of the road under their feet.</summary>
    sealed record Road(int Way, int Edge, int Soil);

    /// <summary>
    /// One entry for each land, by index from zero. Lands takes its count from here, so a new entry
    /// also asks CampaignMap.Land for one more backdrop.
    /// </summary>
    static readonly Road[] Roads =
    [
        new(0xd59a93, 0xf3bfa0, 0x5b3f6b),
        new(0x8fb09a, 0xbddbb3, 0x1d4456),
        new(0xb0a274, 0xd9ca82, 0x43304c),
        new(0xd9935c, 0xf2b56e, 0x5a2838),
        new(0xd3e0f2, 0xf0eae4, 0x5574b4),
        new(0x8672a6, 0xd585bc, 0x2c1d48),
    ];

    public static SceneObject Build(ControlRequestMap request, float width)
    {
        // The scene is enlarged by Size, so its contents are laid out in a narrower measure: 904 /
        // 1.16 is about 779, which fills 904 again once scaled.
        var across = width / Size;
        var view = request.view = new StageView
        {
            lands = [.. Enumerable.Range(0, Lands).Select(land => Land(land, across))],
            hero = new SkinPlayer(),
            waiting = [new Figure { Art = "Figures/tuskling" }, new Figure { Art = "Figures/tuskling" }],
        };
        request.tooHard = new SceneObject("Warning",
            Strip(0x2e1a24, 0, width, 34),
            Text("far_too_strong", TextStyle.Warning.Sized(21), width: width - 50, height: 28)).With(new Widget { Width = width, Height = 34 });
        // Throws if the caller has not set request.bestTimes yet.
        request.bestTimes.none = Sheet("plate", 216, 52, Text("no_time_yet", TextStyle.Caption.Sized(17), width: 192, height: 44)).At(-134, 0);
        request.sign = Sheet("plate", 400, 34, Text(out request.txtSign, "", TextStyle.Caption.Sized(20), width: 380, height: 28));
        var notes = Below(4, request.sign, request.tooHard, request.bestTimes.none);
        // The pivot at the top lets the column grow downwards from its place at Height / 2 - 8 =
        // 116, however many notes are shown.
        notes.Get<Widget>()!.Pivot = new(0.5f, 1);
        var scene = new SceneObject("Scene",
        [
            .. view.lands,
            Someone(-across * 0.34f, new Figure { Art = "Figures/hero0" }, view.hero),
            Someone(across * 0.105f, view.waiting[1]),
            Someone(across / 2 - 108, view.waiting[0]),
        ]) { Scale = new(Size) };
        // The notes stay outside the scaled scene and keep their own size, but lie inside the
        // panel that clips. The stage's name and description go on the well instead, above
        // everything here.
        var stage = new SceneObject("Stage", scene, notes.At(0, Height / 2 - 8));
        return Well(width, Height,
            stage.With(new Panel { Width = width - 10, Height = Height - 10, Clips = true, Corner = 13 }),
            Text(out request.stageName, "", TextStyle.Heading.Sized(26), width: width - 50, height: 34).At(0, -78),
            Text(out request.txtdesMap, "", TextStyle.Caption.Sized(20), width: width - 50, height: 28).At(0, -105)).With(view);
    }

    public static int Lands => Roads.Length;

    /// <summary>The land: its backdrop, and the road before it.</summary>
    public static SceneObject Land(int land, float width) => new($"Land {land + 1}",
        CampaignMap.Land(land).At(0, FarAway),
        Strip(Roads[land].Edge, -39, width, 6),
        Strip(Roads[land].Way, -60, width, 40),
        Strip(Roads[land].Soil, -95, width, 34)) { On = false };

    static SceneObject Strip(int colour, float y, float width, float height)
    {
        var strip = new Picture { Image = Engine.Image.White, Width = width, Height = height, Colour = Colour.Of(colour) };
        return new SceneObject("Road").With(strip).At(0, y);
    }

    /// <summary>Heroes look to the right, monsters to the left.</summary>
    static SceneObject Someone(float x, Figure figure, SkinPlayer? look = null)
    {
        var someone = new SceneObject("Someone").With(figure);
        if (look != null) someone.With(look);
        else someone.Turn = UtilityGame.flipCharacter;
        // The shadow is a sibling of the figure, so it isn't turned along with a monster, and it
        // comes first, so it lies under the feet.
        var shadow = new Picture { Image = Engine.Image.Glow, Width = 130, Height = 20, Colour = Colour.Of(0x2e1a24, 0.6f) };
        return new SceneObject("Place", new SceneObject("Shadow").With(shadow), someone) { Scale = new(FigureSize) }.At(x, Ground);
    }
}
