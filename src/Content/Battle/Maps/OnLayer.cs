namespace Content;

/// <summary>Keeps something at its place on a layer, which passes by at its own speed.</summary>
public class OnLayer : Component
{
    public Backdrop Layer = null!;

    /// <summary>From the upper left corner of the layer's drawing.</summary>
    public Vector2 Spot;

    float width;

    protected override void OnStarted() => width = Layer.Atlas!.Find(Layer.Sprite)!.Size.X;

    /// <summary>The drawing repeats, so the thing is shown on the copy that is nearest to the middle of the view.</summary>
    protected override void OnFrameLate(float dt)
    {
        const float drawn = 100 / Backdrops.Size;
        var view = ManagerStateCamera.Instance.Object.ScenePlace.X * drawn;
        var fromView = Spot.X - Layer.Offset.X * width - Layer.Speed * view;
        Object.Place = new((view + MathF.IEEERemainder(fromView, width)) / 100, -Spot.Y / 100, 0);
    }
}
