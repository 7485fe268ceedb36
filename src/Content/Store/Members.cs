/*
 * Builds the window tier by tier: Tab makes the card, puts it among the pages and returns the
 * button that selects it. The window's cards group ties the tabs together, and each card's
 * controller collects its labels, buttons and rights. MemberTent draws the scene at the top of a
 * card. Methods here named Window, Tab, Card and Right hide those of Kit, which is why Kit's are
 * called by their full name.
 */
using static Content.Kit;

namespace Content;

/// <summary>What members have: a tent that grows with each tier, and its rights on a shelf before it.</summary>
static class Members
{
    const float Width = 960, Height = 596, Wide = 602, Left = -157, RightWidth = 98, RightHeight = 92;
    /// <summary>
    /// Lines counts the rights on a card, not rows: twelve at six to a row make two rows.
    /// </summary>
    const int Tiers = 6, Lines = 12, PerLine = 6;

    /// <summary>
    /// Read at tier - 1, so it needs a name for each of the Tiers, in their order.
    /// </summary>
    static readonly string[] Names = ["gold_member", "platium_member", "diamond_member", "luxury_member", "supreme_member", "big_boss"];

    [Template("UI/PremiumUser")]
    static SceneObject Window()
    {
        var window = new ControlUIPremiumUser { cards = new() };
        var pages = new SceneObject("Cards");
        // Tab also adds to pages and to window.crowns. ToArray runs it at once and in order, so
        // both are filled by tier before the window is put together.
        var tabs = Enumerable.Range(1, Tiers).Select(tier => Tab(window, pages, tier)).ToArray();
        return Kit.Window(window, "premium_user", Width, Height,
            Row(4, tabs).With(new TabRow(), window.cards).At(0, 219),
            pages,
            Button("spending_rewards", window.OpenSpendingRewards, width: 292, height: 54).Into(out window.thanks).At(308, -222),
            Text(out window.standing, "", TextStyle.Body.Sized(21), width: Width - 48, height: 28).At(0, -270));
    }

    static SceneObject Tab(ControlUIPremiumUser window, SceneObject pages, int tier)
    {
        var card = Card(tier);
        pages.Add(card);
        // Tier 1 starts out as the chosen tab.
        var tab = new PageTab { group = window.cards, content = card, tabName = $"{tier}", isSelect = tier == 1 };
        var crown = Image("premium", 36).At(60, 20);
        window.crowns.Add(crown);
        var button = Kit.Tab(out tab.button, Names[tier - 1], tab.OnSelectTab, 148).With(tab);
        button.Add(crown);
        return button;
    }

    static SceneObject Card(int tier)
    {
        // The price must exist already, because the picture built below is written into its field.
        var card = new UiItemPremiumUser { id = tier, lbPrice = new() };
        var shelf = Well(Wide, 192);
        // Places are counted from the middle of the shelf: right 0 stands at (-245, 45), and right
        // 11, last in the second row, at (245, -47).
        for (var i = 0; i < Lines; i++)
            shelf.Add(Right(card).At((i % PerLine - 2.5f) * RightWidth, 45 - i / PerLine * RightHeight));
        var price = Beside(6, Text("buy", TextStyle.Button), Image(out card.lbPrice.picture, "soul", 32, 32), Text(out _, "", TextStyle.Button).With(card.lbPrice));
        // Tier 1 takes trunk 0 and tier 5 takes trunk 4; tier 6 is held at 4 too.
        var trunk = Image($"trunk_{Math.Min(tier - 1, 4)}_open", 94);
        return new SceneObject($"Tier {tier}",
            MemberTent.Build(tier, Wide, 236).At(Left, 70),
            Sheet("plate", 586, 34, Text(out card.saysLabel, "", TextStyle.Caption.Sized(19), width: 560, height: 26)).At(Left, -28),
            shelf.At(Left, -154),
            card.package = Kit.Card(292, 376,
                Text("member_package", TextStyle.Heading.Sized(22), width: 260, height: 30).At(0, 162),
                Image("rays", 220).At(0, 84),
                trunk.At(0, 84),
                Rewards.Icons(out card.gridItem, 276).At(0, -36),
                Button(price, card.OnClickButton, Tone.Purple, 230, 58).Into(out card.btnBuy).At(0, -150),
                Text(out card.lbAgain, "", TextStyle.Caption.Sized(18), width: 250, height: 66).At(0, -148)).At(308, 0)).With(card);
    }

    /// <summary>One right: a picture, how much, and a word. Its word stays free of the frame that keys move, and so do those beside it.</summary>
    static SceneObject Right(UiItemPremiumUser card)
    {
        // Rights join the card's list in the order of the loop in Card, so an index in it is also
        // a place on the shelf.
        var right = new MemberRight { card = card };
        card.rights.Add(right);
        return Tappable(new SceneObject("Right",
            Image("slot_back", 62).At(0, 10),
            Image(out right.icon, "", 46, 46).At(0, 10),
            Text(out right.name, "", TextStyle.Caption.Sized(16), width: RightWidth - 12, height: 22).At(0, -34),
            Text(out right.amount, "", TextStyle.Count.Sized(20), Kit.Right).At(35, -10))
            .With(new Widget { Width = RightWidth - 12, Height = RightHeight - 12, Pivot = new(0.5f, 0.53f) }, right), right.OnClick);
    }
}
