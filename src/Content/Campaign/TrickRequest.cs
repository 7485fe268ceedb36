/*
 * Supplies what is special to trick runs, namely the best round, the fare in souls and the texts,
 * and lets RunRequest build both windows around it.
 */
using static Content.Kit;

namespace Content;

/// <summary>Before a run through the trick rounds: the round to beat, the fare, and what the hero takes along.</summary>
static class TrickRequest
{
    [Template("UI/TrickGame")]
    static SceneObject Request()
    {
        var request = new ControlRequestTrickMode();
        var fare = Beside(Near, Text("fare_today", TextStyle.Body), Image("soul", 34), Text(out request.lbFareValue, "", TextStyle.Number));
        var round = Text(out request.txtBestRound, "", TextStyle.Clock.Sized(28).In(0xffd95e));
        var best = Beside(Near, Text("your_best_round", TextStyle.Body), round);
        // The fare takes the place where survival shows its remaining turns.
        return RunRequest.Window(
            request, "feature_trick_mode", "trick_rule", best, fare,
            request.SkipButtonOnClick, "needs_a_round", request.OpenNoticeSkip, out request.buttonPlay);
    }

    [Template("UI/SkipTrickMode")]
    static SceneObject Skip()
    {
        var skip = new ControlUISkipTrickMode();
        // The same window as for survival, with the returned label kept as the round.
        return RunRequest.GoOn(skip, "go_on_from_round", out skip.txtRound);
    }
}
