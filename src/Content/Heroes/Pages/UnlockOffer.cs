/*
 * Lays out the offer of a new hero: the moving figure, name, strengths, skills and two buttons,
 * one to buy and one to try, both answered by ControlUIUnlockHero.
 */
using static Content.Kit;

namespace Content;

/// <summary>Introduces a hero who can join after a stage was won.</summary>
static class UnlockOffer
{
    const float Width = 1080, Height = 540;

    [Template("UI/Popup/UnlockHero")]
    static SceneObject UnlockHero()
    {
        var offer = new ControlUIUnlockHero { skinPlayer = new SkinPlayer(), info = new InfoCreateCharacter() };
        // This puts the skin on an object with a Figure, which the skill wheel below asks for, so
        // it must come first.
        var stage = HeroStage.Build(offer.skinPlayer);
        // The struck price is placed by its own numbers, so it does not follow when the button row
        // changes width.
        return Window(offer, "hero_joins", Width, Height,
            stage.At(-336, -10),
            Text(out offer.info.nameCharacter, "", TextStyle.Heading.Sized(30), width: 340, height: 38).At(36, 170),
            Text(out offer.info.descriptCharacter, "", TextStyle.Body, width: 344, height: 84).At(36, 106),
            Strengths.Build(out offer.stats).At(36, -20),
            SkillWheel.Build(out offer.skills, offer.skinPlayer.Get<Figure>(), 270).At(372, 76),
            Text(out offer.txtCamp, "", TextStyle.Small.Sized(19), width: 372, height: 52).At(36, -134),
            (offer.saleObj = OfferWindows.Struck(out offer.txtSale, 0xf4ead2, 0.7f)).At(-77, -252),
            Row(Apart,
                Button(Text(out offer.txtPrice, "", TextStyle.Button, width: 130, height: 44), offer.OnClickBuyIap, width: 150, height: 72).Costs(),
                Button("try_hero", offer.OnClickTry, Tone.Green, 210, 72).Into(out offer.btnTry)).At(36, -204)).With(offer.info, offer.stats);
    }
}
