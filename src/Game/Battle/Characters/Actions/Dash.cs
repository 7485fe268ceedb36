namespace Game;

/// <summary>A leap ahead that nothing can hurt. The clip carries the body; the hero follows at its end.</summary>
public class Dash(InputHandler input) : PlayerAction(input)
{
    public override void Execute()
    {
        if (!IsAllowed) return;
        if (control.isAttack || input.isDash || !input.CanDash) return;
        input.TurnFor(InputHandler.DashActionName);
        control.playerSoundController?.PlayDash();
        control.ShowHitBox(true);
        input.timeToDash = Clock.Game;
        // A gate may end it at once, and a second one may be allowed.
        if (!control.isEnemy) Controls.Spend(InputHandler.DashActionName);
        control.statPlayer.doubleDash.StartDash();
        if (!ManagerStateCamera.IsNull) ManagerStateCamera.Instance.SetTarget(control.transformPosAnim);
        input.isDash = control.isAttack = true;
        control.StartGhost(control.ghostDashColor);
        skeleton.Dash();
        TellLesson(InputHandler.DashActionName);
    }
}
