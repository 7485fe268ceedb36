/*
 * Builds one dialog with two pages, the question about the hero and the offer, and stores the
 * dialog, the pages and the later button in the given screen, whose methods the buttons call.
 */
using static Content.Kit;

namespace Content;

/// <summary>The end of a trial: asks whether the player wants to have the hero.</summary>
static class TrialEnd
{
    /// <summary>
    /// Shared by both pages, so that their buttons stand at one height.
    /// </summary>
    const float ButtonsAt = -86;

    public static SceneObject Build(ControlUIModeBase screen)
    {
        var buttons = Row(Apart,
            Button("later", screen.LeaveTrial, width: 200).Into(out screen.trialLater),
            Button("take_hero", screen.TakeTriedHero, Tone.Green, 240));
        screen.trialOfHero = new SceneObject("Hero", Words("trial_ask"), buttons.At(0, ButtonsAt));
        screen.trialOfOffer = new SceneObject("Offer", Words("trial_offer"), Button("ok", screen.LeaveTrial, Tone.Green, 240).At(0, ButtonsAt));
        return Dialog(out screen.dialogFinishTutorialTryHero, Ribbon("trial_end", 420), 600, 300, screen.trialOfHero, screen.trialOfOffer).KeysOnLeft();
    }

    static SceneObject Words(string key) => Text(key, TextStyle.Body.Sized(28), width: 520, height: 110).At(0, 24);
}
