namespace Game;

/// <summary>Flies straight on at one speed, until its time is over or something ends it. What hurts is its damage box.</summary>
public abstract class BulletMovement : Component
{
    /// <summary>Seconds.</summary>
    public float lifeTime;
    /// <summary>Units a second.</summary>
    public float speed;

    /// <summary>How near to the eye it is drawn.</summary>
    protected abstract float zOrder { get; }

    protected Body rigitBody => field ??= Get<Body>()!;
    Action finish => field ??= FinishedMove;

    protected override void OnShown() => After(lifeTime, finish);

    public void Move(Vector3 targetPos)
    {
        var way = (targetPos - Object.ScenePlace).Flat();
        rigitBody.Velocity = way == default ? default : Vector2.Normalize(way) * speed;
        Object.ScenePlace = Object.ScenePlace with { Z = zOrder };
    }

    public abstract void SetController(BaseCharacterController controller);

    public void FinishedMove()
    {
        Cancel(finish);
        rigitBody.Velocity = default;
        Leave();
    }

    protected virtual void Leave() => SmartPool.Despawn(Object);
}

/// <summary>Only a picture of a shot.</summary>
public class JetRocketMovement : BulletMovement
{
    protected override float zOrder => -6;

    public override void SetController(BaseCharacterController controller) { }

    protected override void Leave() => Object.Destroy();
}
