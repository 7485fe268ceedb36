/*
 * Builds the banner served under the template UI/GamePlay/ReadyFight. One motion drives it all: it
 * swaps the two words and calls the ControlUIReadyFight at the change and at the end.
 */
using static Content.Kit;

namespace Content;

/// <summary>The banner that opens a duel.</summary>
static class ReadyFight
{
    const float UntilFight = 0.8f, End = 1.9f;

    [Template("UI/GamePlay/ReadyFight")]
    public static SceneObject Banner()
    {
        var style = TextStyle.Reward.Sized(96) with { Edge = 9 };
        SceneObject ready = Text(out var first, "ready", style), fight = Text(out var second, "fight", style.Sized(130));
        var fighting = new ControlUIReadyFight();
        // "Ready" fades from 0.7 to 0.8 seconds. "Fight" is invisible until 0.79 and full at 0.8,
        // just when Fight is called; Finish follows at 1.9.
        fighting.banner = new Motion(new MotionState(ControlUIReadyFight.Ready, End)
            .Fade(first, (0, 0), (0.12f, 1), (UntilFight - 0.1f, 1), (UntilFight, 0))
            .Scale(ready, (0, 1.6f), (0.2f, 1), (UntilFight, 0.9f))
            .Fade(second, (0, 0), (UntilFight - 0.01f, 0), (UntilFight, 1), (1.6f, 1), (End, 0))
            .Scale(fight, (UntilFight, 2), (UntilFight + 0.16f, 0.95f), (1.1f, 1), (End, 1.2f))
            .Call(UntilFight, fighting.Fight)
            .Call(End, fighting.Finish));
        return new SceneObject("Ready fight", ready, fight) { On = false }.At(0, 60).With(fighting.banner, fighting);
    }
}
