/*
 * Gives battle code its survival tables. Each property that ends in Data passes its own backing
 * field by reference to Table, with a static lambda that names the loader; the others reach
 * through to the rows or the record inside. The loaders in LoadResourceController ask Load for a
 * type whose Table attribute names its data. A new table therefore needs both a loader and a
 * property that calls it.
 */
namespace Game;

public partial class ObjectDataManager
{
    public DataSurvivalMechanic survivalmechanicData => Table(ref field, static from => from.LoadSurvivalMechanic());
    public CSVDataSurvivalMechanic dataSurvivalMechanic => survivalmechanicData.dataSurvivalMechanic;
    public DataSurvivalEnemies surivalenemiesData => Table(ref field, static from => from.LoadSurvivalEnemies());
    /// <summary>
    /// The order of rows matters: ManagerSurvivalMode pairs them by index with its
    /// EnemySurvivalData objects.
    /// </summary>
    public List<SurvivalEnemy> listSurvivalEnemies => surivalenemiesData?.listSurvivalEnemies ?? [];
    public DataSurvivalPlayCondition survivalplayconditionData => Table(ref field, static from => from.LoadSurvivalPlayCondition());
    public SurvivalPlayCondition survivalPlayCondition => survivalplayconditionData.survivalPlayCondition;
    public DataSurvivalPrize survivalprizeData => Table(ref field, static from => from.LoadSurvivalPrize());
    public ServivalPrize survivalPrize => survivalprizeData.survivalPrize;
    public DataDiffSurvivalLevel diffsurvivallevelData => Table(ref field, static from => from.LoadDiffSurvivalLevel());
    public DataUpgradeMonsterByTimeSurvival upgrademonsterbytimesurvivalData =>
        Table(ref field, static from => from.LoadUpgradeMonsterByTimeSurvival());
}

public sealed partial class LoadResourceController
{
    public DataSurvivalMechanic? LoadSurvivalMechanic() => Load<DataSurvivalMechanic>();
    public DataSurvivalEnemies? LoadSurvivalEnemies() => Load<DataSurvivalEnemies>();
    public DataSurvivalPlayCondition? LoadSurvivalPlayCondition() => Load<DataSurvivalPlayCondition>();
    public DataSurvivalPrize? LoadSurvivalPrize() => Load<DataSurvivalPrize>();
    public DataDiffSurvivalLevel? LoadDiffSurvivalLevel() => Load<DataDiffSurvivalLevel>();
    public DataUpgradeMonsterByTimeSurvival? LoadUpgradeMonsterByTimeSurvival() => Load<DataUpgradeMonsterByTimeSurvival>();
}
