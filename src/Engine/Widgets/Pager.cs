namespace Engine;

/// <summary>Brings one of its children into the middle of the scroll area around them.</summary>
public class Pager : Component
{
    /// <summary>The outermost stay at the edges, and the view is always full.</summary>
    public bool Fills;

    ScrollArea? area;

    /// <summary>The one in the middle, or on its way there.</summary>
    public SceneObject? Centre { get; private set; }

    /// <summary>Told when a child has come to the middle, after a drag and after a call.</summary>
    public readonly Notice<SceneObject> Centred = new();

    protected internal override void OnCreated()
    {
        area = Object.Above<ScrollArea>(hidden: true);
        area?.LetGo.Add(this, FollowDrag);
        area?.Arrived.Add(this, Arrive);
    }

    /// <summary>Glides there, unless it is hidden or told to be there at once.</summary>
    public void CentreOn(SceneObject child, bool atOnce = false)
    {
        Centre = child;
        if (area == null) return;
        if (Shown && !atOnce) area.GoTo(area.PositionOf(child));
        else
        {
            area.JumpTo(area.PositionOf(child));
            Centred.Send(child);
        }
    }

    void FollowDrag()
    {
        SceneObject? nearest = null;
        foreach (var child in Object.Children)
            if (child.On && (nearest == null || Distance(child) < Distance(nearest))) nearest = child;
        if (nearest != null) CentreOn(nearest);

        float Distance(SceneObject child) => Math.Abs(area!.Inside(area.PositionOf(child)) - area.Heading);
    }

    /// <summary>The content came to rest; the wheel may have left it between two children.</summary>
    void Arrive()
    {
        if (Centre.IsAlive() && area!.IsAt(area.PositionOf(Centre))) Centred.Send(Centre);
        else FollowDrag();
    }
}
