/*
 * Builds the page on which things are struck from a list. Build makes the page component with its
 * arrays and buttons first, since Thing, More and Side write their labels, pictures and buttons
 * into it as they go. The rule sheet and the board are both added to the page and kept in ruleObj
 * and contentObj, so that the component can show one or the other. The page and its buttons are
 * attached together at the end.
 */
using static Content.Kit;

namespace Content;

/// <summary>A list of eight things, and a pen.</summary>
static class NotThoseTwoPage
{
    static readonly Guest TheQuarrel = new(new("the_quarrel", 0.7f, "emblem_crosses", 0x5d8fd6, 0xf1e3c4, "monster_31", "special_event_says"), "");

    /// <summary>
    /// The counts come from NotThoseTwo, so the page follows its rules. Things should stay even:
    /// the division drops the remainder, and seven things would give rows of three and a third row
    /// with one.
    /// </summary>
    const int Things = NotThoseTwo.Things, InARow = Things / 2, Extras = NotThoseTwo.Besides;
    const float Size = 112, Apart = 118;

    [Template("UI/LimitedEvent/EventSpecial")]
    static SceneObject Build()
    {
        var page = new ControlUITabLimitedEventSpecial
        {
            listRewardsItem = new RewardsItemSpecial[Things],
            buttons = new() { question = "noti_reset_event_special" },
        };
        var list = new SceneObject("List");
        // The column is i % InARow, centred around zero, and the row is the whole-number quotient
        // i / InARow. With eight things, i = 5 is column 1 of row 1: x = (1 - 1.5) * 118 = -59, y
        // = 70 - 118 = -48. The quotient must stay a whole number, or the things would slope
        // downwards.
        for (var i = 0; i < Things; i++)
            list.Add(Thing(page, out page.listRewardsItem[i]).At((i % InARow - (InARow - 1) / 2f) * Apart, 70 - i / InARow * Apart));
        page.contentObj = new SceneObject("Board",
            BoardPage.Coins(page.buttons),
            Button("rule", page.OnClickRule, width: 130, height: 44).At(140, 152),
            list.At(-154, 0),
            More(out page.accumulate).At(-154, -186),
            Side(page).At(240, -58));
        page.ruleObj = Sheet("panel_gold", 560, 270,
            Text("rule_event_special", TextStyle.Key.Sized(25), width: 480, height: 140).At(0, 46),
            BigButton("special_event_begin", "", page.UpdateFristTime, width: 340, height: 80).Into(out page.buttonRule).At(0, -74));
        return GuestPage.Build(TheQuarrel, page.ruleObj.At(0, -50), page.contentObj).With(page, page.buttons);
    }

    static SceneObject Thing(ControlUITabLimitedEventSpecial page, out RewardsItemSpecial thing)
    {
        const float stroke = 92;
        thing = new() { page = page, strokes = new Picture[2], scratch = BoardPage.Heard("Pen") };
        var paper = Card(Size, Size, BoardPage.Prize(out thing.item, 68).At(0, 2)).Into(out thing.paper);
        thing.tick = Image("tick", 54);
        thing.pen = Image(out var pen, "pen", 84);
        pen.PinAsDrawn();
        var piece = new SceneObject("Thing", paper, thing.tick,
            Image(out thing.strokes[0], "stroke_down", stroke), Image(out thing.strokes[1], "stroke_up", stroke), thing.pen);
        (thing.strokes[0].Way, thing.strokes[1].Way) = (FillWay.FromLeft, FillWay.FromRight);
        // The piece has no picture of its own, so a Widget states its size of 112 by 112. The
        // press is bound to thing, which therefore has to be made before this line.
        return Tappable(piece.With(new Widget { Width = Size, Height = Size }, thing), thing.OnClick).Into(out thing.btnReward);
    }

    /// <summary>The further prizes for a certain number of turns.</summary>
    static SceneObject More(out UIAccumulateEventSpecial extras)
    {
        // Both measures belong to UIAccumulateEventSpecial, so the bar and the marks drawn here
        // keep to the sizes that component declares.
        const float width = UIAccumulateEventSpecial.Width, slot = UIAccumulateEventSpecial.Mark;
        extras = new()
        {
            items = new ItemviewEndGameBase[Extras],
            numbers = new Label[Extras],
            ticks = new SceneObject[Extras],
            marks = new SceneObject[Extras],
        };
        var row = new SceneObject("Extras", Bar(out extras.progressBar, Fill.Gold, width, 22).At(0, -30));
        for (var i = 0; i < Extras; i++)
        {
            extras.ticks[i] = Image("tick", 34).At(-20, 18);
            var extra = Sheet("slot_back", slot, slot,
                BoardPage.Prize(out extras.items[i], 46),
                Text(out extras.numbers[i], "", TextStyle.Caption.Sized(17), width: 40, height: 22).At(0, -48),
                extras.ticks[i]);
            // Prize has filled items[i] by now, and the press needs that very object. The marks
            // all get x = 0 here; this loop does not spread them along the bar.
            row.Add(extras.marks[i] = Tappable(extra, extras.items[i].OnClick).At(0, 18));
        }
        return row.With(extras);
    }

    /// <summary>
    /// Two panels lie on top of one another on one card: objRemoved asks the player to confirm the
    /// two struck things, objRollReset offers a turn or a new board. Their texts and buttons
    /// overlap, so just one of them can be readable at a time, and the page holds both to switch
    /// them.
    /// </summary>
    static SceneObject Side(ControlUITabLimitedEventSpecial page)
    {
        page.objRemoved = new SceneObject("Strike",
            Text("special_event_strike", TextStyle.Body.Sized(21), width: 256, height: 90).At(0, 116),
            Text(out page.textThing, "", TextStyle.Heading.Sized(20), width: 260, height: 52).At(0, 36),
            Text(out page.textStruck, "", TextStyle.Heading.Sized(34), width: 120, height: 44).At(0, -20),
            BigButton("special_event_settle", "", page.OnConfirmRemove, width: 236, height: 84).Into(out page.buttonRemove).At(0, -106));
        page.objRollReset = new SceneObject("Turns",
            Text("each_alike", TextStyle.Body.Sized(21), width: 256, height: 78).At(0, 116),
            BoardPage.Turn(page.buttons, "special_event_draw").At(0, 20),
            Text(out page.buttons.textCountRotate, "", TextStyle.Small.Sized(18), width: 80, height: 22).At(0, -36),
            BoardPage.NewBoard(page.buttons, "special_event_anew").At(0, -98),
            Text(out page.buttons.textCountReset, "", TextStyle.Small.Sized(18), width: 80, height: 22).At(0, -144));
        return Card(300, 368, page.objRemoved, page.objRollReset);
    }
}
