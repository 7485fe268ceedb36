using static Content.Kit;

namespace Content;

/// <summary>What waits at a stage, how hard it may be, and the way into the fight.</summary>
static class StageRequest
{
    const float ViewWidth = 588, ViewHeight = 214, TabWidth = 112, TabHeight = 56, Ground = -52, FigureSize = 0.66f, FarAway = -130;

    /// <summary>Of each land the road, its bright edge, and what lies before it.</summary>
    static readonly (int Road, int Edge, int Soil)[] Roads =
    [
        (0xd59a93, 0xf3bfa0, 0x5b3f6b), (0x8fb09a, 0xbddbb3, 0x1d4456), (0xb0a274, 0xd9ca82, 0x43304c),
        (0xd9935c, 0xf2b56e, 0x5a2838), (0xd3e0f2, 0xf0eae4, 0x5574b4), (0x8672a6, 0xd585bc, 0x2c1d48),
    ];

    static readonly string[] Difficulties = ["stage_level_normal", "stage_level_hard", "stage_level_extreme", "stage_level_nightmare", "stage_level_hell"];

    [Template("UI/MapRequest")]
    static SceneObject MapRequest()
    {
        var request = new ControlRequestMap { buttonLevelMap = new LevelMapButtonView[Difficulties.Length] };
        var tabs = new SceneObject[Difficulties.Length];
        for (var i = 0; i < tabs.Length; i++) tabs[i] = Tab(out request.buttonLevelMap[i], Difficulties[i]);
        var window = Window(request, Ribbon(out request.txttitleMap, "", 400), 960, 576,
            Row(6, tabs).With(new TabRow()).At(-154, 211),
            View(request).At(-154, 80), Gains(request).At(-154, -92), Times(out request.bestTimes).At(310, 46),
            Beside(Far, Skip(request), WithVideo(request), Fight(request)).At(0, -218));
        return window.KeysSay("keys_map", "keys_difficulty");
    }

    static SceneObject Tab(out LevelMapButtonView tab, string key)
    {
        var stars = new Picture[MapLevelManager.MostStars];
        var on = Sheet("tab_on", TabWidth, TabHeight, Text(key, TextStyle.TabChosen.Sized(20), width: TabWidth - 12, height: 26).At(0, 8));
        var off = Sheet("tab_off", TabWidth, TabHeight, Text(key, TextStyle.Tab.Sized(20), width: TabWidth - 12, height: 26).At(0, 8));
        tab = new LevelMapButtonView
        {
            effectSelect = new Toggle { OnLook = on, OffLook = off }, starsSprite = stars, lockObj = Image("lock", 20).At(0, -13),
            stars = Row(-2, Image(out stars[0], "star0", 23), Image(out stars[1], "star0", 23), Image(out stars[2], "star0", 23)).At(0, -13),
        };
        return Tappable(new SceneObject(key, new SceneObject("Look", off, on).With(tab.effectSelect), tab.stars, tab.lockObj).With(new Widget { Width = TabWidth, Height = TabHeight }, tab), tab.OnClick)
            .Into(out tab.button);
    }

    static SceneObject View(ControlRequestMap request)
    {
        var view = request.view = new StageView { lands = [.. Roads.Select((_, land) => Scene(land))], hero = new SkinPlayer(), waiting = [new Figure { Art = "Figures/tuskling" }, new Figure { Art = "Figures/tuskling" }] };
        request.tooHard = new SceneObject("Warning", Strip(0x2e1a24, 0, 34), Text("far_too_strong", TextStyle.Warning.Sized(21), width: ViewWidth - 50, height: 28)).At(0, 86);
        var stage = new SceneObject("Stage",
            [.. view.lands, Someone(-186, new Figure { Art = "Figures/hero0" }, view.hero), Someone(10, view.waiting[1]), Someone(184, view.waiting[0]), request.tooHard]);
        return Well(ViewWidth, ViewHeight, stage.With(new Panel { Width = ViewWidth - 10, Height = ViewHeight - 10, Clips = true, Corner = 13 }),
            Text(out request.txtdesMap, "", TextStyle.Caption.Sized(20), width: ViewWidth - 50, height: 28).At(0, -84)).With(view);
    }

    /// <summary>The land as it looks from its road: what stands at its end, and the road before it.</summary>
    static SceneObject Scene(int land)
    {
        var (road, edge, soil) = Roads[land];
        return new SceneObject($"Land {land + 1}", CampaignMap.Land(land).At(0, FarAway), Strip(edge, -39, 6), Strip(road, -60, 40), Strip(soil, -95, 34)) { On = false };
    }

