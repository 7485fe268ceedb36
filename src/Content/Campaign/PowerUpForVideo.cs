/*
 * Builds the dialog with the bonus power-up and leaves its pictures and text label to
 * ControlUIBonusPVE.
 */
using static Content.Kit;

namespace Content;

/// <summary>Shows the power-up that a video has brought, before the fight.</summary>
static class PowerUpForVideo
{
    [Template("UI/BonusPVE")]
    static SceneObject BonusPVE()
    {
        // One picture for each entry of spritesPowerUp, in that order; all lie on one spot, so
        // they overlap unless the control hides some.
        var window = new ControlUIBonusPVE { pictures = [.. UtilityGame.spritesPowerUp.Select(icon => Image(icon, 110))] };
        return Dialog(window, Ribbon("power_up_ready"), 480, 380,
            Image("rays", 300).At(0, 56),
            new SceneObject("Picture", window.pictures).At(0, 56),
            Text(out window.textBonus, "", TextStyle.Gain.Sized(28), width: 420, height: 40).At(0, -44),
            BigButton("to_fight", "", window.Claim, width: 240, height: 80).At(0, -122));
    }
}
