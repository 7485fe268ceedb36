namespace Game;

/// <summary>Wildlife: it wanders between two points and concerns nobody.</summary>
public class BatController : Component
{
    public SceneObject pointL = null!, pointR = null!;
    /// <summary>Each from the least to the most: seconds from turn to turn, and its speeds.</summary>
    public Vector2 deltaTimeRandom, deltaVelocityX, deltaVelocityY;

    public Vector2 velocity { get; private set; }

    protected override void OnShown() => Run(Course());

    IEnumerator<Wait> Course()
    {
        while (true)
        {
            velocity = new(Within(deltaVelocityX), Within(deltaVelocityY));
            var x = Object.ScenePlace.X;
            if (velocity.X > 0 && x > pointR.ScenePlace.X) Object.ScenePlace = pointL.ScenePlace;
            else if (velocity.X < 0 && x < pointL.ScenePlace.X) Object.ScenePlace = pointR.ScenePlace;
            yield return Wait.Seconds(Within(deltaTimeRandom));
        }
    }

    static float Within(Vector2 range) => RandNumber.Random(range.X, range.Y);

    protected override void OnFrame(float dt) => Object.ScenePlace += new Vector3(velocity * dt, 0);
}
