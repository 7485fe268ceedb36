/*
 * Gives the trick mode's tables as properties of the data manager; each passes its own backing
 * field by ref to `Table`, with the method of the resource controller that loads it.
 */
namespace Game;

public partial class ObjectDataManager
{
    public RoundMapTrickModeData roundMapTrickModeData => Table(ref field, static from => from.LoadMapTrickMode());
    public DataTrickModePlayCondition trickmodeplayconditionData => Table(ref field, static from => from.LoadTrickModePlayCondition());
    /// <summary>
    /// Has no backing field: reading it goes through the getter above, which brings in the table.
    /// </summary>
    public TrickModePlayCondition trickModePlayCondition => trickmodeplayconditionData.trickModePlayCondition;
    public StatEnemyRoundData statEnemyRoundData => Table(ref field, static from => from.LoadStatEnemyRound());
    public RateDropTrickMode rateDropTrickMode => Table(ref field, static from => from.LoadRateDropTrickMode());
}

public sealed partial class LoadResourceController
{
    /// <summary>
    /// No path is passed, so the type argument alone tells `Load` which table is meant.
    /// </summary>
    public RoundMapTrickModeData? LoadMapTrickMode() => Load<RoundMapTrickModeData>();
    public DataTrickModePlayCondition? LoadTrickModePlayCondition() => Load<DataTrickModePlayCondition>();
    public StatEnemyRoundData? LoadStatEnemyRound() => Load<StatEnemyRoundData>();
    public RateDropTrickMode? LoadRateDropTrickMode() => Load<RateDropTrickMode>();
}
