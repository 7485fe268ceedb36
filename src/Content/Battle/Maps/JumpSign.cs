using static Content.Kit;

namespace Content;

/// <summary>
/// The word for jumping, over what makes the hero jump: a key, a button of the pad or the wheel. Who touches the screen
/// needs the word only. The wheel always jumps high, all else as long as it is held.
/// </summary>
public class JumpSign : Component
{
    const float WordAbove = 0.42f;

    public SceneObject key = null!, wheel = null!, jump = null!, hold = null!;
    public bool isLong;

    /// <summary>Shown over the hero when he has to jump.</summary>
    public static SceneObject Watch()
    {
        var sign = Build(isLong: false);
        return new SceneObject("Jump hint", sign).With(new JumpHint { sign = sign });
    }

    /// <summary>Stands over what only a long jump clears.</summary>
    public static SceneObject Long(float above) => Build(isLong: true).At(0, above);

    static SceneObject Build(bool isLong)
    {
        var words = new JumpSign
        {
            key = KeyCap.Of(InputHandler.JumpActionName, "Space"),
            wheel = Text("keys_wheel", TextStyle.Caption),
            jump = Text("keys_jump", TextStyle.Button).At(0, WordAbove),
            hold = Text("keys_jump_long", TextStyle.Button).At(0, WordAbove),
            isLong = isLong,
        };
        return new SceneObject("Jump", words.key, words.wheel, words.jump, words.hold) { DrawLayer = DrawLayer.Front, Scale = new(1.6f) }.With(words);
    }

    protected override void OnFrameLate(float dt)
    {
        key.On = Controls.Device is Device.Keys or Device.Pad;
        wheel.On = Controls.Device == Device.Mouse;
        hold.On = isLong && !wheel.On;
        jump.On = !hold.On;
    }
}
