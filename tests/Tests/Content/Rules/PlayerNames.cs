using System.Text.RegularExpressions;

/// <summary>Names are drawn in two parts: any first name with any last one must do.</summary>
partial class PlayerNames : ContentRule
{
    const int Most = 1000;

    public override IEnumerable<string> Breaches()
    {
        var all = Data.allnameData.allName;
        return
        [
            .. Check("new heroes", Data.nameData.firstName, Data.nameData.lastName),
            .. Check("opponents", all.firstName, all.lastName),
        ];
    }

    static IEnumerable<string> Check(string whose, IReadOnlyCollection<string> first, IReadOnlyCollection<string> last) =>
    [
        .. Unless(last.Count is > 0 and < Most, $"{whose}: {last.Count} last names"),
        .. Fitting(first, last).Where(name => !Allowed().IsMatch(name)).Select(name => $"{whose}: \"{name}\""),
    ];

    /// <summary>The shortest and the longest stand for all.</summary>
    static IEnumerable<string> Fitting(IReadOnlyCollection<string> first, IReadOnlyCollection<string> last) =>
    [
        .. first.Select(name => $"{name} {last.MinBy(other => other.Length)}"),
        .. first.Select(name => $"{name} {last.MaxBy(other => other.Length)}"),
        .. last.Select(name => $"{first.MinBy(other => other.Length)} {name}"),
        .. last.Select(name => $"{first.MaxBy(other => other.Length)} {name}"),
    ];

    [GeneratedRegex(@"\A[A-Za-z0-9.\-_()'\[\] ]{4,15}\z")]
    private static partial Regex Allowed();
}
