namespace Game;

/// <summary>Places text, hand and shades around the button, on screens of any shape.</summary>
public sealed partial class TutorialUiManager
{
    /// <summary>The room around the button, between it and the text, and at the edge of the screen.</summary>
    const float Rim = 8, Gap = 18, Edge = 16;

    /// <summary>The room for the hand, the key, the bars of a fight and the doors of the menu.</summary>
    const float HandRoom = 60, KeyRoom = 50, UnderBars = 234, OverDoors = 168;

    /// <summary>The room for the words that ask for a press, and around a thing in the fight.</summary>
    const float WordsRoom = 40, Sight = 30;

    /// <summary>The way out of a lesson, from the upper left: below the hero's plate, but beside it in a fight, where signs hang below.</summary>
    static readonly Vector2 SkipBelow = new(97, -128), SkipBeside = new(460, -36);

    /// <summary>A text at its height begins beside it.</summary>
    static readonly Vector2 SkipRoom = new(204, 24);

    /// <summary>How far the finger reaches into a button from below.</summary>
    const float Tip = 4;

    /// <summary>The scale of a remark, and of a text beside something to read.</summary>
    const float Quiet = 0.7f, Beside = 0.76f;

    /// <summary>Under the window of a paused fight.</summary>
    static bool Waits => ControlUIModeBase.controls is { dialogSetting.IsOpen: true } screen && screen.IsAlive();

    /// <summary>Placed anew in each frame, as windows may still glide and screens change.</summary>
    [Order(1)]
    protected override void OnFrameLate(float dt)
    {
        if (!face.Object.On) return;
        if (isShowComplete) face.Alpha = Waits ? 0 : 1;
        Place();
    }

    void Place()
    {
        var deed = !step!.IsPress && Controls.ByTouch ? OnScreen(enableActionName) : null;
        hand.On = step.IsShowHand && (step.IsPress || sight != null || deed != null);
        tapOnScreen.On = !step.IsShowHand;
        for (var device = 0; device < tapOnScreen.Children.Count; device++) tapOnScreen.Children[device].On = device == (int)Controls.Device;
        confirm.On = step.IsPress && step.IsShowHand && Controls.Device is (Device.Keys or Device.Pad) && Focus.Leading is not { Rests: true };
        gesture.Object.On = Controls.Device == Device.Mouse && (step.DragOutType == DragOutType.None || MouseLead.IsFree);
        keys.On = !Controls.ByTouch;
        skipButton.Place = new(new Vector2(-Screen.Size.X, Screen.Size.Y) / 2 + (step.IsPress ? SkipBelow : SkipBeside), 0);
        textBox.Object.Scale = new(step.IsRemark ? Quiet : step.TextAt != null ? Beside : 1);
        if (sight != null) PlaceAt(sight);
        else if (!step.IsPress) PlaceAlone(deed);
        else if (target?.Get<Widget>() is { } button) PlaceAround(button.BoxIn(face.Object));
    }

    /// <summary>The window of the pause lies over it, and can be pressed.</summary>
    void PlaceAt(SceneObject thing)
    {
        locker.On = !isDone && !Waits;
        var middle = ManagerStateCamera.Instance.Get<Camera>()!.ToScreen(thing.ScenePlace);
        PlaceAround(Around(middle, Sight));
    }

    /// <summary>Without a button, remarks stand in a corner, and what the hero shall do stands below the bars of the fight.</summary>
    void PlaceAlone(Widget? deed)
    {
        var half = Screen.Size / 2;
        textBox.Object.Place = step!.IsRemark
            ? new(textBox.Width * Quiet / 2 + Edge - half.X, OverDoors - half.Y, 0)
            : new(0, half.Y - UnderBars, 0);
        if (deed != null) PointAt(deed.BoxIn(face.Object));
    }

    void PlaceAround((Vector2 Low, Vector2 High) box)
    {
        var (low, high) = box;
        PointAt(box);
        if (step!.Beside?.Invoke()?.Get<Widget>() is { } beside)
        {
            var (lower, higher) = beside.BoxIn(face.Object);
            (low, high) = (Vector2.Min(low, lower), Vector2.Max(high, higher));
        }
        (low, high) = step.IsUseCircle ? Around((low + high) / 2, step.CircleR) : (low - new Vector2(Rim), high + new Vector2(Rim));
        confirm.Place = new(Math.Max(low.X, KeyRoom - Screen.Size.X / 2), high.Y, 0);
        CoverAllBut(low, high);
        if (step.TextAt is { } place) textBox.Object.Place = new(place, 0);
        else PlaceText(low, high);
    }

    void CoverAllBut(Vector2 low, Vector2 high)
    {
        var half = Screen.Size / 2;
        Cover(shades[0], new(-half.X, step!.TextAt == null ? high.Y : half.Y), half);
        Cover(shades[1], -half, new(half.X, low.Y));
        Cover(shades[2], new(-half.X, low.Y), new(low.X, high.Y));
        Cover(shades[3], new(high.X, low.Y), new(half.X, high.Y));
        Cover(circleLocker, low, high);
    }

    static (Vector2 Low, Vector2 High) Around(Vector2 middle, float reach) => (middle - new Vector2(reach), middle + new Vector2(reach));

    /// <summary>The text stands above the button, or below it when there is no room.</summary>
    void PlaceText(Vector2 low, Vector2 high)
    {
        var half = Screen.Size / 2;
        var (wide, tall) = (textBox.Width / 2, textBox.Height / 2);
        var gap = step!.IsShowHand ? Gap : Gap + WordsRoom;
        var above = high.Y + gap + 2 * tall < half.Y;
        var y = above ? high.Y + gap + tall : low.Y - Gap - HandRoom - tall;
        var left = Math.Abs(y - skipButton.Place.Y) < tall + SkipRoom.Y ? SkipRoom.X : Edge;
        textBox.Object.Place = new(Math.Clamp((low.X + high.X) / 2, wide + left - half.X, half.X - wide - Edge), y, 0);
    }

    /// <summary>
    /// The hand points at the lower right of the button. Where the screen has no room for it there, it points from below, and
    /// leaves the word free.
    /// </summary>
    void PointAt((Vector2 Low, Vector2 High) box)
    {
        var (right, most) = ((box.Low.X + 2 * box.High.X) / 3, Screen.Size.X / 2 - HandRoom);
        hand.Place = new(
            Math.Min(right, most),
            Math.Max(right > most ? box.Low.Y + Tip : (2 * box.Low.Y + box.High.Y) / 3, HandRoom - Screen.Size.Y / 2),
            0);
    }

    /// <summary>The stick or button on the touch screen that does it.</summary>
    static Widget? OnScreen(string deed) =>
        deed is InputHandler.MoveLeft or InputHandler.MoveRight
            ? Scenes.Find<ControlStick>()?.ring.Get<Widget>()
            : Scenes.FindAll<ControlButton>().Find(button => button.control == deed)?.Get<Widget>();

    static void Cover(Widget shade, Vector2 low, Vector2 high)
    {
        shade.Object.Place = new((low + high) / 2, 0);
        shade.Width = Math.Max(0, high.X - low.X);
        shade.Height = Math.Max(0, high.Y - low.Y);
    }
}
