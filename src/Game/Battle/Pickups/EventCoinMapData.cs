/*
 * Holds the chances of event coins: two general rates from the main table, and rates of single
 * stages that take precedence.
 */
namespace Game;

/// <summary>How often a monster may leave coins of an event.</summary>
[Table("Data/EventCoinMapData")]
public sealed class EventCoinMapData : ITable
{
    /// <summary>Wherever no stage says otherwise.</summary>
    public float normalRate;
    public float SurvivalRate;

    readonly Dictionary<int, float> stages = [];

    public float GetPVERate(TypeLevelMap typeLevelMap, int mapId, int stageId) =>
        stages.GetValueOrDefault(UtilityGame.GetStageId(typeLevelMap, mapId, stageId), normalRate);

    void ITable.Load(TableTexts texts)
    {
        // Only the first row counts, and the table must have one, or the index throws.
        var row = CSVReader.Read(texts.Main)[0];
        (normalRate, SurvivalRate) = (row.Float("normalRate"), row.Float("SurvivalRate"));
        // Keyed by the same GetStageId that GetPVERate asks with; a stage listed twice keeps its
        // last rate.
        foreach (var stage in CSVReader.Read(texts["Stages"]))
            stages[UtilityGame.GetStageId(stage.Enum<TypeLevelMap>("typeMap"), stage.Int("map"), stage.Int("stage"))] = stage.Float("rate");
    }
}
