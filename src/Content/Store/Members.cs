using static Content.Kit;

namespace Content;

/// <summary>What members have: a card for each tier.</summary>
static class Members
{
    const float Width = 900, Column = 270;
    const int Tiers = 6, Lines = 12, PerColumn = Lines / 2;

    static readonly string[] Names = ["gold_member", "platium_member", "diamond_member", "luxury_member", "supreme_member", "big_boss"];

    [Template("UI/PremiumUser")]
    static SceneObject Window()
    {
        var window = new ControlUIPremiumUser { cards = new() };
        var pages = new SceneObject("Cards");
        var tabs = Enumerable.Range(1, Tiers).Select(tier => Tab(window.cards, pages, tier)).ToArray();
        return Kit.Window(window, "premium_user", Width, 530,
            Row(4, tabs).With(new TabRow(), window.cards).At(0, 184),
            pages.At(0, -12),
            Button("spending_rewards", window.OpenSpendingRewards, width: 260, height: 54).At(0, -222));
    }

    static SceneObject Tab(TabGroup group, SceneObject pages, int tier)
    {
        var card = Card(tier);
        pages.Add(card);
        var tab = new PageTab { group = group, content = card, tabName = $"{tier}", isSelect = tier == 1 };
        return Kit.Tab(out tab.button, Names[tier - 1], tab.OnSelectTab, 138).With(tab);
    }

    static SceneObject Card(int tier)
    {
        var card = new UiItemPremiumUser { id = tier, lbPrice = new() };
        var lines = new SceneObject[Lines];
        for (var i = 0; i < Lines; i++)
        {
            lines[i] = Text(out var line, "", TextStyle.Body.Sized(18), Left, Column - 10, 44);
            lines[i].At(-Width / 2 + 44 + i / PerColumn * Column, 92 - i % PerColumn * 46);
            card.listDescriptions.Add(line);
        }
        var price = Beside(6,
            Text("buy", TextStyle.Button),
            Image("soul", 32),
            Text(out _, "", TextStyle.Button).With(card.lbPrice));
        return new SceneObject($"Tier {tier}",
        [
            Text(out card.conditionLabel, "", TextStyle.Heading.Sized(21), width: 540, height: 30).At(-150, 142),
            Well(2 * Column + 20, 290).At(-Width / 2 + 34 + Column, -24),
            .. lines,
            card.package = Kit.Card(266, 322,
                Text("member_package", TextStyle.Heading.Sized(21), width: 240, height: 30).At(0, 134),
                Rewards.Icons(out card.gridItem, 254).At(0, 30),
                Button(price, card.OnClickButton, Tone.Purple, 214, 60).Into(out card.btnBuy).At(0, -114),
                Text(out card.lbAgain, "", TextStyle.Small.Sized(18), width: 230, height: 54).At(0, -114)).At(288, -8),
        ]).With(card);
    }
}
