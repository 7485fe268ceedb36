namespace Game;

/// <summary>
/// Pulls coins and things to the hero, faster and faster: what lies near him while he fights,
/// and all that lies around once nobody is left to fight.
/// </summary>
sealed class HeroPull(float reach)
{
    const float Arrived = 0.35f, FirstSpeed = 2, Faster = 40;

    bool on;
    float speed;

    public void Start() => (on, speed) = (true, 0);

    public void End() => on = false;

    /// <summary>The hero is still too far away.</summary>
    public bool Waits => on && speed == 0;

    /// <summary>One frame of its way; answers whether it has reached him.</summary>
    public bool Bring(LootInGame loot, float dt)
    {
        if (!on || ManagerModeBase.Instance is not { mController: { } hero, IsLost: false } battle) return false;
        if (hero.isDead && !battle.isWinGame) return false;
        var way = (hero.heart ?? hero.Object).ScenePlace.Flat() - loot.Object.ScenePlace.Flat();
        var far = way.Length();
        if (speed == 0 && far > reach && battle is not ({ isWinGame: true } or { isFinishGame: false, listEnemies.Count: 0 })) return false;
        if (far < Arrived) return true;
        if (speed == 0) loot.FlyToHero();
        speed = Math.Max(speed, FirstSpeed) + Faster * dt;
        loot.Object.ScenePlace += new Vector3(way / far * Math.Min(speed * dt, far), 0);
        return false;
    }
}
