/*
 * Picks a hero's clips and turns their completion into changes of his state. Actions and movement
 * ask for clips, which go on separate tracks for ground, acts, pain and entrance. When one
 * completes, CompleteAnimation goes by its track and tells the player or his skillController what
 * has ended. Idle and Run may be asked for again and again, since a clip that already plays is
 * left alone.
 */
namespace Game;

/// <summary>Plays a hero's clips. Their ends end attacks, landings, dashes and the entrance.</summary>
public class PlayerSkeletonController : SkeletonController
{
    protected readonly PlayerController player;
    protected readonly PlayerSkeletonView playerView;

    protected internal PlayerSkeletonController(PlayerController hero, Figure figure, PlayerSkeletonView view) : base(hero, figure) =>
        (player, playerView) = (hero, view);

    /// <summary>
    /// Gives null without a figure or a PlayerSkeletonView. MakeSkeleton is the hero's own, so the
    /// archer gets her subclass here.
    /// </summary>
    public static PlayerSkeletonController? GetPlayer(PlayerController hero) =>
        hero.skeletonAnimation is { } figure && hero.Get<PlayerSkeletonView>() is { } view ? hero.MakeSkeleton(figure, view) : null;

    public List<AnimAttacks> GetAnimAttacks() => playerView.animAttacks;
    public AnimJumpAttack GetAnimJumpAttack() => playerView.animJumpAttack;

    /// <summary>In the air and landing, clips of their own run until they are over.</summary>
    public override void Idle()
    {
        // The landing clip must run to its end, because its completion is what calls EndJumpLand.
        if (!FallsInstead() && !CheckAnimation(playerView.a_jump_land)) base.Idle();
    }

    public override void Run()
    {
        if (!player.isSkill && !FallsInstead()) base.Run();
    }

    /// <summary>In the air the hero falls instead of standing or running, whatever brought him up there.</summary>
    bool FallsInstead()
    {
        // On the ground with jumped still set, the leap has begun but the body hasn't left yet.
        // True then holds back Idle and Run, which would replace the take-off clip.
        if (player.grounded) return player.jumped;
        if (!CheckAnimation(playerView.a_jump) && !CheckAnimation(playerView.a_jump_fall))
            SetAnimation(Tracks.Ground, playerView.a_jump_fall, true);
        return true;
    }

    public void SetAnimShow() => SetAnimation(Tracks.Entrance, playerView.a_start, false);
    public virtual void PlayAnimDie() => AddAnimation(Tracks.Ground, player.a_die, false);
    public virtual void StartAnimJump() => SetAnimation(Tracks.Ground, playerView.a_jump, false);
    public virtual void MiddleAnimJump() => AddAnimation(Tracks.Ground, playerView.a_jump_fall, true);
    public virtual void EndAnimJump() => SetAnimation(Tracks.Ground, playerView.a_jump_land, false);
    public virtual void GetHurt() => SetAnimation(Tracks.Pain, playerView.a_getHurt, false);
    public virtual void Dash() => SetAnimation(Tracks.Entrance, playerView.a_dash, false);

    protected override void CompleteAnimation(TrackEntry entry)
    {
        switch (entry.Track)
        {
            case Tracks.Ground:
                if (entry.Clip == playerView.a_jump_land) player.EndJumpLand();
                // Leaves before the clearing at the bottom, so a finished ground clip stays on its
                // track until another replaces it.
                return;
            case Tracks.Acts:
                // While isSkillLoop is set, a completed clip doesn't end the act.
                if (!player.isSkillLoop) EndAct();
                if (player.isSkill)
                {
                    // What follows a skill's clip is up to the skillController, so the track isn't
                    // cleared here.
                    player.skillController.EndAnimation(entry);
                    return;
                }
                break;
            case Tracks.Entrance:
                if (entry.Clip == playerView.a_dash) player.EndDash();
                player.CheckOutOfGate();
                // The entrance hands over control only once the game is playing, and only if the
                // hero doesn't have it yet.
                if (entry.Clip == playerView.a_start && player is { isPlaying: true, isControl: false }) player.TakeControl();
                break;
        }
        // A looping clip goes on, and one with a follower makes way for it. The swing of a jump
        // attack with jumpLand, for example, is followed by its fall and isn't cleared.
        if (!entry.Loop && !entry.Followed) skeletonAnimation.Clear(entry);
    }

    void EndAct()
    {
        // Lowered before CheckLastAttack, which therefore sees the attack as over; a pending slam
        // raises it again below. Until that slam is done, the speed and the jumped flag stay as
        // they are.
        player.isAttack = false;
        player.CheckLastAttack();
        if (player.isJumpAttackLand)
        {
            // The slam is still to come.
            player.isAttack = true;
            return;
        }
        player.SetSpeed(SpeedType.DefaultSpeed, 0);
        player.UpdateAnimJumpAfterFixedUpdate();
        player.jumped = false;
    }

    protected override void HandleEvent(TrackEntry entry, string mark)
    {
        if (mark != player.e_equake || ManagerStateCamera.IsNull) return;
        // Plain blows shake only lightly, since they come all the time.
        if (entry.Track == Tracks.Acts && !player.isSkill) ManagerStateCamera.Instance.AttackShake();
        else ManagerStateCamera.Instance.Shake();
    }
}
