/*
 * Builds the list of frequent questions, the card that shows one answer, and the card that asks
 * for a rating. Help turns each name in Questions into a row whose ItemProblem carries the three
 * text keys and handles the tap. The answer card has empty labels, to be filled for the question
 * at hand. Rating makes five stars that all know their window and are listed in it.
 */
using static Content.Kit;

namespace Content;

/// <summary>Windows with frequent questions, and with a question to the player.</summary>
static class HelpWindows
{
    const float Width = 760;
    const int Stars = 5;

    /// <summary>The names of the questions. Their texts are "help_title_", "help_" and "help_answer_" with the name.</summary>
    static readonly string[] Questions = ["computer", "lost", "keys", "mouse", "money", "league", "energy", "stuck"];

    [Template("UI/ContactUs")]
    static SceneObject Help()
    {
        var help = new ControlUIContactUs();
        help.btnFanpage = Button("help_page", help.OnClickGotoFacebookFanpage, width: 240);
        help.btnGroup = Button("help_group", help.OnClickGotoFacebookGroup, width: 240);
        return Window(help, "help", Width, 600,
            Column(Apart / 2, [.. Questions.Select(Question)]).At(0, 4),
            Row(Near, help.btnFanpage, help.btnGroup).At(0, -252));
    }

    static SceneObject Question(string name)
    {
        const float title = 200;
        // For "lost" the keys are "help_title_lost", "help_lost" and "help_answer_lost". The row
        // shows the first two; the answer's key is just carried along, so a missing answer is not
        // seen in this list.
        var problem = new ItemProblem { keyTitle = "help_title_" + name, keyQuestion = "help_" + name, keyAnswer = "help_answer_" + name };
        return Tappable(Card(Width - 80, 50,
            Text(problem.keyTitle, TextStyle.Caption.Sized(21), Left, title, 30).At(60 - Width / 2, 0),
            Text(problem.keyQuestion, TextStyle.Body.Sized(18), Left, Width - 190 - title, 30).At(76 + title - Width / 2, 0),
            Image("chevron", 26).At(Width / 2 - 74, 0)), problem.OnClickProblem).With(problem);
    }

    [Template("UI/QAndA")]
    static SceneObject Answer()
    {
        var window = new ControlUIQAndA();
        // The title is a ribbon with a label handed out, not a fixed key, because it changes with
        // the question.
        var piece = Window(window, Ribbon(out window.title), 680, 420,
            Text(out window.question, "", TextStyle.Heading.Sized(25), width: 580, height: 60).At(0, 108),
            Text(out window.answer, "", TextStyle.Body.Sized(21), width: 580, height: 170).At(0, -14),
            Button("ok", window.Close, Tone.Green, 180).At(0, -152));
        // A tap beside the card also goes to the window. This has to follow the call of Window,
        // and it relies on the panel having a background layer with a TapArea; without either,
        // building would throw.
        window.panel.bgLayer!.Get<TapArea>()!.Tapped.Add(window.OnClickOutSide);
        return piece;
    }

    [Template("UI/PopupRating")]
    static SceneObject Rating()
    {
        var window = new ControlUIPopupRating();
        return Window(window, "rating_title", 600, 380,
            Text("rating_asks", TextStyle.Body.Sized(23), width: 500, height: 64).At(0, 84),
            Row(Near, [.. Enumerable.Range(0, Stars).Select(_ => Star(window))]).At(0, 0),
            Button("rating_send", window.SendStar, Tone.Green, 200).At(0, -122));
    }

    static SceneObject Star(ControlUIPopupRating window)
    {
        const float size = 74;
        var star = new RatingElement { rating = window, star = Image("star_full", size) };
        // The stars are made from left to right, so their index in ratings is their place in the
        // row: 0 for the first, 4 for the last.
        window.ratings.Add(star);
        var piece = Tappable(Image("star_empty", size), star.ChooseStar).With(star);
        // The full star lies on the empty one as its child, so hiding it uncovers the empty star
        // while the tap area stays.
        piece.Add(star.star);
        return piece;
    }
}
