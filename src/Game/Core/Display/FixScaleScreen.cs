namespace Game;

/// <summary>Widens its object on screens that are wider than it was drawn for. Nothing uses it yet.</summary>
public sealed class FixScaleScreen : Component
{
    /// <summary>Width to height of the narrowest screen that needs it.</summary>
    public float min_W_H = 16f / 9;

    protected override void OnCreated()
    {
        var wider = Screen.Size.X / Screen.Size.Y / min_W_H;
        if (wider > 1) Object.Scale *= new Vector3(wider, wider, 1);
    }
}
