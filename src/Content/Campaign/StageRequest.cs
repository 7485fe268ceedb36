using static Content.Kit;

namespace Content;

/// <summary>The window before a stage of the campaign: its prizes, its difficulties, and the way into the fight.</summary>
static class StageRequest
{
    const float Width = 588, TabWidth = 112, TabHeight = 56;

    static readonly string[] Difficulties =
        ["stage_level_normal", "stage_level_hard", "stage_level_extreme", "stage_level_nightmare", "stage_level_hell"];

    [Template("UI/MapRequest")]
    static SceneObject MapRequest()
    {
        var request = new ControlRequestMap { buttonLevelMap = new LevelMapButtonView[Difficulties.Length] };
        var tabs = new SceneObject[Difficulties.Length];
        for (var i = 0; i < tabs.Length; i++) tabs[i] = Tab(out request.buttonLevelMap[i], Difficulties[i]);
        var needs = Text("needs_three_stars", TextStyle.Small, width: 170, height: 24).At(0, -44);
        var window = Window(request, Ribbon(out request.txttitleMap, "", 400), 960, 576,
            Row(6, tabs).With(new TabRow()).At(-154, 211),
            StageScene.Build(request, Width).At(-154, 80),
            Gains(request).At(-154, -92),
            Times(request).At(310, 46),
            Beside(Far, RequestButtons.Skip(request, request.SkipButtonOnClick, needs), WithVideo(request), RequestButtons.Fight(request)).At(0, -218));
        return window.KeysSay("keys_map", "keys_difficulty");
    }

    static SceneObject Tab(out LevelMapButtonView tab, string key)
    {
        const float starsAt = -13;
        var on = Sheet("tab_on", TabWidth, TabHeight, Name(TextStyle.TabChosen));
        var off = Sheet("tab_off", TabWidth, TabHeight, Name(TextStyle.Tab));
        var stars = new Picture[MapLevelManager.MostStars];
        tab = new LevelMapButtonView
        {
            effectSelect = new Toggle { OnLook = on, OffLook = off },
            starsSprite = stars,
            stars = Row(-2, [.. stars.Select((_, i) => Image(out stars[i], "star0", 23))]).At(0, starsAt),
            lockObj = Image("lock", 20).At(0, starsAt),
        };
        var look = new SceneObject("Look", off, on).With(tab.effectSelect);
        var whole = new SceneObject(key, look, tab.stars, tab.lockObj).With(new Widget { Width = TabWidth, Height = TabHeight }, tab);
        return Tappable(whole, tab.OnClick).Into(out tab.button);

        SceneObject Name(TextStyle style) => Text(key, style.Sized(20), width: TabWidth - 12, height: 26).At(0, 8);
    }

    static SceneObject Gains(ControlRequestMap request) => Card(Width, 116,
        Text("stage_prize", TextStyle.Small, Left, 230, 22).At(-268, 42),
        Image("coin", 34).At(-250, 12),
        Text(out request.txtRewardGold, "", TextStyle.Reward.Sized(22), Left, 180, 30).At(-224, 12),
        Image("bonusexp", 34).At(-250, -28),
        Text(out request.txtRewardExp, "", TextStyle.Reward.Sized(22), Left, 180, 30).At(-224, -28),
        Drops(out request.drops).At(128, 0));

    /// <summary>What may drop there. More than four things scroll.</summary>
    static SceneObject Drops(out StageDrops drops)
    {
        const float size = 70, step = size + 8;
        var first = Things.Thing(out var example, size);
        first.On = false;
        drops = new() { example = example, grid = new Grid { CellWidth = step } };
        var cells = new SceneObject("Cells", first).With(drops.grid);
        drops.things = new SceneObject("Things",
            Text("may_drop", TextStyle.Small, width: 300, height: 22).At(0, 42),
            Scroll(out drops.scroll, 4 * step, size + 12, sideways: true, cells).At(0, -10));
        drops.scroll.Centred = true;
        drops.nothing = Text("no_items_here", TextStyle.Small.Sized(20), width: 300, height: 30);
        return new SceneObject("Drops", drops.things, drops.nothing).With(drops);
    }

    static SceneObject Times(ControlRequestMap request)
    {
        const float first = 134, step = 40;
        var times = request.bestTimes = new BestTimes();
        (times.rows, times.times) = (new SceneObject[Difficulties.Length], new Label[Difficulties.Length]);
        times.none = Text("no_time_yet", TextStyle.Body, width: 240, height: 90).At(0, 60);
        for (var i = 0; i < Difficulties.Length; i++) times.rows[i] = Time(out times.times[i], i).At(0, first - i * step);
        var title = Text("your_best_times", TextStyle.Heading.Sized(22), width: 270, height: 30);
        return Well(300, 396, [title.At(0, 174), times.none, .. times.rows, Fastest(out request.rankingPVE).At(0, -126)]).With(times);
    }

    static SceneObject Time(out Label time, int difficulty) => Card(276, 36,
        Image(StageNames.StarOf(UtilityGame.listTypeMap[difficulty]), 26).At(-116, 0),
        Text(Difficulties[difficulty], TextStyle.Body.Sized(18), Left, 140, 26).At(-94, 0),
        Text(out time, "", TextStyle.Number.Sized(20), Right, 80, 26).At(124, 0));

    /// <summary>The fastest players on the chosen difficulty.</summary>
    static SceneObject Fastest(out RankingPVEOut board)
    {
        const float first = 14, step = 30;
        const int places = 3;
        var none = Text("be_the_first", TextStyle.Small.Sized(19), width: 260, height: 50).At(0, -10);
        var title = League.Title("local_best_times", "league_best_times", TextStyle.Heading.Sized(20), 270, 28).At(0, 46);
        board = new() { viewTopPVE = new TopRankView[places], none = none };
        var rows = BestRows.Of(board.viewTopPVE, first, step);
        return new SceneObject("Fastest", [title, none, .. rows]).With(board);
    }

    static SceneObject WithVideo(ControlRequestMap request)
    {
        request.videoBonusPictures = [.. PowerUps.Icons.Select(static icon => Image(icon, 40))];
        var bottle = new SceneObject("Bottle", request.videoBonusPictures).With(new Widget { Width = 36, Height = 40 });
        var face = Beside(5,
            Image("postcard", 38),
            Text("to_fight", TextStyle.Button),
            Plain("+", TextStyle.Button),
            bottle,
            Text(out request.txtVideoBonus, "", TextStyle.Button.Sized(20), width: 100, height: 48),
            Image("stamina", 32),
            Text(out request.txtVideoStamina, "", TextStyle.Button));
        return request.btnWithVideo = Button(face, request.StartGameWithVideo, width: 370);
    }
}
