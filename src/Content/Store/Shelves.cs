/*
 * Lays out goods on shelf boards for the shop: Build makes the scrolling shelf and its grid, and
 * the two templates make the offers that stand in it. The grid goes back to the caller through an
 * out parameter, so that the caller's rules can fill it. Each template creates a rules object,
 * lets the parts fill its fields while the tree is built, and attaches it to the finished place.
 */
using static Content.Kit;

namespace Content;

/// <summary>Boards with goods on them, and a price below each.</summary>
static class Shelves
{
    public const float PlaceHeight = 194;

    /// <summary>
    /// Board sets both the first board in Build and the plate with the amount in Currency, so a
    /// change moves both.
    /// </summary>
    const float Board = -22, Price = -68;
    const int Boards = 2;

    static readonly TextStyle Why = TextStyle.Key.Sized(15);

    /// <summary>The game adds the goods to the grid. More than two boards scroll.</summary>
    public static SceneObject Build(out Grid grid, float width, float height, int perBoard, float placeHeight = PlaceHeight)
    {
        grid = new Grid { PerLine = perBoard, CellWidth = width / perBoard, CellHeight = placeHeight, Pivot = new(0.5f, 1) };
        // Boards are spaced by the same placeHeight as the grid's cells, or goods and boards would
        // drift apart. At 190 they lie at -22 and -212.
        var boards = Enumerable.Range(0, Boards).Select(row => Sheet("shelf", width - 6, 34).At(0, Board - row * placeHeight));
        return Scroll(out _, width, height, sideways: false, [.. boards, new SceneObject("Goods").With(grid)]);
    }

    /// <summary>A heap. When it is larger than usual a flag stands in it, and the usual amount before the present one.</summary>
    [Template("UI/Items/Currency")]
    static SceneObject Currency()
    {
        var offer = new ItemUIShop();
        // The three labels share one position, so they can be read only one at a time. This and
        // usualObj are set before the tree below, which reads both fields as it is built.
        offer.moreObj = Sheet("more_flag", 116, 82,
            Text(out offer.times, "", TextStyle.Title.Sized(24).In(0xc4302e), width: 76, height: 26).At(2, 18),
            offer.firstPurchaseObj = Text("first_time", Why, width: 94, height: 22).At(2, -3),
            offer.bonusObj = Text("bonus_gem_title", Why, width: 94, height: 22).At(2, -3),
            offer.txtBonus = Text("bonus", Why, width: 94, height: 22).At(2, -3)).At(0, 29);
        offer.usualObj = OfferWindows.Struck(out offer.txtValueOrigin, 0xf4ead2, 0.62f).With(new Widget { Width = 46 });
        return Place(
            Text(out offer.txtName, "", TextStyle.Caption.Sized(18), width: 176, height: 24).At(0, 82),
            Beside(-8, Image(out offer.icon, "soul", 84).At(0, 30), offer.moreObj),
            Sheet("plate", 132, 32, Beside(6, offer.usualObj, Text(out offer.txtValue, "", TextStyle.Count.Sized(21)))).At(0, Board),
            PriceTags.Build(out offer.price, offer.ClickBuyItem, offer.ClickBuyItem, 150, 50).At(0, Price),
            offer.saleObj = new SceneObject("Sale",
                OfferWindows.Struck(out offer.fullPrice, 0xf4ead2, 0.6f).At(-39, Price + 2),
                Sheet("saving", 46, 46, Text(out offer.salePercent, "", TextStyle.Count.Sized(15), width: 40, height: 20)).At(-71, Price + 32)),
            offer.buyAlreadyObj = Text("tomorrow_again", TextStyle.Small.Sized(18), width: 150, height: 44).At(0, Price)).With(offer);
    }

    [Template("UI/Items/BagOffer")]
    static SceneObject BagOffer()
    {
        // The whole icon is shrunk by this factor, so sizes meant for the finished place are
        // divided by it first: 184 / 0.86 is about 214, which shrinks back to 184.
        const float small = 0.86f;
        var offer = new ItemUIShopAccessories();
        var goods = Rewards.Icon(out offer.itemView);
        goods.Scale = new(small);
        // The name has one line, as the price stands below it.
        var name = offer.itemView.txtName;
        (name.Width, name.Height, name.Size) = (184 / small, 26 / small, 19 / small);
        name.Object.At(0, -71 / small);
        return Place(
            goods.At(0, 47),
            PriceTags.Build(out offer.price, offer.OnClickBuyItem, offer.OnClickBuyItem, 138, 50).At(0, Price),
            offer.soldOutLabel = Text("sold", TextStyle.Small.Sized(20), width: 138, height: 40).At(0, Price)).With(offer);
    }

    /// <summary>
    /// The widget's size doesn't follow the grid's cells, which Build works out from its own
    /// arguments.
    /// </summary>
    static SceneObject Place(params ReadOnlySpan<SceneObject> goods) =>
        new SceneObject("Place", goods).With(new Widget { Width = 150, Height = PlaceHeight });
}
