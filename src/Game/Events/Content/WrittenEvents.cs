using System.Text.Json;

namespace Game;

/// <summary>
/// Reads live events in the form of older servers, an object of records, and turns them into the tables that the game reads.
/// <see cref="EventTableAttribute.Written"/> names the path of a list, then the columns of its table, as `column=field` where the names differ.
/// If a table has no packs, the first pack counts.
/// `column+` spreads a list of goods over several columns. `#` is the row's number, `.` the whole row, `^field` a field of the pack, `~field` undoes a running sum.
/// </summary>
public static class WrittenEvents
{
    /// <summary>Nothing when the text isn't in this form. Tables that it lacks are empty, so their events don't run.</summary>
    public static List<DynamicTable>? Tables(string content, string folder)
    {
        using var file = JsonDocument.Parse(content);
        if (!file.RootElement.TryGetProperty("limitedEventData", out var events) || events.ValueKind != JsonValueKind.Object) return null;
        var tables = new List<DynamicTable>();
        foreach (var (table, hasPacks, form) in EventTables.Of(typeof(LimitedEventData)))
        {
            var words = form.Split(' ');
            var (path, columns) = (words[0].Split('/'), words[1..]);
            var packs = events.TryGetProperty(path[0], out var written) ? path.Length > 1 ? Each(written) : [written] : [];
            var texts = packs.Select(pack => Written(pack, path.Length > 1 ? Find(pack, path[1]) : pack, columns));
            if (hasPacks) tables.AddRange(texts.DefaultIfEmpty("id").Select((text, pack) => New($"{table}{pack}", text)));
            else tables.Add(New(table, texts.FirstOrDefault("id")));
        }
        return tables;

        DynamicTable New(string name, string text) => new() { name = $"{folder}/{name}", text = text };
    }

    /// <summary>Writes a list as a table: a line of column names, and a line for each record.</summary>
    static string Written(JsonElement pack, JsonElement list, string[] columns)
    {
        var sums = new Dictionary<string, double>();
        var rows = Each(list).Select((record, number) => RowOrNone(pack, record, number, columns, sums)).ToList();
        string[] header = [.. rows.SelectMany(static row => row.Keys).Distinct()];
        var lines = rows.Select(row => string.Join(',', header.Select(name => row.GetValueOrDefault(name, ""))));
        return string.Join('\n', lines.Prepend(string.Join(',', header)));
    }

    /// <summary>A record that can't be read is left out and named in the log, as a row of a table is.</summary>
    static Dictionary<string, string> RowOrNone(JsonElement pack, JsonElement record, int number, string[] columns, Dictionary<string, double> sums)
    {
        try
        {
            return Row(pack, record, number, columns, sums);
        }
        catch (Exception error)
        {
            Log.Error($"{record} can't be read: {error.Message}");
            return [];
        }
    }

    /// <summary>The cells of a record, by the names of their columns.</summary>
    static Dictionary<string, string> Row(JsonElement pack, JsonElement record, int number, string[] columns, Dictionary<string, double> sums)
    {
        var row = new Dictionary<string, string>();
        foreach (var column in columns)
        {
            var (name, from) = column.Split('=') is [var left, var right] ? (left, right) : (column, column);
            if (from == "#") row[name] = $"{number}";
            else if (from == "errand") row[name] = WrittenCells.Errand(record);
            else if (from[0] == '~') row[name] = OwnWeight(record, from[1..], sums);
            else
            {
                var value = from[0] != '^' ? Find(record, from) : number == 0 ? Find(pack, from[1..]) : default;
                if (name.EndsWith('+')) AddGoods(row, name[..^1], value);
                else row[name] = WrittenCells.Of(value);
            }
        }
        return row;
    }

    static void AddGoods(Dictionary<string, string> row, string columns, JsonElement goods)
    {
        foreach (var (place, thing) in WrittenCells.Goods(goods).Index()) row[$"{columns}{place}"] = thing;
    }

    /// <summary>Older servers write running sums of weights. The game adds them up itself, so each weight is written alone.</summary>
    static string OwnWeight(JsonElement record, string field, Dictionary<string, double> sums)
    {
        var sum = Find(record, field) is { ValueKind: JsonValueKind.Number } rate ? rate.GetDouble() : 0;
        var before = sums.GetValueOrDefault(field);
        sums[field] = sum;
        return WrittenCells.Number(sum - before);
    }

    static IEnumerable<JsonElement> Each(JsonElement list) => list.ValueKind switch
    {
        JsonValueKind.Array => list.EnumerateArray(),
        JsonValueKind.Object => [list],
        _ => [],
    };

    static JsonElement Find(JsonElement record, string path)
    {
        if (path == ".") return record;
        foreach (var field in path.Split('.'))
            if (record.ValueKind != JsonValueKind.Object || !record.TryGetProperty(field, out record)) return default;
        return record;
    }
}
