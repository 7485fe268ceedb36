/// <summary>
/// Covers the conversions between values and text in UtilityGame: short amounts, formats,
/// durations, dates, versions, ranges, names and stage numbers. Each test feeds a helper and
/// compares the exact result, with bad input beside the good to show whether the helper throws,
/// falls back or logs. A Headless game is started only where the test needs the clock or the log.
/// </summary>
public class TextTests
{
    /// <summary>
    /// Digits are cut, not rounded: 12,399 gives 12.3K, and 999,999 stays at 999.9K instead of
    /// turning into 1000K. Shortening begins at 10,000, and negative amounts are written in full.
    /// The boxed type picks the overload, and the last arm unboxes, so a new row must be an int, a
    /// float or a double.
    /// </summary>
    [Theory]
    [InlineData(-50_000, "-50000")]
    [InlineData(9_999, "9999")]
    [InlineData(10_000, "10K")]
    [InlineData(12_399, "12.3K")]
    [InlineData(999_999, "999.9K")]
    [InlineData(1_000_000, "1M")]
    [InlineData(1_250_000, "1.2M")]
    [InlineData(int.MaxValue, "2.1B")]
    [InlineData(3.4e12, "3.4T")]
    [InlineData(0.1f, "0.1")]
    public void Amounts_are_cut_short(object amount, string expected) =>
        Assert.Equal(expected, amount switch
        {
            int whole => UtilityGame.ConvertKMT(whole),
            float real => UtilityGame.ConvertKMT(real),
            _ => UtilityGame.ConvertKMT((double)amount),
        });

    [Fact]
    public void A_text_that_does_not_fit_its_values_says_so()
    {
        Assert.Equal("7 and 08", UtilityGame.Format("{0} and {1:D2}", 7, 8));
        // Doubled braces are escapes, so this text needs no values at all.
        Assert.Equal("{}", UtilityGame.Format("{{}}"));
        // A missing value, a broken placeholder and a null text all end in the same message, so
        // callers need not catch anything.
        foreach (var text in new[] { "{0} and {1}", "{", null })
            Assert.Equal("Error Content!", UtilityGame.Format(text, 1));
    }

    [Fact]
    public void Durations_and_dates_have_fixed_forms()
    {
        using var game = Headless.Start();
        // Days are folded into the hours: one day and two hours make 26.
        Assert.Equal("26:03:04", UtilityGame.TimeSpanToString(new(1, 2, 3, 4)));
        Assert.Equal("01:02:05", UtilityGame.ConvertIntTimeToString(3_725));
        // 90,000 seconds are 25 hours, of which this form shows only what is left after the whole
        // day.
        Assert.Equal("01:00:00", UtilityGame.ConvertIntTimeToString(90_000));
        Assert.Equal(125, UtilityGame.ConvertSecond(2, 5));
        // Minutes are in X and seconds in Y, the reverse of the line above.
        Assert.Equal(new Vector2(2, 5), UtilityGame.ConvertTime(125));

        var eve = UtilityGame.ConvertStringTime("20181224235959");
        Assert.Equal(new DateTime(2018, 12, 24, 23, 59, 59), eve);
        Assert.Equal("20181224235959", UtilityGame.ConvertTimeToString(eve));
        // Only the date is kept of this form; the time of day is dropped.
        Assert.Equal(eve.Date, UtilityGame.GetTimeFromString("Mon, 24 Dec 2018 23:59:59 GMT"));
        // Text that is no date gives the present local time rather than an exception, unlike
        // ConvertStringTime below.
        Assert.Equal(Clock.Local, UtilityGame.GetTimeFromString("no date at all"));
        // One digit short, fourteen characters that are not all digits, and nothing at all: each
        // is refused.
        foreach (var text in new[] { "2018122423595", "2018-12-24 23:", "" })
            Assert.Throws<FormatException>(() => UtilityGame.ConvertStringTime(text));
    }

