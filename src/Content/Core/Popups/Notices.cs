using static Content.Kit;

namespace Content;

/// The windows that can open over every scene.
static class Notices
{
    const float ButtonRow = -86, ButtonWidth = 180;

    [Template("Managers/PopupManager")]
    static SceneObject PopupManager()
    {
        var notice = Notification();
        var waiting = Waiting();
        return Stage.Interface("PopupManager", [notice, waiting], DrawLayer.Popups)
            .With(new PopupManager { controlNotification = notice.Get<ControlUINotification>()!, controlUIWaiting = waiting.Get<ControlUIWaiting>()! });
    }

    static SceneObject Notification()
    {
        var agree = Button(out var ok, "ok", Tone.Green, ButtonWidth);
        var question = Row(Apart, Button(out var no, "no", Tone.Blue, ButtonWidth), Button(out var yes, "yes", Tone.Green, ButtonWidth));
        var close = CloseButton(out var cancel).At(274, 228);
        var closable = new SceneObject("Closable",
            Row(Apart, Button(out var no2, "no", Tone.Blue, ButtonWidth), Button(out var yes2, "yes", Tone.Green, ButtonWidth)), close);
        var choice = Row(Apart, Button(out var action1, "", Tone.Blue, 220), Button(out var action2, "", Tone.Green, 220));
        var window = Window(out var frame, "", 580, 300,
            Text(out var message, "", TextStyle.Body.Sized(28), width: 500, height: 116).At(0, 24),
            agree.At(0, ButtonRow), question.At(0, ButtonRow), closable.At(0, ButtonRow), choice.At(0, ButtonRow));
        frame.Close.Object.On = false;

        var notice = new ControlUINotification
        {
            popupType = PopupType.Notification, panel = frame.Closed(),
            txtLabel = frame.Title, txtDes = message, txtLabelAction1 = Caption(action1), txtLabelAction2 = Caption(action2),
            btnNormal = agree, btnYesNo = question, btnYesNoCancel = closable, btnAction = choice,
        };
        foreach (var button in (Button[])[ok, yes, yes2])
        {
            button.Clicked.Add(notice.ClickBtnYes);
            button.Confirms();
        }
        no.Clicked.Add(notice.ClickBtnNo);
        no2.Clicked.Add(notice.ClickBtnNo);
        cancel.Clicked.Add(notice.CloseWithButton);
        action1.Clicked.Add(notice.ClickAction1);
        action2.Clicked.Add(notice.ClickAction2);
        return window.Named("Notification").With(notice);
    }

    static Label Caption(Button button) => button.Face!.Get<Label>()!;

    /// A hero runs while the player waits.
    static SceneObject Waiting()
    {
        var runner = new SceneObject("Runner") { Scale = new(0.42f) }.At(-4, -44).With(new Figure { Art = "Figures/hero0", Clip = "run", Loop = true });
        var window = new SceneObject("Waiting", Dim(), new SceneObject("Body",
            Sheet("panel", 420, 130),
            Portrait(runner, 92).At(-146, 0),
            Text(out var text, "", TextStyle.Body.Sized(24), Left, 260, 80).At(-78, 0)).With(new Panel(), new Reveal()));
        var panel = new Frame(window.Children[0], window.Children[1].Get<Reveal>()!, text, null!).Closed();
        return window.With(new Panel { Depth = 1 }, new ControlUIWaiting { lbWaiting = text, panel = panel });
    }
}
