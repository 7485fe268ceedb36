namespace Game;

/// <summary>Names that the dice offers for a new hero.</summary>
[Table("Data/NameData")]
public sealed class DataName : ITable
{
    public string[] lastName = [];
    public string[] firstName = [];

    /// <summary>For each first name whether a woman bears it.</summary>
    public bool[] isWoman = [];

    void ITable.Load(TableTexts texts)
    {
        var rows = CSVReader.Read(texts.Main);
        lastName = [.. rows.Select(row => row.Text("lastName"))];
        firstName = [.. rows.Select(row => row.Text("firstName"))];
        isWoman = [.. rows.Select(row => row.Bool("isWoman"))];
    }
}
