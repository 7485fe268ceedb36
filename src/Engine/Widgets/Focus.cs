using System.Numerics;

namespace Engine;

/// <summary>
/// Lets keys and pad reach all that can be pressed below it.
/// Of several that are shown the latest in front leads, and the game hears no keys.
/// </summary>
public class Focus : Component
{
    internal const float Room = 11;
    const float Pace = 0.4f, Breath = 0.04f, BreathTime = 2, SearchEvery = 6;
    const double Settling = 0.5;

    /// <summary>Stands around what the keys press.</summary>
    public Widget? Frame;

    (Vector2 Middle, Vector2 Size) framed;

    /// <summary>The text box in which the player was typing when this window appeared.</summary>
    TextBox? typing;
    bool wasSuggested;

    /// <summary>What it found by itself, and when it began to search.</summary>
    (TapArea? Target, double Since) found;

    (long Keys, long Pointers) restsUntil;

    /// <summary>The frame in which it appeared.</summary>
    internal long Since { get; private set; }

    /// <summary>It has opened by itself, and takes no keys yet.</summary>
    public bool Rests => Clock.Frame < restsUntil.Keys;

    internal bool RestsFromPointers => Clock.Frame < restsUntil.Pointers;

    /// <summary>It came while he was playing.</summary>
    internal bool Interrupts => restsUntil.Pointers > 0;

    /// <summary>Where the keys are.</summary>
    public TapArea? Target { get; internal set; }

    /// <summary>What Enter presses now. A list that has the keys is only read.</summary>
    public TapArea? Pressed =>
        Target is { Chosen: true } ? Object.AllBelow<TapArea>().Find(static area => area.Control == Controls.Confirm)
        : Target?.Get<ScrollArea>() == null ? Target : null;

    /// <summary>The keys are here.</summary>
    public bool Leads => Leading == this;

    /// <summary>The one in front, if any is shown.</summary>
    public static Focus? Leading => FocusKeys.Now.Leader;

    /// <summary>There are tabs to turn to.</summary>
    public bool HasTabs => (FocusKeys.Now.Tab(1) ?? FocusKeys.Now.Tab(-1)) != null;

    /// <summary>Leads the keys to a button of whatever window it is in.</summary>
    public static void GoTo(Button button)
    {
        if (button.Object.Above<Focus>(hidden: true) is { } focus) focus.Target = button.Get<TapArea>();
    }

    /// <summary>Leads the keys to another price than the player was pressing. Quick presses don't pay it at once.</summary>
    public static void GoOnTo(Button button)
    {
        GoTo(button);
        FocusKeys.Now.Await(button.Get<TapArea>()!);
    }

    /// <summary>Leads the keys to a button by itself. Nobody expects that: for a whole second every press still means what was there before.</summary>
    public static void CallTo(Button button)
    {
        GoTo(button);
        FocusKeys.Now.Await(button.Get<TapArea>()!, isUnasked: true);
    }

    /// <summary>What is pressed now only asks: the keys stay there, even if it has a price.</summary>
    public static void Stay() => FocusKeys.Now.Stay();

    /// <summary>Leads the keys from a button to where its window begins.</summary>
    public static void Leave(Button button)
    {
        if (button.Object.Above<Focus>(hidden: true) is { } focus && focus.Target == button.Get<TapArea>()) focus.Target = null;
    }

    internal bool HasTarget => Target is { Shown: true };

    /// <summary>A mouse has scrolled it out of view. What the keys have gone to is on its way there.</summary>
    bool IsAway => Target!.Get<Widget>() is { } widget && FocusKeys.Cut(Target.Object, widget.Middle)?.Get<ScrollArea>() is { Glides: false };

    protected internal override void OnShown()
    {
        Target = null;
        Since = Clock.Frame;
        restsUntil = FocusKeys.Now.RestOf(this);
        FocusKeys.Now.Add(this);
        if (!Leads) return;
        typing = Application.Current.Input.Reader as TextBox;
        wasSuggested = typing is { Suggested: true };
        typing?.Leave();
    }

    /// <summary>True for a text that lies below this window: it has the keys when the window has gone.</summary>
    internal bool Keeps(TextBox text, bool isSuggested = false)
    {
        if (text.Object.IsBelow(Object)) return false;
        (typing, wasSuggested) = (text, isSuggested);
        return true;
    }

    protected internal override void OnHidden()
    {
        FocusKeys.Now.Remove(this);
        if (typing is { Shown: true } && wasSuggested) typing.Await();
        else if (typing is { Shown: true }) typing.Focus();
        typing = null;
    }

    protected internal override void OnFrameLate(float dt)
    {
        var leads = Leads;
        if (leads)
        {
            FocusKeys.Now.Repeat();
            if (Clock.Frame % SearchEvery == 0) Search();
        }
        if (Frame != null) Show(Frame, leads && HasTarget && !IsAway && !Rests && !Controls.ByTouch);
    }

    /// <summary>What can be pressed may come later than its window, or lie for a moment under one that is on its way out.</summary>
    void Search()
    {
        if (!HasTarget) found.Since = Clock.Real;
        else if (Target != found.Target || Clock.Real > found.Since + Settling) return;
        FocusKeys.Now.Begin(this);
        found.Target = Target;
    }

    void Show(Widget frame, bool on)
    {
        if (on && Target!.Get<Widget>() is { } widget)
        {
            var (low, high) = widget.BoxIn(frame.Object.Parent!);
            low -= new Vector2(Target.RoomBeside, Target.RoomBelow);
            high += new Vector2(Target.RoomBeside, Target.RoomAbove);
            var goal = (Middle: (low + high) / 2, Size: high - low);
            var step = frame.Object.On ? Pace : 1;
            framed = (Vector2.Lerp(framed.Middle, goal.Middle, step), Vector2.Lerp(framed.Size, goal.Size, step));
            frame.Object.Place = new(framed.Middle, 0);
            frame.Width = framed.Size.X;
            frame.Height = framed.Size.Y;
            frame.Object.Scale = new(1 + Breath / 2 * (1 - MathF.Cos((float)Clock.Real * MathF.Tau / BreathTime)));
        }
        frame.Object.On = on;
    }
}
