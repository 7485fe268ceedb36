namespace Content;

/// <summary>Something that moves on the middle layer of a land.</summary>
/// <param name="X">The place on the layer's drawing. Y counts from its upper edge.</param>
/// <param name="Mover">What moves it.</param>
public sealed record Moving(string Sprite, float X, float Y, Func<SceneObject, Component> Mover)
{
    public static Component Wheel(SceneObject wheel) => new Turning { Speed = -30 };

    public static Component Flags(SceneObject flags) =>
        new Motion(new MotionState("Wave", 0.6f, loop: true)
            .Frames(flags.Get<Picture>()!, 5, "flags_0", "flags_1", "flags_2")) { Begin = "Wave" };

    public static Component Chain(SceneObject chain) =>
        new Motion(new MotionState("Swing", 3.4f, loop: true).Turn(chain, (0, -7), (1.7f, 7))) { Begin = "Swing" };

    public static Component Web(SceneObject web) => new Sway { Growth = 0.04f, Seconds = 3 };
}

/// <summary>Turns without an end.</summary>
public class Turning : Component
{
    /// <summary>Degrees a second.</summary>
    public float Speed;

    protected override void OnFrame(float dt) => Object.Turn = Object.Turn with { Z = (Object.Turn.Z + Speed * dt) % 360 };
}
