/*
 * Builds one popup, known under three template names, with three pages lying over each other:
 * Many, Bought and Alone. Received gives each a PrizePage that notes where the shared ribbon and
 * the shared buttons belong, and only Many starts switched on. Nothing here chooses among the
 * pages; the popup gets the pieces through its fields.
 */
using static Content.Kit;

namespace Content;

/// <summary>Shows what the player has received: several things on a shelf, or a single one in the light.</summary>
static class ReceivedWindow
{
    /// <summary>
    /// The body is placed at Low, so a height measured from the window's middle has Low taken off
    /// again: 100 becomes 106 inside the body.
    /// </summary>
    const float Width = 714, Height = 370, BoughtHeight = 250, Low = -6;

    [Template("UI/ShowItems")]
    static SceneObject ShowItems() => Received();

    [Template("UI/ShowTenItems")]
    static SceneObject ShowTenItems() => Received();

    [Template("UI/ShowOneItem")]
    static SceneObject ShowOneItem() => Received();

    static SceneObject Received()
    {
        var popup = new RewardItems();
        popup.buttons = Beside(18,
            Roll(out popup.lbSpin1, out popup.price1, popup.OnClickSpin1).Into(out popup.btnSpin1),
            Roll(out popup.lbSpin10, out popup.price10, popup.OnClickSpin10).Into(out popup.btnSpin10),
            BigButton("ok", "", popup.Receive, width: 256, height: 78).Into(out popup.btnClaim));
        popup.ribbon = Ribbon(out popup.title, width: 420);
        // The panel is 370 high, so the ribbon lies at 181, just inside its upper edge, and the
        // buttons at -245, 60 below its lower one.
        popup.many = new() { ribbonAt = Height / 2 - 4, buttonsAt = -Height / 2 - 60 };
        popup.bought = new() { ribbonAt = SunRibbon - Low, buttonsAt = BelowSun(BoughtHeight) - Low };
        var many = Many(popup.many);
        // Has to follow Many, which fills in descriptions and items. Alone builds neither, so its
        // page borrows these.
        popup.one = new() { ribbonAt = -30, buttonsAt = -270, descriptions = popup.many.descriptions, items = popup.many.items };
        var body = new SceneObject("Body", many, Bought(popup.bought), Alone(popup.one, popup.alone = new()), popup.ribbon, popup.buttons)
            .With(new Panel { Width = Width, Height = Height }, new Reveal()).LedByKeys();
        (popup.descriptions, popup.items) = (popup.many.descriptions, popup.many.items);
        var window = Closed(out var panel, body.At(0, Low));
        // Comes last: Closed hands out the panel only once it has the finished body, and by then
        // the pieces are in the popup's fields.
        popup.Drive(panel);
        return window.With(popup);
    }

    static SceneObject Many(PrizePage page) => new SceneObject("Many",
        ChestCrest().At(0, Height / 2 + 24),
        Sheet("panel", Width, Height).With(new TapArea()),
        Text(out page.descriptions, "", TextStyle.Caption.Sized(20), width: 640, height: 54).At(0, 118),
        RewardWindows.Shelf(out page.items, out _)).With(page);

    /// <summary>What money has bought: the heroes who come, else a full chest, and below them all that is in it.</summary>
    static SceneObject Bought(PrizePage page)
    {
        // Reads page.ribbonAt, which the caller has to set first. The panel below hangs from that
        // height by its upper edge, as its middle lies 125 lower, half of BoughtHeight.
        page.sun = new() { from = page.ribbonAt, to = SunAt - Low };
        return new SceneObject("Bought",
            DeepDusk(),
            PrizeSuns.OfMany(page.sun, places: UtilityGame.MAX_HERO - 1),
            Sheet("panel", Width, BoughtHeight,
                Text(out page.descriptions, "", TextStyle.Caption.Sized(21), width: 670, height: 58).At(0, 61),
                Rewards.Icons(out page.items, 670).At(0, -37)).With(new TapArea()).At(0, page.ribbonAt - BoughtHeight / 2)) { On = false }.With(page);
    }

    /// <summary>A single thing in the light of its rarity, above its name and description.</summary>
    static SceneObject Alone(PrizePage page, OnePrize prize)
    {
        const float sunAt = 142;
        page.sun = new() { from = page.ribbonAt, to = sunAt };
        // One icon serves the whole page: PrizeSuns.Build fills in its pictures, and the texts
        // below its name and value.
        var icon = prize.icon = new();
        return new SceneObject("Alone",
            DeepDusk(),
            PrizeSuns.Build(page.sun, icon, tells: true),
            Sheet("panel", 600, 180).With(new TapArea()).At(0, -118),
            prize.name = Beside(12,
                Text(out icon.txtName, "", TextStyle.Reward.Sized(34)),
                Text(out icon.txtValue, "", TextStyle.Reward.Sized(34).In(0xffffff))).At(0, -104),
            Text(out prize.saying, "", TextStyle.Caption.Sized(22), width: 540, height: 54).At(0, -158)) { On = false }.With(icon, prize, page);
    }

    static SceneObject Roll(out Label text, out Label price, Action press) =>
        Button(new SceneObject("Roll",
            Text(out text, "", TextStyle.Button, width: 130, height: 30).At(0, 13),
            Text(out price, "", TextStyle.Button, width: 130, height: 30).At(0, -15)), press, width: 156, height: 78);
}
