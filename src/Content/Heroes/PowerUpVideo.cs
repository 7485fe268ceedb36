using static Content.Kit;

namespace Content;

/// <summary>More strength for the next fights. No way leads here: the developer console opens it.</summary>
static class PowerUpVideo
{
    [Template("UI/Popup/PowerUpVideo")]
    static SceneObject Build()
    {
        const float width = 760, height = 270;
        var popup = new ControlUIPowerUpVideo();
        return Dialog(popup, Ribbon("power_up_ready"), width, height,
            LevelUp.Gain(out popup.atk, "sword", "attack").At(-226, 40),
            LevelUp.Gain(out popup.def, "shield", "defence").At(0, 40),
            LevelUp.Gain(out popup.hp, "health", "health").At(226, 40),
            Button("go_on", popup.OnClickContinue, Tone.Green, 200).At(0, -72),
            CloseButton(popup.OnClickClose).At(width / 2 - 16, height / 2 - 14));
    }
}
