using static Content.Kit;

namespace Content;

/// <summary>The news of this version. Their texts are "news_title_" and "news_text_" with the number.</summary>
static class NewsWindow
{
    const float Width = 760, PieceHeight = 130;

    /// <summary>A picture for each of the news, the first one on top.</summary>
    static readonly string[] Pictures = ["clear_map", "feature_survival", "profile"];

    [Template("UI/NewFeed")]
    static SceneObject News()
    {
        var news = new ControlUINewFeed();
        news.btnFanpage = Button("help_page", news.OpenFanpage, width: 190);
        return Window(news, "news", Width, 582,
            Column(Near, [.. Pictures.Select(Piece)]).At(0, 34),
            Text(out news.labelVersion, "", TextStyle.Small, Left, 160, 24).At(40 - Width / 2, -237),
            Button("ok", news.Close, Tone.Green, 180).At(0, -231),
            news.btnFanpage.At(250, -231));
    }

    static SceneObject Piece(string picture, int place) => Card(Width - 60, PieceHeight,
        Image(picture, 78).At(-290, 0),
        Text($"news_title_{place + 1}", TextStyle.Heading, Left, 560, 32).At(-232, 40),
        Text($"news_text_{place + 1}", TextStyle.Body.Sized(19), Left, 560, 74).At(-232, -17));
}
