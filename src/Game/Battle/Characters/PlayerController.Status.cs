namespace Game;

/// <summary>Dazed, frozen, thrown by the wind, dead and back again.</summary>
public partial class PlayerController
{
    const int FreezeTrack = 10;
    const float UntilFrozen = 0.1f, OutOfSight = -99;

    /// <summary>Seconds in which nothing hurts a hero who stands up again. His entrance takes the first; the others let him get away from those who felled him.</summary>
    const float Safe = 3;

    public override void Stun(float timeStun)
    {
        if (!CanHurt || isDead) return;
        ClearDash();
        base.Stun(timeStun);
        BreakOff();
    }

    /// <summary>Ends what the hero was doing.</summary>
    void BreakOff()
    {
        skillController.Release();
        isJumpLanded = isAttack = isJumpAttackLand = false;
        isPlaying = true;
        inputHandler.Reset();
    }

    public void DropBlow()
    {
        playerSkeletonController?.ClearAnimSkill();
        BreakOff();
    }

    /// <summary>Until whoever froze the hero ends it.</summary>
    public void SetFreeze()
    {
        if (isDead || isFinished) return;
        isFreeze = true;
        ClearDash();
        playerSkeletonController?.SetAnimation(FreezeTrack, a_idle, false);
        After(UntilFrozen, StandStill);
        BreakOff();
    }

    void StandStill()
    {
        if (isFreeze && skeletonAnimation != null) skeletonAnimation.On = false;
    }

    public void EndFreeze()
    {
        isFreeze = false;
        if (skeletonAnimation != null) skeletonAnimation.On = true;
        playerSkeletonController?.ClearTrack(FreezeTrack);
    }

    /// <summary>The wind throws the hero up.</summary>
    public void AddThrowPlayer(Vector3 addPos)
    {
        if (!isSkill && !isDead) Velocity = Velocity with { Y = addPos.Y + Math.Max(0, Velocity.Y) };
    }

    public override void OnDead()
    {
        var battle = ManagerModeBase.Instance;
        // After a victory the hero doesn't die any more.
        if (battle is { isWinGame: true } && ModeManager.Instance.CurrentModePlay is TypeMode.PVEMode or TypeMode.RaidMode
            || statPlayer.Reborn())
        {
            isDead = false;
            return;
        }
        base.OnDead();
        EndFreeze();
        ClearDash();
        BreakOff();
        buffController.ClearEffect();
        buffController.buffStuning?.ClearEffect();
        soundController?.PlayDie();
        playerSkeletonController?.ClearTracks();
        playerSkeletonController?.PlayAnimDie();
        stat.Dead();
        battle?.GameOver(isEnemy);
    }

    void ResetChar()
    {
        // The time may have run out in the middle of a skill.
        skillController.Release();
        EndFreeze();
        isJumpAttackLand = isDead = isSkillLoop = isDamageFall = false;
        // Nothing hurts the hero before it has control again.
        isJumpLanded = isPlaying = isAttack = isSkill = true;
        inputHandler.Reset();
        EndStun();
        stat.Reset();
    }

    /// <summary>Back from death, with a part of the health.</summary>
    public bool ReviveGameOver()
    {
        RecoveryFullHP();
        ResetChar();
        stat.health.SetPercent(ObjectDataManager.Instance.dataReviveValue.gameOverPercentHpRevive);
        return AppearAgain();
    }

    /// <summary>Back after the time had run out, with more health than before.</summary>
    public bool ReviveTimeOver()
    {
        ResetChar();
        stat.health.AddPercent(ObjectDataManager.Instance.dataReviveValue.timeOverPercentHpRevive);
        return AppearAgain();
    }

    bool AppearAgain()
    {
        var start = ManagerMapBase.IsNull ? Object : ManagerMapBase.Instance.posStartPlayer;
        Object.ScenePlace = new(Object.ScenePlace.X, start.ScenePlace.Y, OutOfSight);
        ShowPlayer();
        Protect(Safe);
        return true;
    }
}
