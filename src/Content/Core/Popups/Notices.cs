/*
 * Builds the object of the PopupManager with its two lasting popups, the notice and the sign for
 * waiting. Notification makes one window that holds a set of buttons for each kind of question,
 * all tied to one ControlUINotification, which gets the sets and labels in its fields. Bought adds
 * a second look for purchases, with other places for the same parts. Runner is also open to other
 * classes.
 */
using static Content.Kit;

namespace Content;

/// <summary>The popups that can open in every scene.</summary>
static class Notices
{
    const float ButtonRow = -86, ButtonWidth = 180, ChoiceWidth = 220;

    [Template("Managers/PopupManager")]
    static SceneObject PopupManager()
    {
        // Get below finds the components that the two builders attached to their windows, so both
        // must be built first.
        var notice = Notification();
        var waiting = Waiting();
        return Stage.Interface("PopupManager", [notice, waiting], DrawLayer.Popups)
            .With(new PopupManager
            {
                controlNotification = notice.Get<ControlUINotification>()!,
                controlUIWaiting = waiting.Get<ControlUIWaiting>()!,
            });
    }

    /// <summary>
    /// The eight sets of buttons lie on the same spot and would cover one another, so only one may
    /// be on at a time. They are built before Dialog, which takes them as children.
    /// </summary>
    static SceneObject Notification()
    {
        var notice = new ControlUINotification { popupType = PopupType.Notification };
        var cross = CloseButton(notice.CloseWithButton).At(274, 228);
        notice.btnNormal = Button("ok", notice.ClickBtnYes, Tone.Green, ButtonWidth);
        notice.btnYesNo = YesNo(notice);
        // YesNo is called again for a pair of its own, apart from btnYesNo. The cross belongs to
        // this set and comes and goes with it. Its height counts from the set, which lies at -86,
        // so 228 becomes 142, close to the upper edge of a window 300 high.
        notice.btnYesNoCancel = new SceneObject("Closable", YesNo(notice), cross);
        notice.btnAction = Row(Apart,
            Button(Caption(out notice.txtLabelAction1), notice.ClickAction1, Tone.Blue, ChoiceWidth),
            Button(Caption(out notice.txtLabelAction2), notice.ClickAction2, Tone.Green, ChoiceWidth));
        // The colours are the other way round than in YesNo: here "no" is green and "yes" is red.
        notice.btnLoss = Row(Apart,
            Button("no", notice.ClickBtnNo, Tone.Green, ButtonWidth),
            Button("yes", notice.ClickBtnYes, Tone.Red, ButtonWidth));
        notice.btnPrice = Price(notice, out notice.txtPrice, Tone.Purple);
        notice.btnMoney = Price(notice, out notice.txtMoney, Tone.Blue);
        notice.btnCoins = Row(Apart,
            Button("no", notice.ClickBtnNo, width: ButtonWidth),
            Button(YesFor(out notice.txtCoins), notice.ClickBtnYes, Tone.Green, ChoiceWidth).Costs());
        var ribbon = Ribbon(out notice.txtLabel);
        var words = Text(out notice.txtDes, "", TextStyle.Body.Sized(28), width: 516, height: 134).At(0, 30);
        var window = Dialog(notice, ribbon, 580, 300,
            words,
            notice.btnNormal.At(0, ButtonRow),
            notice.btnYesNo.At(0, ButtonRow),
            notice.btnYesNoCancel.At(0, ButtonRow),
            notice.btnAction.At(0, ButtonRow),
            notice.btnLoss.At(0, ButtonRow),
            notice.btnPrice.At(0, ButtonRow),
            notice.btnMoney.At(0, ButtonRow),
            notice.btnCoins.At(0, ButtonRow)).Named("Notification");
        // Only after Dialog, which sets notice.panel.
        var body = notice.panel.anim!.Object;
        // Children[0] has to be read before the new part is put in front, or it would be that part
        // itself.
        var bought = Bought(notice, body.Children[0], ribbon, words);
        body.Add(bought);
        // It becomes the first child, ahead of the panel, the ribbon and the words.
        bought.Index = 0;
        return window;
    }

