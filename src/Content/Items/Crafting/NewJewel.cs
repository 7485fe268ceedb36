/*
 * Builds the hidden layer that covers a work table once a jewel is made, and fills the given claim
 * controller with its parts. The craft and combine pages both use it, each with its own heights,
 * and their motions and controllers decide when it appears.
 */
using static Content.Kit;

namespace Content;

/// <summary>Shows the new jewel over the table where it was made.</summary>
static class NewJewel
{
    const float Width = 428, Foot = -226, AboveButtons = -182;

    /// <param name="name">The height of its name; `stat` is the middle of its description.</param>
    public static SceneObject Build(
        PopupClaimAccessoryController claim, float table, float place, float size, float name, float stat, Action wear, Action take)
    {
        // The description's box is centred on stat and reaches down to -182, so stat must lie
        // above that. With stat -130 its height is 2 * 52 = 104, and with -156 it is 52.
        claim.block = new SceneObject("Made",
            Image(out claim.icon, "", size, size).At(table, place),
            Text(out claim.txtName, "", TextStyle.Heading.Sized(25), width: Width - 16, height: 32).At(table, name),
            Text(out claim.txtDescription, "", TextStyle.Body.In(0xffe58b).Sized(18), width: Width - 16, height: 24).At(table, name - 25),
            Text(out claim.txtStat, "", TextStyle.Gain.Sized(20), width: Width, height: 2 * (stat - AboveButtons)).At(table, stat),
            Beside(12,
                Button("wear_it", wear, Tone.Green, 204, 62).Into(out claim.btnWear),
                Button("take_it", take, width: 204, height: 62).Into(out claim.btnClaim)).At(table, Foot))
            .With(new Widget { Width = 800, Height = 520 }, new TapArea());
        // The parts are switched off one by one besides the block, so that they can appear in
        // turn. Turning on the block alone shows none of them.
        Component[] parts = [claim.icon, claim.txtName, claim.txtDescription, claim.txtStat, claim.btnWear, claim.btnClaim];
        foreach (var part in parts) part.Object.On = false;
        claim.block.On = false;
        return claim.block.At(0, 0);
    }
}
