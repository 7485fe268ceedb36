/*
 * Builds the window that shows one costume on a hero, with its name, text, strengths and price,
 * and a button on either side to leaf through. The PanelEquipController gets its parts from the
 * layout, and the components it shares with the pieces are attached to the window at the end.
 */
using static Content.Kit;

namespace Content;

/// <summary>One costume at a time, on its hero.</summary>
static class CostumePreview
{
    const float Width = 860, Height = 520, View = 340, ViewHeight = 400;

    [Template("UI/SkinEquip")]
    static SceneObject SkinEquip()
    {
        // Hero, price and info are made at once, because the lines below attach them or write into
        // their fields.
        var preview = new PanelEquipController { hero = new SkinPlayer(), price = new Price(), info = new InfoCreateCharacter() };
        // The price sits on the label's own object, so the label is not needed in a variable.
        var buy = Button(Beside(8, Image("soul", 36), Text(out _, "", TextStyle.Button.Sized(28)).With(preview.price)), preview.BuyGem, Tone.Purple, 230, 68).Into(out preview.buyButton).Confirms();
        var figure = new SceneObject("Hero") { Scale = new(1.35f) }.At(-12, -150).With(new Figure { Art = "Figures/hero0", Clip = "idle", Loop = true }, preview.hero);
        var shadow = new SceneObject("Shadow").At(0, -150).With(new Picture { Image = Engine.Image.Glow, Width = 300, Height = 44, Colour = Colour.Of(0x0a1130, 0.8f) });
        var pages = new TabRow();
        // The arrows stand 6 outside the well's edges, at -214 - 170 - 6 = -390 and -38. The hint
        // and the buy button share one place, so showing both would put one over the other.
        var window = Window(preview, Ribbon(out preview.txtName, width: 400), Width, Height,
            Well(View, ViewHeight, Image("rays", 330).At(0, 10), shadow, figure).At(-214, -14),
            Turn("Previous", preview.Back, out preview.btnBack).At(-214 - View / 2 - 6, -14), Turn("Next", preview.Next, out preview.btnNext).At(-214 + View / 2 + 6, -14),
            Text(out preview.info.nameCharacter, "", TextStyle.Heading.Sized(28), Left, 340, 36).At(16, 146),
            Text(out preview.info.descriptCharacter, "", TextStyle.Body, Left, 380, 84).At(16, 82),
            Strengths.Build(out preview.stats).At(210, -44),
            Text(out preview.txtHow, "", TextStyle.Small.Sized(20), width: 380, height: 60).At(210, -178), buy.At(210, -178));
        (pages.Previous, pages.Next) = (preview.btnBack.Get<TapArea>(), preview.btnNext.Get<TapArea>());
        return window.With(preview.info, preview.stats, pages);
    }

    /// <summary>
    /// The name also chooses the direction: exactly "Previous" mirrors the chevron, and any other
    /// name leaves it as drawn.
    /// </summary>
    static SceneObject Turn(string name, Action press, out Button button)
    {
        var face = Image("chevron", 34);
        if (name == "Previous") face.Scale = new(-1, 1, 1);
        return Button(face, press, width: 56, height: 60).Into(out button).Named(name);
    }
}
