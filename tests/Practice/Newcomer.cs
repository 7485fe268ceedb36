/// <summary>Somebody who plays for the first time, and does only what lessons ask for.</summary>
public sealed partial class Newcomer(Headless game, Device device = Device.Mouse)
{
    /// <summary>Told with each lesson that begins, and with lesson and number when a step can be read.</summary>
    public readonly Notice<string> Begins = new(), Reads = new();

    /// <summary>Asked at each step: there he has to leave at once, in the middle of it.</summary>
    public Predicate<string>? IsCalledAway;

    /// <summary>Seconds until he has seen what he is asked for.</summary>
    const double Glance = 0.8;

    TutorialPoint? done;
    string lesson = "";
    int steps;

    static TutorialUiManager Overlay => TutorialUiManager.Instance;

    /// <summary>Follows whatever is pointed at, until that is so.</summary>
    public void Until(Func<bool> reached, double seconds = 60) =>
        game.RunUntil(() =>
        {
            Look();
            return reached();
        }, seconds);

    /// <summary>Until nobody has told him anything for a while.</summary>
    public void UntilAlone(double seconds = 4)
    {
        var since = Clock.Real;
        Until(() =>
        {
            if (Overlay.isPlaying) since = Clock.Real;
            return Clock.Real > since + seconds;
        });
    }

    void Look()
    {
        if (!Overlay.isPlaying)
        {
            (lesson, done) = ("", null);
            return;
        }
        if (lesson != Overlay.playingTutorial!.GetKey())
        {
            (lesson, steps) = (Overlay.playingTutorial.GetKey(), 0);
            Begins.Send(lesson);
        }
        if (!Overlay.isShowComplete || Overlay.step == done && Overlay.step is not { Caption: "", IsPress: true }) return;
        game.Run(Glance);
        if (!Overlay.isShowComplete) return;
        done = Overlay.step;
        Reads.Send($"{lesson} {++steps}");
        if (IsCalledAway?.Invoke($"{lesson} {steps}") == true) throw new OperationCanceledException();
        if (done!.IsPress) Press();
        else if (done.EnableActionName != "") Do(done.EnableActionName);
    }

    void Press()
    {
        if (device == Device.Keys) Controls.Tap(Controls.Confirm);
        else Click(Overlay.hand.Place.X, Overlay.hand.Place.Y);
        game.Frames(2);
    }

    void Click(float x, float y)
    {
        game.Application.Input.PointerDown(Input.Mouse, x, y);
        game.Application.Input.PointerUp(Input.Mouse, x, y);
    }

    void Do(string deed)
    {
        var control = deed switch
        {
            InputHandler.MoveRight => Controls.Right,
            InputHandler.MoveLeft => Controls.Left,
            _ => deed,
        };
        Controls.Hold(control);
        game.Run(0.3);
        Controls.Release(control);
    }
}
