using static Content.Kit;

namespace Content;

/// <summary>How a lesson looks, over any scene: all is dimmed but one button, and a hand points at it.</summary>
static class LessonFace
{
    const float Width = 560, Height = 104, HandWidth = 62;

    static readonly Colour Dusk = Colour.Of(0x0a1130, 0.62f);

    [Template("Managers/TutorialUiManager")]
    static SceneObject Build()
    {
        var lesson = new TutorialUiManager
        {
            locker = new TapArea(),
            face = new Panel { Depth = 1 },
            shades = [.. Enumerable.Range(0, 4).Select(_ => new Picture { Image = Engine.Image.White, Colour = Dusk })],
        };
        var veil = new SceneObject("Veil")
            .With(new Widget(), new Anchor { ToScreen = true, Stretch = Vector2.One, Extra = new(4, 4) }, lesson.locker);
        lesson.keys = KeysOfDeeds();
        var says = Sheet("panel", Width, Height,
            Text(out lesson.textLabel, "", TextStyle.Body.Sized(25), width: Width - 40, height: Height - 26),
            lesson.keys.At(0, Height / 2 + 10),
            Text(out lesson.gesture, "", TextStyle.Caption).At(0, -Height / 2 - 20));
        lesson.textBox = says.Get<Widget>()!;
        lesson.confirm = KeyCap.Of(Controls.Confirm, "Enter");
        lesson.hand = Hand();
        lesson.skipButton = Tappable(
            Sheet("plate", 150, 40, Beside(Near, KeyCap.Of(Controls.Back, "Esc"), Text("skip_lesson", TextStyle.Caption))),
            lesson.OnClickSkipButton).AtScreen(0, 1, 92, -128);
        var shades = lesson.shades.Select(static shade => new SceneObject("Shade").With(shade));
        SceneObject[] pieces = [.. shades, says, lesson.confirm, lesson.hand, lesson.skipButton];
        var face = new SceneObject("Face", pieces) { On = false }.With(lesson.face);
        return Stage.Interface("TutorialUiManager", [veil, face], DrawLayer.Popups).With(lesson);
    }

    static SceneObject KeysOfDeeds()
    {
        SceneObject[] keys =
        [
            KeyCap.Of("Horizontal+", "D").Named(InputHandler.MoveRight),
            KeyCap.Of("Horizontal-", "A").Named(InputHandler.MoveLeft),
            KeyCap.Of(InputHandler.JumpActionName, "Space").Named(InputHandler.JumpActionName),
            KeyCap.Of(InputHandler.AttackActionName, "J").Named(InputHandler.AttackActionName),
            KeyCap.Of(InputHandler.DashActionName, "K").Named(InputHandler.DashActionName),
        ];
        return new SceneObject("Keys", keys) { Scale = new(1.6f) };
    }

    /// <summary>It taps.</summary>
    static SceneObject Hand()
    {
        var glove = Image(out var look, "hand", HandWidth);
        look.PinAsDrawn();
        var taps = new MotionState("Tap", 0.9f, loop: true).Move(glove, (0, 7, -10), (0.25f, 0, 0), (0.4f, 0, 0), (0.9f, 7, -10));
        return new SceneObject("Hand", glove).With(new Motion(taps) { Begin = "Tap" });
    }
}
