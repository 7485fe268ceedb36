namespace Game;

public partial class BaseCharacterController
{
    /// <summary>The share of its speed that a fighter keeps while it strikes.</summary>
    const float StrikingPace = 0.25f;

    /// <summary>Where it wants to go: x from -1 to 1.</summary>
    public Vector2 MoveDir;
    /// <summary>The last x, for grounds where the direction counts.</summary>
    public float tempMove;
    public TypeMove typeMoveChar;

    /// <summary>What slows leave of its speed.</summary>
    public float speedEffect = 1;
    /// <summary>Wind and ice act on it.</summary>
    public bool isInfluencedByEnvironment;
    /// <summary>It has turned to the left.</summary>
    public bool flipChar;

    public SpeedCharacter SpeedAnim => field ??= new(this);

    public void MoveHorizontal(float x) => (MoveDir, tempMove) = (new(x, 0), x);

    public virtual void MoveToPos(float x, float y) => MoveDir = new(x, y);

    public void SetPosition(Vector3 position) => Object.ScenePlace = position;

    /// <summary>Goes on as it wants to, or stands.</summary>
    public void Move(float deltaTime)
    {
        var way = MoveDir.X * (stat.moveSpeed.GetFinal() + bonusSpeed) * deltaTime;
        if (isAttack) way *= StrikingPace;
        if (way == 0)
        {
            skeletonController?.Idle();
            return;
        }
        if (isInfluencedByEnvironment && !ManagerMapBase.IsNull) way *= ManagerMapBase.Instance.getRatioSpeed(tempMove);
        GoAhead(way * speedEffect);
        skeletonController?.Run();
    }

    /// <summary>Goes the way that it faces, whatever the sign.</summary>
    public void GoAhead(float way) => Object.Place += new Vector3(Object.Mirrored ? -MathF.Abs(way) : MathF.Abs(way), 0, 0);

    /// <summary>Slows multiply, and each takes back only its own share.</summary>
    public void ChangeSpeedInDuration(float ratioSpeed, float time)
    {
        if (ratioSpeed > 0) Run(Slow(ratioSpeed, time));
    }

    IEnumerator<Wait> Slow(float ratio, float time)
    {
        speedEffect *= ratio;
        yield return Wait.Seconds(time);
        speedEffect /= ratio;
    }

    /// <summary>Sets the pace of the clips; any but the default one also switches the hit box on.</summary>
    public void SetSpeed(SpeedType type, float bonusSpeed) => SetSpeedAnim(type, SpeedAnim.SetSpeed(type, bonusSpeed));

    void SetSpeedAnim(SpeedType type, float speed)
    {
        if (skeletonAnimation != null) skeletonAnimation.Speed = speed;
        ShowHitBox(type != SpeedType.DefaultSpeed);
    }

    public virtual void ShowHitBox(bool on)
    {
        if (rootCollider != null) rootCollider.On = on;
    }
}
