/*
 * Builds offer windows around one shared frame: a stall with a keeper, a sideways strip of pages,
 * dots, arrows and a model that can take the keeper's place. The templates pick a controller and a
 * keeper and call Build, which makes one page with PageOf; that page holds a large card and a
 * hidden row of small ones. Package and AfterBattle are plain windows without this frame. Price,
 * OldPrice, Saving, Struck and Seal are the pieces that cards share, and other classes use them
 * too.
 */
using static Content.Kit;

namespace Content;

/// <summary>Windows of offers that end. A hero or costume that is for sale stands beside them.</summary>
static class OfferWindows
{
    const float Middle = -36, CardWidth = 640, CardHeight = 356, SmallWidth = 246;
    const float PageWidth = 806, AboveCard = 28;
    /// <summary>
    /// Twelve is the number of dots made, and three the number of small cards on a page. Both are
    /// built up front, so the arrays they size have no room for more.
    /// </summary>
    const int MostPages = 12, MostBeside = 3;

    static readonly StallKeeper PackRat = new("pack_rat", 1.75f, "offer", 0xff7a5c, 0xf4ead2, "monster_48", "pack_rat_offers");
    internal static readonly StallKeeper Tailor = new("sunspinner", 0.82f, "emblem_needle", 0x8f5a3c, 0xf1e3c4, "monster_46", "tailor_says");

    /// <summary>
    /// The three starter windows differ in indexPack alone; their scene is built the same way.
    /// </summary>
    [Template("UI/StarterPackage")]
    static SceneObject Starter() => Build(new ControlUIStarterPackage { indexPack = 0 }, PackRat);

    [Template("UI/StarterPackageVuvovaz")]
    static SceneObject FirstHero() => Build(new ControlUIStarterPackage { indexPack = 1 }, PackRat);

    [Template("UI/StarterPackageDavove")]
    static SceneObject SecondHero() => Build(new ControlUIStarterPackage { indexPack = 2 }, PackRat);

    [Template("UI/AdvancePackage")]
    static SceneObject Heroes() => Build(new ControlUiAdvancePack(), PackRat);

    [Template("UI/FirstPurchase")]
    static SceneObject First()
    {
        // The card comes out of FirstOffer and goes into Build with its picture, so that the
        // page's large field and the scene speak of the same card.
        var large = FirstOffer.Build(out var card);
        return Build(new ControlUIFirstPurchase(), PackRat, large, card);
    }

    /// <summary>Here heroes, costumes and companions can be tried first.</summary>
    [Template("UI/LimitedOffer")]
    static SceneObject Limited()
    {
        var window = new ControlUILimitedOffer();
        // Build has to run first: it creates tabs, and the try buttons below are added to cards
        // that already stand on that page.
        var stall = Build(window, PackRat);
        var page = window.tabs[0];
        page.large.Object.Add(page.large.tryButton = Button("try_hero", page.large.Try, width: 130).At(200, -128));
        // Covers the three small cards and the large one, four in all, whichever of them the page
        // comes to show.
        foreach (var card in page.several.Append(page.large)) LetTry(card.items.exampleItem);
        return stall;
    }

    [Template("UI/PackagePages")]
    static SceneObject Packages() => Build(new PackageUIController(), PackRat);

    [Template("UI/PackageInfo")]
    static SceneObject Package()
    {
        const float width = 700;
        // The price buttons and "ok" share one place. PriceTags leaves both of its buttons off, so
        // "ok" is what shows until a price is turned on. Money and gems lead to the same method
        // here.
        var window = new ControlUIPackageInfo();
        return Window(window, Ribbon(out window.txtName, width: 400), width, 620,
            Image(out window.icon, "chest", 110).At(0, 204),
            Text(out window.txtLabel, "", TextStyle.Heading.Sized(22), width: width - 60, height: 30).At(0, 130),
            Rewards.Icons(out window.items, width - 40).At(0, 36),
            Rewards.Icons(out window.listSprites, width - 40).At(0, -116),
            PriceTags.Build(out window.txtPrice, window.ClickBuyPackage, window.ClickBuyPackage, 230, 64).At(0, -248),
            Button("ok", window.Close, Tone.Green, 230, 64).Into(out window.buttonOk).At(0, -248));
    }

