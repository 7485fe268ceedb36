namespace Game;

/// <summary>From the pool into the battle, and back.</summary>
public partial class EnemyController
{
    /// <summary>Out of the camera's sight.</summary>
    const float Hidden = -100;
    const float UntilInSight = 0.2f, UntilHurtable = 0.2f, Blink = 0.1f, DropSpeed = 3;
    const int Blinks = 3;

    /// <summary>Told by the clips: the entrance is over.</summary>
    public Action? eventShowTimeFinish;

    /// <summary>Steps to the place to which its entrance has brought it.</summary>
    public bool posRoot;

    Action appear => field ??= SetPosInCam;

    float gravityScale = 1;
    Routine? vanishing;

    protected override void OnCreated()
    {
        rootScale = Object.Scale;
        gravityScale = rigitBody?.Gravity ?? 1;
        if (typeAttack == TypeAttack.Shoot && bullet != null) SmartPool.Preload(bullet, maxInitBullet);
        if (useVatRoiRa && droppedItem != null) SmartPool.Preload(droppedItem, DroppedAhead);
        if (useChildSpawn) childSpawn?.Init();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        if (isParent && Partner is { } partner) partner.dataLevelConfig ??= dataLevelConfig;
    }

    /// <summary>Begins a new life. Level and place follow.</summary>
    public void OnSpawn()
    {
        StartLife();
        WakePartner();
        soundController?.PlayShow();
    }

    void StartLife()
    {
        _ = skeletonController;
        countHit = countHurt = 0;
        isAttack = isDead = isFall = isStun = isLoopAnim = CanHurt = false;
        bonusSpeedAtk = reduceDamage = bonusSpeed = bonusAttack = cumFallRate = 0;
        speedEffect = 1;
        typeMode = TypeModeChar.Mode1;
        typeMoveChar = TypeMove.Idle;
        MoveDir = default;
        eventAttackFinish = eventAnimFinish = eventShowTimeFinish = null;
        vanishing?.Stop();
        skeletonAnimation?.Restart();
        SetSpeed(SpeedType.DefaultSpeed, 0);
        ShowImages(false);
        if (rigitBody != null) (rigitBody.Velocity, rigitBody.Gravity) = (default, isFlyGra ? 0 : gravityScale);
        ClearColorObject();
        EndStun();
        if (a_idle != "") skeletonAnimation?.Play(Tracks.Ground, a_idle, loop: true);
        SetDepth(haveShowTime ? Hidden : InSight);
        After(UntilInSight, appear);
    }

    public void UpdateInfoSpawn(int level, bool isSpecial)
    {
        Level.SetLevel(level);
        this.isSpecial = isSpecial;
        UpdateInfo();
        RecoveryFullHP();
        if (!OnlyPasses) AimAtHero();
        ShowTimeAnim();
        this.PostEvent(EventID.SpawnEnemy, this);
    }

    void AimAtHero()
    {
        targetTransform = ManagerModeBase.Instance?.GetPlayer()?.transformPosAnim;
        if (isParent && Partner is { } partner) partner.targetTransform = targetTransform;
    }

    /// <summary>Whether this one makes an entrance.</summary>
    public bool ShowsEntrance => haveShowTime && !(dontShowtimeSpecial && isSpecial);

    public void ShowTimeAnim()
    {
        if (!ShowsEntrance) return;
        ShowHitBox(strikesAtEntrance);
        skeletonController?.SetAnimation(Tracks.Arrival, a_showTime, false);
    }

    /// <summary>The entrance is over: soon it can be hurt.</summary>
    public void StartAIAttack() => After(UntilHurtable, LetHurt);

    void LetHurt() => CanHurt = !isDead;

    public override void Stun(float timeStun)
    {
        if (isBoss) return;
        base.Stun(timeStun);
        // So the first frame afterwards begins a clip for standing or walking.
        if (isStun) typeMoveChar = TypeMove.Truot;
    }

    public override void OnDead()
    {
        base.OnDead();
        BreakOff();
        if (isFlyGra && rigitBody != null)
        {
            rigitBody.Gravity = gravityScale;
            rigitBody.Velocity = new(Object.Mirrored ? -DropSpeed : DropSpeed, 0);
        }
        EndAuras();
        soundController?.PlayDie();
        this.PostEvent(EventID.KillEnemy, this);
        stat?.Dead();
        skeletonController?.ClearTracks();
        skeletonController?.SetAnimation(Tracks.Death, a_die, false);
        ClearColorObject();
    }

    static readonly Colour Fallen = Colour.Of(0xa49fcc);

    /// <summary>Dead monsters are darker, so that players see at once that they are no danger.</summary>
    protected override Colour RestColor => isDead ? defaultColor * Fallen : defaultColor;

    /// <summary>The mark of its death clip, or its end.</summary>
    public virtual void StartVanishing()
    {
        if (!isDead || vanishing is { IsDone: false }) return;
        GetDieColor();
        if (isDieWithChild) Partner?.GetDieColor();
    }

    /// <summary>Blinks, then goes back to its pool.</summary>
    public void GetDieColor() => Restart(ref vanishing, Vanish());

    IEnumerator<Wait> Vanish()
    {
        for (var i = 0; i < Blinks; i++)
        {
            if (skeletonAnimation != null) skeletonAnimation.Tint = default;
            yield return Wait.Seconds(Blink);
            ClearColorObject();
            yield return Wait.Seconds(Blink);
        }
        SetDeactive();
    }

    public void SetDeactive()
    {
        StopCallFunctions();
        SmartPool.Despawn(Object);
    }

    /// <summary>A boss leaves the map alive.</summary>
    public void BossDie()
    {
        isDead = true;
        ManagerModeBase.Instance?.listEnemies.Remove(this);
        if (!ManagerMapBase.IsNull) ManagerMapBase.Instance.BossRunThroughMap();
        SetDeactive();
    }
}