    /// <summary>
    /// "Yes" carries the price, whose label stays empty until the notice fills it. Both kinds of
    /// price differ only in label and tone.
    /// </summary>
    static SceneObject Price(ControlUINotification notice, out Label price, Tone tone) => Row(Apart,
        Button("no", notice.ClickBtnNo, width: ButtonWidth).Confirms(),
        Button(YesFor(out price), notice.ClickBtnYes, tone, ChoiceWidth).Costs());

    static SceneObject YesFor(out Label price) => Beside(10, Text("yes", TextStyle.Button), Text(out price, "", TextStyle.Button));

    /// <summary>What was bought, before the sun. The notice lies lower then, and its button below it.</summary>
    static SceneObject Bought(ControlUINotification notice, SceneObject panel, SceneObject ribbon, SceneObject words)
    {
        // The middle lies half a height under the ribbon, so the panel's upper edge is level with
        // SunRibbon.
        const float height = 190, middle = SunRibbon - height / 2;
        var bought = new BoughtNotice();
        notice.bought = bought;
        // Each part gets a SecondPlace component, and the list keeps these components, not the
        // parts. A new part that should move in this look must be added here.
        bought.parts =
        [
            Lower(panel, new() { y = middle, width = 714, height = height }),
            Lower(ribbon, new() { y = SunRibbon }),
            Lower(words, new() { y = middle - 14, width = 676, height = 132 }),
            Lower(notice.btnAction, new() { y = BelowSun(height) }),
        ];
        bought.sun = new() { from = SunRibbon, to = SunAt };
        // The icon is made within this call, so the labels that are written into it have to come
        // after. They are switched off, yet give the icon something to write to.
        var sun = PrizeSuns.Build(bought.sun, bought.icon = new(), tells: false);
        // The notice itself tells them.
        var names = new SceneObject("Names",
            Text(out bought.icon.txtName, "", TextStyle.Body),
            Text(out bought.icon.txtValue, "", TextStyle.Body)) { On = false };
        // Both buttons call ClickBtnYes. The notice's own one is kept beside the big one, as this
        // look has a button of its own.
        bought.usualButton = notice.btnNormal;
        var button = BigButton("ok", "", notice.ClickBtnYes, width: 256, height: 78).Into(out bought.button);
        return new SceneObject("Bought", DeepDusk(), sun, names, button.At(0, BelowSun(height))) { On = false }.With(bought, bought.icon);

        static SecondPlace Lower(SceneObject part, SecondPlace place)
        {
            part.With(place);
            return place;
        }
    }

    static SceneObject YesNo(ControlUINotification notice) =>
        Row(Apart, Button("no", notice.ClickBtnNo, width: ButtonWidth), Button("yes", notice.ClickBtnYes, Tone.Green, ButtonWidth));

    /// <summary>
    /// The text leaves 14 free on each side of the button: 220 - 28 = 192.
    /// </summary>
    static SceneObject Caption(out Label label) => Text(out label, "", TextStyle.Button, width: ChoiceWidth - 28, height: 48);

    /// <summary>He runs while the player waits.</summary>
    public static SceneObject Runner(float size)
    {
        // The measures below are meant for a size of 92, where part is 1. A size of 46 halves
        // them: scale 0.21, moved by -2 and -22.
        var part = size / 92;
        return Portrait(new SceneObject("Runner") { Scale = new(0.42f * part) }.At(-4 * part, -44 * part)
            .With(new Figure { Art = "Figures/hero0", Clip = "run", Loop = true }), size);
    }

    static SceneObject Waiting()
    {
        var waiting = new ControlUIWaiting();
        var body = new SceneObject("Body",
            Sheet("panel", 420, 130),
            Runner(92).At(-146, 0),
            Text(out waiting.lbWaiting, "", TextStyle.Body.Sized(24), Left, 260, 80).At(-78, 0)).With(new Panel(), new Reveal());
        // The component is attached to the window around the body, where PopupManager looks for
        // it.
        var window = Closed(out waiting.panel, body).Named("Waiting").With(waiting);
        window.Get<Panel>()!.Depth = 1;
        return window;
    }
}
