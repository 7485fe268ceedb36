using static Content.Kit;

namespace Content;

/// <summary>Boards with goods on them, and a price below each.</summary>
static class Shelves
{
    public const float PlaceHeight = 194;

    const float Board = -22, Price = -68;
    const int Boards = 2;

    /// <summary>The game adds the goods to the grid. More than two boards scroll.</summary>
    public static SceneObject Build(out Grid grid, float width, float height, int perBoard, float placeHeight = PlaceHeight)
    {
        grid = new Grid { PerLine = perBoard, CellWidth = width / perBoard, CellHeight = placeHeight, Pivot = new(0.5f, 1) };
        var boards = Enumerable.Range(0, Boards).Select(row => Sheet("shelf", width - 6, 34).At(0, Board - row * placeHeight));
        return Scroll(out _, width, height, sideways: false, [.. boards, new SceneObject("Goods").With(grid)]);
    }

    [Template("UI/Items/Currency")]
    static SceneObject Currency()
    {
        var offer = new ItemUIShop();
        return Place(
            Text(out offer.txtName, "", TextStyle.Caption.Sized(17), width: 166, height: 24).At(0, 84),
            Image(out offer.icon, "soul", 84).At(0, 32),
            offer.moreObj = new SceneObject("More",
                Text(out offer.times, "", TextStyle.Reward.Sized(30), width: 62, height: 36).At(0, 16),
                offer.firstPurchaseObj = Text("first_time", TextStyle.Count.Sized(14), width: 58, height: 34).At(0, -18),
                offer.bonusObj = Text("bonus_gem_title", TextStyle.Count.Sized(14), width: 58, height: 34).At(0, -18),
                OfferWindows.Struck(out offer.txtValueOrigin, 0xf4ead2, 0.6f).At(-116, -18)).At(60, 34),
            Sheet("plate", 92, 30, Text(out offer.txtValue, "", TextStyle.Count.Sized(20), width: 80, height: 26)).At(0, Board),
            PriceTags.Build(out offer.price, offer.ClickBuyItem, offer.ClickBuyItem, 146, 52).At(0, Price),
            offer.saleObj = new SceneObject("Sale",
                Sheet("saving", 56, 56, Text(out offer.salePercent, "", TextStyle.Count.Sized(17), width: 48, height: 24)).At(-60, 48),
                OfferWindows.Struck(out offer.fullPrice, 0xf4ead2, 0.6f).At(-39, Price + 3)),
            offer.buyAlreadyObj = Text("tomorrow_again", TextStyle.Small.Sized(18), width: 150, height: 44).At(0, Price)).With(offer);
    }

    [Template("UI/Items/BagOffer")]
    static SceneObject BagOffer()
    {
        const float small = 0.86f;
        var offer = new ItemUIShopAccessories();
        var goods = Rewards.Icon(out offer.itemView);
        goods.Scale = new(small);
        // The name has one line, as the price stands below it.
        var name = offer.itemView.txtName;
        (name.Width, name.Height, name.Size) = (152 / small, 20 / small, name.Size / small);
        name.Object.At(0, -68 / small);
        return Place(
            goods.At(0, 47),
            PriceTags.Build(out offer.price, offer.OnClickBuyItem, offer.OnClickBuyItem, 138, 50).At(0, Price),
            offer.soldOutLabel = Text("sold", TextStyle.Small.Sized(20), width: 138, height: 40).At(0, Price)).With(offer);
    }

    static SceneObject Place(params ReadOnlySpan<SceneObject> goods) =>
        new SceneObject("Place", goods).With(new Widget { Width = 150, Height = PlaceHeight });
}
