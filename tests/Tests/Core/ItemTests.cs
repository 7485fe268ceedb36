/// <summary>
/// Checks how colon-separated texts become items, ranges, gifts and rates, and how these are then
/// drawn, sorted and summed. The tests build objects straight from a text and compare strings or
/// fields, so the written form and the parsed values are checked together. Where a test grows a
/// range, draws at random or reads the log, it starts a headless game first and holds it until the
/// test ends.
/// </summary>
public class ItemTests
{
    [Theory]
    [InlineData("Resources:Gold:500", "Resources_0_500")]
    [InlineData("Resources:0:500", "Resources_0_500")]
    [InlineData("Materials:3:2:unread", "Materials_3_2")]
    [InlineData("4:17:1", "Accessory_17_1")]
    public void Items_are_read_from_texts(string text, string expected)
    {
        var item = new Item(text);
        // The zero says that a copy made from an item ranks as equal to it. The string shows that
        // a name and its number meet in one form: Gold and 0 both give Resources_0.
        Assert.Equal((expected, 0), (item.ToString(), item.CompareTo(new Item(item))));
    }

    [Theory]
    [InlineData("Materials:Gold:5")]
    [InlineData("Resources:Gold")]
    [InlineData("Nonsense:0:5")]
    [InlineData("Resources:Gold:many")]
    public void What_is_no_item_is_refused(string text) =>
        Assert.True(Record.Exception(() => new Item(text)) is FormatException or ArgumentException);

    [Fact]
    public void Ranges_take_currency_names_for_every_kind_and_grow()
    {
        using var game = Headless.Start();
        var range = new ItemRange("Materials:Gold:5:2");
        // The last number is the growth per step: 5 + 0 * 2 = 5 and 5 + 3 * 2 = 11.
        Assert.Equal("Materials_0_5 Materials_0_11", $"{range.GetValueGrowUp(0)} {range.GetValueGrowUp(3)}");
        // 5 + int.MaxValue * 2 does not fit an int, so the value must stop at the top instead of
        // wrapping round.
        Assert.Equal(int.MaxValue, range.GetValueGrowUp(int.MaxValue).value);
        Assert.Equal(5, new ItemRange("Materials:1:5:5").GetValueRange().value);
        Assert.Equal(0, new ItemRangeAndRate("Materials:1:5", "0.25", "").itemRange.valueRange.secondValue);
        Assert.Equal(0.5f, new ItemRate("Resources:Gold:1:0.5").rate);
    }

    [Fact]
    public void A_gift_is_drawn_between_two_growing_ends()
    {
        using var game = Headless.Start();
        var gift = new ResourcesRewardGift("Resources:Gold:10~2:20~4");
        var drawn = Enumerable.Range(0, 500).Select(_ => gift.GetRandomValue(3)).ToHashSet();
        // At step 3 the ends are 10 + 3 * 2 = 16 and 20 + 3 * 4 = 32. The upper end is left out,
        // which gives 16 to 31; with 500 draws over 16 values a gap is next to impossible.
        Assert.Equal(Enumerable.Range(16, 16), drawn.Order());
        Assert.Equal((TypeResourcesValue.Gold, 10), ((TypeResourcesValue)gift.id, gift.minValue.firstValue));

        var log = game.Listen();
        gift = new ResourcesRewardGift("Materials:7:1~2:?");
        // The unreadable upper end becomes 0 and costs one log line, while the id and the lower
        // end are kept.
        Assert.Equal((7, 2, 0), (gift.id, gift.minValue.secondValue, gift.maxValue.firstValue));
        Assert.Single(log);
    }

    [Fact]
    public void Currencies_come_first_in_sorted_rewards()
    {
        List<Item> items = [new("Hero:1:1"), new("None:0:0"), new("Resources:Soul:5"), new("Resources:Gold:9"), new("Resources:Gold:2")];
        items.Sort();
        // Resources go before None and Hero; among themselves they are ordered by id and then by
        // value, so 2 stands before 9.
        Assert.Equal("Resources_0_2 Resources_0_9 Resources_1_5 None_0_0 Hero_1_1", string.Join(' ', items));
    }

    [Theory]
    [InlineData("Resources:Gold:100 Resources:Skip:2 Resources:Gold:50", "Resources_0_150 Resources_2_2")]
    [InlineData("Materials:7:3 Resources:Gold:10 Materials:7:2", "Materials_7_5 Resources_0_10")]
    [InlineData("Cards:1:1 Resources:Gold:1 Cards:2:1 Cards:1:1", "Cards_1_2 Cards_2_1 Resources_0_1")]
    public void A_bundle_sums_up_equal_items(string items, string expected)
    {
        var group = new ItemGroup { allItem = [.. items.Split(' ').Select(text => new Item(text))] };
        // Sums follow the order in which the types first appear, not the sorted order: in the last
        // case the second card moves up beside the first, ahead of the gold between them.
        Assert.Equal(expected, string.Join(' ', group.GetItemStackValue()));
    }

    [Fact]
    public void Rates_are_drawn_by_rising_thresholds()
    {
        using var game = Headless.Start();
        List<RateItem> rates = [new("3:100"), new("1:10"), new(2, 30)];
        // The numbers are running thresholds out of 100: up to 10 gives id 1, up to 30 id 2, the
        // rest id 3. Of 4000 draws that is about 400, 800 and 2800, and the bounds below leave
        // room for chance.
        var drawn = Enumerable.Range(0, 4000).CountBy(_ => UtilityGame.GetRateId(rates)).ToDictionary();
        // Drawing has put the caller's own list in rising order, though it was handed over as 3,
        // 1, 2.
        Assert.Equal([1, 2, 3], rates.Select(item => item.idItem));
        Assert.InRange(drawn[1], 300, 500);
        Assert.InRange(drawn[2], 680, 920);
        Assert.InRange(drawn[3], 2600, 3000);
        Assert.Equal(0, UtilityGame.GetRateId([]));
    }
}
