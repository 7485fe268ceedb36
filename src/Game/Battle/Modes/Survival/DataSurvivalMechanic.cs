namespace Game;

[Table("Data/SurvivalMechanicData")]
public sealed class DataSurvivalMechanic : ITable
{
    public CSVDataSurvivalMechanic dataSurvivalMechanic = new();

    void ITable.Load(TableTexts texts) => dataSurvivalMechanic = CSVReader.ReadFirst(texts.Main).Record<CSVDataSurvivalMechanic>();
}

public sealed class CSVDataSurvivalMechanic
{
    /// <summary>Chances: that a kill leaves a soul, and that a monster is a strengthened one.</summary>
    public float rateDropSoul, rateSpecialMonster;

    /// <summary>So many monsters at once end the run.</summary>
    public int enemyOverNumber;

    public int timeChangeDifficult;
}
