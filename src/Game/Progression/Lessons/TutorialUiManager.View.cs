namespace Game;

/// <summary>What the player sees of a step, and which touches count meanwhile.</summary>
public sealed partial class TutorialUiManager
{
    const float Fade = 0.25f;

    /// <summary>Catches every touch that isn't meant for the step.</summary>
    public TapArea locker = null!;

    /// <summary>All that is seen of a step.</summary>
    public Panel face = null!;

    /// <summary>Above, below, left and right of the button.</summary>
    public Widget[] shades = [];

    /// <summary>Fills the corners between them and a round hole.</summary>
    public Widget circleLocker = null!;

    /// <summary>Points at the button with the tip of its finger.</summary>
    public SceneObject hand = null!;

    /// <summary>Moves the hand: `Tap`, or `Left` and `Right` for a drawn finger.</summary>
    public Motion gestures = null!;

    public Widget textBox = null!;
    public Label textLabel = null!;

    /// <summary>For each control of the hero the signs of its keys, by name.</summary>
    public SceneObject keys = null!;

    public SceneObject skipButton = null!;

    /// <summary>The key that presses the button; shown to players with keys or a pad.</summary>
    public SceneObject confirm = null!;

    /// <summary>Says how a mouse does it.</summary>
    public Label gesture = null!;

    /// <summary>Asks for a press where no hand does: a line for each device.</summary>
    public SceneObject tapOnScreen = null!;

    protected override void OnCreated()
    {
        PopupManager.Instance.takesBack = TakesBack;
        locker.On = false;
        locker.Tapped.Add(this, ClickOutSide);
        locker.Hit = place => step is not { IsPress: true } || isDone || !IsOpen(place);
    }

    bool IsOpen(Vector2 place) =>
        face.Object.On && (IsIn(target?.Get<Widget>(), place) || IsIn(step!.Beside?.Invoke()?.Get<Widget>(), place));

    bool IsIn(Widget? widget, Vector2 place)
    {
        if (widget is not { Shown: true }) return false;
        var (low, high) = widget.BoxIn(locker.Object);
        return place.X >= low.X && place.Y >= low.Y && place.X <= high.X && place.Y <= high.Y;
    }

    void ShowClickHere(string text)
    {
        isShowComplete = false;
        seenAt = Math.Min(seenAt, Clock.Real + Glance);
        foreach (var shade in shades) shade.Object.On = step is { IsPress: true, IsAnswer: false } or { PosObj: not null };
        circleLocker.Object.On = step!.IsUseCircle;
        MaySkip = !step.IsHideSkipButton;
        skipButton.On = MaySkip && !step.IsRemark;
        textBox.Object.On = text != "";
        textLabel.Text = Localize.Text(text);
        foreach (var key in keys.Children) key.On = key.Name == enableActionName;
        gesture.Text = enableActionName == "" ? "" : Localize.Text("mouse_" + enableActionName);
        gestures.Play(step.DragOutType == DragOutType.None ? "Tap" : $"{step.DragOutType}");
        face.Object.On = true;
        face.Alpha = 0;
        Place();
        Glide.Stop(face.Object);
        Glide.Fade(face, 1, Fade).Then(() => isShowComplete = true);
    }

    void HideTutorial()
    {
        isShowComplete = false;
        face.Object.On = false;
    }

    protected override void OnFrame(float dt)
    {
        if (playingTutorial != null && !isPlaying) Leave();
        // Nobody reads it under the pause.
        if (isPlaying && Waits) seenAt += Clock.RealDelta;
    }
}
