using static Content.Kit;

namespace Content;

/// <summary>The new piece, over the table on which it was made.</summary>
static class NewJewel
{
    const float Width = 428, Foot = -226;

    public static SceneObject Build(PopupClaimAccessoryController claim, float table, float place, float size, Action wear, Action take)
    {
        claim.block = new SceneObject("Made",
            Image(out claim.icon, "", size, size).At(table, place),
            Text(out claim.txtName, "", TextStyle.Heading.Sized(25), width: Width, height: 32).At(table, -96),
            Text(out claim.txtDescription, "", TextStyle.Body.In(0xffe58b).Sized(18), width: Width, height: 24).At(table, -120),
            Text(out claim.txtStat, "", TextStyle.Gain.Sized(19), width: Width, height: 56).At(table, -159),
            Beside(12,
                Button("wear_it", wear, Tone.Green, 204, 62).Into(out claim.btnWear),
                Button("take_it", take, width: 204, height: 62).Into(out claim.btnClaim)).At(table, Foot))
            .With(new Widget { Width = 800, Height = 452 }, new TapArea());
        Component[] parts = [claim.icon, claim.txtName, claim.txtDescription, claim.txtStat, claim.btnWear, claim.btnClaim];
        foreach (var part in parts) part.Object.On = false;
        claim.block.On = false;
        return claim.block.At(0, 0);
    }
}
