namespace Game;

/// <summary>The content of a copy: each record of the save under its name.</summary>
public sealed class AllDataSaving
{
    public List<DataSaving> listDataSaving = [];

    /// <summary>How the keys of records begin.</summary>
    static readonly string[] Kept =
        [UtilityGame.DataCreatePlayerObscured, UtilityGame.DataAccountObscured, UtilityGame.DataPlayerObscured, DataAccount.OwnRecords];

    public static bool IsRecord(string key) => Kept.Any(start => key.StartsWith(start, StringComparison.Ordinal));

    /// <summary>Takes the records of the running game.</summary>
    public void InitData()
    {
        listDataSaving = [];
        Preferences.WriteClocks();
        AddData(UtilityGame.DataCreatePlayerObscured, Hub.dataCreatePlayer!);
        AddData(UtilityGame.DataAccountObscured, Hub.dataAccount!);
        foreach (var slot in Hub.dataCreatePlayer!.listPlayerCreated)
            AddData(UtilityGame.DataPlayerObscured + slot.indexCreate, slot.dataPlayer!);
        foreach (var key in Preferences.Keys(DataAccount.OwnRecords)) listDataSaving.Add(new() { key = key, value = Preferences.Text(key) });
        var others = new ShortDataOthers();
        others.SetData();
        AddData(UtilityGame.Session, others);
    }

    /// <exception cref="InvalidOperationException">One of two records would be missing in the copy.</exception>
    void AddData(string key, object record)
    {
        if (listDataSaving.Exists(entry => entry.key == key)) throw new InvalidOperationException($"Two records are called {key}.");
        listDataSaving.Add(new() { key = key, value = Records.Write(record, RecordKind.Short) });
    }
}

public sealed class DataSaving
{
    public string key = "", value = "";
}
