/*
 * Builds the layer that a lesson lays over the game, and stores its movable parts in
 * TutorialUiManager. A veil with the tap area covers the screen. Beside it stands the face, which
 * starts hidden and holds the shades, the text, the keys, the hand and the skip button. The
 * manager sits on the root, outside the face, so hiding the face doesn't switch it off.
 */
using static Content.Kit;

namespace Content;

/// <summary>The looks of a lesson: everything is dimmed but one button, and a hand points at it.</summary>
static class LessonFace
{
    const float Width = 560, Height = 104, HandWidth = 62;

    static readonly Colour Dusk = Colour.Of(0x0a1130, 0.62f);

    [Template("Managers/TutorialUiManager")]
    static SceneObject Build()
    {
        // Four plain shades and one with a hole share a colour, so the dimming looks like one
        // piece. They get no size here.
        var lesson = new TutorialUiManager
        {
            locker = new TapArea(),
            face = new Panel { Depth = 1 },
            shades = [.. Enumerable.Range(0, 4).Select(_ => new Picture { Image = Engine.Image.White, Colour = Dusk })],
            circleLocker = new Picture { Image = Engine.Image.Hole, Colour = Dusk },
        };
        // Stretched over the whole screen, and a little more at the edges.
        var veil = new SceneObject("Veil")
            .With(new Widget(), new Anchor { ToScreen = true, Stretch = Vector2.One, Extra = new(4, 4) }, lesson.locker);
        lesson.keys = KeysOfDeeds();
        var says = Sheet("panel", Width, Height,
            Text(out lesson.textLabel, "", TextStyle.Body.Sized(25), width: Width - 40, height: Height - 26),
            lesson.keys.At(0, Height / 2 + 10),
            Text(out lesson.gesture, "", TextStyle.Caption).At(0, -Height / 2 - 20),
            lesson.tapOnScreen = Presses().At(0, -Height / 2 - 24));
        lesson.textBox = says.Get<Widget>()!;
        lesson.confirm = KeyCap.Of(Controls.Confirm, "Enter");
        lesson.hand = Hand(out lesson.gestures);
        lesson.skipButton = Tappable(
            Sheet("plate", 184, 40, Beside(Near, KeyCap.Of(Controls.Back, "Esc"), Text("skip_lesson", TextStyle.Caption))),
            lesson.OnClickSkipButton);
        var shades = lesson.shades.Append(lesson.circleLocker).Select(static shade => new SceneObject("Shade").With(shade));
        SceneObject[] pieces = [.. shades, says, lesson.confirm, lesson.hand, lesson.skipButton];
        var face = new SceneObject("Face", pieces) { On = false }.With(lesson.face);
        return Stage.Interface("TutorialUiManager", [veil, face], DrawLayer.Popups).With(lesson);
    }

    /// <summary>Lets the hand jump, to call the player.</summary>
    public static void Beckon() => Glide.Punch(TutorialUiManager.Instance.hand, 0.5f, 0.4f);

    /// <summary>What each device presses, in the order in which they are numbered.</summary>
    static SceneObject Presses()
    {
        // The position is the device's number: 0 clicks, 1 and 2 press a key, 3 taps. Key is
        // called twice because each place needs an object of its own. A new device must go where
        // its number says.
        return new("Presses", Text("click_to_go_on", TextStyle.Notice), Key(), Key(), Text("tap_to_go_on", TextStyle.Notice));

        static SceneObject Key() => Beside(Near, Text("press_to_go_on", TextStyle.Notice), KeyCap.Of(Controls.Confirm, "Enter"));
    }

    /// <summary>
    /// Each key cap is named after the same InputHandler constant that the lesson steps give as
    /// EnableActionName, so a cap can be found by its action.
    /// </summary>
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

    /// <summary>The hand taps, or is drawn aside.</summary>
    static SceneObject Hand(out Motion gestures)
    {
        const float way = 46;
        var glove = Image(out var look, "hand", HandWidth);
        look.PinAsDrawn();
        // Each key holds time, x and y. The tap touches at 0.25, rests until 0.4 and is back at
        // its start at 0.9, so the loop closes without a jump.
        gestures = new Motion(
            new MotionState("Tap", 0.9f, loop: true).Move(glove, (0, 7, -10), (0.25f, 0, 0), (0.4f, 0, 0), (0.9f, 7, -10)),
            Draw("Left", -way),
            Draw("Right", way)) { Begin = "Tap" };
        return new SceneObject("Hand", glove).With(gestures);

        // Rests for 0.2, glides aside until 0.8 and waits there until 1.2; then the loop begins at
        // 0 again, so the hand jumps back and only ever draws one way.
        MotionState Draw(string name, float to) =>
            new MotionState(name, 1.2f, loop: true).Move(glove, (0, 0, 0), (0.2f, 0, 0), (0.8f, to, 0), (1.2f, to, 0));
    }
}
