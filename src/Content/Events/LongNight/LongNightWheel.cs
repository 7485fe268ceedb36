/*
 * Builds the wheel page, with the lamps set in a ring around the price and the turn button. Build
 * makes the arrays for prizes and lights, then LampOf fills one index of both and Place gives the
 * spot for that index. The same index therefore means the same lamp in page.items and in
 * page.spin.ItemSpin. Both the page and its spin are attached to the finished tree.
 */
using static Content.Kit;

namespace Content;

/// <summary>Twelve lamps around the price of a turn. Only the one with the light on it is lit.</summary>
static class LongNightWheel
{
    const int InARow = 5;
    const float Across = 150, Down = 122, Lamp = 84;

    [Template("UI/EventNoel/Spin")]
    static SceneObject Build()
    {
        var page = new TabSpin
        {
            items = new ItemviewEndGameBase[WinterWheel.Slots],
            spin = new() { timeSpin = new(3, 4), roundSpin = new(3, 5), tick = BoardPage.Heard("Hop") },
            won = Wheels.Heard("Win"),
        };
        var lamps = new SceneObject("Lamps");
        // Both names refer to one array, so what LampOf writes into lights is at once known to the
        // spin.
        var lights = page.spin.ItemSpin = new ItemSpinWheel[WinterWheel.Slots];
        for (var i = 0; i < WinterWheel.Slots; i++)
        {
            var (x, y) = Place(i);
            lamps.Add(LampOf(out lights[i], out page.items[i]).At(x, y));
        }
        return new SceneObject("Spin",
            lamps,
            Beside(8, Text("wheel_you_have", TextStyle.Caption), Image("icon_socks", 32), Text(out page.txtCoin, "", TextStyle.Number)).At(0, 54),
            Button(
                Beside(8, Text("wheel_turn", TextStyle.BigButton), Image("icon_socks", 46), Text(out page.txtPrice, "", TextStyle.BigButton)),
                page.OnClickSpin, Tone.Green, 320, 76).Into(out page.btnRotate),
            Text("each_alike", TextStyle.Small, width: 480, height: 22).At(0, -54),
            BoardPage.Suspense(out page.block)).With(page, page.spin);
    }

    /// <summary>The lamps go clockwise from the upper left: five above, one at the side, five below, and one at the other side.</summary>
    static (float X, float Y) Place(int lamp)
    {
        // With five in a row side is 2, so lamp 0 stands at (-300, 122), lamp 4 at (300, 122),
        // lamp 6 at (300, -122) and lamp 10 at (-300, -122).
        const float side = (InARow - 1) / 2f;
        // The arm for lamp 5 must come before the one for the lower row, which would put it at
        // 450. The last arm takes whatever is left, so the ring has room for 2 * InARow + 2 lamps
        // and further ones would lie on lamp 11.
        return lamp switch
        {
            < InARow => ((lamp - side) * Across, Down),
            InARow => (side * Across, 0),
            <= 2 * InARow => ((2 * InARow - lamp - side) * Across, -Down),
            _ => (-side * Across, 0),
        };
    }

    static SceneObject LampOf(out ItemSpinWheel light, out ItemviewEndGameBase prize)
    {
        light = new();
        var lit = Image(out light.effect, "emblem_lamp", Lamp);
        // The handler can use prize because BoardPage.Prize sets it in the first argument, which
        // is evaluated before the second.
        return Tappable(
            new SceneObject("Lamp", Image("emblem_lamp_dark", Lamp), lit.With(light), BoardPage.Prize(out prize, 48).At(0, -6))
                .With(new Widget { Width = Lamp, Height = Lamp }),
            prize.OnClick);
    }
}
