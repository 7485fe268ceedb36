/*
 * Builds the window of the prize wheel, the window in which one of two wheels is chosen, and the
 * rules. The wheel's window holds the looks of both hosts at once, sorted into window.looks. Its
 * helpers each build one area and store the parts in the controller. The choice shows each wheel
 * small and without prizes, behind a door that can be pressed.
 */
using static Content.Kit;

namespace Content;

/// <summary>The windows of the two wheels.</summary>
static class WheelWindows
{
    /// <summary>
    /// Beside is the x of the right-hand column here, so the layout helper of the same name is
    /// written as Kit.Beside.
    /// </summary>
    const float Beside = 226, Wide = 330;

    /// <summary>
    /// The order counts twice: Door picks a host by the number of his TypeLuckyPrize, and
    /// window.looks has its lists in this order too.
    /// </summary>
    static readonly Guest[] Keepers = [LuckyWheelWeekPage.SlagRam, RoyalWheelWeekPage.MoonThief];

    [Template("UI/LuckyPrizeWheel")]
    static SceneObject Wheel()
    {
        // One list for each of the Keepers. They must exist before the calls to PrizeWheel below,
        // which add to them.
        var window = new ControlUILuckyPrizeWheel { looks = [[], []], lever = Wheels.Heard("Lever"), won = Wheels.Heard("Win") };
        // After this line and the next, each list holds three things: the host's figure, his
        // ground and his emblem.
        var keepers = PrizeWheel.Each(window.looks, Keepers, static keeper => new SceneObject(keeper.Art, Keeper(keeper)));
        var wheel = PrizeWheel.Build(out window.spin, out window.listItems, window.looks, Keepers);
        // The arguments run in order, and Purse must come before Turns: it starts the sprCoin list
        // that Turns extends. The other way round, Purse would replace the list and lose the coins
        // on the two buttons. Sparks and flash share the wheel's middle, and the rays lie at 72,
        // close to the top prize at -40 + 110 = 70. The extra reward and the luck card take the
        // same place, so they are not to be shown together.
        var stall = Stall(window, Ribbon(out window.title, width: 380),
            keepers,
            wheel.At(-186, -40),
            (window.animaSpin = PrizeWheel.Sparks()).At(-186, -40),
            Flash(out window.animationEffectReset, 560).At(-186, -40),
            window.glory = Image(out var rays, "rays", 230).At(-186, 72),
            Text(out window.lbLuckyPoint, "", TextStyle.Caption.Sized(18), Left, 110, 24).At(-400, -248),
            Top(window),
            Extra(window).At(Beside, 66),
            window.luck = Card(Wide, 112, Text("wheel_luck_says", TextStyle.Body, width: Wide - 40, height: 80)).At(Beside, 66),
            Purse(window).At(Beside, -20),
            Turns(window),
            AnyKey(window));
        // The prize shows through.
        rays.Alpha = 0.5f;
        return stall;
    }

    static SceneObject Top(ControlUILuckyPrizeWheel window) => new("Top",
        Mark("%", window.OnClickPercent).At(122, 152),
        Mark("?", window.OnClickDescriotion).At(180, 152),
        window.timeEvent = Sheet("plate", 170, 38,
            Image("icon_loading", 26).At(-64, 0),
            Text(out window.lbTimeEvent, "", TextStyle.Caption.Sized(18), width: 124, height: 24).At(14, 0)).At(306, 152));

    static SceneObject Mark(string mark, Action press) => Button(Plain(mark, TextStyle.Button), press, width: 50, height: 44);

    /// <summary>The next reward for turns, shown during the wheel's event.</summary>
    static SceneObject Extra(ControlUILuckyPrizeWheel window) => window.extra = Tappable(
        Card(Wide, 112,
            Text(out window.extraTask, "", TextStyle.Heading.Sized(21), Left, 208, 52).At(18 - Wide / 2, 20),
            Bar(out window.extraProgress, out window.extraProgressText, Fill.Gold, 208, 26).At(122 - Wide / 2, -32),
            Rewards.Small(out window.extraReward, 76).At(Wide / 2 - 54, 0)),
        window.OnClickExtra);

    /// <summary>
    /// Starts sprCoin with a single picture. Turns adds its own two afterwards.
    /// </summary>
    static SceneObject Purse(ControlUILuckyPrizeWheel window)
    {
        var coin = Image(out var picture, "coin_normal", 38);
        window.sprCoin = [picture];
        return Kit.Beside(8,
            Text("wheel_you_have", TextStyle.Caption.Sized(21)),
            coin,
            Text(out window.lbCoin, "", TextStyle.Number),
            window.addCoin = AddButton(window.OnClickBuyCoin));
    }

