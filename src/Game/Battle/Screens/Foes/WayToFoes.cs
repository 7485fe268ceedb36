namespace Game;

/// <summary>Monsters are left, but none is in the picture: after a while an arrow at its edge leads to the nearest.</summary>
public sealed class WayToFoes : Component
{
    const float Patience = 3;

    public SceneObject left = null!, right = null!;

    float alone;

    protected override void OnFrame(float dt)
    {
        var way = ToNearest();
        alone = way == 0 ? 0 : alone + dt;
        Reveal.Switch(left, alone > Patience && way < 0);
        Reveal.Switch(right, alone > Patience && way > 0);
    }

    /// <summary>0 while somebody is in the picture, or nobody is left.</summary>
    static float ToNearest()
    {
        if (ManagerModeBase.Instance is not { isFinishGame: false, mController: { } hero } battle) return 0;
        var nearest = 0f;
        foreach (var foe in battle.listEnemies)
        {
            if (foe is { isDead: true } or EnemyController { OnlyPasses: true }) continue;
            if (ManagerStateCamera.Instance.Sees(foe.positionX)) return 0;
            var way = foe.positionX - hero.positionX;
            if (nearest == 0 || MathF.Abs(way) < MathF.Abs(nearest)) nearest = way;
        }
        return nearest;
    }
}
