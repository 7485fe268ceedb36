using static Content.Kit;

namespace Content;

/// <summary>The word for jumping, beside what makes the hero jump: a key, a button of the pad or the wheel. Who touches the screen needs no more.</summary>
public class JumpSign : Component
{
    public SceneObject key = null!, wheel = null!;

    /// <summary>Stands over the hero when he needs it.</summary>
    public static SceneObject Watch()
    {
        var rules = new JumpSign { key = KeyCap.Of(InputHandler.JumpActionName, "Space"), wheel = Text("keys_wheel", TextStyle.Caption) };
        var words = Beside(Near, rules.key, rules.wheel, Text("keys_jump", TextStyle.Caption));
        words.With(rules);
        var sign = new SceneObject("Jump", words) { DrawLayer = DrawLayer.Front };
        return new SceneObject("Jump hint", sign).With(new JumpHint { sign = sign });
    }

    protected override void OnFrameLate(float dt)
    {
        key.On = Controls.Device is Device.Keys or Device.Pad;
        wheel.On = Controls.Device == Device.Mouse;
    }
}
