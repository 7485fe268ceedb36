/*
 * Builds the window of best results: three plinths in a framed landscape and, under each, a column
 * of four further days. Plinth makes a board for one leaderboard and adds it to the card, and Next
 * then walks the card's boards to build the columns. The boards are thus the shared state, and the
 * plinths have to be made before Next runs. Scores and days start empty and are reached later
 * through the lines kept in each board.
 */
using static Content.Kit;

namespace Content;

/// <summary>The player's best day of each kind on a plinth, and his next best days below.</summary>
static class BestDaysWindow
{
    /// <summary>
    /// First and Step place both the plinths and the columns below, at x = -128, 114 and 356, so a
    /// change moves them together.
    /// </summary>
    const float Width = 1060, Wide = Width - 56, High = 360, Ground = -132, Size = 0.94f, First = -128, Step = 242;
    const int Others = 4;

    [Template("UI/Popup/BestDays")]
    static SceneObject BestDays()
    {
        var card = new BestDaysCard();
        // The order of these arguments matters: C# evaluates them from left to right, so the
        // plinths have filled card.boards when Next reads it. With Next first there would be no
        // columns.
        return Window(card, "best_days", Width, 652,
            Framed(Wide, High,
                CampaignMap.Land(0).At(0, -150),
                RoadStrips(Ground, Wide),
                Image("rays", 420).At(-380, 10),
                HeroFigure.Own(0.8f, "victory").At(-372, Ground - 6),
                Plinth(card, LeaderboardManager.ScoreRank, "star_won").At(First, Ground + 76),
                Plinth(card, LeaderboardManager.ComboRank, "fire_slash").At(First + Step, Ground + 76),
                Plinth(card, LeaderboardManager.PumkinRank, "jack_o_lantern").At(First + 2 * Step, Ground + 76)).At(0, 110),
            Next(card).At(First, -90),
            Text("board_local", TextStyle.Small.Sized(19), width: Width - 80, height: 30).At(0, -198),
            Button("ok", card.CloseWithButton, Tone.Green, 200).At(0, -258));
    }

    /// <summary>The emblem above the plinth is dark until there is a result.</summary>
    static SceneObject Plinth(BestDaysCard card, string leaderboard, string emblem)
    {
        var board = new BestDaysBoard { leaderboard = leaderboard };
        card.boards.Add(board);
        var emblemOfNone = Image(out var dark, emblem, 92).At(0, 134);
        // The same emblem tinted dark, for the state without a result; the bright one belongs to
        // "Best" below.
        dark.Colour = Colour.Of(0x2c3c7c);
        board.none = new SceneObject("None",
            emblemOfNone, Text("board_none", TextStyle.Small.Sized(17), width: 160, height: 52).At(-2, -18));
        var best = new BestDayLine();
        // The plinth's line goes in first, so index 0 of a board is its best day and 1 to 4 are
        // the lines that Next adds.
        board.lines.Add(best);
        // The caption's key is made from the leaderboard's name, so a new leaderboard needs a text
        // "board_" with that name.
        return new SceneObject("Plinth",
            Image("plinth"),
            Text("board_" + leaderboard, TextStyle.Caption.Sized(20), width: 160, height: 26).At(-2, 32),
            board.none,
            new SceneObject("Best",
                Glow(0xffe0a0, 220, 200, 0.9f).At(0, 140),
                Image(emblem, 100).At(0, 138),
                Text(out best.score, "", TextStyle.Reward.Sized(34), width: 164, height: 42).At(-2, -3),
                Text(out best.day, "", TextStyle.Small.Sized(17), width: 160, height: 22).At(-2, -36)).With(best))
            { Scale = new(Size) }.With(board);
    }

    static SceneObject Next(BestDaysCard card)
    {
        var columns = new SceneObject("Next");
        // Column i belongs to board i, in the order the plinths were made. The lines go down by
        // 23: 0, -23, -46, -69.
        for (var i = 0; i < card.boards.Count; i++)
            for (var place = 0; place < Others; place++)
                columns.Add(Line(card.boards[i]).At(i * Step, -place * 23));
        return columns;
    }

    /// <summary>
    /// Adds itself to the board's lines, so the order of calls is the order of places. The day
    /// starts at -104 and the score ends at 104, which makes 208 of the 242 between columns.
    /// </summary>
    static SceneObject Line(BestDaysBoard board)
    {
        var line = new BestDayLine();
        board.lines.Add(line);
        return new SceneObject("Day",
            Text(out line.day, "", TextStyle.Small.Sized(18), Left, 110, 22).At(-104, 0),
            Text(out line.score, "", TextStyle.Number.Sized(18).In(0xffd95e), Right, 100, 22).At(104, 0)).With(line);
    }
}
