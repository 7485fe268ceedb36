/*
 * Builds the arena's main window as layers in one body: a ground as wide as the screen, the board
 * with podium and table, the cards of the two fighters, and the gate on top. One
 * ControlUIPVPMainMenu ties them together, and each builder stores its part in that control. The
 * board's own control collects rows and podium heroes in lists, so the order in which they are
 * built is the order in which the control finds them.
 */
using static Content.Kit;

namespace Content;

/// <summary>The arena: the board of the week, the gate, and the two who meet behind it.</summary>
static class ArenaWindow
{
    const int Ground = 3, Best = 7, Known = 3;
    const float Width = 1120, Height = 560, RowWidth = 640, RowHeight = 41;

    /// <summary>The middles of the columns, measured from the middle of a row.</summary>
    const float Rank = -290, Name = -254, Level = 36, Points = 114, Fights = 196, Won = 276;

    [Template("UI/PVPMainMenu")]
    static SceneObject Build()
    {
        var arena = new ControlUIPVPMainMenu();
        var ground = new SceneObject("Ground", CampaignMap.Land(Ground))
            .With(new Widget(), new Anchor { ToScreen = true, Stretch = Vector2.One }, new TapArea());
        var body = new SceneObject("Body", ground, Board(arena), VersusCards.Build(arena), ArenaGate.Build(out arena.controlFinding))
            .With(new Panel(), new Reveal { FromSize = 1 }).LedByKeys();
        // The body starts switched off, while the outer window and its key line stay on. Drive is
        // handed the body's Reveal, so it can only be called after the body exists.
        body.On = false;
        arena.Drive(new() { anim = body.Get<Reveal>() });
        return new SceneObject("Window", body, KeyLine.Build(body.Get<Focus>()!)).With(new Panel(), arena);
    }

    static SceneObject Board(ControlUIPVPMainMenu arena)
    {
        var board = arena.controlLeaderBoard = new();
        // Rows are 640 wide around 216, from -104 to 536, inside the panel's edge at 560.
        const float first = 196, right = 216;
        var rows = new SceneObject("Rows", Heads().At(right, first));
        // The first row is at 196 - 34 = 162 and the seventh at 162 - 6 * 41 = -84.
        for (var row = 0; row < Best; row++) rows.Add(Row(board, isKnown: row < Known).At(right, first - 34 - row * RowHeight));
        // The player's own row must be added last: it becomes entry 7 of the list, after the best
        // at 0 to 6. It stands at -131, where an eighth row of the table would be at -125, so a
        // gap of 6 sets it apart.
        rows.Add(Row(board, isOwn: true).At(right, first - 40 - Best * RowHeight));
        // Kit.Row is written out because this class has a Row of its own, which hides the one from
        // Kit.
        return new SceneObject("Board",
            Purses.BesideCross(new()),
            CloseButton(arena.Close).AtScreen(1, 1, -46, -44),
            new SceneObject("Middle",
                Sheet("panel", Width, Height),
                Ribbon("arena").At(0, Height / 2 - 4),
                Podium(board).At(-332, 34),
                rows,
                Text(out arena.lbTime, "", TextStyle.Number, width: 420, height: 30).At(-332, -178),
                League.Note(420).At(-332, -208),
                Text(out arena.lbLeaving, "", TextStyle.Small.In(0xffb08a), width: 430, height: 26).At(-332, -238),
                Kit.Row(Apart,
                    Button("arena_rules", arena.RuleOnClick, width: 150),
                    Button("arena_prizes", arena.RewardPVPOnClick, width: 150),
                    BigButton("arena_find", "", arena.OnClickFind, width: 290, height: 78)).At(right, -214)).At(0, -36))
            .With(board);
    }

    static SceneObject Heads() => new("Heads",
        Text("arena_name", TextStyle.Small, Left, 200, 22).At(Name, 0),
        Text("level", TextStyle.Small, width: 76, height: 22).At(Level, 0),
        Text("arena_points_short", TextStyle.Small, width: 76, height: 22).At(Points, 0),
        Text("arena_fights", TextStyle.Small, width: 76, height: 22).At(Fights, 0),
        Text("arena_won_share", TextStyle.Small, width: 76, height: 22).At(Won, 0));

    /// <param name="isKnown">A press shows how the hero is built.</param>
    static SceneObject Row(ControlUILeaderBoardPVP board, bool isOwn = false, bool isKnown = false)
    {
        var row = new ControlUIItemLeaderboardPVP();
        board.listItemLeaderboardPVP.Add(row);
        var style = isOwn ? TextStyle.Body.In(0xffd95e) : TextStyle.Body;
        var line = Sheet(isOwn ? "panel_dark" : "panel_row", RowWidth, RowHeight - 3,
            Text(out row.lbRank, "", TextStyle.Heading.Sized(20), width: 60, height: 28).At(Rank, 0),
            Text(out row.lbName, "", style, Left, 240, 28).At(Name, 0),
            Text(out row.lbLevel, "", style, width: 70, height: 28).At(Level, 0),
            Text(out row.lbElo, "", style, width: 80, height: 28).At(Points, 0),
            Text(out row.lbTotalBattle, "", style, width: 70, height: 28).At(Fights, 0),
            Text(out row.lbWinRating, "", style, width: 80, height: 28).At(Won, 0));
        row.lbName.Markup = false;
        // The text ends at 36 - 38 = -2, just before the level, whose label begins at 36 - 35 = 1.
        // Only known rows get this label here, so code that fills the rows can't count on
        // nameRebirth being set.
        if (isKnown) line.Add(Text(out row.nameRebirth, "", TextStyle.Count.Sized(15).In(0xffd95e), Right, 104, 20).At(Level - 38, 0));
        // A known row opens the hero on a press. Any other gets a TapArea that is switched off,
        // and a note; row.note is set here only for those.
        return (isKnown ? Tappable(line, row.OnClick) : line.With(new TapArea { On = false }, row.note = new())).With(row);
    }

    /// <summary>The first three heroes. The best one stands in the middle, and higher.</summary>
    static SceneObject Podium(ControlUILeaderBoardPVP board)
    {
        var podium = new SceneObject("Podium", Image("rays", 360).At(0, 40));
        (float X, float Y, float Size)[] places = [(0, -36, 0.8f), (-128, -92, 0.66f), (128, -120, 0.62f)];
        for (var place = 0; place < places.Length; place++)
        {
            var (x, y, size) = places[place];
            var hero = new SkinPlayer();
            board.top3User.Add(hero);
            // The height y + 174 and the middle (y - 174) / 2 let each step end at -174 and reach
            // up to the hero's feet. For the first place that is 138 high around -105, from -174
            // to -36; for the third 54 high around -147.
            var (step, number) = (Sheet("plate", 120, y + 174, []), Text(out var label, "", TextStyle.Title.In(0xffd95e)));
            label.Text = $"{place + 1}";
            podium.Add(step.At(x, (y - 174) / 2));
            podium.Add(number.At(x, y - 30));
            podium.Add(HeroFigure.Of(hero, size).At(x, y));
        }
        return Framed(420, 370, podium);
    }
}
