/*
 * Makes the pieces that boards of prizes share, and the window of the shop for their coins. A page
 * creates one BoardButtons and passes it to Turn, NewBoard and Coins, which write their buttons,
 * labels and pictures into it. They don't attach it to an object: the page does that itself.
 * Suspense and Prize hand their live part back through an out parameter instead.
 */
using static Content.Kit;

namespace Content;

/// <summary>What boards of prizes have in common.</summary>
static class BoardPage
{
    public static Sound? Heard(string name) => Assets.Get<Sound>("Sounds/Boards/" + name);

    /// <summary>Covers the screen while a draw is shown: any press ends it.</summary>
    public static SceneObject Suspense(out Suspense wait)
    {
        // The block is built switched off, so it catches no presses until it is turned on. Its
        // area also listens to Controls.Any, so that a key ends the wait as well as a tap.
        const int inFront = 60;
        var everywhere = new TapArea { Control = Controls.Any };
        wait = new();
        everywhere.Tapped.Add(wait.End);
        var block = new SceneObject("Suspense").With(
            new Widget { Depth = inFront }, new Anchor { ToScreen = true, Stretch = Vector2.One }, everywhere, new Focus(), wait);
        block.On = false;
        return block;
    }

    /// <summary>A picture of a prize with its amount. A press tells more about it.</summary>
    public static SceneObject Prize(out ItemviewEndGameBase view, float size)
    {
        // Heroes and skins may be a fifth larger than things. A size of 46 gives 46 for things and
        // 55 for heroes, as the cast cuts 55.2 down.
        var (thing, someone) = ((int)size, (int)(size * 1.2f));
        view = new ItemviewEndGameBase { widthMax = thing, heightMax = thing, widthMaxSkinOrHero = someone, heightMaxSkinOrHero = someone };
        var prize = new SceneObject("Prize",
            Image(out view.sprItem, "", size),
            Text(out view.txtValue, "", TextStyle.Count.Sized(19), Right).At(size * 0.62f, -size * 0.42f),
            Text(out view.txtName, "", TextStyle.Count));
        // The view gets its label for the name, but the label starts hidden and takes no room in
        // the look of the prize.
        view.txtName.Object.On = false;
        return prize.With(view);
    }

    /// <summary>The green button for a turn.</summary>
    public static SceneObject Turn(BoardButtons buttons, string key) =>
        Priced(out buttons.btnRotate, key, buttons.OnClickRotate, Tone.Green, TextStyle.BigButton.Sized(25), 270, 84);

    public static SceneObject NewBoard(BoardButtons buttons, string key) =>
        Priced(out buttons.btnReset, key, buttons.OnClickReset, Tone.Blue, TextStyle.Button.Sized(21), 204, 58);

    static SceneObject Priced(out ButtonGrayGacha button, string key, Action press, Tone tone, TextStyle style, float width, float height)
    {
        // The holder must exist before the next lines, which write the coin, the price and the
        // inner button into its fields.
        button = new();
        var coin = Image(out button.costSprite, "coin_gray_gacha", height * 0.52f);
        var face = Beside(6, Text(key, style), coin, Text(out button.costLabel, "", style));
        return Button(face, press, tone, width, height).Into(out button.button).With(button);
    }

    /// <summary>The player's coins, and the way to more. It stands at the upper left of the stall.</summary>
    public static SceneObject Coins(BoardButtons buttons)
    {
        // Below, the coin's picture is taken by position: it must stay the first child of what
        // Purse builds, or `coin` ends up null or wrong.
        var purse = Purse(out buttons.coins, "coin_gray_gacha", buttons.OnOpenShop, 150).At(-306, 152);
        (buttons.coin, buttons.more) = (purse.Children[0].Get<Picture>()!, purse.Below<Button>()!);
        return purse;
    }

    [Template("UI/EventGrayGachaShop")]
    static SceneObject Shop()
    {
        var window = new ControlUIEventGrayGachaShop();
        return Window(window, "wonder_coins", 560, 440,
            Text("wonder_coins_says", TextStyle.Body.Sized(21), width: 480, height: 30).At(0, 152),
            Text(out window.giverText, "", TextStyle.Small.Sized(20), Left, 300, 52).At(-240, -164),
            Button("go_there", window.GoToGiver, Tone.Green, 170, 60).Into(out window.buttonGiver).At(154, -164),
            Well(480, 216,
                Sheet("shelf", 470, 34).At(0, -18),
                Beside(82, Pack(out window.itemShop1), Pack(out window.itemShop2)).At(0, 2)).At(0, 14));
    }

    static SceneObject Pack(out ItemUIShopAccessories pack)
    {
        pack = SceneObject.Make(Assets.Get<ItemUIShopAccessories>("UI/Items/BagOffer")!);
        return pack.Object;
    }
}
