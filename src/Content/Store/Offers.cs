/*
 * Builds popups for buying goods or turns. BuyItem shows three copies of the currency template on
 * a shelf. Both turn popups go through Turns, which fills the fields they share and lets a caller
 * put further buttons before the one that buys. HowMany and Buy are open to other classes, and
 * hand back their labels and buttons through out parameters.
 */
using static Content.Kit;

namespace Content;

/// <summary>Windows that sell what the player lacks.</summary>
static class Offers
{
    const float StepSize = 68, PackWidth = 190;
    /// <summary>
    /// The places below are counted from the middle pack, so another number would need a new sum
    /// there.
    /// </summary>
    const int Packs = 3;

    [Template("UI/Popup/BuyItem")]
    static SceneObject BuyItem()
    {
        var popup = new ControlUIBuyItems();
        var packs = new SceneObject[Packs];
        for (var i = 0; i < Packs; i++)
        {
            var pack = SceneObject.Make(Assets.Get<ItemUIShop>("UI/Items/Currency")!);
            // Gives -190, 0 and 190 for the three packs, with the second in the middle.
            packs[i] = pack.Object.At((i - 1) * PackWidth, 1);
            popup.listItems.Add(pack);
        }
        return Window(popup, "too_little", 680, 470,
            Text(out popup.lbNotification, "", TextStyle.Body.Sized(26), width: 580, height: 40).At(0, 166),
            Text(out popup.where, "", TextStyle.Small.Sized(20), width: 580, height: 48).At(0, 124),
            Well(600, 218, [Sheet("shelf", 590, 26).At(0, -21), .. packs]).At(0, -18),
            Button("ok", popup.CloseWithButton, Tone.Green, 180).At(0, -176));
    }

    [Template("UI/Popup/BuyTurn")]
    static SceneObject BuyTurn() => Turns(new ControlUiBuyTurn());

    [Template("UI/Popup/BuyTurnHaveAds")]
    static SceneObject BuyTurnHaveAds()
    {
        // This popup is also a ControlUiBuyTurn, so Turns can fill its common fields; the face and
        // button for the video are added here.
        var popup = new ControlUiBuyTurnHaveAds();
        var face = Beside(8, Image("postcard", 34), Text("free", TextStyle.Button), Text(out popup.turnWatchVideo, "", TextStyle.Button));
        return Turns(popup, Button(face, popup.BuyTurnByWatchVideo, Tone.Green, 220).Into(out popup.buttonWatch));
    }

    /// <summary>
    /// With no other ways the row holds the buy button alone; otherwise they stand to its left in
    /// the order given.
    /// </summary>
    static SceneObject Turns(ControlUiBuyTurn popup, params ReadOnlySpan<SceneObject> otherWays)
    {
        var number = HowMany(out popup.numberBuy, popup.Dec, out popup.buttonDec, popup.Inc, out popup.buttonInc);
        var buy = Buy(out popup.price, popup.Buy);
        return Window(popup, "buy_turns", 520, 340,
            Text("how_many_turns", TextStyle.Body.Sized(24), width: 440, height: 34).At(0, 92),
            number.At(0, 18),
            Text(out popup.until, "", TextStyle.Small, width: 440, height: 26).At(0, -44),
            Row(Apart, [.. otherWays, buy]).At(0, -100));
    }

    /// <summary>A number with buttons to change it.</summary>
    public static SceneObject HowMany(out Label number, Action less, out Button fewer, Action more, out Button further) => Row(Apart,
        Step("−", less).Into(out fewer),
        Well(170, 84, Text(out number, "", TextStyle.Clock.Sized(48), width: 150, height: 64)),
        Step("+", more).Into(out further));

    /// <summary>
    /// The Price sits on the same object as the amount's label, while the caller gets the label
    /// itself to set.
    /// </summary>
    public static SceneObject Buy(out Label price, Action press) =>
        Button(Beside(12, Text("buy", TextStyle.Button), Text(out price, "", TextStyle.Button).With(new Price())), press, Tone.Purple, 220);

    static SceneObject Step(string sign, Action press) =>
        Button(Plain(sign, TextStyle.BigButton.Sized(44)), press, Tone.Blue, StepSize, StepSize);
}
