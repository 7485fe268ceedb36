using System.Globalization;

namespace Game;

/// <summary>How the current language writes numbers and days, for players only: what is saved or sent is the same in all.</summary>
public static class Writing
{
    const char NoBreak = '\u00a0';

    sealed class Current
    {
        public IReadOnlyDictionary<string, string>? Texts;
        public CultureInfo Culture = CultureInfo.InvariantCulture;
    }

    /// <summary>Without a game nobody has chosen a language.</summary>
    public static CultureInfo Culture
    {
        get
        {
            if (!Application.IsRunning) return CultureInfo.InvariantCulture;
            var (now, texts) = (Application.State<Current>(), Localize.CurrentLanguageStrings);
            if (now.Texts != texts) (now.Texts, now.Culture) = (texts, Read(texts));
            return now.Culture;
        }
    }

    /// <summary>In the order and with the signs of the language.</summary>
    /// <param name="form">As English has it: d/M/yyyy.</param>
    public static string Day(DateTime day, string form) => day.ToString(
        Culture.DateTimeFormat.ShortDatePattern.StartsWith('y') ? string.Join('/', form.Split('/').Reverse()) : form, Culture);

    /// <summary>Each language writes two samples, 1,234.5 and 31/12/2026: their signs and their order hold for all numbers and days.</summary>
    static CultureInfo Read(IReadOnlyDictionary<string, string> texts)
    {
        var culture = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        if (texts.GetValueOrDefault("number_form") is [_, var group, _, _, _, var point, _])
            (culture.NumberFormat.NumberGroupSeparator, culture.NumberFormat.NumberDecimalSeparator) = ($"{(group == ' ' ? NoBreak : group)}", $"{point}");
        var day = texts.GetValueOrDefault("date_form", "31/12/2026");
        var first = day.AsSpan().IndexOfAnyExceptInRange('0', '9');
        culture.DateTimeFormat.DateSeparator = $"{day[first]}";
        culture.DateTimeFormat.ShortDatePattern = first == 4 ? "yyyy/MM/dd" : "dd/MM/yyyy";
        return culture;
    }
}
