/// <summary>
/// Checks the shared windows of PopupManager: notices, questions, rules, the language choice and
/// the waiting dialog. Start loads a bare test scene, and Popups and Notice lead to the manager and
/// its notice window, whose state outlasts a scene. The tests open windows through the manager, let
/// the game run, press buttons or Back, and look at what is open and which actions were called.
/// Timing matters throughout, since windows take a while to open and close.
/// </summary>
public class PopupTests
{
    static Headless Start()
    {
        var game = Headless.Start(1, [new Inline(("Scenes/test", () => Stage.Build("test", [], []))), .. GameContent.Sources]);
        // Reaches for the manager before the scene loads, so that the shared windows are already
        // there when it begins.
        _ = Popups;
        game.Load("test");
        return game;
    }

    static PopupManager Popups => PopupManager.Instance;
    static ControlUINotification Notice => Popups.controlNotification;

    /// <summary>
    /// Waits half a second so that the window is ready to be pressed. The button is counted from 0
    /// among those below the group; for a question 0 is no and 1 is yes.
    /// </summary>
    static void Tap(Headless game, SceneObject group, int button)
    {
        game.Run(0.5);
        game.Tap(group.AllBelow<Button>()[button].Get<Widget>()!);
    }

    [Theory]
    [InlineData("waiting", "open: True, scene: 0, skipped: 0")]
    [InlineData("notice", "open: False, scene: 0, skipped: 0")]
    [InlineData("rules", "open: False, scene: 0, skipped: 0")]
    [InlineData("language", "open: False, scene: 0, skipped: 0")]
    [InlineData("lesson", "open: False, scene: 0, skipped: 1")]
    [InlineData("nothing", "open: False, scene: 1, skipped: 0")]
    public void Back_goes_to_the_first_who_wants_it(string open, string after)
    {
        using var game = Start();
        var scene = 0;
        EventDispatcher.Instance.When(EventID.EscapeButton, () => scene++);
        // Sixty seconds keep the step from finishing by itself, so a lesson that is gone has been
        // skipped by Back.
        var remark = new TutorialShop { steps = [new() { AutoFinishTime = 60 }] };
        var lesson = SceneObject.Make(new SceneObject("Lesson").With(remark)).Get<TutorialShop>()!;
        // The lesson also runs beneath the windows, which shows that a window gets Back first,
        // then the lesson, and the scene last. The waiting dialog takes the press but stays open.
        if (open != "nothing") TutorialUiManager.Instance.StartTutorial(lesson);
        Func<bool> isOpen = () => false;
        switch (open)
        {
            case "waiting": Popups.OpenWaiting(""); isOpen = () => Popups.controlUIWaiting.IsOpen; break;
            case "notice": Popups.OpenNotification(""); isOpen = Popups.IsNotificationOpening; break;
            case "rules": Popups.OpenBigInfo(); isOpen = () => Popups.popupBigInfo!.IsOpen; break;
            case "language": Popups.OpenSelectLanguagePopup(); isOpen = () => Popups.popupLanguage!.IsOpen; break;
            case "lesson": game.Run(2); break;
        }
        Controls.Tap(Controls.Back);
        game.Frames(2);
        // A skipped lesson is recognised by its object being destroyed. In the lesson and nothing
        // cases isOpen keeps its first value, false.
        Assert.Equal(after, $"open: {isOpen()}, scene: {scene}, skipped: {(lesson.IsAlive() ? 0 : 1)}");
    }

