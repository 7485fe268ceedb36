using static Content.Kit;

namespace Content;

/// <summary>
/// The word for jumping, over what makes the hero jump: a key, a button of the pad or the wheel. Who touches the screen
/// needs the word only.
/// </summary>
public class JumpSign : Component
{
    const float WordAbove = 0.42f;

    public SceneObject key = null!, wheel = null!;

    /// <summary>Shown over the hero when he has to jump.</summary>
    public static SceneObject Watch()
    {
        var words = new JumpSign { key = KeyCap.Of(InputHandler.JumpActionName, "Space"), wheel = Text("keys_wheel", TextStyle.Caption) };
        var sign = new SceneObject("Jump", words.key, words.wheel, Text("keys_jump", TextStyle.Button).At(0, WordAbove))
        {
            DrawLayer = DrawLayer.Front,
            Scale = new(1.6f),
        };
        return new SceneObject("Jump hint", sign.With(words)).With(new JumpHint { sign = sign });
    }

    protected override void OnFrameLate(float dt)
    {
        key.On = Controls.Device is Device.Keys or Device.Pad;
        wheel.On = Controls.Device == Device.Mouse;
    }
}
