/*
 * Fills a stall with copies of the bag's offer template, adapts their names to narrower places,
 * and lists them in the controller's allViewOfshop. Two buttons for new goods, one free and one
 * with a price, share a place and a handler, so just one of them may be on at a time.
 */
using static Content.Kit;

namespace Content;

/// <summary>Ten offers under a dark awning, and the way to ten others.</summary>
static class NightShop
{
    const float Width = 796, Foot = -236;

    static readonly StallKeeper MoonThief = new("moon_thief", 0.95f, "emblem_moon", 0x6b4fa8, 0xd8c9ff, "monster_15", "night_keeper_says");

    [Template("UI/BlackMarket")]
    static SceneObject Window()
    {
        var market = new ControlUIBlackMarket();
        // Half of the places go in a line, which is why the height is that of two places and a gap
        // of 12.
        var shelves = Shelves.Build(out var places, Width, 2 * Shelves.PlaceHeight + 12, Shelf.Places / 2);
        for (var i = 0; i < Shelf.Places; i++)
        {
            // Each copy is made under the shelves' object, and changes to its name below touch
            // this copy's label.
            var offer = SceneObject.Make(Assets.Get<ItemUIShopAccessories>("UI/Items/BagOffer")!, places.Object);
            // Five names on a board, where the shop has four: they are smaller, and long ones take two lines.
            var name = offer.itemView.txtName;
            (name.Width, name.Height, name.Size) = (name.Width * 0.8f, name.Height * 1.5f, name.Size * 0.86f);
            name.Align = new(0.5f, 0.5f);
            name.Object.Place += new Vector3(0, 3, 0);
            offer.Object.With(new AnimationSlotController { face = offer.Object, isCalled = true });
            market.allViewOfshop.Add(offer);
        }
        // Made before the paid button's face, which writes its picture into this price and then
        // carries it on the label.
        market.labelPriceRefresh = new Price();
        var free = Beside(12, Text("new_goods", TextStyle.Button), Text("free", TextStyle.Button.In(0xffd95e)));
        var paid = Beside(6,
            Text("new_goods", TextStyle.Button),
            Image(out market.labelPriceRefresh.picture, "soul", 32, 32),
            Text(out _, "", TextStyle.Button).With(market.labelPriceRefresh));
        var window = Stall(market, MoonThief, Ribbon("night_shop"),
            shelves.At(0, -2),
            Text(out market.timeRemaining, "", TextStyle.Small, Left, 250, 28).At(-386, Foot),
            Text(out market.timesResetOnday, "", TextStyle.Small, Kit.Right, 250, 28).At(386, Foot),
            Button(free, market.RequestReset, width: 250, height: 56).Into(out market.buttonFree).At(0, Foot),
            Button(paid, market.RequestReset, Tone.Purple, 250, 56).Into(out market.buttonRestShop).At(0, Foot));
        // The free button is the one that shows at first. This has to follow the stall, whose
        // building fills the field.
        market.buttonRestShop.Object.On = false;
        return window;
    }
}
