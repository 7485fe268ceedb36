/*
 * Builds the three screens of the pumpkin feast, each found by its template path: the feast
 * itself, its wheel and its shop. Every builder first makes the controller, then lays out the
 * pieces, whose out parameters fill the controller's fields along the way. Presses go straight to
 * methods of that controller. The wheel and the shop take their price and rows from
 * Game.TrickOrTreat.
 */
using static Content.Kit;

namespace Content;

/// <summary>The first pumpkin feast, and its wheel. `open UI/FirstHalloween` in the developer console leads there.</summary>
static class TrickOrTreat
{
    static readonly Colour Pumpkin = Colour.Of(0xe07a1f), Night = Colour.Of(0x4a2f6b);

    [Template("UI/FirstHalloween")]
    static SceneObject Feast()
    {
        var feast = new ControlUIHaloweenPopup();
        return Window(feast, "pumpkins", 600, 380,
            Image("pumpkin", 150).At(-170, 40),
            Well(280, 60, Image("event_coin", 40).At(-100, 0), Text(out feast.txtPumkinCount, "", TextStyle.Number, width: 180, height: 40).At(20, 0))
                .At(110, 84),
            Cheats.Word("+1000", feast.OnClickPumkin, 90).Into(out feast.pumkinButton).At(205, 34),
            Beside(Near, Text("ends_in", TextStyle.Body), Text(out feast.txtCountdownTimeEnd, "", TextStyle.Number)).At(80, 0),
            Beside(Near,
                Button("wheel", feast.OnClickLucky, Tone.Green, 160),
                Button("shop", feast.OnClickShop, width: 140),
                Button("best_days", feast.OnClickLeaderboard, width: 160),
                Button("how", feast.OnClickHelp, width: 60)).At(0, -124));
    }

    [Template("UI/HaloweenTrickOrTreat")]
    static SceneObject Wheel()
    {
        var window = new ControlUITrickOrTreat();
        var wheel = Wheels.Build(out window.spin, out window.items, 1, size: 24);
        // Fields take turns by index: 0 is Pumpkin, 1 is Night, 2 is Pumpkin again. With an even
        // number of fields no two neighbours match, not even the last and the first.
        foreach (var (place, slot) in window.items.Index())
        {
            (slot.txtValue.Width, slot.txtValue.Height) = (96, 32);
            slot.bg.Colour = place % 2 == 0 ? Pumpkin : Night;
        }
        var turn = PriceButton(out var price, "turn_wheel", "event_coin", window.Rotate).Into(out window.btnRotate);
        price.Text = $"{Game.TrickOrTreat.Price}";
        return Window(window, "wheel", 740, 470,
            wheel.At(-160, -12),
            Text("trick_or_treat_rule", TextStyle.Body.Sized(24), width: 270, height: 170).At(206, 60),
            turn.At(206, -110));
    }

    [Template("UI/HaloweenPumkinShop")]
    static SceneObject Shop()
    {
        var shop = new ControlUIPumkinShop();
        // Tricks are not for sale, but the others keep their index in Rows: if row 1 of three is a
        // trick, the slots are 0 and 2. A place in shop.wares is therefore not a slot number.
        var slots = Enumerable.Range(0, Game.TrickOrTreat.Rows.Count).Where(static slot => Game.TrickOrTreat.Rows[slot].type != "Trick");
        return Window(shop, "shop", 860, 340,
            Beside(Near, Image("event_coin", 36), Text(out shop.pumpkins, "", TextStyle.Number)).At(0, 106),
            Row(Near, [.. slots.Select(slot => Ware(shop, slot))]).At(0, -30));
    }

    /// <summary>
    /// Adds the ware to shop.wares as well as returning its object, so call it once for each slot.
    /// The price label goes inside the button, so it is made first.
    /// </summary>
    static SceneObject Ware(ControlUIPumkinShop shop, int slot)
    {
        var ware = new PumkinWare { shop = shop, slot = slot };
        shop.wares.Add(ware);
        var price = Beside(4, Image("event_coin", 28), Text(out ware.price, "", TextStyle.Button.Sized(21)));
        return new SceneObject("Ware",
            Rewards.Icon(out ware.item).At(0, 30),
            Button(price, ware.Buy, width: 122, height: 50).Into(out ware.buttonBuy).At(0, -74))
            .With(new Widget { Width = 126, Height = 210 }, ware);
    }
}