    /// <summary>
    /// Reads window.sprCoin, so Purse has to have run.
    /// </summary>
    static SceneObject Turns(ControlUILuckyPrizeWheel window)
    {
        var one = Kit.Beside(8,
            Text("wheel_turn", TextStyle.BigButton),
            Image(out var coin, "coin_normal", 48),
            Text(out var price, "", TextStyle.BigButton));
        var ten = Kit.Beside(6,
            Text("wheel_turn_ten", TextStyle.Button),
            Image(out var coins, "coin_normal", 32),
            Text(out window.lbMutil, "", TextStyle.Button));
        var others = Kit.Beside(10,
            Text("wheel_other_prizes", TextStyle.Button.Sized(21)),
            Text(out window.lbReset, "", TextStyle.Button.Sized(21).In(0xffd95e)));
        // A single turn costs one coin, written here once. The price of ten has its label in the
        // controller instead.
        price.Text = "1";
        // The purse's coin stays first, followed by those of the single turn and of the ten.
        window.sprCoin = [.. window.sprCoin, coin, coins];
        return new SceneObject("Turns",
            Button(one, window.DrawOne, Tone.Green, 312, 88).Into(out window.btnOne).At(Beside, -88),
            Button(ten, window.DrawTen, width: 312, height: 56).Costs().Into(out window.btnTen).At(Beside, -164),
            Button(others, window.OnClickReset, width: 312, height: 52).Into(out window.btnReset).At(Beside, -224),
            Text(out window.lbTime, "", TextStyle.Small, Right, 80, 22).At(62, -248));
    }

    /// <summary>
    /// Stretches over the whole screen and takes any control, so while it is on, any press calls
    /// Hurry. It starts switched off, or it would catch presses meant for the buttons.
    /// </summary>
    static SceneObject AnyKey(ControlUILuckyPrizeWheel window)
    {
        var everywhere = new TapArea { Control = Controls.Any };
        everywhere.Tapped.Add(window.Hurry);
        window.anyKey = new SceneObject("Any key").With(
            new Widget(), new Anchor { ToScreen = true, Stretch = Vector2.One }, everywhere, new Focus());
        window.anyKey.On = false;
        return window.anyKey;
    }

    [Template("UI/LuckyPrize")]
    static SceneObject Choice()
    {
        var window = new ControlUILuckyPrize();
        return Window(window, "wheel", 800, 500,
            Door(window, TypeLuckyPrize.Peasant, window.OnClickPeasantRraw, "lucky_wheel").Confirms().At(-192, -16),
            Door(window, TypeLuckyPrize.Royal, window.OnClickRoyalDraw, "royal_wheel").At(192, -16));
    }

    /// <summary>
    /// The number of the kind is the index into Keepers and into the window's coins, textPrizes and
    /// dots, which must all be long enough. The keys are put together from the start given:
    /// "royal_wheel" becomes "royal_wheel_name" and "royal_wheel_coins".
    /// </summary>
    static SceneObject Door(ControlUILuckyPrize window, TypeLuckyPrize kind, Action press, string keys)
    {
        var (place, keeper) = ((int)kind, Keepers[(int)kind]);
        var wheel = PrizeWheel.Empty(keeper.Host);
        // Brings the 440 units of the wheel down to about 229, which leaves room on the card for
        // the texts below it.
        wheel.Scale = new(0.52f);
        return Tappable(
            Card(368, 410,
                wheel.At(0, 58),
                Text(keys + "_name", TextStyle.Heading.Sized(26), width: 340, height: 32).At(0, -92),
                Text(keys + "_coins", TextStyle.Body.Sized(18), width: 330, height: 46).At(0, -132),
                Kit.Beside(8, Image(keeper.Thing, 36), Text(out window.coins[place], "", TextStyle.Number)).At(-104, -176),
                Kit.Beside(6,
                    Text("wheel_turn_ten", TextStyle.Caption.Sized(18)),
                    Image(keeper.Thing, 26),
                    Text(out window.textPrizes[place], "", TextStyle.Caption.Sized(18))).At(78, -176),
                Dot(out window.dots[place], on: false).At(174, 194)),
            press);
    }

    [Template("UI/DescriptionLuckyWheel")]
    static SceneObject Rules() => Window(new ControlUIDescriptionLuckyWheel(), "wheel_rules", 760, 440,
        Well(700, 320, Text("wheel_rules_text", TextStyle.Body.Sized(22), width: 650, height: 300)).At(0, -16));
}
