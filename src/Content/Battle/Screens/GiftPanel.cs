/*
 * Builds the gift window served under the template UI/GamePlay/Bonus. It holds two pages in the
 * same place: the offer, with its rows of things and chances, and the gift once it is claimed.
 * Bonus creates the ControlUIBonus first, because the helpers and buttons below write their
 * labels, rows and handlers into it.
 */
using static Content.Kit;

namespace Content;

/// <summary>The gift that a video may bring after a battle: a few things with their chances.</summary>
static class GiftPanel
{
    const int Most = 3;
    const float Size = 116;

    [Template("UI/GamePlay/Bonus")]
    static SceneObject Bonus()
    {
        var gift = new ControlUIBonus();
        var others = Beside(Near, Text("others", TextStyle.Button), Text(out gift.resetTime, "", TextStyle.Button));
        var watch = Beside(Near, Image("postcard", 44), Text("watch_ads", TextStyle.Button));
        gift.showGift = new SceneObject("Offer",
            Text(out gift.invitation, "", TextStyle.Body.Sized(24), width: 560, height: 60).At(0, 116),
            Beside(Apart, [.. Enumerable.Range(0, Most).Select(_ => Row(gift))]).At(0, 6),
            Beside(Apart,
                Button(others, gift.OnClickResetGift, width: 190).Into(out gift.resetButton),
                Button(watch, gift.OnClickWatchVideo, Tone.Green, 300)).At(0, -138));
        gift.claimGift = new SceneObject("Gift",
            Text("gift_is_yours", TextStyle.Body.Sized(24), width: 560, height: 40).At(0, 116),
            Image("rays", 260).At(0, 6),
            Thing(gift.itemClaim = new()).At(0, 6),
            Button("ok", gift.Close, Tone.Green, 200).Into(out gift.okButton).At(0, -138));
        // Both pages are children of one window and overlap, so only the offer is on at first.
        gift.claimGift.On = false;
        return Window(gift, "battle_gift", 680, 420, gift.showGift, gift.claimGift);
    }

    /// <summary>
    /// Besides returning the piece, this adds its row to gift.listRow, so the list runs in the
    /// order of the things on screen, from the left.
    /// </summary>
    static SceneObject Row(ControlUIBonus gift)
    {
        var row = new GiftAdsRow { orObject = Text("or", TextStyle.Small.Sized(22)) };
        var thing = Thing(row.reward = new());
        // This lies at -76, which is 18 below the slot's lower edge at -58.
        thing.Add(Text(out row.chance, "", TextStyle.Small.Sized(20), width: Size, height: 26).At(0, -Size / 2 - 18));
        gift.listRow.Add(row);
        return Beside(Apart, row.orObject, thing).With(row);
    }

    static SceneObject Thing(ItemviewEndGameBase thing)
    {
        (thing.widthMax, thing.heightMax) = (76, 76);
        // The label fills txtName but stays hidden: these slots show only a picture and an amount.
        var name = Text(out thing.txtName, "", TextStyle.Small);
        name.On = false;
        return Sheet("slot_back", Size, Size,
            Image(out thing.sprItem, "", 76).At(0, 10),
            Text(out thing.txtValue, "", TextStyle.Reward.Sized(24), width: Size - 8, height: 30).At(0, 20 - Size / 2),
            name).With(thing);
    }
}
