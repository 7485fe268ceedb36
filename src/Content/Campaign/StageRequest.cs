/*
 * Builds the window from which a campaign stage is entered, skipped, or played with a power-up for
 * a video. MapRequest creates the ControlRequestMap and passes it down, and each builder stores
 * the parts it makes in that control. The tabs come from the list of difficulties, so their number
 * and width follow it. StageScene.Build fills in the picture and also writes into
 * request.bestTimes, which therefore has to be set before.
 */
using static Content.Kit;

namespace Content;

/// <summary>The window before a stage of the campaign: its prizes, its difficulties, and the way into the fight.</summary>
static class StageRequest
{
    const float Width = 904, TabHeight = 58, BetweenTabs = 6;

    /// <summary>
    /// Keep this above TabWidth: static fields are initialised in the order of the text, and
    /// TabWidth reads the length of this array. The other way round it would still be null, and the
    /// class would fail to load. The strings serve as text keys and as names of the tab objects.
    /// </summary>
    static readonly string[] Difficulties = [.. Difficulty.All.Select(static difficulty => "stage_level_" + difficulty.Name)];

    /// <summary>
    /// Makes the tabs and the gaps between them fill Width exactly. With three difficulties it is
    /// 910 / 3 - 6, about 297.3, and three tabs plus two gaps of 6 give 904 again.
    /// </summary>
    static readonly float TabWidth = (Width + BetweenTabs) / Difficulties.Length - BetweenTabs;

    [Template("UI/MapRequest")]
    static SceneObject MapRequest()
    {
        // The array needs its full length now, since Tab writes each view straight into its slot
        // through an out parameter.
        var request = new ControlRequestMap { buttonLevelMap = new LevelMapButtonView[Difficulties.Length] };
        // The same BestTimes is kept in the request, filled row by row in Tab, attached to the row
        // of tabs, and given its "none" sign by StageScene.Build.
        var times = request.bestTimes = new BestTimes { rows = new SceneObject[Difficulties.Length], times = new Label[Difficulties.Length] };
        var tabs = new SceneObject[Difficulties.Length];
        for (var i = 0; i < tabs.Length; i++) tabs[i] = Tab(out request.buttonLevelMap[i], times, i);
        var needs = RequestButtons.WhyNoSkip("needs_three_stars", request.OpenNotiSkipPVE, 170).At(0, -44);
        var window = Window(request, Ribbon(out request.txttitleMap, "", 400), 960, 600,
            Row(BetweenTabs, tabs).With(new TabRow(), times).At(0, 224),
            StageScene.Build(request, Width).At(0, 75),
            Gains(request).At(0, -111),
            Beside(Far, RequestButtons.Skip(request, request.SkipButtonOnClick, needs), WithVideo(request), RequestButtons.Fight(request)).At(0, -229));
        return window.KeysSay("keys_map", "keys_difficulty");
    }

    /// <summary>A difficulty: its stars and the hero's best time, or a lock.</summary>
    static SceneObject Tab(out LevelMapButtonView tab, BestTimes times, int difficulty)
    {
        var key = Difficulties[difficulty];
        var on = Sheet("tab_on", TabWidth, TabHeight, Name(TextStyle.TabChosen));
        var off = Sheet("tab_off", TabWidth, TabHeight, Name(TextStyle.Tab));
        // A local array, because a lambda can't use the out parameter tab. The Select below goes
        // over its empty slots only for their index, and Image fills each slot.
        var stars = new Picture[MapLevelManager.MostStars];
        tab = new LevelMapButtonView
        {
            effectSelect = new Toggle { OnLook = on, OffLook = off },
            starsSprite = stars,
            stars = Row(-2, [.. stars.Select((_, i) => Image(out stars[i], "star0", 23))]),
            lockObj = difficulty == 0 ? Image("lock", 20) : Beside(3,
                Image(StageNames.StarOf(UtilityGame.listTypeMap[difficulty - 1]), 20),
                Text("needs_three_stars", TextStyle.Small.Sized(16), width: TabWidth - 50, height: 20)),
        };
        // Lies in one row with the stars and the lock. It is kept apart in BestTimes, so that
        // times can be switched without touching the tab's view.
        times.rows[difficulty] = Beside(2, Image("best_time", 22), Text(out times.times[difficulty], "", TextStyle.Count.Sized(18)));
        var look = new SceneObject("Look", off, on).With(tab.effectSelect);
        var won = Beside(Near, tab.stars, tab.lockObj, times.rows[difficulty]).At(0, -13);
        var whole = new SceneObject(key, look, won).With(new Widget { Width = TabWidth, Height = TabHeight }, tab);
        // Into writes to a field of tab, which is why the view had to be created further up.
        return Tappable(whole, tab.OnClick).Into(out tab.button);

        // Makes a new label at each call, since the chosen and the plain look each need their own.
        SceneObject Name(TextStyle style) => Text(key, style.Sized(20), width: TabWidth - 16, height: 26).At(0, 10);
    }

