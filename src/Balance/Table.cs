global using Cells = System.Collections.Generic.List<double>;
using System.Globalization;

namespace Balance;

static class Table
{
    /// <summary>Rounds to this many leading digits, as people read the tables.</summary>
    public static double Round(double value, int digits = 3)
    {
        if (value == 0) return 0;
        var unit = Math.Pow(10, Math.Floor(Math.Log10(Math.Abs(value))) + 1 - digits);
        return unit < 1 ? Math.Round(value, (int)Math.Round(-Math.Log10(unit))) : Math.Round(value / unit) * unit;
    }

    public static void Write(string file, IEnumerable<Cells> rows, string header = "") =>
        Write(file, header, rows.Select(row => string.Join(',', row.Select(Text))));

    public static void Write(string file, string header, IEnumerable<string> rows)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        // Whole, or not at all: a row may find that something is missing.
        string[] lines = header == "" ? [.. rows] : [header, .. rows];
        File.WriteAllLines(file, lines);
    }

    public static string Text(double value) => Math.Round(value, 4).ToString(CultureInfo.InvariantCulture);
}
