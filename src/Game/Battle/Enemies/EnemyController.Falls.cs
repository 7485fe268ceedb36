namespace Game;

/// <summary>Hits push a monster away, and now and then off its feet.</summary>
public partial class EnemyController
{
    /// <summary>A monster that falls is thrown so many times as far.</summary>
    const float FallFactor = 2;

    public bool isCanFall;
    /// <summary>Strengthened it is the elite of its land, and stays on its feet.</summary>
    public bool isElite;
    public bool useVelocityPushBack = true;
    /// <summary>How fast a hit throws it away and up, at most.</summary>
    public Vector2 throwOut;
    /// <summary>The throw of the present hit.</summary>
    public Vector2 dump_ThrowOut;
    /// <summary>The chance that a hit fells it. It grows with each that doesn't.</summary>
    public float fallRate = 0.1f;
    public float cumFallRate { get; private set; }
    /// <summary>It lies.</summary>
    public bool isFall { get; private set; }

    /// <summary>Stands up where the clip has carried it.</summary>
    public bool isFallWithX;
    public string boneRootName = "root";
    public bool isEventAfterFall;
    /// <summary>It is on its feet again.</summary>
    public Action? eventAfterFall;

    /// <summary>How many hits it takes until it shows that one hurt.</summary>
    public int conditionCountGetHurt;
    public int gethurtCount;

    /// <summary>A pain that is a blow of its own: nothing holds it back, and nothing breaks it off.</summary>
    public string a_burst = "";

    bool CanFall => isCanFall && !(isElite && isSpecial);

    /// <summary>Away from whoever strikes.</summary>
    public void CheckPushBack(Shape attacker)
    {
        dump_ThrowOut = !useVelocityPushBack ? default : new(
            RandNumber.Random(throwOut.X / 2, throwOut.X) * (attacker.Object.ScenePlace.X > positionX ? -1 : 1),
            RandNumber.Random(throwOut.Y / 2, throwOut.Y));
    }

    /// <summary>After a plain hit.</summary>
    public virtual void SetFall()
    {
        cumFallRate = Math.Max(cumFallRate, fallRate);
        if (!CanFall) ShowPain();
        else if (!isFall)
        {
            if (cumFallRate > RandNumber.Random01())
            {
                cumFallRate = 0;
                CheckFall();
                if (useVelocityPushBack) ThrowBack(dump_ThrowOut * FallFactor);
                return;
            }
            cumFallRate += stat.criticalRate.FinalValue;
            ShowPain();
        }
        ThrowBack(dump_ThrowOut);
    }

    /// <summary>After a hit that fells.</summary>
    public virtual void SetFallAndPushBack(in DamageAttack hit)
    {
        var away = dump_ThrowOut.X > 0 ? 1 : -1;
        if (CanFall && !isFall)
        {
            CheckFall();
            if (useVelocityPushBack) ThrowBack(new(FallFactor * away, 0));
            return;
        }
        if (!isFall) ShowPain();
        ThrowBack(hit.isPushBack ? new(hit.distancePushBack * away, 1) : dump_ThrowOut);
    }

    /// <summary>Neither flyers nor bosses give way.</summary>
    void ThrowBack(Vector2 speed)
    {
        if (!isFly && !isBoss && rigitBody != null) rigitBody.Velocity = speed;
    }

    /// <summary>Shows that the hit hurt, unless the monster is striking. A burst breaks its blow off.</summary>
    void ShowPain()
    {
        if (isBoss || a_getHurt == "" || IsBursting) return;
        if (a_getHurt == a_burst) StopBlow();
        else if (isAttack || isLoopAnim && rootCollider is { On: true }) return;
        skeletonController?.SetAnimation(Tracks.Pain, a_getHurt, false);
    }

    bool IsBursting => a_burst != "" && skeletonAnimation?.Current(Tracks.Pain).Clip == a_burst;

    /// <summary>Breaks its blow off; the AI goes on with the next step.</summary>
    void StopBlow()
    {
        if (!isAttack) return;
        BreakOff();
        eventAttackFinish?.Invoke();
    }

    /// <summary>Whether a hit may be seen on it now.</summary>
    public bool canSetAnimGetHurt => !isBoss && !isAttack && a_getHurt != "" && gethurtCount >= conditionCountGetHurt
        && (skeletonAnimation == null || MathF.Abs(skeletonAnimation.PlaceOf(boneRootName).X - positionX) <= 0.1f);

    public void SetAnimGetHurt()
    {
        if (!canSetAnimGetHurt) return;
        skeletonController?.SetAnimation(Tracks.Pain, a_getHurt, false);
        gethurtCount = 0;
    }

    /// <summary>Falls, with its face to the hero.</summary>
    public void CheckFall()
    {
        if (isFall || isStun || isDead) return;
        if (ManagerModeBase.Instance?.GetPlayer() is { } hero)
        {
            if (positionX < hero.transformPosAnim.ScenePlace.X) FlipEnemy();
            else FlipCharacterAsDefault();
        }
        isFall = true;
        if (!useVelocityPushBack && rigitBody != null) rigitBody.Velocity = default;
        skeletonController?.SetAnimation(Tracks.Pain, a_fall, false);
    }

    /// <summary>Ends what it was doing. Its AI thinks of something else when it can.</summary>
    public void BreakOff()
    {
        isAttack = isLoopAnim = false;
        SetSpeed(SpeedType.DefaultSpeed, 0);
        soundController?.FinishAllSound();
        skeletonController?.ClearTrack(trackIndexAttack);
        skeletonController?.ClearTrack(Tracks.Named);
        if (isParent) Partner?.BreakOff();
    }

    /// <summary>The clip of the fall is over.</summary>
    public void CheckFallSkeleton()
    {
        if (!isFall) return;
        isFall = false;
        // So the next frame begins a clip for standing or walking.
        typeMoveChar = TypeMove.Truot;
        if (isFallWithX && skeletonAnimation != null) Object.ScenePlace = skeletonAnimation.PlaceOf(boneRootName) with { Z = InSight };
        if (isEventAfterFall) eventAfterFall?.Invoke();
    }
}
