using static Content.Kit;

namespace Content;

/// <summary>Builds the windows before survival and trick runs.</summary>
static class RunRequest
{
    /// <param name="best">The result to beat.</param>
    /// <param name="price">The price besides stamina.</param>
    /// <param name="needs">Says when the run can be skipped.</param>
    public static SceneObject Window(
        ControlRequestModeBase request, string feature, string rule, SceneObject best, SceneObject price,
        Action skip, string needs, Action whyNot, out Button play)
    {
        var why = RequestButtons.WhyNoSkip(needs, whyNot, 190).At(0, -46);
        var fight = RequestButtons.Fight(request, 370).Into(out play);
        var window = Kit.Window(request, feature, 680, 576,
            Card(592, 84, Image(feature, 72).At(-250, 0), Text(rule, TextStyle.Body.Sized(21), Left, 470, 70).At(-196, 0)).At(0, 194),
            new SceneObject("Facts", best.At(-150, 0), price.At(160, 0)).At(0, 124),
            PowerUps.Box(out request.boxPowerUp).At(0, -24),
            Beside(Far, RequestButtons.Skip(request, skip, why), fight).At(0, -216));
        request.close = CrossOf(window);
        return window;
    }

    /// <summary>Offers to begin where the last run has ended.</summary>
    public static SceneObject GoOn(ControlUISkipRun skip, string from, out Label where)
    {
        // As on the result: what was paid with the last run is grey.
        var paid = TextStyle.Reward.Sized(24).In(0x9fb2dc);
        var had = Well(460, 130,
            Text(from, TextStyle.Small.Sized(20), width: 220, height: 28).At(-110, 32),
            Text(out where, "", TextStyle.Clock.Sized(44)).At(-110, -12),
            Text("you_already_owned", TextStyle.Small.Sized(20), width: 200, height: 28).At(110, 42),
            Image("coin", 36).At(50, 6),
            Text(out skip.txtGold, "", paid, Left, 120, 30).At(76, 6),
            Image("bonusexp", 36).At(50, -36),
            Text(out skip.txtEXP, "", paid, Left, 120, 30).At(76, -36));
        var price = new SceneObject("Price",
            Text(out skip.txtSkip, "", TextStyle.Notice).At(-110, 0),
            Text(out skip.txtStamina, "", TextStyle.Notice).At(110, 0),
            Text(out skip.txtSubSoul, "", TextStyle.Notice));
        var window = Kit.Window(skip, "go_on_title", 560, 430,
            had.At(0, 32),
            price.At(0, -74),
            Button("go_on", skip.OnClickSkip, Tone.Green, 240).Into(out skip.buttonGoOn).At(0, -148));
        // Behind the cross: where going on costs gems, the keys begin there.
        CrossOf(window).Object.Parent!.Add(Purse(out skip.txtTickets, "ticket", skip.OpenPanelShopSkip, 136).At(162, 134));
        return window;
    }
}