    [Template("UI/GamePlay/OfferEndGame")]
    static SceneObject AfterBattle()
    {
        const int most = 4;
        // The array is made at its full size first, because the loop writes each view straight
        // into its slot.
        var window = new ControlUIOfferEndGame { heroesView = new ElementEndGame[most] };
        var goods = new SceneObject[most];
        for (var i = 0; i < most; i++) goods[i] = Rewards.Part(out window.heroesView[i]);
        return Window(window, "offer_after_battle", 780, 440,
            Text("offer_after_battle_says", TextStyle.Body.Sized(22), width: 660, height: 54).At(0, 148),
            Row(Near, goods).At(0, 2),
            Text(out window.lbTime, "", TextStyle.Small.Sized(20), width: 500, height: 26).At(0, -98),
            PriceTags.Build(out window.lbSalePrice, window.ClickBuyItem, window.ClickBuyItem, 230, 72).At(0, -156),
            Struck(out window.lbRealPrice, 0xf4ead2).At(-184, -156),
            Seal(out window.offPercentage).At(-366, 190));
    }

    /// <summary>
    /// Arguments are evaluated from left to right, so Large has filled card by the time it is
    /// passed on as the last one.
    /// </summary>
    static SceneObject Build(OfferWindow window, StallKeeper keeper) => Build(window, keeper, Large(out var card), card);

    /// <param name="large">The card of a single offer.</param>
    static SceneObject Build(OfferWindow window, StallKeeper keeper, SceneObject large, OfferCard card)
    {
        // A cell is as wide as the strip that shows it, 806, so one page fills the view and the
        // pager moves by whole pages.
        window.grid = new Grid { CellWidth = PageWidth, EndsWithCells = true };
        window.centerOnChild = new Pager();
        // PageOf also sets window.tabs, so the window has its page from here on.
        var pages = new SceneObject("Pages", PageOf(window, large, card)).With(window.grid, window.centerOnChild);
        var strip = Scroll(out var area, PageWidth, CardHeight + 2 * AboveCard, sideways: true, pages);
        (area.CutsOnlyMore, area.Margin) = (true, 0);
        // Made before the loop, which writes each dot's picture into its slot. The scene objects
        // are kept apart, for the row below.
        window.dotSprites = new Picture[MostPages];
        var dots = new SceneObject[MostPages];
        for (var i = 0; i < MostPages; i++) dots[i] = Image(out window.dotSprites[i], "package_tap_2", 24);
        var stall = Stall(window, keeper, Ribbon(out window.title, width: 380),
            strip.At(0, Middle),
            Text(out window.timeLabel, "", TextStyle.Body, Kit.Right, 500, 28).At(386, 164),
            Beside(4, dots).At(0, -238),
            PageButton(window.Back, back: true).Into(out window.backButton).At(-394, Middle),
            PageButton(window.Next).Into(out window.nextButton).At(394, Middle));
        // Comes after the stall, as it looks for the keeper among the things that Stall has built.
        ShowModel(stall, window);
        return stall;
    }

    static SceneObject PageOf(OfferWindow window, SceneObject large, OfferCard card)
    {
        // Both layouts of a page are built at once: the large card for a single offer, and a row
        // for several side by side. The controller keeps hold of both.
        var page = new LimitedOfferTab { large = card, several = new OfferCard[MostBeside] };
        page.gridViews = new Grid { CellWidth = SmallWidth + Near, Pivot = new(0.5f, 0.5f) };
        var cards = new SceneObject[MostBeside];
        for (var i = 0; i < MostBeside; i++) cards[i] = Small(out page.several[i]);
        var height = CardHeight + 2 * AboveCard;
        // The strip is 356 + 2 * 28 = 412 high, so the offset passed here is 14 - 206 = -192.
        page.scroll = Growing(out var area, PageWidth, height, sideways: true, AboveCard / 2 - height / 2, new SceneObject("Cards", cards).With(page.gridViews));
        area.Margin = AboveCard;
        // The row starts hidden, since it lies over the same area as the large card.
        page.scroll.On = false;
        window.tabs = [page];
        return new SceneObject("Offers", large, page.scroll).With(new Widget { Width = PageWidth, Height = height }, page);
    }

