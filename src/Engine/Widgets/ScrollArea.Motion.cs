using System.Numerics;

namespace Engine;

public partial class ScrollArea
{
    const float WheelStep = 90, Friction = 0.95f, Slowest = 8, BeyondTheEnd = 0.4f, Spring = 0.2f, Near = 0.5f;
    const float Smoothing = 0.4f;

    bool dragging, caught;
    float speed, dragged;
    float? goal;

    /// <summary>The finger has let go of the content.</summary>
    internal readonly Notice LetGo = new();

    /// <summary>It has come to where it was sent.</summary>
    internal readonly Notice Arrived = new();

    /// <summary>Where it would come to rest.</summary>
    internal float Heading => Position + speed * (float)Clock.Step / (1 - Friction);

    internal bool Glides => goal != null;

    public void StopMotion()
    {
        goal = null;
        speed = 0;
    }

    /// <summary>Glides there.</summary>
    public void GoTo(float position)
    {
        goal = Inside(position);
        speed = 0;
        atStart = false;
        Layouts.Add(this);
    }

    /// <summary>Moves as little as brings it wholly into view. False when it needn't.</summary>
    public bool Show(Widget widget)
    {
        var (low, high) = widget.BoxIn(Object);
        var start = Along(low, high) - Content.Start - Margin;
        var end = start + (Sideways ? high.X - low.X : high.Y - low.Y) + 2 * Margin;
        var now = goal ?? Position;
        if (start < now) GoTo(start);
        else if (end > now + View) GoTo(end - View);
        else return false;
        return true;
    }

    /// <summary>Whether the view has its middle when all has come to rest.</summary>
    internal bool WillShow(Widget widget)
    {
        var (low, high) = widget.BoxIn(Object);
        var place = (Along(low, high) + (Sideways ? high.X : -low.Y)) / 2 - Content.Start - (goal ?? Position);
        return place >= 0 && place <= View;
    }

    /// <summary>False when it comes to its end.</summary>
    internal bool Wheel(float steps)
    {
        var to = (goal ?? Position) - steps * WheelStep;
        GoTo(to);
        return to == Inside(to);
    }

    /// <summary>Follows a finger, by a way in units of the interface.</summary>
    internal void Drag(Vector2 way)
    {
        goal = null;
        dragging = true;
        atStart = false;
        way *= Screen.Unit / Object.SceneScale.X;
        var step = Sideways ? -way.X : way.Y;
        if (Position != Inside(Position)) step *= BeyondTheEnd;
        dragged += step;
        Position += step;
        Layouts.Add(this);
    }

    /// <summary>A finger on moving content holds it.</summary>
    internal void Catch()
    {
        caught = goal != null || speed != 0;
        StopMotion();
    }

    internal void EndTouch()
    {
        if (!dragging && !caught) return;
        dragging = caught = false;
        Layouts.Add(this);
        LetGo.Send();
    }

    internal bool IsAt(float position) => Math.Abs(Inside(position) - Position) <= Near;

    void ILaidOut.LayOutAgain()
    {
        if (CutsOnlyMore) Panel.Clips = Last > First;
        if (atStart) ToStart();
        else if (!Shown) JumpTo(goal ?? Position);
        else if (dragging) speed += (dragged / (float)Clock.Step - speed) * Smoothing;
        else Roll();
        dragged = 0;
        if (dragging || speed != 0 || goal != null) Layouts.Add(this);
        else TellBar();
    }

    void Roll()
    {
        if (goal == null)
        {
            Position += speed * (float)Clock.Step;
            speed *= Friction;
            if (Math.Abs(speed) < Slowest) speed = 0;
            if (Position == Inside(Position)) return;
            goal = Inside(Position);
        }
        speed = 0;
        Position += (goal.Value - Position) * Spring;
        if (Math.Abs(goal.Value - Position) > Near) return;
        Position = goal.Value;
        goal = null;
        Arrived.Send();
    }
}
