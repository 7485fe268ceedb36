/*
 * Builds the shop page and, as a template of its own, the piece of goods that fits one place on
 * its boards. Both rely on PlaceWidth and PlaceHeight: six places fill the page's width of 790,
 * and two boards of 182 fill 364 of its 366.
 */
using static Content.Kit;

namespace Content;

/// <summary>Two boards with the goods of the stall. More than fit would scroll.</summary>
static class LongNightShop
{
    const int PerBoard = 6;
    const float PlaceWidth = LongNightWindow.Width / PerBoard, PlaceHeight = 182;

    [Template("UI/EventNoel/Shop")]
    static SceneObject Build()
    {
        var page = new TabShopEvent();
        return new SceneObject("Shop",
            Shelves.Build(out page.grid, LongNightWindow.Width, LongNightWindow.Height, PerBoard, PlaceHeight)).With(page);
    }

    [Template("UI/Items/EventGoods")]
    static SceneObject Goods()
    {
        const float size = 0.68f;
        var goods = new ItemUIShopEvent();
        var item = Rewards.Smaller(goods.item = new(), size);
        // The name sits inside an item scaled by 0.68, so its measures are divided by that size to
        // come out as written: 16 / 0.68 is about 23.5, which is drawn as 16.
        var name = goods.item.txtName;
        (name.Size, name.Width, name.Height, name.Align) = (16 / size, (PlaceWidth - 4) / size, 36 / size, new(0.5f, 0.5f));
        name.Object.At(0, 51 / size);
        // The tick lies on the same spot as the price button.
        return new SceneObject("Goods",
            item.At(0, 22),
            Text(out goods.txtBuyCount, "", TextStyle.Count.Sized(16), width: 90, height: 20).At(0, -22),
            Button(Beside(4, Image("icon_socks", 28), Text(out goods.txtPrice, "", TextStyle.Button.Sized(20))), goods.OnClickBuyItem, width: 112, height: 42)
                .Into(out goods.buyButton).At(0, -59),
            goods.tickObj = Image("tick", 40).At(0, -59)).With(new Widget { Width = PlaceWidth, Height = PlaceHeight }, goods);
    }
}
