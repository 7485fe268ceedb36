/*
 * Swings at an enemy from the air and sets the state by which the swing's end is judged. A press
 * starts a swing only when no attack runs and no slam is pending. When the clip completes,
 * PlayerSkeletonController.EndAct clears isAttack, or keeps it set as long as isJumpAttackLand
 * holds.
 */
namespace Game;

/// <summary>The attack from the air. One that ends on the ground can't come again before.</summary>
public class JumpAttack(InputHandler input) : PlayerAction(input)
{
    public override void Execute() => ComboJumpAttack(skeleton.GetAnimJumpAttack());

    protected void ComboJumpAttack(AnimJumpAttack anim)
    {
        if (!control.isAttack && !control.isJumpAttackLand)
        {
            control.isAttack = input.isCombo = true;
            AttackJumpCombAnim(anim);
        }
        // Noted for each press, even one that started nothing.
        input.timeLastAttack = Clock.Game;
    }

    protected void AttackJumpCombAnim(AnimJumpAttack anim)
    {
        input.indexAnimAttack = 0;
        control.SetSpeed(SpeedType.NormalSpeed, anim.defaultSpeed);
        skeleton.SetAnimation(Tracks.Acts, anim.a_start, false);
        control.reduceDamage = anim.damgeReduce;
        control.PlayActionSound(anim.GetSound());
        if (anim.isMoveAttack()) control.Velocity = anim.GetMoveWhenAttack(control.flipChar);
        control.isJumpAttackLand = anim.jumpLand;
        if (!anim.jumpLand) return;
        // Follows the swing and loops, since the length of a fall depends on the height.
        skeleton.AddAnimation(Tracks.Acts, anim.a_middle, true);
        control.a_jumpAttackLand = anim.a_landing;
    }
}
