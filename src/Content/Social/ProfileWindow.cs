using static Content.Kit;

namespace Content;

/// <summary>The player's profile, the question for its name, and the list of his best days.</summary>
static class ProfileWindow
{
    const float BoardWidth = 330, BoardHeight = 262, LineHeight = 38;
    const int Places = 5;

    [Template("UI/Login")]
    static SceneObject Profile()
    {
        var window = new ControlSocial();
        var box = TextBox(out window.name, "profile_name_hint", 320, ProfileNameCard.LongestName);
        window.name.Entered.Add(window.LoginGame);
        window.asks = new SceneObject("Name",
            box.At(0, 26),
            Text("profile_name_says", TextStyle.Small.Sized(18), width: 560, height: 48).At(0, -30));
        window.objLogin = new SceneObject("No account",
            Text("profile_says", TextStyle.Body.Sized(22), width: 520, height: 64).At(0, 94),
            window.asks,
            Button("profile_begin", window.LoginGame, Tone.Green, 220).At(0, -102));
        window.objUserInfo = new SceneObject("Account",
            Portrait(out window.avatar, 120).At(-190, 16),
            Text(out window.lbName, "", TextStyle.Heading.Sized(30), Left, 360, 40).At(-104, 52),
            Text(out window.lbIdentification, "", TextStyle.Small, Left, 360, 26).At(-104, 18),
            Button("best_days", window.OpenLeaderboard, Tone.Green, 200).At(-4, -42),
            Beside(20,
                Button("profile_keep", window.Backup, Tone.Blue, 200).Into(out window.btnBackUp),
                Button("profile_fetch", window.Restore, Tone.Blue, 200).Into(out window.btnRestore)).At(0, -136));
        window.objUserInfo.On = false;
        window.lbName.Markup = window.lbIdentification.Markup = false;
        return Window(window, "profile", 640, 460,
            window.objLogin.At(0, 34), window.objUserInfo.At(0, 84),
            Text(out window.note, "", TextStyle.Small.Sized(19), width: 560, height: 50).At(0, -142),
            Text(out window.versionName, "", TextStyle.Small, width: 200, height: 24).At(0, -190));
    }

    [Template("UI/Popup/ProfileName")]
    static SceneObject Name()
    {
        var card = new ProfileNameCard();
        var box = TextBox(out card.name, "profile_name_hint", 320, ProfileNameCard.LongestName);
        card.name.Entered.Add(card.Take);
        return Window(card, "profile_name_title", 560, 330,
            Text("profile_name_says", TextStyle.Body.Sized(22), width: 480, height: 60).At(0, 62),
            box.At(0, -8),
            Button("profile_name_take", card.Take, Tone.Green, 220).At(0, -92));
    }

    [Template("UI/Popup/BestDays")]
    static SceneObject BestDays()
    {
        var card = new BestDaysCard();
        List<SceneObject> boards = [Board(card, LeaderboardManager.ScoreRank), Board(card, LeaderboardManager.ComboRank)];
        if (Built.Has(TypeWindowInMainMenu.HalloweenPopup)) boards.Add(Board(card, LeaderboardManager.PumkinRank));
        var width = boards.Count * (BoardWidth + Apart) + 3 * Far;
        return Window(card, "best_days", width, 480,
            Row(Apart, [.. boards]).At(0, 38),
            Text("board_local", TextStyle.Small.Sized(19), width: width - 80, height: 30).At(0, -116),
            Button("ok", card.CloseWithButton, Tone.Green, 180).At(0, -180));
    }

    static SceneObject Board(BestDaysCard card, string leaderboard)
    {
        const float top = BoardHeight / 2;
        var board = new BestDaysBoard
        {
            leaderboard = leaderboard,
            none = Text("board_none", TextStyle.Small.Sized(20), width: BoardWidth - 40, height: 60).At(0, -16),
        };
        card.boards.Add(board);
        var lines = Enumerable.Range(0, Places).Select(place => Line(board).At(0, top - 70 - place * LineHeight));
        return Well(BoardWidth, BoardHeight,
        [
            Text("board_" + leaderboard, TextStyle.Heading, width: BoardWidth - 40, height: 32).At(0, top - 28),
            board.none,
            .. lines,
        ]).With(board);
    }

    static SceneObject Line(BestDaysBoard board)
    {
        var line = new BestDayLine();
        board.lines.Add(line);
        return new SceneObject("Day",
            Text(out line.day, "", TextStyle.Body, Left, 130, 28).At(24 - BoardWidth / 2, 0),
            Text(out line.score, "", TextStyle.Number.In(0xffd95e), Right, 150, 28).At(BoardWidth / 2 - 24, 0)).With(line);
    }
}
