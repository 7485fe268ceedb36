/*
 * Turns input into the gunner's attacks and walking, by the `typeShoot` of his controller. The
 * attack classes choose a chain of clips and leave the shooting to the marks in those clips. The
 * move classes heed `isCanMove`, which a laser attack clears here and GunnerSkeletonController
 * sets again once the clip is complete.
 */
namespace Game;

/// <summary>He has a chain of shots for each gun; the flames need no pulling of triggers.</summary>
public class GunnerAttack(InputHandler input) : Attack(input)
{
    public override void Execute()
    {
        var gunner = (GunnerController)control;
        switch (gunner.typeShoot)
        {
            case AttackType.FlameThrower: break;
            case AttackType.Laser:
                // Holds him only if no attack is under way; a further press during one leaves the
                // flag as it is.
                if (!control.isAttack) gunner.isCanMove = false;
                ComboAttack(gunner.gunnerSkeletonController!.GetAnimAttacksLaser());
                break;
            default: base.Execute(); break;
        }
    }
}

public class GunnerJumpAttack(InputHandler input) : JumpAttack(input)
{
    public override void Execute()
    {
        var gunner = (GunnerController)control;
        switch (gunner.typeShoot)
        {
            case AttackType.FlameThrower: break;
            case AttackType.Laser:
                ComboJumpAttack(gunner.gunnerSkeletonController!.GetAnimJumpAttackLaser());
                break;
            default: base.Execute(); break;
        }
    }
}

public class GunnerNormalMove(InputHandler input) : NormalMove(input)
{
    /// <summary>The laser holds him in his place, but he may turn.</summary>
    protected override void MovePlayer(float x)
    {
        var free = ((GunnerController)control).isCanMove;
        control.MoveHorizontal(free ? x : 0);
        // An x of 0 is left out, as it would call FlipPlayer(false) and turn him although nothing
        // is pressed.
        if (!free && x != 0) control.FlipPlayer(x < 0);
    }
}

/// <summary>Walking with the flames.</summary>
public class GunnerSkillMove(InputHandler input) : SkillMove(input)
{
    const float Pace = 0.5f, BehindFlames = 0.5f;

    protected override void MovePlayer(float x)
    {
        if (control is not GunnerController { isCanMove: true } gunner) return;
        if (x == 0)
        {
            skeleton.Idle();
            return;
        }
        // Both factors count with the flames: at x = 1 he goes 0.5 * 0.5, a quarter of his move
        // speed.
        if (gunner.typeShoot == AttackType.FlameThrower) x *= BehindFlames;
        control.GoAhead(x * Pace * control.stat.moveSpeed.GetFinal() * Clock.Delta);
        skeleton.Run();
    }
}
