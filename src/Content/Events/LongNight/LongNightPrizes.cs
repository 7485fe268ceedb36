/*
 * Builds the page of best prizes: two tall cards on the left and three wide ones on the right.
 * Someone and Thing each make a view, pass it to Item, and hang both on a card that calls Info
 * when tapped. Item registers the prize with the page, so the order in which the cards are built
 * is the order of listAllItem.
 */
using static Content.Kit;

namespace Content;

/// <summary>The best prizes of the Long Night: a companion, a costume, and the rarest things of the chest.</summary>
static class LongNightPrizes
{
    [Template("UI/EventNoel/Introduce")]
    static SceneObject Build()
    {
        var page = new TabIntroduce();
        // Arguments are evaluated from left to right, so the tall cards take places 0 and 1 of
        // listAllItem and the wide ones 2 to 4. Swapping the row and the column here would change
        // which prize lands on which card.
        return new SceneObject("Introduce",
            Row(8, Someone(page), Someone(page)).At(-186, 0),
            Column(8, Thing(page), Thing(page), Thing(page)).At(200, 0)).With(page);
    }

    static SceneObject Someone(TabIntroduce page)
    {
        const int width = 186, height = 344, picture = 100;
        // The picture of 100 is drawn at 180, which just fits the card's width of 186.
        const float larger = 1.8f;
        var view = new ItemviewEndGameBase { widthMaxSkinOrHero = picture, heightMaxSkinOrHero = picture };
        var item = Item(page, view);
        var portrait = Image(out view.sprItem, "", picture).At(0, 26);
        portrait.Scale = new(larger);
        return Tappable(Sheet("panel_gold", width, height,
            Image("rays", width + 40).At(0, 26),
            portrait,
            Text(out view.txtName, "", TextStyle.TabChosen, width: width - 20, height: 46).At(0, -136)).With(view, item), item.Info);
    }

    static SceneObject Thing(TabIntroduce page)
    {
        const float width = 364, height = 109, left = 112 - width / 2;
        var view = new ItemviewEndGameBase { widthMax = 80, heightMax = 80 };
        var item = Item(page, view);
        return Tappable(Card(width, height,
            Image(out view.sprItem, "", 80).At(60 - width / 2, 0),
            Image(out view.spriteAccessory, "").At(82 - width / 2, 22),
            Text(out view.txtName, "", TextStyle.Heading.Sized(21), Left, width - 130, 28).At(left, 24),
            Text(out item.description, "", TextStyle.Body.Sized(18), Left, width - 130, 48).At(left, -16)).With(view, item), item.Info);
    }

    static UiItemIntroduce Item(TabIntroduce page, ItemviewEndGameBase view)
    {
        // Neither kind of card places a text for the value, but the view still gets one to write
        // to.
        view.txtValue = new();
        var shown = new UiItemIntroduce { view = view };
        page.listAllItem.Add(shown);
        return shown;
    }
}
