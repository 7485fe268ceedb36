/*
 * Checks that numbers and dates take their signs and order from the language in use. Putting a
 * language's strings into Localize.CurrentLanguageStrings is enough to switch Format, ConvertKMT
 * and Writing over. Without any language loaded, the English forms apply.
 */
using static Game.UtilityGame;

/// <summary>Players read numbers and days as their language writes them.</summary>
public class WritingTests
{
    /// <summary>
    /// On 5 January day and month differ, so a swapped order shows. The pattern passed in is only a
    /// starting point: Japanese and Korean put the year first, and German changes the separators.
    /// French groups digits with a no-break space.
    /// </summary>
    [Theory]
    [InlineData(LanguageType.English, "0.3", "12.3K", "1,234,567", "5/1/2026", "05/01")]
    [InlineData(LanguageType.German, "0,3", "12,3K", "1.234.567", "5.1.2026", "05.01")]
    [InlineData(LanguageType.French, "0,3", "12,3K", "1\u00a0234\u00a0567", "5/1/2026", "05/01")]
    [InlineData(LanguageType.Japanese, "0.3", "12.3K", "1,234,567", "2026/1/5", "01/05")]
    [InlineData(LanguageType.Korean, "0.3", "12.3K", "1,234,567", "2026.1.5", "01.05")]
    public void Every_language_has_its_own_signs(LanguageType language, string part, string amount, string score, string day, string shortDay)
    {
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        Localize.CurrentLanguageStrings = Assets.Get<LanguageData>($"Languages/{language}")!.currentLanguageStrings;
        var date = new DateTime(2026, 1, 5);
        Assert.Equal(
            (part, amount, score, day, shortDay),
            (Format("{0}", 0.3f), ConvertKMT(12_399), 1_234_567.ToString("N0", Writing.Culture), Writing.Day(date, "d/M/yyyy"), Writing.Day(date, "dd/MM")));
    }

    [Fact]
    public void A_language_without_samples_writes_as_English_does()
    {
        using var game = Headless.Start();
        Assert.Equal(("0.3", "31/12"), (Format("{0}", 0.3f), Writing.Day(new(2026, 12, 31), "dd/MM")));
    }
}
