namespace Game;

/// <summary>A ripple runs from wherever the player presses.</summary>
public sealed class TouchEffect : Component
{
    /// <summary>Switches itself off at its end.</summary>
    public SceneObject ripple = null!;

    readonly List<SceneObject> poolEffect = [];
    bool down;

    protected override void OnFrame(float dt)
    {
        var pointer = Application.Current.Input.Pointer;
        if (pointer.Down && !down) Spawn(pointer.Place);
        down = pointer.Down;
    }

    void Spawn(Vector2 place)
    {
        var free = poolEffect.Find(static ripple => !ripple.On);
        if (free == null) poolEffect.Add(free = SceneObject.Make(ripple, Object));
        free.Place = new(place, 0);
        free.On = true;
    }
}
