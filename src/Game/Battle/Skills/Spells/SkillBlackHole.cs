/*
 * Hurts those inside at a steady beat and, half a second after it appears, also pulls them and
 * nearby coins towards its middle. Init starts the beat and the timer for Pull, which sets
 * isPlaying; from then on OnFrameLate moves things each frame until the spell is hidden.
 */
namespace Game;

/// <summary>Draws monsters and coins together.</summary>
public class SkillBlackHole : LastingSpell
{
    /// <summary>Coins come from so far away.</summary>
    const float CoinReach = 10;
    const float UntilPull = 0.5f;

    bool isPlaying;

    protected override SkillDamageMagic Damage => mage.mageSkills.damageSkillBlackHole;
    /// <summary>
    /// Stops the blows once the mage is dead; the pull doesn't ask this.
    /// </summary>
    protected override bool Hurts => !mage.isDead;

    public override void Init(MageController mage)
    {
        base.Init(mage);
        var stats = ObjectDataManager.Instance.statsSkillBlackHole;
        Begin(stats.duration, stats.timeCoolDownGiveDamage);
        After(UntilPull, Pull);
    }

    void Pull() => isPlaying = true;

    protected override void OnHidden()
    {
        base.OnHidden();
        // The object goes back to a pool, so a flag left on would make its next use pull at once.
        isPlaying = false;
    }

    protected override void OnFrameLate(float deltaTime)
    {
        if (!isPlaying) return;
        var step = ObjectDataManager.Instance.statsSkillBlackHole.speedPull * Clock.Delta;
        foreach (var enemy in enemies)
            if (enemy is { CanHurt: true } and not EnemyController { isBoss: true }) Draw(enemy.Object, step);
        foreach (var coin in ManagerModeBase.Instance.listCoinInGame)
            if (MathF.Abs(coin.ScenePlace.X - Object.ScenePlace.X) < CoinReach) Draw(coin, step);
    }

    void Draw(SceneObject thing, float step)
    {
        var way = Object.ScenePlace.X - thing.ScenePlace.X;
        // Moves along X only, and no further than the middle. With a step of 0.12, a distance of
        // 0.05 moves 0.05 and one of -3 moves -0.12. The step must not be negative, or Clamp
        // throws.
        thing.ScenePlace += new Vector3(Math.Clamp(way, -step, step), 0, 0);
    }
}
