using static Content.Kit;

namespace Content;

/// <summary>The player's best day of each kind, on a plinth beside his hero.</summary>
static class BestDaysWindow
{
    const float Width = 1060, Wide = Width - 56, High = 360, Ground = -132, Size = 0.94f, Step = 242;

    [Template("UI/Popup/BestDays")]
    static SceneObject BestDays()
    {
        var card = new BestDaysCard();
        return Window(card, "best_days", Width, 556,
            Framed(Wide, High,
                CampaignMap.Land(0).At(0, -150),
                RoadStrips(Ground, Wide),
                Image("rays", 420).At(-380, 10),
                HeroFigure.Own(Size, "victory").At(-386, Ground - 6),
                Plinth(card, LeaderboardManager.ScoreRank, "star_won").At(-128, Ground + 76),
                Plinth(card, LeaderboardManager.ComboRank, "fire_slash").At(-128 + Step, Ground + 76),
                Plinth(card, LeaderboardManager.PumkinRank, "jack_o_lantern").At(-128 + 2 * Step, Ground + 76)).At(0, 62),
            Text("board_local", TextStyle.Small.Sized(19), width: Width - 80, height: 30).At(0, -138),
            Button("ok", card.CloseWithButton, Tone.Green, 200).At(0, -206));
    }

    /// <summary>What was won stands in its light above. Until then it is dark.</summary>
    static SceneObject Plinth(BestDaysCard card, string leaderboard, string emblem)
    {
        var board = new BestDaysBoard { leaderboard = leaderboard, none = Image(out var dark, emblem, 92) };
        dark.Colour = Colour.Of(0x2c3c7c);
        card.boards.Add(board);
        board.best = new SceneObject("Best",
            Glow(0xffe0a0, 220, 200, 0.9f).At(0, 140),
            Image(emblem, 100).At(0, 138),
            Text(out board.score, "", TextStyle.Reward.Sized(34), width: 164, height: 42).At(-2, -3),
            Text(out board.day, "", TextStyle.Small.Sized(17), width: 160, height: 22).At(-2, -36));
        return new SceneObject("Plinth",
            Image("plinth"),
            Text("board_" + leaderboard, TextStyle.Caption.Sized(20), width: 160, height: 26).At(-2, 32),
            board.none.At(0, 134),
            board.best) { Scale = new(Size) }.With(board);
    }
}
