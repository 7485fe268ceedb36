namespace Game;

/// <summary>What a head of the five-headed boss leaves: it sinks, floats and waits for the hero.</summary>
public class ItemDropInGame : Component
{
    const float Fall = 3, AboveStart = 0.5f, Sway = 0.2f, Pace = 3;

    /// <summary>What it does to the hero who touches it.</summary>
    public Action<Shape>? onTriggerPlayer;

    /// <summary>Where it stops sinking.</summary>
    float pointIdle;
    /// <summary>Units a frame.</summary>
    float velocity;

    public void SetTimeDeActive(float time)
    {
        StopRoutines();
        velocity = 0;
        pointIdle = ManagerMapBase.Instance.posStartPlayer.ScenePlace.Y + AboveStart;
        this.StartDelayMethod(time, Despawn);
        Run(Sink());
    }

    IEnumerator<Wait> Sink()
    {
        while (Object.ScenePlace.Y > pointIdle)
        {
            velocity -= Fall * Clock.Delta;
            Lie(Object.ScenePlace.Y + velocity);
            yield return Wait.FrameEnd;
        }
        for (var time = 0f; ; time += Clock.Delta)
        {
            Lie(pointIdle + Sway * MathF.Sin(Pace * time));
            yield return Wait.FrameEnd;
        }
    }

    void Lie(float height) => Object.ScenePlace = Object.ScenePlace with { Y = height };

    void Despawn() => SmartPool.Despawn(Object);

    protected override void OnTouch(Shape own, Shape other)
    {
        if (other.Tag != PlayerController.TagPlayer || onTriggerPlayer is not { } effect) return;
        effect(other);
        Despawn();
    }
}
