namespace Game;

/// <summary>The small companions that follow a hero.</summary>
[Table("Data/PetSupportData")]
public sealed class DataPetSupport : ITable
{
    public List<PetSupportData> listPetSupportData = [];

    void ITable.Load(TableTexts texts) => listPetSupportData = CSVReader.Read(texts.Main).ConvertAll(PetSupportData.Of);
}
