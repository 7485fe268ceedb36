/*
 * Shows a costume on its hero with arrows to the others, the strength bars and the price;
 * PanelEquipController gets the pieces through its fields and answers the arrows and the buy
 * buttons.
 */
using static Content.Kit;

namespace Content;

/// <summary>One costume at a time, on its hero.</summary>
static class CostumePreview
{
    const float Width = 860, Height = 520;

    [Template("UI/SkinEquip")]
    static SceneObject SkinEquip()
    {
        var preview = new PanelEquipController { hero = new SkinPlayer(), info = new InfoCreateCharacter() };
        var buy = PriceTags.Build(out preview.price, preview.BuyIap, preview.BuyGem, 170, 68);
        preview.price.gems.Object.Confirms();
        // The price buttons and txtHow stand at the same place, (210, -190), so only one of them
        // can be read at a time.
        return Window(preview, Ribbon(out preview.txtName, width: 400), Width, Height,
            HeroStage.Build(preview.hero, preview.Back, preview.Next, out preview.btnBack, out preview.btnNext).At(-214, -14),
            Text(out preview.info.nameCharacter, "", TextStyle.Heading.Sized(28), Left, 340, 36).At(16, 146),
            Text(out preview.info.descriptCharacter, "", TextStyle.Body, Left, 380, 84).At(16, 82),
            Strengths.Build(out preview.stats).At(210, -44),
            Text("costume_looks", TextStyle.Small.Sized(18), width: 380, height: 26).At(210, -134),
            Text(out preview.txtHow, "", TextStyle.Small.Sized(20), width: 380, height: 60).At(210, -190),
            buy.At(210, -190)).With(preview.info, preview.stats);
    }
}
