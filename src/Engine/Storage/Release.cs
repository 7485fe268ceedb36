using System.Globalization;

namespace Engine;

/// <summary>A program's version as one number, which grows with each release. Up to 1.0.0 saves said 1.</summary>
readonly record struct Release(int Number)
{
    const int Thousand = 1000;

    public static Release Of(string version) =>
        new(version.Split('.').Aggregate(0, static (number, part) => number * Thousand + int.Parse(part, CultureInfo.InvariantCulture)));

    public override string ToString() => $"{Number / Thousand / Thousand}.{Number / Thousand % Thousand}.{Number % Thousand}";
}
