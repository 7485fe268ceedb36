/*
 * Builds the windows around a survival run: the request before it, the offer to go on from an
 * earlier time, and the report on a run that was broken off. The first two only make what is
 * special to survival and leave the frame to RunRequest, which trick runs use as well. Interrupted
 * builds its window itself.
 */
using static Content.Kit;

namespace Content;

/// <summary>Before a survival run: the time to beat, the price, and what the hero takes along.</summary>
static class SurvivalRequest
{
    [Template("UI/Survival")]
    static SceneObject Request()
    {
        var request = new ControlRequestServival();
        var left = Beside(Near, Text("turns_today", TextStyle.Body), Text(out request.numberTurnRemaining, "", TextStyle.Number));
        var turns = Beside(Apart, left, AddButton(request.ClickBuyTurnSurvival));
        var time = Text(out request.txtBestTime, "", TextStyle.Clock.Sized(28).In(0xffd95e));
        var best = Beside(Near, Text("your_best_time", TextStyle.Body), time);
        // RunRequest.Window knows the request by its base type and fills the shared fields, such
        // as the power-up box and the skip button. The play button comes back through out, to be
        // stored in this control.
        return RunRequest.Window(
            request, "feature_survival", "survival_rule", best, turns,
            request.SkipButtonOnClick, "needs_a_minute", request.OpenNoticeSkipSurvival, out request.buttonPlay);
    }

    [Template("UI/SkipSurvival")]
    static SceneObject SkipSurvival()
    {
        var skip = new ControlUISkipSurvival();
        // GoOn fills gold, experience and costs. The big label of the place to go on from differs
        // by mode, so it is returned for txtTime.
        return RunRequest.GoOn(skip, "go_on_from", out skip.txtTime);
    }

    /// <summary>Tells of a run that never came to its end. For survival and trick runs.</summary>
    [Template("UI/SurvivalExit")]
    static SceneObject Interrupted()
    {
        // Things must be set before the well below, which both lays out its line and carries it as
        // a component. Title, header and explanation start empty, as the window serves two modes.
        var exit = new ControlUISurTrickExit { things = new() };
        var run = Column(4,
            Text(out exit.txtHeaderTimeRound, "", TextStyle.Small.Sized(22), width: 200, height: 28),
            Text(out exit.txtTimeRound, "", TextStyle.Clock.Sized(48), width: 220, height: 60));
        var gains = Well(540, 140,
            run.At(-150, 0),
            Gain(out exit.txtGold, "coin").At(60, 40),
            Gain(out exit.txtSoul, "soul").At(60, 0),
            Gain(out exit.txtExp, "bonusexp").At(60, -40));
        var things = Well(540, 100, Finds.Line(exit.things, 520, 72)).With(exit.things);
        return Window(exit, Ribbon(out exit.title), 620, 490,
            Text(out exit.explanation, "", TextStyle.Body.Sized(22), width: 520, height: 64).At(0, 160),
            Below(Near, gains, things),
            Button("ok", exit.Close, Tone.Green, 200).At(0, -180));
    }

    /// <summary>
    /// The amount is aligned left and starts 28 from the middle of the icon, 11 past its edge, so
    /// the three rows line up whatever their length.
    /// </summary>
    static SceneObject Gain(out Label amount, string icon) =>
        new(icon, Image(icon, 34), Text(out amount, "", TextStyle.Reward.Sized(24), Left, 150, 32).At(28, 0));
}
