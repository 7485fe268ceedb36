/*
 * Adds up, frame by frame, the time a hero spends striking below a living flyer, and shows the
 * sign after 3 seconds of it. The attack event, a jump or his death sets the sum back to 0; a mere
 * pause doesn't. While the sign stands, OnFrameLate only moves it along with him, and ends it
 * after 4 seconds or as soon as he jumps or dies.
 */
namespace Game;

/// <summary>Reminds a hero who strikes below a flyer, and hits nobody, that he can jump.</summary>
public class JumpHint : Component
{
    const float Patience = 3, Shows = 4, Near = 2.2f, Above = 1.2f;

    static readonly Vector3 OverHead = new(0, 3, 0);

    /// <summary>Stands over his head.</summary>
    public SceneObject sign = null!;

    float struck, shown;

    protected override void OnCreated() => sign.On = false;

    protected override void OnStarted() => this.When(EventID.PlayerAttackNormalEnemy, () => struck = 0);

    protected override void OnFrameLate(float dt)
    {
        if (ManagerModeBase.Instance is not { mController: { } hero } battle) return;
        if (sign.On)
        {
            shown += dt;
            sign.On = shown < Shows && !hero.inAir && !hero.isDead;
            sign.ScenePlace = hero.Object.ScenePlace + OverHead;
        }
        else if (hero.inAir || hero.isDead) struck = 0;
        else if ((hero.isAttack || hero.inputHandler.IsAttack) && IsBelowFlyer(hero, battle.listEnemies)) Count(dt);
    }

    void Count(float dt)
    {
        struck += dt;
        if (struck < Patience) return;
        struck = shown = 0;
        sign.On = true;
    }

    static bool IsBelowFlyer(PlayerController hero, List<BaseCharacterController> monsters)
    {
        // With the hero at x 5 and height 0, a flyer counts above 1.2 and between x 2.8 and 7.2.
        foreach (var monster in monsters)
            if (monster is EnemyController { isFly: true, isDead: false } && monster.positionY > hero.positionY + Above
                && MathF.Abs(monster.positionX - hero.positionX) < Near) return true;
        return false;
    }
}
