namespace Game;

/// <summary>Entering the battle, and leaving it.</summary>
public partial class PlayerController
{
    public void GamePlayStart()
    {
        isAttack = isDead = isSkill = isFreeze = isSkillLoop = isJumpAttackLand = isDamageFall = isOutOfGate = false;
        isJumpLanded = isPlaying = true;
        bonusAttack = bonusDef = bonusSpeed = bonusSpeedAtk = 0;
        redureAttack = 1;
        SetTag();
        ManagerModeBase.Instance.SetLevelPlayer(Level.Lv, isEnemy);
        stat.Reset();
        ShowPlayer();
    }

    static readonly Colour TwinLines = Colour.Of(0x480c24), TwinCloth = Colour.Of(0xd8a0c8);

    /// <summary>In fights of heroes. Of two of a kind the other has red lines and darker clothes, too.</summary>
    public void SetTag()
    {
        ShowSide(isEnemy);
        var isTwin = isEnemy && ManagerModeBase.Instance.mController?.id == id;
        (lineColor, defaultColor) = isTwin ? (TwinLines, TwinCloth) : (Colour.Black, Colour.White);
    }

    public void DisableTag() => HideSide();

    /// <summary>The hero has come to rest.</summary>
    public bool isFinished { get; private set; }

    /// <summary>The entrance; control comes with its end.</summary>
    public virtual void ShowPlayer()
    {
        isFinished = false;
        skeletonAnimation?.ToSetup();
        ClearColorObject();
        isControl = false;
        bonusAttackFromSkill = bonusSpeedFromSkill = 0;
        Velocity = default;
        Face(isEnemy);
        if (playerSkeletonController is { } skeleton)
        {
            skeleton.ClearTracks();
            skeleton.SetAnimIdle();
            SetSpeed(SpeedType.DefaultSpeed, 0);
            skeleton.SetAnimShow();
        }
        PlayEffectWhenShowHero();
        ClearEffect();
        After(0, Arrive);
        ShowHitBox(false);
    }

    void Arrive()
    {
        Object.Place = Object.Place with { Z = 0 };
        soundController?.PlayShow();
    }

    protected virtual void PlayEffectWhenShowHero()
    {
        if (effectStart != null && !UtilityGame.IsLoadedSceneMainMenu())
            SmartPool.Spawn(effectStart, Object.ScenePlace with { Z = 0 });
    }

    /// <summary>The entrance is over. In fights of heroes the battle gives control, to both at once.</summary>
    public void TakeControl()
    {
        if (!ModeManager.Instance.IsFightingMode) isControl = true;
        if (rigitBody != null) rigitBody.Led = false;
        ShowHitBox(false);
        isAttack = isSkill = false;
    }

    /// <summary>The battle begins for this hero, or goes on.</summary>
    public void GiveControl()
    {
        isFinished = false;
        isControl = !isDead;
    }

    /// <summary>After a skill that has bound the hero, unless it has died meanwhile or the battle is over.</summary>
    public void TakeControlBack() => isControl |= !isDead && !isFinished;

    /// <summary>The battle is over for this hero.</summary>
    public void FinishGamePlay()
    {
        if (!isDead) stat.Dead();
        Rest();
    }

    /// <summary>What the hero is doing comes to its end; then it stands, until it gets control again.</summary>
    public void Rest()
    {
        isControl = false;
        if (isDead) return;
        isFinished = true;
        MoveDir = default;
        EndStun();
        EndFreeze();
        buffController.buffStuning?.ClearEffect();
        skillController.Finish();
        if (grounded) playerSkeletonController?.Idle();
    }

    /// <summary>Ends all that was begun before: delays, images left behind, buffs.</summary>
    public void ClearEffect()
    {
        StopCallFunctions();
        if (skeletonGhost != null) skeletonGhost.On = false;
        buffController.ClearEffect();
    }
}
