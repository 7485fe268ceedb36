using static Content.Kit;

namespace Content;

/// <summary>Asks whether the hero who was tried shall stay.</summary>
static class TrialEnd
{
    public static SceneObject Build(ControlUIModeBase screen)
    {
        var buttons = Row(Apart,
            Button("later", screen.LeaveTrial, width: 200).Into(out screen.trialLater),
            Button("take_hero", screen.TakeTriedHero, Tone.Green, 240));
        return Dialog(out screen.dialogFinishTutorialTryHero, Ribbon("trial_end", 420), 600, 300,
            Text("trial_ask", TextStyle.Body.Sized(28), width: 520, height: 110).At(0, 24),
            buttons.At(0, -86));
    }
}
