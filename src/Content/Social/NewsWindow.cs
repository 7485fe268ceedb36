using static Content.Kit;

namespace Content;

/// <summary>The news of this version. Their texts are "news_title_" and "news_text_" with the number.</summary>
static class NewsWindow
{
    const float Width = 760, PieceHeight = 130, GameHeight = 88, TabWidth = 190, TabHeight = 60;

    /// <summary>A picture for each of the news, the first one on top.</summary>
    static readonly string[] Pictures = ["clear_map", "feature_survival", "profile"];

    [Template("UI/NewFeed")]
    static SceneObject News()
    {
        var news = new ControlUINewFeed();
        news.btnFanpage = Button("help_page", news.OpenFanpage, width: 190);
        var games = FBManager.Instance.Games;
        // The tabs need a line of their own.
        var more = games.Length > 0 ? TabHeight : 0;
        news.newUpdate = Column(Near, [.. Pictures.Select(Piece)]).At(0, 34 - more / 2);
        news.moreGame = Scroll(out _, Width - 40, 3 * PieceHeight + 2 * Near, sideways: false, Column(Near, [.. games.Select(Game)])).At(0, 34 - more / 2);
        news.tabs = Row(Near,
            Tab(out news.btnChangelog, "news_here", news.OnClickChangeLog, TabWidth),
            Tab(out news.btnMoreGame, "news_games", news.OnClickMoreGame, TabWidth)).With(new TabRow()).At(0, 240);
        return Window(news, "news", Width, 582 + more,
            news.tabs, news.newUpdate, news.moreGame,
            Text(out news.labelVersion, "", TextStyle.Small, Left, 160, 24).At(40 - Width / 2, -237 - more / 2),
            Button("ok", news.Close, Tone.Green, 180).At(0, -231 - more / 2),
            news.btnFanpage.At(250, -231 - more / 2));
    }

    /// <summary>Another game, by the name of its page. It opens after a question.</summary>
    static SceneObject Game(string page)
    {
        var card = Card(Width - 60, GameHeight,
            Image("emblem_note", 58).At(-290, 0),
            Text(out var name, "", TextStyle.Heading.Sized(24), Left, 400, 32).At(-232, 0),
            Button("friends_look", () => FBManager.AskToLeave(page), width: 160).At(246, 0));
        name.Text = new Uri(page).Host;
        name.Markup = false;
        return card;
    }

    static SceneObject Piece(string picture, int place) => Card(Width - 60, PieceHeight,
        Image(picture, 78).At(-290, 0),
        Text($"news_title_{place + 1}", TextStyle.Heading, Left, 560, 32).At(-232, 40),
        Text($"news_text_{place + 1}", TextStyle.Body.Sized(19), Left, 560, 74).At(-232, -17));
}
