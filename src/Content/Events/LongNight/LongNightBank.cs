/*
 * Builds the bank page: a row of four band cards, and under it a card with three texts and the
 * claim button. Build makes the TabBank first, because Band and the text helpers write their views
 * into its fields through out parameters. Band makes one card and the view that belongs to it. The
 * page is attached to the tree last, when its fields are filled.
 */
using static Content.Kit;

namespace Content;

/// <summary>The bands of the bank, and below them what it pays now.</summary>
static class LongNightBank
{
    const int Bands = 4;
    const float Width = 186, Height = 200, Gap = 8;

    [Template("UI/EventNoel/Bank")]
    static SceneObject Build()
    {
        var page = new TabBank { listBankView = new BankElementView[Bands] };
        // ToArray runs Band at once, and once per place. The array listBankView must exist by
        // then, and a query run a second time would leave views in it that belong to no shown
        // card.
        var bands = Enumerable.Range(0, Bands).Select(place => Band(out page.listBankView[place], place)).ToArray();
        return new SceneObject("Bank",
            GrowingRow(out page.gridBank, out _, Bands * (Width + Gap) + Gap, Height + 24, Width + Gap, bands).At(0, 70),
            Card(770, 128,
                Text(out page.moneySpendLabel, "", TextStyle.Body.Sized(21), Left, 440, 28).At(-360, 36),
                Text(out page.totalRewarded, "", TextStyle.Body.Sized(21), Left, 440, 28).At(-360, 0),
                Text(out page.rewardValue, "", TextStyle.Body.Sized(21), Left, 440, 28).At(-360, -36),
                BigButton("take_it", "", page.ClaimButton, width: 236, height: 84).Into(out page.buttonClaim).At(250, 0)).At(0, -108)).With(page);
    }

    /// <summary>
    /// The number of coins is Bands - place, so place 0 shows four and place 3 shows one.
    /// </summary>
    static SceneObject Band(out BankElementView band, int place)
    {
        const float coin = 50;
        band = new BankElementView();
        band.outerGlow = Sheet("slot_chosen", Width + 6, Height + 6);
        // The better the rate of a band, the more coins are shown.
        var coins = Enumerable.Range(0, Bands - place).Select(_ => Image("icon_socks", coin)).ToArray();
        return Card(Width, Height,
            band.outerGlow,
            Text(out band.titleText, "", TextStyle.Caption.Sized(22), width: Width - 16, height: 30).At(0, 76),
            Row(-12, coins).At(0, 26),
            Text(out band.descriptionsText, "", TextStyle.Small, width: Width - 20, height: 44).At(0, -30),
            Text(out band.rewardAmount, "", TextStyle.Number, width: Width - 20, height: 30).At(0, -74)).With(band);
    }
}
