/*
 * Builds three gift windows as templates, each around its own control, whose fields are filled
 * through out parameters while the pieces are made. The online and newcomer windows take their
 * pair of buttons from TakeOrLeave, which the daily gifts use too; the window for coming back has
 * a single button. Texts left empty here are for the control to fill.
 */
using static Content.Kit;

namespace Content;

/// <summary>Gifts for newcomers, for staying, and for coming back.</summary>
static class GiftWindows
{
    const int Online = 6, Stars = 7;
    const float ButtonWidth = 256, ButtonHeight = 78;

    [Template("UI/OnlineGift")]
    static SceneObject OnlineGift()
    {
        const float apart = 108;
        var window = new ControlUIOnlineGift();
        // Dividing by 2f keeps the half: with 6 gifts the middle is 2.5, so they stand from -270
        // to 270. Whole division would push the row half a step to the right.
        var gifts = Enumerable.Range(0, Online).Select(i => Bundle(window).At((i - (Online - 1) / 2f) * apart, 8)).ToArray();
        return Feast(window, 0, ChestCrest(), Ribbon("online_gift_title", 390), TakeOrLeave(
                window.Claim, window.Close, out window.btnClaim, out window.btnClose),
        [
            Text("online_gift_says", TextStyle.Caption.Sized(20), width: 620, height: 28).At(0, 112),
            .. gifts,
            Card(640, 60, Text(out window.txtTime, "", TextStyle.Body.Sized(22), width: 600, height: 34)).At(0, -132),
        ]);
    }

    /// <summary>
    /// Makes one gift and adds it to allListItem. The caller counts upwards, so the list runs from
    /// left to right.
    /// </summary>
    static SceneObject Bundle(ControlUIOnlineGift window)
    {
        var gift = new ItemOnlineGift { tick = Image("tick", 58), today = Sheet("slot_chosen", SlotSize + 14, SlotSize + 14) };
        var icon = Rewards.Icon(gift);
        Rewards.LowerName(gift);
        gift.face.Add(gift.today);
        gift.face.Add(gift.tick);
        window.allListItem.Add(gift);
        return icon;
    }

    [Template("UI/NewPlayerGift")]
    static SceneObject NewPlayerGift()
    {
        // The stars are made once and kept in the control; Beside below places these same pieces,
        // so a change to window.stars is seen on the card.
        var window = new ControlUINewPlayerGift { stars = [.. Enumerable.Range(0, Stars).Select(_ => Image("star_full", 24))] };
        return Feast(window, 0, ChestCrest(), Ribbon("play_gift_title", 390), TakeOrLeave(
                window.Claim, window.Close, out window.buttonClaim, out window.btnClose),
            Card(640, 136,
                Image("rays", 150).At(-250, 0),
                Image(out window.iconAccessorySpecial, "treasure_61", 96).At(-250, 0),
                Text(out window.nameItemSpecial, "", TextStyle.Heading.Sized(21), Left, 240, 30).At(-170, 48),
                Beside(2, window.stars).At(170, 48),
                Text(out window.descriptionsItem, "", TextStyle.Body.Sized(18), Left, 470, 26).At(-170, 22),
                Text(out window.statItem, "", TextStyle.Gain.Sized(17), Left, 470, 44).At(-170, -11),
                Text(out window.txtFragments, "", TextStyle.Caption.Sized(18), Left, 470, 24).At(-170, -46)).At(0, 68),
            Rewards.Icons(out window.items, 640).At(0, -74),
            Text(out window.labelTime, "", TextStyle.Body.Sized(20), width: 600, height: 28).At(0, -164));
    }

    [Template("UI/GiftRetention")]
    static SceneObject GiftRetention()
    {
        var window = new ControlUIGiftRetention();
        // Nothing is chosen between here, so the button isn't kept in the control.
        return Feast(window, 0, ChestCrest(), Ribbon("back_title", 390),
            BigButton("take_it", "", window.OnClickReceiveAll, width: ButtonWidth, height: ButtonHeight),
            Text("back_says", TextStyle.Body.Sized(22), width: 620, height: 34).At(0, 100),
            Rewards.Icons(out window.items, 640).At(0, -20));
    }

    /// <summary>Two buttons in one place, of which one is shown.</summary>
    public static SceneObject TakeOrLeave(Action take, Action leave, out Button claim, out Button close)
    {
        // Both buttons have the same size and place, and only the one for taking starts on.
        // Whoever shows the other must hide this one, or they lie on top of each other.
        var away = BigButton("ok", "", leave, width: ButtonWidth, height: ButtonHeight).Into(out close);
        away.On = false;
        return new("Buttons", BigButton("take_it", "", take, width: ButtonWidth, height: ButtonHeight).Into(out claim), away);
    }
}
