namespace Content;

/// <summary>A rider who only passes gallops along behind the road. On it he would go right through the hero, whom he can't hurt.</summary>
sealed class BehindTheRoad : Component
{
    const float Size = 0.9f, Above = 0.3f;

    public EnemyController boss = null!;
    public Body body = null!;

    protected override void OnStarted()
    {
        if (!boss.OnlyPasses) return;
        body.Led = true;
        boss.SetPosition(Object.ScenePlace + new Vector3(0, Above, 0));
        Object.Scale *= Size;
        Object.DrawLayer = DrawLayer.Back;
        foreach (var part in Object.AllBelow<Drawable>()) part.Order = Backdrops.Roadside - 1;
    }
}
