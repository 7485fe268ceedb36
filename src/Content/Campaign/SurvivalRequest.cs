using static Content.Kit;

namespace Content;

/// <summary>Before a survival run: the time to beat, the price, and what the hero takes along.</summary>
static class SurvivalRequest
{
    [Template("UI/Survival")]
    static SceneObject Request()
    {
        var request = new ControlRequestServival();
        var turns = Beside(Near, Text("turns_today", TextStyle.Body), Text(out request.numberTurnRemaining, "", TextStyle.Number), AddButton(request.ClickBuyTurnSurvival));
        var best = Beside(Near, Text("your_best_time", TextStyle.Body), Text(out request.txtBestTime, "", TextStyle.Clock.Sized(28).In(0xffd95e)));
        var fight = Button(Beside(8, Text("to_fight", TextStyle.BigButton), Image("stamina", 48), Text(out request.txtNumStatmina, "", TextStyle.BigButton.Sized(30))), request.PlayGame, Tone.Green, 300, 88)
            .Into(out request.buttonPlay);
        return Window(request, "feature_survival", 680, 576,
            Card(592, 84, Image("feature_survival", 72).At(-250, 0), Text("survival_rule", TextStyle.Body.Sized(21), Left, 470, 70).At(-196, 0)).At(0, 194),
            new SceneObject("Facts", best.At(-150, 0), turns.At(160, 0)).At(0, 124),
            PowerUps.Box(out request.boxPowerUp).At(0, -24),
            Beside(Far, Skip(request), fight).At(0, -216));
    }

    static SceneObject Skip(ControlRequestServival request)
    {
        request.notiSkip = Tappable(Text("needs_a_run", TextStyle.Small, width: 190, height: 24).With(new Widget()), request.OpenNoticeSkipSurvival).At(0, -46);
        return new SceneObject("Skip", Button(Beside(6, Text("skip_stage", TextStyle.Button), Image("ticket", 36)), request.SkipButtonOnClick, width: 170).Into(out request.btnSkipBattle), request.notiSkip)
            .With(new Widget { Width = 170, Height = 64 });
    }

    [Template("UI/SkipSurvival")]
    static SceneObject SkipSurvival()
    {
        var skip = new ControlUISkipSurvival();
        var had = Well(460, 130,
            Text("go_on_from", TextStyle.Small.Sized(20), width: 220, height: 28).At(-110, 32), Text(out skip.txtTime, "", TextStyle.Clock.Sized(44)).At(-110, -12),
            Image("coin", 36).At(50, 28), Text(out skip.txtGold, "", TextStyle.Reward.Sized(24), Left, 120, 30).At(76, 28),
            Image("experience", 36).At(50, -26), Text(out skip.txtEXP, "", TextStyle.Reward.Sized(24), Left, 120, 30).At(76, -26));
        return Window(skip, "go_on_title", 560, 380,
            had.At(0, 66),
            new SceneObject("Price", Text(out skip.txtSkip, "", TextStyle.Notice).At(-90, 0), Text(out skip.txtStamina, "", TextStyle.Notice).At(90, 0), Text(out skip.txtSubSoul, "", TextStyle.Notice).At(0, -30)).At(0, -44),
            Button("go_on", skip.OnClickSkip, Tone.Green, 240).At(0, -122));
    }

    /// <summary>For survival and trick runs.</summary>
    [Template("UI/SurvivalExit")]
    static SceneObject Interrupted()
    {
        var exit = new ControlUISurTrickExit();
        var run = Column(4, Text(out exit.txtHeaderTimeRound, "", TextStyle.Small.Sized(22), width: 200, height: 28), Text(out exit.txtTimeRound, "", TextStyle.Clock.Sized(48), width: 220, height: 60));
        return Window(exit, "interrupted_title", 620, 400,
            Text("interrupted_run", TextStyle.Body.Sized(22), width: 520, height: 64).At(0, 112),
            Well(540, 140, run.At(-150, 0),
                Gain(out exit.txtGold, "coin").At(60, 40), Gain(out exit.txtSoul, "soul").At(60, 0), Gain(out exit.txtExp, "experience").At(60, -40)).At(0, -2),
            Button("ok", exit.Close, Tone.Green, 200).At(0, -132));
    }

    static SceneObject Gain(out Label amount, string icon) => new(icon, Image(icon, 34), Text(out amount, "", TextStyle.Reward.Sized(24), Left, 150, 32).At(28, 0));
}