    static SceneObject Strip(int colour, float y, float height) =>
        new SceneObject("Road").At(0, y).With(new Picture { Image = Engine.Image.White, Width = ViewWidth, Height = height, Colour = Colour.Of(colour) });

    /// <summary>Heroes look to the right, those who wait for them to the left.</summary>
    static SceneObject Someone(float x, Figure figure, SkinPlayer? look = null)
    {
        var someone = new SceneObject("Someone").With(figure);
        if (look != null) someone.With(look);
        else someone.Turn = UtilityGame.flipCharacter;
        return new SceneObject("Place", new SceneObject("Shadow").With(new Picture { Image = Engine.Image.Glow, Width = 130, Height = 20, Colour = Colour.Of(0x2e1a24, 0.6f) }), someone) { Scale = new(FigureSize) }.At(x, Ground);
    }

    static SceneObject Gains(ControlRequestMap request) => Card(ViewWidth, 116,
        Image("coin", 38).At(-258, 24), Text(out request.txtRewardGold, "", TextStyle.Reward.Sized(22), Left, 190, 30).At(-230, 24),
        Image("bonusexp", 38).At(-258, -24), Text(out request.txtRewardExp, "", TextStyle.Reward.Sized(22), Left, 190, 30).At(-230, -24),
        Drops(out request.drops).At(128, 0));

    /// <summary>More than four scroll aside.</summary>
    static SceneObject Drops(out StageDrops drops)
    {
        const float size = 70, step = size + 8;
        var first = Things.Thing(out var example, size);
        first.On = false;
        drops = new() { example = example, grid = new Grid { CellWidth = step }, nothing = Text("only_gold_today", TextStyle.Small.Sized(20), width: 300, height: 30) };
        drops.things = new SceneObject("Things", Text("may_drop", TextStyle.Small, width: 300, height: 22).At(0, 42),
            Scroll(out drops.scroll, 4 * step, size + 12, sideways: true, new SceneObject("Cells", first).With(drops.grid)).At(0, -10));
        drops.scroll.Centred = true;
        return new SceneObject("Drops", drops.things, drops.nothing).With(drops);
    }

    static SceneObject Times(out BestTimes times)
    {
        times = new BestTimes { rows = new SceneObject[Difficulties.Length], times = new Label[Difficulties.Length], none = Text("no_time_yet", TextStyle.Body, width: 240, height: 90) };
        var well = Well(300, 396, Text("your_best_times", TextStyle.Heading.Sized(22), width: 270, height: 30).At(0, 166), times.none);
        for (var i = 0; i < Difficulties.Length; i++)
            well.Add(times.rows[i] = Card(276, 54,
                Image(UtilityGame.StarOf(UtilityGame.listTypeMap[i]), 32).At(-112, 0), Text(Difficulties[i], TextStyle.Body, Left, 140, 28).At(-88, 0),
                Text(out times.times[i], "", TextStyle.Number, Right, 80, 28).At(122, 0)).At(0, 110 - i * 62));
        return well.With(times);
    }

    static SceneObject Fight(ControlRequestMap request)
    {
        var face = Beside(8, Text("to_fight", TextStyle.BigButton), Image("stamina", 48), Text(out request.txtNumStatmina, "", TextStyle.BigButton.Sized(30)));
        return Button(face, request.PlayGame, Tone.Green, 300, 88);
    }

    static SceneObject Skip(ControlRequestMap request)
    {
        request.notiSkip = Text("needs_three_stars", TextStyle.Small, width: 170, height: 24).At(0, -44);
        return new SceneObject("Skip", Button(Beside(6, Text("skip_stage", TextStyle.Button), Image("ticket", 36)), request.SkipButtonOnClick, width: 170).Into(out request.btnSkipBattle), request.notiSkip).With(new Widget { Width = 170, Height = 64 });
    }

    /// <summary>Comes with the videos.</summary>
    static SceneObject WithVideo(ControlRequestMap request)
    {
        var face = Beside(6, Image("video", 38), Text("fight_with", TextStyle.Button), Text(out request.txtVideoBonus, "", TextStyle.Button), Image("stamina", 32), Text(out request.txtVideoStamina, "", TextStyle.Button));
        var button = Button(face, request.StartGameWithVideo, width: 310);
        button.On = false;
        return button;
    }
}
