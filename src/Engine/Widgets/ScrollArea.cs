using System.Numerics;

namespace Engine;

/// <summary>
/// Moves its panel's content along one axis, by drags, the mouse wheel and its bar. Positions count from the start
/// of the content, at the top or on the left.
/// </summary>
public partial class ScrollArea : Component, ILaidOut
{
    /// <summary>Runs from left to right; otherwise down.</summary>
    public bool Sideways;

    /// <summary>Where content lies that is smaller than the view: in its middle, or at the start.</summary>
    public bool Centred;

    /// <summary>While all of it fits, nothing is cut off, and it needs no margin.</summary>
    public bool CutsOnlyMore;

    /// <summary>Kept free before the first and after the last.</summary>
    public float Margin;

    /// <summary>A scroll bar that moves with it, both ways.</summary>
    public ScrollBar? Bar;

    Panel? panel;
    bool atStart = true, tellingBar;

    Panel Panel => panel ??= Get<Panel>() ?? throw new InvalidOperationException($"{Object} scrolls without a panel.");

    protected internal override void OnCreated() => Bar?.Changed.Add(this, FollowBar);

    protected internal override void OnShown() => ContentChanged();

    /// <summary>The part of the content that lies before the view.</summary>
    public float Position
    {
        get => Along(Panel.Box.Low, Panel.Box.High) - Content.Start;
        private set
        {
            var step = value - Position;
            if (step == 0) return;
            var way = Sideways ? new Vector2(step, 0) : new(0, -step);
            Object.Place -= new Vector3(way, 0) * Object.Scale;
            Panel.Clip = Panel.Clip with { Offset = Panel.Clip.Offset + way };
            TellBar();
        }
    }

    internal float View => Sideways ? Panel.Width : Panel.Height;

    float First => Content.Endless ? float.NegativeInfinity : Centred ? Math.Min(0, (Content.Length - View) / 2) : 0;

    float Last => Content.Endless ? float.PositiveInfinity : Math.Max(Content.Length - View, First);

    /// <summary>Whether a finger can move it: it is on, and there is more than the view shows.</summary>
    internal bool CanMove => On && Last > First;

    internal float Inside(float position) => Math.Clamp(position, First, Last);

    /// <summary>At once, without momentum.</summary>
    public void JumpTo(float position)
    {
        StopMotion();
        measured = false;
        Position = Inside(position);
        atStart = Position <= First;
    }

    public void ToStart()
    {
        JumpTo(Content.Endless ? 0 : First);
        atStart = true;
    }

    /// <summary>Where the view has an object in its middle.</summary>
    internal float PositionOf(SceneObject target) => Middle(target) - View / 2 - Content.Start;

    void FollowBar()
    {
        if (!tellingBar) JumpTo(First + Bar!.Value * (Last - First));
    }

    void TellBar()
    {
        if (!Bar.IsAlive()) return;
        tellingBar = true;
        Bar.Share = View / Content.Length;
        Bar.Value = (Position - First) / (Last - First);
        tellingBar = false;
    }
}
