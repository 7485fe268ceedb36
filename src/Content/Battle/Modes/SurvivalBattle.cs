/*
 * Puts together the survival scene: a wood with a spawner, the screen with its crowd bar, the
 * board of longest runs, and the result window. Survival creates the shared objects first and
 * hands them to the helpers, which fill the fields of the screen through out arguments.
 * BattleScene.Build then joins field, screen and rules.
 */
using static Content.Kit;

namespace Content;

/// <summary>A survival run: a moonlit field, and its screen.</summary>
static class SurvivalBattle
{
    [Template("Scenes/gameplayServivalMode")]
    static SceneObject Survival()
    {
        var screen = new ControlUISurvival();
        // One spawner serves both as the map's SpawnPoint and as a part of the field.
        var spawner = new ManagerSurvivalSpawnEnemy();
        var field = Lands.MoonWood().Field(new ManagerMapSurvival { SpawnPoint = spawner }, spawner);
        // An owl in the background.
        foreach (var part in (string[])["owl_tree", "owl_eyes"]) field.Add(Land.Thing(part, 17));
        // The result window and the "Harm" object share this one instance, so what is gathered
        // during the run is what the window has at the end.
        var harm = new Harm();
        var over = BattleScreen.Build(screen, out var controls, Result(screen, harm), Crowd(screen), Longest(), new SceneObject("Harm").With(harm));
        return BattleScene.Build("Survival", new ManagerSurvivalMode(), new SurvivalLoot(), [field], [over], screen, controls);
    }

    /// <summary>The bar of monsters. When it is full, there are too many.</summary>
    static SceneObject Crowd(ControlUISurvival screen) =>
        Bar(out screen.SliderCountEnemies, out screen.txtCountEnemies, Fill.Red, 260, 30).AtScreen(0.5f, 1, 0, -92);

    /// <summary>
    /// A board for three places in the upper right corner.
    /// </summary>
    static SceneObject Longest()
    {
        const float first = 30, step = 30;
        const float width = BestRows.WidthWithLevels + 24;
        const int places = 3;
        // Both arrays start with empty places and go to OfClimbers along with the row positions;
        // their length must match the number of rows.
        var board = new RankingSurvivalIn { viewTopSurvival = new TopRankView[places], animationsIn = new Motion[places] };
        board.panelRank = Sheet("plate", width, 104, BestRows.OfClimbers(board.viewTopSurvival, board.animationsIn, first, step));
        // Only the panel is off. The object around it, which carries the component, stays on.
        board.panelRank.On = false;
        // Half the width is taken off because the place is that of the panel's middle; its right
        // edge ends 94 from the screen's.
        return new SceneObject("Longest", board.panelRank).With(board).AtScreen(1, 1, -94 - width / 2, -62);
    }

    /// <summary>
    /// Builds the window for the end of a run and links it both ways: the screen gets the window
    /// and its controller, and the controller gets the labels, crests and buttons.
    /// </summary>
    static SceneObject Result(ControlUISurvival screen, Harm harm)
    {
        var (record, end) = (RecordCrest(), DefeatCrest());
        // The time and wing parts must exist before the labels below are written into them. Both
        // crests are in the window; wing holds the one for a record and the one for a defeat in
        // separate lists.
        var result = new ControlUISurvivalWinLose { time = new(), wing = new() { listEffects = [record], listLose = [end] }, harm = harm };
        var crest = new SceneObject("Crest", record, end).With(result.wing);
        var again = BigButton("try_again", "", result.OnClickReplay, width: 276, height: 86);
        var gift = ResultScreen.Gift(result);
        var times = Beside(Apart,
            Text("time", ResultScreen.Quiet),
            Text(out result.time.lbTime, "", TextStyle.Clock.Sized(44)),
            Text(out result.best, "", ResultScreen.Quiet),
            Text(out result.time.lbBestTime, "", ResultScreen.Best)).With(result.time);
        var prize = Beside(Near,
            Text("survival_prize", ResultScreen.Quiet),
            Image("coin", 36),
            Text(out result.prizeGold, "", TextStyle.Reward),
            Image("soul", 36),
            Text(out result.prizeSoul, "", TextStyle.Reward));
        prize.Get<Widget>()!.Height = 42;
        var back = Button("back", result.OnClickBack, width: 146);
        var buttons = new SceneObject("Buttons", Beside(18, back, gift, again), ResultScreen.Stronger());
        // Feast sets dialogWinLose, which PlaceHero needs just below, so this order must stay.
        var window = Feast(out screen.dialogWinLose, BesideHero, crest, Ribbon(out result.lbTitle, width: 440), buttons,
            times.At(0, 114), ResultScreen.Loot().At(0, ResultScreen.LootAt),
            Below(0, prize, Text(out result.lbTip, "", TextStyle.Body.Sized(22).In(0xffd95e), width: 664, height: 30)).At(0, -136));
        ResultScreen.PlaceHero(screen.dialogWinLose, result);
        screen.controlUIWinLose = result;
        return window.With(result);
    }
}