    /// <summary>What the stage brings, and who was fastest there.</summary>
    static SceneObject Gains(ControlRequestMap request) => Card(Width, 108,
        Beside(36, Prize(request), Drops(out request.drops), Fastest(out request.rankingPVE)));

    static SceneObject Prize(ControlRequestMap request) => new SceneObject("Prize",
        Text("stage_prize", TextStyle.Small, width: 200, height: 22).At(0, 39),
        Image("coin", 34).At(-78, 10),
        Text(out request.txtRewardGold, "", TextStyle.Reward.Sized(22), Left, 148, 30).At(-52, 10),
        Image("bonusexp", 34).At(-78, -28),
        Text(out request.txtRewardExp, "", TextStyle.Reward.Sized(22), Left, 148, 30).At(-52, -28)).With(new Widget { Width = 200, Height = 100 });

    /// <summary>What may drop there. More than four things scroll.</summary>
    static SceneObject Drops(out StageDrops drops)
    {
        // A step of 78 for cells of 70 leaves gaps of 8. The window of the scroll is 4 * 78 = 312
        // wide, so four things fit and a fifth has to be scrolled to.
        const float size = 70, step = size + 8;
        var first = Things.Thing(out var example, size);
        // The example stays hidden among the cells, and StageDrops holds it together with the
        // grid.
        first.On = false;
        drops = new() { example = example, grid = new Grid { CellWidth = step } };
        var cells = new SceneObject("Cells", first).With(drops.grid);
        drops.things = new SceneObject("Things",
            Text("may_drop", TextStyle.Small, width: 300, height: 22).At(0, 39),
            Scroll(out drops.scroll, 4 * step, size + 12, sideways: true, cells).At(0, -11));
        drops.scroll.Centred = true;
        // Lies beside "Things" under the same parent, so that StageDrops can show one in place of
        // the other.
        drops.nothing = Text("no_items_here", TextStyle.Small.Sized(20), width: 300, height: 30);
        return new SceneObject("Drops", drops.things, drops.nothing).With(new Widget { Width = 4 * step, Height = 100 }, drops);
    }

    /// <summary>The fastest players on the chosen difficulty.</summary>
    static SceneObject Fastest(out RankingPVEOut board)
    {
        const float first = 14, step = 25;
        const int places = 3;
        var none = Text("be_the_first", TextStyle.Heading.Sized(22), width: 250, height: 50).At(0, -10);
        var title = League.Title("local_best_times", "league_best_times", TextStyle.Small, BestRows.Width, 22).At(0, 39);
        // The array sets how many places there are: BestRows.Of gets it along with the height of
        // the first row and the step. The text for an empty board lies over the same area as the
        // rows.
        board = new() { viewTopPVE = new TopRankView[places], none = none };
        var rows = BestRows.Of(board.viewTopPVE, first, step);
        return new SceneObject("Fastest", [title, none, .. rows]).With(new Widget { Width = BestRows.Width, Height = 100 }, board);
    }

    static SceneObject WithVideo(ControlRequestMap request)
    {
        // One small picture for each power-up, in the order of spritesPowerUp. They all lie on one
        // spot inside "Bottle", which is as wide as a single one, so more than one shown at a time
        // would overlap.
        request.videoBonusPictures = [.. UtilityGame.spritesPowerUp.Select(static icon => Image(icon, 40))];
        var bottle = new SceneObject("Bottle", request.videoBonusPictures).With(new Widget { Width = 36, Height = 40 });
        var face = Beside(5,
            Image("postcard", 38),
            Text("to_fight", TextStyle.Button),
            Plain("+", TextStyle.Button),
            bottle,
            Text(out request.txtVideoBonus, "", TextStyle.Button.Sized(20), width: 100, height: 48),
            Image("stamina", 32),
            Text(out request.txtVideoStamina, "", TextStyle.Button));
        request.btnWithVideo = Button(face, request.StartGameWithVideo, width: 370);
        // Added to the button and not to the row, so the note goes wherever the button goes and
        // takes no room among its neighbours.
        request.btnWithVideo.Add(Text("potion_for_a_video", TextStyle.Small, width: 370, height: 24).At(0, -44));
        return request.btnWithVideo;
    }
}
