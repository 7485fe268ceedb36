/*
 * Starts a leap when the hero's state allows it: marks him as jumping, lines up the take-off and
 * fall clips, and gives him his upward speed.
 */
namespace Game;

/// <summary>Only from the ground, and only after a whole landing.</summary>
public class Jump(InputHandler input) : PlayerAction(input)
{
    /// <summary>Units a second.</summary>
    const float TakeOff = 10;

    public override void Execute()
    {
        if (!IsAllowed) return;
        if (control is not { jumped: false, isAttack: false, isSkill: false, inAir: false, grounded: true, isJumpLanded: true }) return;
        control.playerSoundController?.PlayJump();
        input.isCombo = false;
        control.jumped = true;
        control.isJumpLanded = false;
        skeleton.StartAnimJump();
        // Queued behind the take-off clip, so it has to come second: StartAnimJump replaces what
        // is on the track.
        skeleton.MiddleAnimJump();
        // Only Y changes, so the sideways speed of a run carries on into the leap.
        control.Velocity = control.Velocity with { Y = TakeOff };
        TellLesson(InputHandler.JumpActionName);
    }
}