    [Fact]
    public void Versions_become_numbers()
    {
        // Two digits are kept for each of the last two parts: 1 * 10000 + 12 * 100 + 3 = 11203.
        // All three parts are required.
        Assert.Equal(11203, UtilityGame.ConvertVersionToNumber("1.12.3"));
        Assert.Throws<FormatException>(() => UtilityGame.ConvertVersionToNumber("1.12"));
    }

    /// <summary>
    /// With one number or three, the first serves as both ends, so 3~7~9 gives 3 to 3. Spaces
    /// around the field do no harm.
    /// </summary>
    [Theory]
    [InlineData(" 3~7 ", 3, 7)]
    [InlineData("3~7~9", 3, 3)]
    [InlineData("2.5", 2.5f, 2.5f)]
    public void Ranges_need_exactly_two_numbers(string field, float low, float high) =>
        Assert.Equal(new Vector2(low, high), UtilityGame.ReadValRandom(field));

    [Fact]
    public void Pairs_of_numbers_forgive_a_missing_second_one()
    {
        using var game = Headless.Start();
        var log = game.Listen();
        Assert.Equal(new Vector2(2.5f, 0), UtilityGame.ReadValVector2("2.5", '~'));
        Assert.Equal(new Vector2Int(4, -1), UtilityGame.ReadVector2Int(" 4;-1 ", ';'));
        Assert.Empty(log);
        // The whole-number reader is stricter than the one above: a missing second number gives
        // 0,0 and one line in the log, where ReadValVector2 keeps the first and stays quiet.
        Assert.Equal("0,0", UtilityGame.ReadVector2Int("4", '~').ToString());
        Assert.Single(log);
    }

    /// <summary>
    /// The third row has exactly 15 characters and the fourth 16. "Rivoru" would pass without its
    /// line break, a case that a pattern ending in $ lets through.
    /// </summary>
    [Theory]
    [InlineData("abc", false)]
    [InlineData("Ab_1", true)]
    [InlineData("O'Neil [x](y)-.", true)]
    [InlineData("sixteen letters.", false)]
    [InlineData("Rivoru\n", false)]
    [InlineData("Kiếm", false)]
    [InlineData("a{b}", false)]
    public void Player_names_are_4_to_15_plain_characters(string name, bool valid) =>
        Assert.Equal(valid, UtilityGame.IsNameValid(name));

    [Fact]
    public void Stages_have_one_number()
    {
        Assert.Equal(10101, UtilityGame.GetStageId(TypeLevelMap.Normal, 0, 0));
        // Map and stage count from 0 in code and from 1 in the number: difficulty 1, map 1 + 1 and
        // stage 4 + 1 give 1 02 05.
        Assert.Equal(10205, UtilityGame.GetStageId(TypeLevelMap.Normal, 1, 4));
        Assert.Equal(50615, UtilityGame.GetStageId(TypeLevelMap.Hell, 5, 14));
        // The leading 3 belongs to no campaign difficulty and is read as Normal, while map and
        // stage are still taken from the other digits.
        UtilityGame.ParseStageId(30205, out var difficulty, out var map, out var stage);
        Assert.Equal((TypeLevelMap.Normal, 1, 4), (difficulty, map, stage));
    }

    [Theory]
    [InlineData(TypeLevelMap.None, 1, TypeLevelMap.Normal)]
    [InlineData(TypeLevelMap.Easy, 1, TypeLevelMap.Normal)]
    [InlineData(TypeLevelMap.Normal, 1, TypeLevelMap.Normal)]
    [InlineData(TypeLevelMap.Hard, 2, TypeLevelMap.Hard)]
    [InlineData(TypeLevelMap.Hell, 5, TypeLevelMap.Hell)]
    [InlineData((TypeLevelMap)7, 1, TypeLevelMap.Normal)]
    public void Difficulties_outside_the_campaign_count_as_normal(TypeLevelMap difficulty, int row, TypeLevelMap counted) =>
        Assert.Equal((row, counted), (UtilityGame.GetTypeMapId(difficulty), UtilityGame.GetTypeLevelMap((int)difficulty)));
}
