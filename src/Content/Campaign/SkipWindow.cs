/*
 * Lays out the dialog in which tickets are spent to skip a stage once or several times. SkipBattle
 * creates the control and its loot, then the small builders below each make one part and store its
 * labels, bar or buttons in the control. The parts stand in two columns, at -Half and Half, with
 * the well for the finds across both.
 */
using static Content.Kit;

namespace Content;

/// <summary>The window for skipping a stage.</summary>
static class SkipWindow
{
    /// <summary>
    /// Half is 312 / 2 + 4 = 160. Columns of 312 at -160 and 160 leave a gap of 8 and together span
    /// 632, which is the width of the well, 2 * HalfWidth + 8.
    /// </summary>
    const float Width = 700, Height = 470, HalfWidth = 312, Half = HalfWidth / 2 + 4;

    static readonly TextStyle Note = TextStyle.Small.Sized(20), Best = TextStyle.Body.In(0xffd95e);

    [Template("UI/SkipBattlePVE")]
    static SceneObject SkipBattle()
    {
        // The loot must exist before the layout: Finds.Line receives it, and the same object is
        // then attached to the well.
        var skip = new ControlUISkipBattle { loot = new() };
        // Shares the well with the line of finds, so the two overlap if both are shown.
        skip.nothing = Text("finds_land_here", Note, width: 540, height: 60);
        return Dialog(skip, Ribbon("skip_stage"), Width, Height,
            Text(out skip.txtTitle, "", TextStyle.Heading, width: 400, height: 32).At(0, 170),
            Sum(out skip.txtGold, out skip.txtGoldB, "coin").At(-Half, 114),
            Sum(out skip.txtEXP, out skip.txtEXPB, "bonusexp").At(Half, 114),
            Times(skip).At(-Half, 56),
            Level(skip).At(Half, 56),
            Well(2 * HalfWidth + 8, 112, skip.nothing, Finds.Line(skip.loot, 2 * HalfWidth - 20, 72)).With(skip.loot).At(0, -22),
            Price(skip).At(-Half, -104),
            Beside(Near, Text("skips_today", Note), Text(out skip.textSkip, "", TextStyle.Body)).At(Half, -104),
            Orders(skip).At(0, -164),
            CloseButton(skip.Close).Into(out skip.btnClose).At(Width / 2 - 16, Height / 2 - 14),
            Purse(out skip.txtTickets, "ticket", skip.OpenPanelShopSkip, 136).At(248, 170));
    }

    static SceneObject Sum(out Label won, out Label bonus, string icon) => Card(HalfWidth, 60,
        Image(icon, 40).At(-126, 0),
        Text(out won, "", TextStyle.Reward.Sized(24), Left, 110, 32).At(-98, 0),
        Text(out bonus, "", TextStyle.Gain, Left, 110, 30).At(30, 0));

    static SceneObject Times(ControlUISkipBattle skip) => Beside(Near,
        Text("time", TextStyle.Small),
        Text(out skip.txtTime, "", TextStyle.Body),
        Text("best", TextStyle.Small),
        Text(out skip.txtTimeB, "", Best));

    static SceneObject Level(ControlUISkipBattle skip) => Beside(Near,
        Text("level", TextStyle.Small),
        Text(out skip.txtLevel, "", TextStyle.Body),
        Bar(out skip.silderEXP, Fill.Gold, 170, 20));

    static SceneObject Price(ControlUISkipBattle skip) => Beside(Near,
        Text("each_skip_costs", Note),
        Image("stamina", 30),
        Text(out skip.txtStamina, "", TextStyle.Body));

    /// <summary>
    /// Confirms is set on the order for a single skip and not on the larger one.
    /// </summary>
    static SceneObject Orders(ControlUISkipBattle skip) => Row(Far,
        Order(out skip.btnSkip1, skip.ClickSkipBattle, 1).Confirms(),
        Order(out skip.btnSkip10, skip.ClickSkipBattleMore, ControlUISkipBattle.Many));

    /// <summary>
    /// The number is just a label here, and the press handler comes separately. Whoever changes how
    /// many stages a handler skips must change the number passed with it, or the button shows the
    /// wrong count of tickets.
    /// </summary>
    static SceneObject Order(out Button button, Action press, int times)
    {
        var order = PriceButton(out var price, "skip_stage", "ticket", press, Tone.Blue, 230, 70).Into(out button);
        price.Text = $"{times}";
        return order;
    }
}
