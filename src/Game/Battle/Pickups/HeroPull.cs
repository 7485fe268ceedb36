namespace Game;

/// <summary>
/// Pulls coins, gems and items to the hero, faster and faster: what lies at his feet while he fights,
/// after the last blow all that lies around.
/// </summary>
sealed class HeroPull
{
    const float Reach = 2, Arrived = 0.35f, FirstSpeed = 2, Faster = 40;

    bool on;
    float speed;

    public void Start() => (on, speed) = (true, 0);

    public void End() => on = false;

    /// <summary>The hero is still too far away.</summary>
    public bool Waits => on && speed == 0;

    /// <summary>One frame of its way; answers whether it has reached him.</summary>
    public bool Bring(SceneObject pickup, float dt)
    {
        if (!on || ManagerModeBase.Instance is not { mController: { } hero, IsLost: false } battle) return false;
        if (hero.isDead && !battle.isWinGame) return false;
        var way = (hero.heart ?? hero.Object).ScenePlace.Flat() - pickup.ScenePlace.Flat();
        var far = way.Length();
        if (speed == 0 && far > Reach && !battle.isWinGame) return false;
        if (far < Arrived) return true;
        if (speed == 0) Lift(pickup);
        speed = Math.Max(speed, FirstSpeed) + Faster * dt;
        pickup.ScenePlace += new Vector3(way / far * Math.Min(speed * dt, far), 0);
        return false;
    }

    static void Lift(SceneObject pickup)
    {
        Glide.Stop(pickup);
        var body = pickup.Get<Body>()!;
        body.Led = true;
        body.Velocity = default;
        body.Spin = 0;
    }
}
