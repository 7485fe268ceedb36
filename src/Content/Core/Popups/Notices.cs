using static Content.Kit;

namespace Content;

/// <summary>The popups that can open in every scene.</summary>
static class Notices
{
    const float ButtonRow = -86, ButtonWidth = 180, ChoiceWidth = 220;

    [Template("Managers/PopupManager")]
    static SceneObject PopupManager()
    {
        var notice = Notification();
        var waiting = Waiting();
        return Stage.Interface("PopupManager", [notice, waiting], DrawLayer.Popups)
            .With(new PopupManager
            {
                controlNotification = notice.Get<ControlUINotification>()!,
                controlUIWaiting = waiting.Get<ControlUIWaiting>()!,
            });
    }

    static SceneObject Notification()
    {
        var notice = new ControlUINotification { popupType = PopupType.Notification };
        var cross = CloseButton(notice.CloseWithButton).At(274, 228);
        notice.btnNormal = Button("ok", notice.ClickBtnYes, Tone.Green, ButtonWidth);
        notice.btnYesNo = YesNo(notice);
        notice.btnYesNoCancel = new SceneObject("Closable", YesNo(notice), cross);
        notice.btnAction = Row(Apart,
            Button(Caption(out notice.txtLabelAction1), notice.ClickAction1, Tone.Blue, ChoiceWidth),
            Button(Caption(out notice.txtLabelAction2), notice.ClickAction2, Tone.Green, ChoiceWidth));
        notice.btnLoss = Row(Apart,
            Button("no", notice.ClickBtnNo, Tone.Green, ButtonWidth),
            Button("yes", notice.ClickBtnYes, Tone.Red, ButtonWidth));
        var price = Beside(10, Text("yes", TextStyle.Button), Text(out notice.txtPrice, "", TextStyle.Button));
        notice.btnPrice = Row(Apart,
            Button("no", notice.ClickBtnNo, width: ButtonWidth).Confirms(),
            Button(price, notice.ClickBtnYes, Tone.Purple, ChoiceWidth));
        return Dialog(notice, Ribbon(out notice.txtLabel), 580, 300,
            Text(out notice.txtDes, "", TextStyle.Body.Sized(28), width: 500, height: 116).At(0, 24),
            notice.btnNormal.At(0, ButtonRow),
            notice.btnYesNo.At(0, ButtonRow),
            notice.btnYesNoCancel.At(0, ButtonRow),
            notice.btnAction.At(0, ButtonRow),
            notice.btnLoss.At(0, ButtonRow),
            notice.btnPrice.At(0, ButtonRow)).Named("Notification");
    }

    static SceneObject YesNo(ControlUINotification notice) =>
        Row(Apart, Button("no", notice.ClickBtnNo, width: ButtonWidth), Button("yes", notice.ClickBtnYes, Tone.Green, ButtonWidth));

    static SceneObject Caption(out Label label) => Text(out label, "", TextStyle.Button, width: ChoiceWidth - 28, height: 48);

    /// <summary>A hero runs while the player waits.</summary>
    static SceneObject Waiting()
    {
        var waiting = new ControlUIWaiting();
        var runner = new SceneObject("Runner") { Scale = new(0.42f) }.At(-4, -44)
            .With(new Figure { Art = "Figures/hero0", Clip = "run", Loop = true });
        var body = new SceneObject("Body",
            Sheet("panel", 420, 130),
            Portrait(runner, 92).At(-146, 0),
            Text(out waiting.lbWaiting, "", TextStyle.Body.Sized(24), Left, 260, 80).At(-78, 0)).With(new Panel(), new Reveal());
        var window = Closed(out waiting.panel, body).Named("Waiting").With(waiting);
        window.Get<Panel>()!.Depth = 1;
        return window;
    }
}
