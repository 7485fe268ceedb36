using System.Text.RegularExpressions;

namespace Game;

/// <summary>Reads design tables. A comma always separates cells; "|" stands for one inside a cell.</summary>
public static partial class CSVReader
{
    public const string SPLIT_RE = ",";
    public const string LINE_SPLIT_RE = "\r\n|\n\r|\n|\r";
    public const char TRIM_CHARS = '"';
    public const string comma = "|";

    public static List<TableRow> Read(string file) => Read(TextAt(file));

    /// <summary>One row a line, without the blank ones.</summary>
    public static List<TableRow> Read(TextAsset data)
    {
        var lines = Lines().Split(data.Text);
        var headers = lines[0].Split(SPLIT_RE);
        var rows = new List<TableRow>(lines.Length);
        for (var line = 1; line < lines.Length; line++)
        {
            var cells = Cells(lines[line]);
            if (Array.TrueForAll(cells, cell => cell == "")) continue;
            var row = new TableRow(data.Name, line + 1);
            for (var i = 0; i < Math.Min(headers.Length, cells.Length); i++) row[headers[i]] = cells[i];
            rows.Add(row);
        }
        return rows;
    }

    /// <summary>What the rows say. A row with a bad cell is left out and named in the log: the others count.</summary>
    public static List<T> ReadRows<T>(TextAsset data, Func<TableRow, T> read)
    {
        var records = new List<T>();
        foreach (var row in Read(data))
            try
            {
                records.Add(read(row));
            }
            catch (FormatException error)
            {
                Log.Error(error.Message);
            }
        return records;
    }

    /// <summary>For tables that hold one row of settings.</summary>
    public static TableRow ReadFirst(TextAsset data) =>
        Read(data).FirstOrDefault() ?? throw new FormatException($"{data.Name}: the table is empty");

    public static Dictionary<string, List<string>> ReadPro(string file) => ReadPro(TextAt(file));

    /// <summary>One list a column, blank lines included. Columns of one name share a list; those without a name are left out.</summary>
    public static Dictionary<string, List<string>> ReadPro(TextAsset data)
    {
        var columns = new Dictionary<string, List<string>>();
        var lines = Lines().Split(data.Text);
        if (lines.Length < 2) return columns;
        var headers = lines[0].Split(SPLIT_RE);
        foreach (var header in headers)
            if (header != "") columns.TryAdd(header, []);
        foreach (var line in lines.Skip(1))
            foreach (var (header, cell) in headers.Zip(Cells(line)))
                if (header != "") columns[header].Add(cell);
        return columns;
    }

    static string[] Cells(string line) =>
        Array.ConvertAll(line.Split(SPLIT_RE), cell => cell.Trim(TRIM_CHARS).Replace(comma, ","));

    static TextAsset TextAt(string path) =>
        Assets.Get<TextAsset>(path) ?? throw new FormatException($"{path}: there is no such table");

    [GeneratedRegex(LINE_SPLIT_RE)]
    private static partial Regex Lines();
}
