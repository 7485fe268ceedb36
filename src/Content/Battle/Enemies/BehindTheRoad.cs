namespace Content;

/// <summary>A rider who only passes gallops along behind the road. On it he would go right through the hero, whom he can't hurt.</summary>
sealed class BehindTheRoad : Component
{
    const float Size = 0.85f, Above = 0.4f;

    /// <summary>The evening lies between him and the road, as over all that is far away.</summary>
    static readonly Colour Haze = Colour.Of(0xc4b8e4), Shade = Colour.Of(0x2a2650);

    public EnemyController boss = null!;
    public Body body = null!;

    protected override void OnStarted()
    {
        if (!boss.OnlyPasses) return;
        body.Led = true;
        boss.SetPosition(Object.ScenePlace + new Vector3(0, Above, 0));
        Object.Scale *= Size;
        Object.DrawLayer = DrawLayer.Back;
        foreach (var part in Object.AllBelow<Drawable>())
        {
            part.Order = Backdrops.Roadside - 1;
            if (part is Figure figure) (figure.Tint, figure.Dark) = (Haze, Shade);
        }
    }
}
