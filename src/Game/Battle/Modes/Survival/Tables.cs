using static Game.ResourcesFolderPath;

namespace Game;

public partial class ObjectDataManager
{
    public DataSurvivalMechanic survivalmechanicData => Table(ref field, static from => from.LoadSurvivalMechanic());
    public CSVDataSurvivalMechanic dataSurvivalMechanic => survivalmechanicData.dataSurvivalMechanic;
    public DataSurvivalEnemies surivalenemiesData => Table(ref field, static from => from.LoadSurvivalEnemies());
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
    public DataSurvivalMechanic? LoadSurvivalMechanic() => Load<DataSurvivalMechanic>(FORDER_DATA, "SurvivalMechanicData");
    public DataSurvivalEnemies? LoadSurvivalEnemies() => Load<DataSurvivalEnemies>(FORDER_DATA, "SurvivalEnemiesData");
    public DataSurvivalPlayCondition? LoadSurvivalPlayCondition() =>
        Load<DataSurvivalPlayCondition>(FORDER_DATA, "SurvivalPlayConditionData");
    public DataSurvivalPrize? LoadSurvivalPrize() => Load<DataSurvivalPrize>(FORDER_DATA, "SurvivalPrizeData");
    public DataDiffSurvivalLevel? LoadDiffSurvivalLevel() => Load<DataDiffSurvivalLevel>(FORDER_DATA, "DiffSurvivalLevelData");
    public DataUpgradeMonsterByTimeSurvival? LoadUpgradeMonsterByTimeSurvival() =>
        Load<DataUpgradeMonsterByTimeSurvival>(FORDER_DATA, "UpgradeMonsterByTimeSurvivalData");
}
