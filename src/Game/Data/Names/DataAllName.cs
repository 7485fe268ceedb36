/*
 * Reads opponents' first and last names from a table into two lists, through Load and
 * LoadDataNameCollections.
 */
namespace Game;

/// <summary>Names of opponents that the computer plays.</summary>
[Table("Data/AllNameData")]
public sealed class DataAllName : ITable
{
    public NameCollections allName = new();

    public void LoadDataNameCollections(TextAsset data)
    {
        // Starts from a new collection, so loading again replaces the names instead of doubling
        // them.
        allName = new();
        foreach (var row in CSVReader.Read(data)) allName.AddName(row);
    }

    void ITable.Load(TableTexts texts) => LoadDataNameCollections(texts.Main);
}

public sealed class NameCollections
{
    public List<string> firstName = [];
    public List<string> lastName = [];

    /// <summary>
    /// Each row feeds both lists, keeping them equally long.
    /// </summary>
    public void AddName(TableRow data)
    {
        firstName.Add(data.Text("firstName"));
        lastName.Add(data.Text("lastName"));
    }
}
