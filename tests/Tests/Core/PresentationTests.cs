/*
 * Checks what players see of currencies: sprite names for heaps, colours read from hex, symbols,
 * and the texts built from them. Most calls go straight to static helpers of UtilityGame, so the
 * simplest tests need no running game. Tests that read localized texts or the log start a Headless
 * game or a Player first. The texts come either from a small table put into
 * Localize.CurrentLanguageStrings or from the language that LanguageManager loads.
 */
using static Game.TypeResourcesValue;

public class PresentationTests
{
    /// <summary>
    /// Each row sits on or just past a step, and the upper bound belongs to the smaller heap:
    /// 10,000 gold is still small_gold and 10,001 is huge_gold. Gems have steps of their own, at
    /// 5,000 and 10,000. A currency without a picture, such as 16, gives an empty name.
    /// </summary>
    [Theory]
    [InlineData(0, 10_000, "small_gold")]
    [InlineData(0, 10_001, "huge_gold")]
    [InlineData(0, 100_000, "huge_gold")]
    [InlineData(0, 1_000_000, "nightmare_gold")]
    [InlineData(0, 1_000_001, "bigchest_gold")]
    [InlineData(1, 5_000, "gem_3")]
    [InlineData(1, 5_001, "gem_4")]
    [InlineData(1, 10_001, "gem_5")]
    [InlineData(16, 1, "")]
    public void Larger_amounts_show_larger_heaps(int currency, int amount, string sprite) =>
        Assert.Equal(sprite, UtilityGame.GetSpriteNameResources(currency, amount));

    /// <summary>
    /// Six digits leave alpha at 1, while eight digits carry it in the last two. Both prefixes, #
    /// and 0x, are accepted.
    /// </summary>
    [Theory]
    [InlineData("#FF8000", 1, 0.5f, 0, 1)]
    [InlineData("0x00FF0080", 0, 1, 0, 0.5f)]
    public void Colours_are_read_from_hex(string hex, float r, float g, float b, float a)
    {
        var colour = UtilityGame.HexToColor(hex);
        Assert.Equal(new Vector4(r, g, b, a), new Vector4(colour.R, colour.G, colour.B, colour.A), Near);
        // Bytes seldom hit round fractions: 0x80 is 128/255, about 0.502, so an exact comparison
        // with 0.5 would fail.
        static bool Near(Vector4 x, Vector4 y) => Vector4.Distance(x, y) < 0.005f;
    }

    [Fact]
    public void Messages_carry_pictures_amounts_and_colours()
    {
        using var game = Headless.Start();
        // sell_accessories asks for {2} on purpose, so that a text wanting more values than it is
        // given ends as "Error Content!" instead of an exception.
        Localize.CurrentLanguageStrings = new Dictionary<string, string>
        {
            ["warning_not_enough_resource"] = "You need more {0}.",
            ["gold_symbol"] = ":gold:",
            ["soul_symbol"] = ":soul:",
            ["sell_for"] = "{0} {1}",
            ["sell_accessories"] = "{0} {2}",
            ["diamond_member"] = "Diamond",
        };
        Assert.Equal("You need more :gold:.", UtilityGame.NotificationNotEnoughGold);
        Assert.Equal(":gold: 12.3K", UtilityGame.SellForGold(":gold:", 12_345));
        Assert.Equal("Error Content!", UtilityGame.SellItemAccessory("Ring"));
        Assert.Equal("[FF06D9FF]Diamond[-]", UtilityGame.GetMemberStringAndColor(TypePremiumUser.Diamond));
        Assert.Equal("None", UtilityGame.GetMemberStringAndColor(TypePremiumUser.None));

        var log = game.Listen();
        // A currency without a symbol of its own falls back to the soul symbol and warns with its
        // number. Listening starts only here, so Single() counts this lookup alone.
        Assert.Equal(":soul:", UtilityGame.GetSymbolItem((int)TypeResourcesValue.CoinNormal));
        Assert.Equal("Warning: Symbol is not exist: 5", log.Single());
    }

    /// <summary>Prices and shortages say by it what is meant.</summary>
    [Fact]
    public void Every_currency_that_is_paid_in_texts_has_its_own_symbol()
    {
        using var player = new Player();
        LanguageManager.Instance.InitLanguage();
        Assert.Equal(
            "Gold :coin:, Soul :soul:, Skip :ticket:, Stamina :stamina:, LadderPoint :ladderpoint:, EventCoin :event_coin:",
            string.Join(", ", ((TypeResourcesValue[])[Gold, Soul, Skip, Stamina, LadderPoint, EventCoin])
                .Select(static currency => $"{currency} {UtilityGame.GetSymbolItem((int)currency)}")));
    }

    [Fact]
    public void Every_currency_has_a_name_and_a_picture()
    {
        using var game = Headless.Start();
        UtilityGame.ForEachEnum<TypeResourcesValue>(currency =>
        {
            var data = UtilityGame.GetResourceData((int)currency);
            // For None one blank among the two is enough, but any other currency fails if either
            // its name or its picture is blank.
            Assert.Equal(currency == TypeResourcesValue.None, data.localizeName == "" || data.spriteName == "");
        });
        Assert.Equal("Hero3", ResourcesUtil.GetNameFromType(TypeResources.Hero, 3));
    }
}
