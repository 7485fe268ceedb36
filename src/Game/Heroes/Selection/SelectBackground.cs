namespace Game;

/// <summary>A moving backdrop with a clip for each shape of screen. Nothing uses it yet.</summary>
public sealed class SelectBackground : Component
{
    const string Narrow = "4:3", Wide = "18:9";
    const float VeryWide = 2;

    public Figure anim = null!;

    /// <summary>A screen is wide from this ratio of width to height on.</summary>
    public float w_h;

    protected override void OnShown()
    {
        var (width, height) = (Screen.Size.X, Screen.Size.Y);
        var shape = width / height;
        anim.Restart();
        anim.Play(0, shape < w_h ? Narrow : Wide, true);
        var stretch = shape > VeryWide && shape >= w_h ? shape / VeryWide : 1;
        anim.Object.Scale = new(stretch, stretch, anim.Object.Scale.Z);
    }
}
