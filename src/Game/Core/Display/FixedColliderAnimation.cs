namespace Game;

/// <summary>Keeps a box at a target that an animation moves. Nothing uses it yet.</summary>
public sealed class FixedColliderAnimation : Component
{
    public BoxShape box = null!;
    public SceneObject target = null!;
    Vector2 offsetX;

    protected override void OnCreated() => offsetX = box.Offset;

    protected override void OnFrame(float dt)
    {
        var away = target.ScenePlace.X - box.Object.ScenePlace.X;
        box.Offset = offsetX with { X = offsetX.X + (box.Object.Mirrored ? -away : away) };
    }
}