    [Fact]
    public void A_question_is_answered_once_and_may_lead_to_the_next()
    {
        using var game = Start();
        var heard = "";
        Assert.True(Popups.OpenNotification("Go?", () =>
        {
            heard += "yes ";
            Assert.True(Popups.OpenNotification("Really?", () => heard += "really "));
        }, actionClose: () => heard += "closed "));
        // While a question is open a further one is refused: the call returns false, and neither
        // its text nor its action is kept.
        Assert.False(Popups.OpenNotification("Dropped", () => heard += "never "));
        Assert.Equal("Go?", Notice.txtDes.Text);

        Tap(game, Notice.btnYesNo, 1);
        // The close action runs before the answer's own. The window is free by the time yes is
        // handled, which is why the question asked in there is accepted.
        Assert.Equal(("closed yes ", "Really?", PopupType.Notification), (heard, Notice.txtDes.Text, Popups.currentPopup));
        // Answered with no, so really is not heard, and the first question's close action must not
        // come a second time.
        Tap(game, Notice.btnYesNo, 0);
        Assert.Equal(("closed yes ", true), (heard, Popups.IsAllPopupClose()));

        Popups.OpenNotification("Just so you know");
        // A plain notice has no actions; nothing may be called that an earlier question left
        // behind.
        Tap(game, Notice.btnNormal, 0);
        Assert.Equal(("closed yes ", true), (heard, Popups.IsAllPopupClose()));
    }

    [Fact]
    public void A_choice_shows_its_own_captions()
    {
        using var game = Start();
        var chosen = "";
        Popups.OpenNotification2("Two ways", "Which one?", "Left", () => chosen = "left", "Right", () => chosen = "right");
        Assert.Equal(("Two ways", "Left", "Right"), (Notice.txtLabel.Text, Notice.txtLabelAction1.Text, Notice.txtLabelAction2.Text));
        // The buttons stand in the order of the arguments: 0 is the left choice, 1 the right.
        Tap(game, Notice.btnAction, 1);
        Assert.Equal("right", chosen);
    }

    [Fact]
    public void A_plain_notice_has_its_own_title_again()
    {
        using var game = Start();
        // The standard title and the captions No and Yes come from the language tables, so a
        // language has to be set first.
        LanguageManager.Instance.InitLanguage();
        Popups.OpenNotification("Well done", "You have won.");
        Popups.CloseNotificationPopUp(true);
        Popups.OpenNotification2("Two ways", "Which one?", "Left", null, "Right", null);
        Popups.CloseNotificationPopUp(true);
        Popups.OpenNotification("Just so you know");
        Assert.Equal("Notice", Notice.txtLabel.Text);
        Popups.CloseNotificationPopUp(true);
        Popups.OpenNotification2("Two ways", "Which one?", "", null, "", null);
        // Empty captions are replaced by the standard words, not by Left and Right from the
        // earlier call.
        Assert.Equal(("No", "Yes"), (Notice.txtLabelAction1.Text, Notice.txtLabelAction2.Text));
    }

