namespace Game;

public partial class BaseCharacterController
{
    /// Who strikes goes at this share of its speed.
    const float StrikingPace = 0.25f;

    /// Where it wants to go: x from -1 to 1.
    public Vector2 MoveDir;
    /// The last x, for grounds where the direction counts.
    public float tempMove;
    public TypeMove typeMoveChar;

    /// What slows leave of its speed.
    public float speedEffect = 1;
    /// Wind and ice act on it.
    public bool isInfluencedByEnvironment;
    /// It has turned to the left.
    public bool flipChar;

    public SpeedCharacter SpeedAnim => field ??= new(this);

    public void MoveHorizontal(float x) => (MoveDir, tempMove) = (new(x, 0), x);

    public virtual void MoveToPos(float x, float y) => MoveDir = new(x, y);

    public void SetPosition(Vector3 position) => Object.ScenePlace = position;

    /// Goes on as it wants to, or stands.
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

    /// The facing decides where that is.
    public void GoAhead(float way) => Object.Place += new Vector3(Object.Mirrored ? -MathF.Abs(way) : MathF.Abs(way), 0, 0);

    /// Slows multiply, and each takes back only its own share.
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

    /// Sets the pace of the clips; any but the default one also switches the hit box on.
    public void SetSpeed(SpeedType type, float bonusSpeed) => SetSpeedAnim(type, SpeedAnim.SetSpeed(type, bonusSpeed));

    void SetSpeedAnim(SpeedType type, float speed)
    {
        if (skeletonAnimation != null) skeletonAnimation.Speed = speed;
        ShowHitBox(type != SpeedType.DefaultSpeed);
    }

    public void ShowHitBox(bool on)
    {
        if (rootCollider != null) rootCollider.On = on;
    }
}