    /// <summary>Shows the hero or costume in place of the keeper.</summary>
    static void ShowModel(SceneObject stall, OfferWindow window)
    {
        // The search takes in hidden objects too. The board must have children named "Keeter" and
        // "bubble_above", or the places below can't be read.
        var board = stall.Below<Page>(hidden: true)!.Object;
        window.keeper = [board.Child("Keeper")!, board.Child("bubble_above")!];
        var model = new SceneObject("Model") { Scale = new(1.45f) }
            .With(new Figure { Art = "Figures/hero0", Clip = "idle", Loop = true }, window.model = new SkinPlayer());
        // The keeper shows first; the model waits until it is turned on.
        model.On = false;
        // Moved aside, so that long arms don't cover the lamp of the stall.
        board.Add(model.At(window.keeper[0].Place.X - 30, window.keeper[0].Place.Y));
    }

    public static SceneObject Large(out OfferCard card)
    {
        // The icons are drawn larger, so their width is divided by the scale first: 600 / 1.15 is
        // about 522, which comes back to 600 on the card.
        const float size = 1.15f;
        card = new OfferCard();
        var goods = Rewards.Icons(out card.items, (CardWidth - 40) / size);
        goods.Scale = new(size);
        return Sheet("panel_gold", CardWidth, CardHeight,
            goods.At(0, 88),
            Text(out card.description, "", TextStyle.Key.Sized(21), width: CardWidth - 60, height: 80).At(0, -38),
            Price(card, 230, 72).At(0, -128),
            OldPrice(card).At(-184, -128),
            Saving(card).At(-CardWidth / 2, CardHeight / 2 - 22)).With(card);
    }

    /// <summary>A button on the lower edge of the picture.</summary>
    static void LetTry(ItemGiftCode icon)
    {
        // The button hangs on the icon's face and moves with it, while the part itself sits on the
        // icon's object. The icon must therefore be fully built.
        var part = new LimitedElementWithTry { itemView = icon };
        icon.face.Add(part.buttonTry = Button(Text("try_hero", TextStyle.Button.Sized(18), width: 68, height: 24), part.OnClickTry, width: 84, height: 36).At(0, -32));
        icon.Object.With(part);
    }

    static SceneObject Small(out OfferCard card)
    {
        // Same reckoning as for the large card: 226 / 1.2 is about 188, and scaling brings it back
        // to 226.
        const float size = 1.2f;
        card = new OfferCard();
        var goods = Rewards.Icons(out card.items, (SmallWidth - 20) / size);
        goods.Scale = new(size);
        return Sheet("panel_gold", SmallWidth, CardHeight,
            goods.At(0, 64),
            Text(out card.description, "", TextStyle.Key, width: SmallWidth - 30, height: 44).At(0, -24),
            OldPrice(card).At(0, -64),
            Price(card, 190, 64).At(0, -126),
            Saving(card).At(20 - SmallWidth / 2, CardHeight / 2 - 22)).With(card);
    }

    /// <summary>
    /// Both ways to pay call the card's Buy. The words for a bought offer lie in the same place as
    /// the buttons, and the card holds them as gone to switch between the two.
    /// </summary>
    public static SceneObject Price(OfferCard card, float width, float height) => new("Price",
        PriceTags.Build(out card.price, card.Buy, card.Buy, width, height),
        card.gone = Text("offer_bought", TextStyle.Key.Sized(24), width: width, height: height));

    /// <summary>
    /// The assignment is also the result: the card keeps the whole struck price to show or hide,
    /// and its label apart to set the words.
    /// </summary>
    public static SceneObject OldPrice(OfferCard card) => card.old = Struck(out card.originPrice);
    public static SceneObject Saving(OfferCard card) => card.seal = Seal(out card.saving);

    /// <summary>The old price, struck out.</summary>
    public static SceneObject Struck(out Label price, int colour = 0x8a4a1c, float size = 1) => new("Old",
        Text(out price, "", TextStyle.Key.Sized(28).In(colour), width: 110, height: 32),
        new SceneObject("Line") { Turn = new(0, 0, -6) }
            .With(new Picture { Image = Engine.Image.White, Colour = Colour.Of(0xd9363e), Height = 3 }, new StrikeOut { Text = price })) { Scale = new(size) };

    public static SceneObject Seal(out Label saving) =>
        Sheet("saving", 92, 92,
            Text(out saving, "", TextStyle.Count.Sized(21), width: 76, height: 56).At(0, 2));
}
