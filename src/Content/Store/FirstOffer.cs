using static Content.Kit;

namespace Content;

/// <summary>The card of the very first offer: its treasure in the light, and what else comes with it.</summary>
static class FirstOffer
{
    const float Width = 766, Height = 384, View = 276, ViewHeight = Height - 36, Words = 430, WordsAt = 146;

    public static SceneObject Build(out OfferCard card)
    {
        card = new OfferCard();
        var treasure = Treasure(out card.first);
        var goods = Rewards.Icons(out card.items, Words);
        card.items.fillsTheView = 4;
        return Sheet("panel_gold", Width, Height,
            treasure.At((View - Width) / 2 + 18, 0),
            Text(out card.first.txtName, "", TextStyle.Title.Sized(28), width: Words, height: 38).At(WordsAt, 156),
            Text(out card.description, "", TextStyle.Key.Sized(19), width: Words, height: 86).At(WordsAt, 92),
            goods.At(WordsAt, -32),
            OfferWindows.Price(card, 240, 68).At(WordsAt, -150),
            OfferWindows.OldPrice(card).At(WordsAt - 176, -150),
            OfferWindows.Saving(card).At(20 - Width / 2, Height / 2 - 22)).With(card.first, card);
    }

    /// <summary>A press anywhere on the picture tells more. There is only one, so its amount isn't told.</summary>
    static SceneObject Treasure(out ItemGiftCode thing)
    {
        const int size = 96;
        thing = new() { widthMax = size, heightMax = size };
        var amount = Text(out thing.txtValue, "", TextStyle.Count);
        amount.On = false;
        var picture = Framed(View, ViewHeight,
            Strip(0x2a1f58, 0, View, ViewHeight),
            Image("rays", 620),
            Image("prize_sun", 300),
            Image(out thing.frame, "prize_light", 186),
            new SceneObject("Large", Image(out thing.sprItem, "", size), amount) { Scale = new(1.75f) });
        return thing.face = Tappable(picture, thing.OnClick);
    }
}
