namespace Game;

/// <summary>An icon that shrinks with its place, where that is lower than it should be.</summary>
public sealed class FixIconMainMenuMultiScreen : Component
{
    public Widget widget = null!, widgetLimit = null!;

    protected override void OnStarted()
    {
        var share = Math.Min(1, widget.Height / widgetLimit.Height);
        Object.Scale *= new Vector3(share, share, 1);
    }
}