    /// <summary>A new scene hides all shared windows for a moment.</summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(0.05, 0)]
    [InlineData(0.05, 0.05)]
    public void A_window_that_closes_while_hidden_leaves_no_shade(double before, double after)
    {
        using var game = Start();
        Popups.OpenNotification("Soon gone");
        game.Run(1);
        // The value of after only chooses the order: above 0 the window begins to close and is
        // hidden 0.05 seconds later, in the middle of it; at 0 it is closed while hidden.
        if (after > 0) Popups.CloseNotificationPopUp(false);
        game.Run(before);
        Popups.Object.On = false;
        if (after == 0) Popups.CloseNotificationPopUp(false);
        game.Run(0.5);
        Popups.Object.On = true;
        game.Run(1);
        // Hiding may cut off the closing animation, yet shade and panel must both be off once the
        // manager is shown again.
        Assert.Equal((false, false), (Notice.panel.bgLayer!.On, Notice.panel.anim!.Object.On));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Only_what_is_still_open_goes_along_into_the_next_scene(bool isOpen)
    {
        using var game = Start();
        Popups.OpenNotification("Leave?");
        game.Run(1);
        if (!isOpen) Popups.CloseNotificationPopUp(false);
        // Loads straight after the call, before the closing has had time to run, so a window half
        // closed must not turn up in the new scene.
        game.Load("test");
        Assert.Equal(isOpen, Notice.panel.anim!.Shown);
    }

    [Fact]
    public void A_notice_outlasts_a_moment_out_of_sight()
    {
        using var game = Start();
        LanguageManager.Instance.InitLanguage();
        var shade = Notice.panel.bgLayer!.Get<Picture>()!;
        // The notice is opened while the manager is hidden and has to appear complete once it is
        // shown.
        Popups.Object.On = false;
        Popups.OpenNotification2("Two ways", "Which one?", "Left", null, "Right", null);
        game.Run(0.5);
        Popups.Object.On = true;
        game.Run(1);
        Assert.Equal(("Two ways", "Left", "Right"), (Notice.txtLabel.Text, Notice.txtLabelAction1.Text, Notice.txtLabelAction2.Text));
        var unseen = shade.Colour.A;
        Popups.CloseNotificationPopUp(true);
        Popups.OpenNotification("In sight");
        game.Run(1);
        // The shade of a notice opened in sight is the measure: the one opened unseen must have
        // become just as dark.
        Assert.Equal(shade.Colour.A, unseen);
    }

    [Theory]
    [InlineData(0.2, 1)]
    [InlineData(3, 3)]
    [InlineData(100, 45)]
    public void The_waiting_dialog_stays_between_one_and_forty_five_seconds(double closedAt, double goneAt)
    {
        using var game = Start();
        // Stops game time, as in a paused fight; the dialog has to count real time, which
        // Clock.Real gives.
        Clock.Scale = 0;
        Popups.OpenWaiting("");
        var (began, called) = (Clock.Real, 0);
        // Waits for the moment to close, or until the dialog has gone by itself. For 100 that
        // happens at 45 seconds, and 50 is merely a bound on the wait.
        game.RunUntil(() => Clock.Real - began >= Math.Min(closedAt, 50) || !Popups.controlUIWaiting.IsOpen);
        Popups.CloseWaiting(() => called++);
        game.RunUntil(() => !Popups.controlUIWaiting.IsOpen, 1);
        // Closed at 0.2 it stays until 1, closed at 3 it goes at once, and not closed it ends at
        // 45.
        Assert.Equal(goneAt, Clock.Real - began, 0.05);
        Assert.Equal(1, called);
        // Runs past the limit of 45 seconds, where a timer still running would call the action
        // again.
        game.Run(50);
        Assert.Equal(1, called);
    }

    [Fact]
    public void Nobody_who_waits_is_forgotten()
    {
        using var game = Start();
        var heard = "";
        Popups.OpenWaiting("first");
        Popups.CloseWaiting(() => heard += "first ");
        // The first wait was closed within its first second, so its action is still pending when
        // the second begins. It must be kept, and the dialog must not close under the second wait.
        Popups.OpenWaiting("second");
        game.Run(0.5);
        Assert.True(Popups.controlUIWaiting.IsOpen);
        Popups.CloseWaiting(() => heard += "second ");
        game.Run(1);
        // Both actions are called, in the order in which they were handed over.
        Assert.Equal(("first second ", false), (heard, Popups.controlUIWaiting.IsOpen));
    }

    [Fact]
    public void What_ends_one_wait_may_begin_another()
    {
        using var game = Start();
        var heard = "";
        // With no dialog open there is nothing to wait for, and the action runs at once.
        Popups.CloseWaiting(() => heard += "nobody waited ");
        Popups.OpenWaiting("first");
        game.Run(2);
        // The dialog has been open for more than a second, so this closes it without delay.
        // Closing must be finished before the action runs, or it would take the second wait down
        // too.
        Popups.CloseWaiting(() => Popups.OpenWaiting("second"));
        game.Run(5);
        Assert.Equal(("nobody waited ", true), (heard, Popups.controlUIWaiting.IsOpen));
    }

    [Fact]
    public void Back_closes_open_windows_one_by_one()
    {
        using var game = Start();
        Popups.OpenInfo();
        Popups.OpenNotification("Over the rules");
        // Closes the lower of two windows; the notice above it remains the current one.
        Popups.popupInfo!.Close();
        Assert.Equal(PopupType.Notification, Popups.currentPopup);
        // Opened again, the rules now lie above the notice, so the first Back closes them and the
        // second the notice.
        Popups.OpenInfo();
        foreach (var left in new[] { PopupType.Notification, PopupType.None })
        {
            Controls.Tap(Controls.Back);
            game.Frames(2);
            Assert.Equal(left, Popups.currentPopup);
        }
    }
}
