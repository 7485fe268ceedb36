namespace Game;

/// The pets that follow a hero.
[Asset]
public sealed class DataPetSupport : ITable
{
    public List<PetSupportData> listPetSupportData = [];

    void ITable.Load(TableTexts texts) => listPetSupportData = CSVReader.Read(texts.Main).ConvertAll(row => new PetSupportData
    {
        id = row.Int("id"),
        listIdsPropertype = row.Read("listIdsProperty", cell => cell.Split('~', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse).ToList()),
    });
}

public sealed class PetSupportData
{
    /// From 1: 0 is no pet.
    public int id;
    /// What the pet does for its hero.
    public List<int> listIdsPropertype = [];

    /// Multiplies the souls of a battle.
    public float BonusSoulEndGame { get; set; } = 1;

    public int Id => id;
    public List<int> ListIdsPropertype => listIdsPropertype;
}
