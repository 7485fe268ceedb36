namespace Content;

/// <summary>A ribbon that grows with its title, as other languages are longer.</summary>
sealed class GrowingRibbon : Component
{
    public const float Growth = 1.4f;

    /// <summary>The width of both tails together, where no letters stand.</summary>
    public const float Ends = 150;

    public Label Title = null!;
    public float Least;

    protected override void OnShown() => Grow();
    protected override void OnFrame(float dt) => Grow();

    void Grow() => Get<Picture>()!.Width = Math.Max(Least, Title.TextSize.X + Ends);
}
