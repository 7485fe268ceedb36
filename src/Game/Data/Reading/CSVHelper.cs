namespace Game;

/// <summary>Groups the rows of tables where several rows make one entry.</summary>
public static class CSVHelper
{
    /// <summary>A new group begins where the column changes its value; a row without a value goes with those before it.</summary>
    public static List<List<TableRow>> getListGroupCSV(List<TableRow> csvData, string tagSeparator)
    {
        var groups = new List<List<TableRow>>();
        var group = new List<TableRow>();
        int? last = null;
        foreach (var row in csvData)
        {
            if (!string.IsNullOrWhiteSpace(row.GetValueOrDefault(tagSeparator)))
            {
                var value = row.Int(tagSeparator);
                if (last != null && value != last)
                {
                    groups.Add(group);
                    group = [];
                }
                last = value;
            }
            group.Add(row);
        }
        if (last != null) groups.Add(group);
        return groups.Count > 0 ? groups : throw new FormatException("result must not null");
    }
}
