namespace Game;

/// <summary>A place in a list. Those that are shown together arrive one after another.</summary>
public sealed class AnimationSlotController : Component
{
    const float delayStart = 0.1f, delay = 0.1f, Arrives = 0.2f;

    /// <summary>All that is seen of it. Its place in the list stays.</summary>
    public SceneObject face = null!;

    /// <summary>How far away it comes from. What comes from nowhere grows.</summary>
    public Vector2 way;

    /// <summary>Its list says when. Otherwise it arrives each time it is shown.</summary>
    public bool isCalled;

    Glide? running;
    Vector3 pos;
    float size = 1;

    protected override void OnCreated() => pos = face.Place;

    protected override void OnShown()
    {
        if (!isCalled) RunAnimation(delayStart + Object.Index * delay);
    }

    protected override void OnHidden() => Stand();

    /// <summary>From the start, whatever ran before.</summary>
    /// <param name="size">How large it is in the end.</param>
    public void RunAnimation(float after, float size = 1)
    {
        Stand();
        this.size = size;
        Show(1);
        running = Glide.Value(this, 1, 0, Arrives, Show).Delay(after).Ease(way == default ? Curve.Over : Curve.Out);
    }

    /// <summary>It is there, as if it had never come.</summary>
    public void Stand()
    {
        running?.Stop();
        running = null;
        Show(0);
    }

    void Show(float missing)
    {
        if (way == default)
        {
            face.Scale = new(size * (1 - missing));
            return;
        }

        face.Place = pos + new Vector3(way * missing, 0);
        face.Get<Widget>()!.Alpha = 1 - missing;
    }
}
