using static Content.Kit;

namespace Content;

/// <summary>Shows what the player has received: several things on a shelf, or a single one in the light.</summary>
static class ReceivedWindow
{
    const float Width = 714, Height = 370;

    [Template("UI/ShowItems")]
    static SceneObject ShowItems() => Received();

    [Template("UI/ShowTenItems")]
    static SceneObject ShowTenItems() => Received();

    [Template("UI/ShowOneItem")]
    static SceneObject ShowOneItem() => Received();

    static SceneObject Received()
    {
        var popup = new RewardItems();
        var many = new SceneObject("Many",
            ChestCrest().At(0, Height / 2 + 24),
            Sheet("panel", Width, Height).With(new TapArea()),
            Text(out popup.descriptions, "", TextStyle.Caption.Sized(20), width: 640, height: 54).At(0, 118),
            RewardWindows.Shelf(out popup.items, out _));
        var buttons = Beside(18,
            Roll(out popup.lbSpin1, popup.OnClickSpin1).Into(out popup.btnSpin1),
            Roll(out popup.lbSpin10, popup.OnClickSpin10).Into(out popup.btnSpin10),
            BigButton("ok", "", popup.Receive, width: 256, height: 78).Into(out popup.btnClaim));
        var prize = popup.alone = new OnePrize
        {
            many = many, ribbon = Ribbon(out popup.title, width: 420), buttons = buttons,
            ribbonAt = -30, ribbonOfMany = Height / 2 - 4, buttonsAt = -270, buttonsOfMany = -Height / 2 - 60,
        };
        var body = new SceneObject("Body", many, Alone(prize), prize.ribbon, buttons)
            .With(new Panel { Width = Width, Height = Height }, new Reveal()).LedByKeys();
        var window = Closed(out var panel, body.At(0, -6));
        popup.Drive(panel);
        return window.With(popup);
    }

    /// <summary>A single thing in the light of its rarity, above its name and description.</summary>
    static SceneObject Alone(OnePrize prize)
    {
        const float size = 96, large = 1.9f;
        const int someone = 110;
        prize.sunAt = 142;
        var icon = prize.icon = new ItemGiftCode
        {
            widthMax = (int)size, heightMax = (int)size, widthMaxSkinOrHero = someone, heightMaxSkinOrHero = someone,
        };
        icon.face = Tappable(new SceneObject("Face",
            Image(out icon.sprItem, "", size),
            Image(out icon.spriteAccessory, "", 44).At(34, 34)).With(new Widget { Width = size, Height = size }), icon.OnClick);
        prize.sun = new SceneObject("Sun",
            Image("rays", 1100),
            Image("prize_sun", 352),
            Image(out icon.frame, "prize_light", 218),
            new SceneObject("Large", icon.face) { Scale = new(large) });
        return new SceneObject("Alone",
            Strip(0x0a1130, 0, 2400, 1400, 0.5f),
            prize.sun,
            Sheet("panel", 600, 180).With(new TapArea()).At(0, -118),
            Beside(12,
                Text(out icon.txtName, "", TextStyle.Reward.Sized(34)),
                Text(out icon.txtValue, "", TextStyle.Reward.Sized(34).In(0xffffff))).At(0, -104),
            Text(out prize.saying, "", TextStyle.Caption.Sized(22), width: 540, height: 54).At(0, -158)) { On = false }.With(icon, prize);
    }

    static SceneObject Roll(out Label text, Action press) =>
        Button(Text(out text, "", TextStyle.Button, width: 130, height: 44), press, Tone.Purple, 156, 78);
}
